import type { Page } from "playwright-core";
import { expect } from "vitest";
import { origin } from "./browser";
import { signedInAs } from "./signedInAs";

/** Asks the backend as the person of a page, past its screens. */
export const ask = async (page: Page, query: string, variables = {}) => {
  const answer = await page.request.post(`${origin}/api/graphql`, { data: { query, variables } });
  const { data, errors } = await answer.json();
  expect(errors).toBeUndefined();
  return data;
};

/** Signs a demo account in; gives the options for its visit, and a way to ask before it. */
export const askingAs = async (account: string) => {
  const options = await signedInAs(account);
  const [{ name, value }] = options.storageState.cookies;
  return {
    options,
    ask: async <Data>(query: string, variables = {}): Promise<Data> => {
      const answer = await fetch(`${origin}/api/graphql`, {
        method: "POST",
        headers: { "Content-Type": "application/json", Cookie: `${name}=${value}` },
        body: JSON.stringify({ query, variables }),
      });
      const { data, errors } = await answer.json();
      expect(errors).toBeUndefined();
      return data;
    },
  };
};
