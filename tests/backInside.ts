import type { Page } from "playwright-core";

/**
 * Presses Back where something on the page takes it: an open dialog, a step. The browser has left the
 * address by then and returns to it; until it has, it would lose another press.
 */
export const backInside = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        let moves = 0;
        const count = () => {
          moves += 1;
          if (moves < 2) return;
          window.removeEventListener("popstate", count);
          resolve();
        };
        window.addEventListener("popstate", count);
        history.back();
      }),
  );
