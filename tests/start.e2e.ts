/*
 * Checks that the root address draws a heading and sets the title.
 */
import { expect, test } from "vitest";
import { visit } from "./browser";

test("the first page shows", () =>
  visit("/", async (page) => {
    await page.getByRole("heading").first().waitFor();
    expect(await page.title()).toContain("Plenvo");
  }));
