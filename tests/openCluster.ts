import type { Page } from "playwright-core";

/**
 * Presses a group of the map's points; tells how many groups there were. The map may draw others at
 * any moment, so it is found and focused in one go.
 */
export const openCluster = async (page: Page) => {
  const count = await page.locator(".map-cluster").evaluateAll((clusters) => {
    (clusters.at(-1) as HTMLElement | undefined)?.focus();
    return clusters.length;
  });
  if (count) await page.keyboard.press("Enter");
  return count;
};
