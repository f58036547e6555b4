import { readFile } from "node:fs/promises";
import type { Page } from "playwright-core";
import { expect } from "vitest";

interface Axe {
  run: (
    context: object,
    options: object,
  ) => Promise<{ violations: { id: string; nodes: { html: string }[] }[] }>;
}

// The control library's own marks at the edges of a layer: they pass the focus on at once.
const context = { exclude: [["[data-base-ui-focus-guard]"]] };
const rules = { runOnly: ["wcag2a", "wcag2aa", "wcag21a", "wcag21aa", "wcag22aa"] };

/** Checks what the page shows now, with its open menus and dialogs. */
export const expectAccessible = async (page: Page) => {
  // Colours are judged when nothing fades any more; loaders turn for ever, and what goes with the
  // scrolling waits for it.
  await page.evaluate(() =>
    Promise.all(
      document
        .getAnimations()
        .filter(({ timeline }) => timeline === document.timeline)
        .filter(({ effect }) => effect?.getComputedTiming().iterations !== Infinity)
        .map(({ finished }) => finished.catch(() => {})),
    ),
  );
  // What has faded away is taken away right after.
  await page.waitForFunction(() => !document.querySelector("[data-ending-style]"));
  await page.evaluate(await readFile("node_modules/axe-core/axe.min.js", "utf8"));
  const violations = await page.evaluate(
    async ([where, options]) => {
      const { axe } = window as unknown as { axe: Axe };
      const found = await axe.run(where, options);
      return found.violations.map(
        ({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join()}`,
      );
    },
    [context, rules] as const,
  );
  expect(violations).toEqual([]);
};
