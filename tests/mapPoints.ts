import type { Page } from "playwright-core";
import { expect } from "vitest";

/** Presses one of those elements; tells how many there were. The map may draw others at any moment. */
const pressOne = async (page: Page, selector: string) => {
  const count = await page.locator(selector).evaluateAll((points) => {
    (points.at(-1) as HTMLElement | undefined)?.focus();
    return points.length;
  });
  if (count) await page.keyboard.press("Enter");
  return count;
};

/** Opens a group of the map's points; tells how many groups there were. */
export const openCluster = (page: Page) => pressOne(page, ".map-cluster");

/** Chooses a point that stands alone; gives the link to its campaign. */
export const choosePoint = async (page: Page) => {
  const link = page.getByRole("link", { name: "View offers" });
  await expect
    .poll(
      async () => {
        const isChosen = (await link.count()) > 0;
        if (!isChosen) await pressOne(page, "img.leaflet-marker-icon");
        return isChosen;
      },
      { interval: 700 },
    )
    .toBe(true);
  return link;
};
