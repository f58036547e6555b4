import type { Page } from "playwright-core";

/** What someone sees who comes back from another application. */
export const comeBack = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event("visibilitychange")));
