import type { Page } from "playwright-core";
import { expect } from "vitest";
import { origin } from "./browser";

/** Asks the backend as the person of a page, past its screens. */
export const ask = async (page: Page, query: string, variables = {}) => {
  const answer = await page.request.post(`${origin}/api/graphql`, { data: { query, variables } });
  const { data, errors } = await answer.json();
  expect(errors).toBeUndefined();
  return data;
};
