import type { Page } from "playwright-core";

/** The server does what is asked for, but its next answer to that operation or path gets lost. */
export const loseAnswer = async (page: Page, operation: string) => {
  let isLost = false;
  await page.route("**/api/**", async (route) => {
    const request = route.request();
    const isWanted =
      request.url().endsWith(operation) ||
      request.postData()?.startsWith(`{"operationName":"${operation}"`);
    if (isLost || !isWanted) return route.fallback();
    isLost = true;
    await route.fetch();
    return route.abort("connectionreset");
  });
};
