/*
 * Follows an employee through the shop window and the map of offers. signedIn wraps visit with the
 * employee's session and a window size, and searchOf reads the map's state out of the address.
 * Much of the content loads only when scrolling or moving brings it near, so several tests repeat
 * a small movement inside a poll until the wanted element exists.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { control, visit } from "./browser";
import { choosePoint, openCluster } from "./mapPoints";
import { signedInAs } from "./signedInAs";

beforeEach(() => control({ reset: true }));

/**
 * The viewport comes after the session's settings and so wins over one given there. Only the width
 * varies, as with 390 for a phone.
 */
const signedIn = async (address: string, journey: (page: Page) => Promise<void>, width = 1440) =>
  visit(address, journey, {
    ...(await signedInAs("employee")),
    viewport: { width, height: 900 },
  });

/**
 * Reads the address afresh at each call, so a kept result does not follow later navigation.
 */
const searchOf = (page: Page) => new URL(page.url()).searchParams;

test("the shop window leads through a selection to a campaign, and back", () =>
  signedIn("/discover", async (page) => {
    await page.getByRole("list", { name: "Featured" }).getByRole("article").first().waitFor();
    // Selections load once their place comes near.
    const selection = page.locator('a[href^="/discover/"]').first();
    // Each round scrolls a little further and counts again. As the locator is narrowed to its
    // first match, the count can only be 0 or 1.
    await expect
      .poll(async () => {
        await page.mouse.wheel(0, 300);
        return selection.count();
      })
      .toBe(1);
    const name = await selection.textContent();
    await selection.click();
    await page.getByRole("heading", { level: 1, name: name ?? "" }).waitFor();
    await page.getByRole("article").getByRole("link").first().click();
    await page.waitForURL(/\/explore\/[\w-]+$/);
    await page.goBack();
    await page.getByRole("heading", { level: 1, name: name ?? "" }).waitFor();
  }));

test("a favourite far along a carousel leaves the row as it was", () =>
  signedIn("/discover", async (page) => {
    const cards = page.getByRole("list", { name: "Featured" }).getByRole("article");
    await cards.first().waitFor();
    // Showing the last card makes the row fetch more, and "last" then means a card further along.
    await cards.last().scrollIntoViewIfNeeded();
    await expect.poll(() => cards.count()).toBeGreaterThan(6);
    // Taken after the row has grown: if the favourite made it start again with its first cards,
    // the count would fall.
    const count = await cards.count();
    const heart = cards.last().getByRole("button");
    // The heart may be on or off to begin with, so the test asks for a change and not for a
    // certain state.
    const before = await heart.getAttribute("aria-pressed");
    await heart.click();
    await expect.poll(() => heart.getAttribute("aria-pressed")).not.toBe(before);
    // Gives anything the favourite sets off time to finish before the row is counted again.
    await page.waitForLoadState("networkidle");
    expect(await cards.count()).toBe(count);
  }));

test("a flick to the end of a row still brings its next cards", () =>
  signedIn(
    "/discover",
    async (page) => {
      const row = page.getByRole("list", { name: "Featured" });
      const cards = row.getByRole("article");
      await cards.first().waitFor();
      await expect.poll(() => cards.count()).toBe(6);
      // One jump to the far end, passing over every position between, where a gradual scroll would
      // have triggered loading on its way. The list's parent is what scrolls.
      await row.evaluate((list) => list.parentElement?.scrollTo({ left: list.scrollWidth }));
      await expect.poll(() => cards.count()).toBeGreaterThan(6);
    },
    390,
  ));

test("a refused position says so and stays on the page", () =>
  signedIn("/discover", async (page) => {
    const tile = page.getByRole("button", { name: /Around me/ });
    await expect
      .poll(async () => {
        await page.mouse.wheel(0, 600);
        return tile.count();
      })
      .toBe(1);
    await tile.click();
    await page.getByText("We cannot retrieve your location.").first().waitFor();
    expect(new URL(page.url()).pathname).toBe("/discover");
  }));

test("the map keeps its area in the address, and Back leaves it at once", () =>
  signedIn("/catalog", async (page) => {
    await page.getByRole("button", { name: "Show map" }).first().click();
    // The groups appear once the map has its offers; the area is read from the address after that.
    await page
      .getByRole("button", { name: /places, zoom in/ })
      .first()
      .waitFor();
    const area = searchOf(page).get("bounds");
    expect(area?.split(",")).toHaveLength(4);

    const map = page.getByRole("region", { name: "Map of the offers" });
    // The button sits in an inert wrapper while it isn't offered. Leaving that out makes a count
    // of 1 mean that it can be pressed.
    const loadArea = map.locator("div:not([inert]) > button", { hasText: "Load in this area" });
    // Each press moves the map by a part of what it shows.
    await expect
      .poll(
        async () => {
          const isOffered = (await loadArea.count()) === 1;
          // Leaflet moves the map with the arrow keys, and further with Shift. The pause between
          // rounds lets the movement end before the next look.
          if (!isOffered) await map.locator(".leaflet-container").press("Shift+ArrowRight");
          return isOffered;
        },
        { interval: 600 },
      )
      .toBe(true);
    // Moving the map alone changes nothing in the address; only loading does.
    expect(searchOf(page).get("bounds")).toBe(area);
    await loadArea.click();
    await expect.poll(() => searchOf(page).get("bounds")).not.toBe(area);

    await page.goBack();
    await page.getByRole("list", { name: "Our offers" }).waitFor();
    // A single step back reaches the plain list, so loading another area can't have added a step
    // of its own to the history.
    expect([...searchOf(page).keys()]).toEqual([]);
  }));

test("a shared map opens on its area, and a pin leads to its campaign", () =>
  signedIn(
    "/catalog?show_map=true&lat=45.76&lng=4.85&bounds=45.755,4.845,45.765,4.86",
    async (page) => {
      const pins = page.locator(".leaflet-marker-icon");
      await pins.first().waitFor();
      expect(searchOf(page).get("bounds")).toBe("45.755,4.845,45.765,4.86");
      // Groups and single places share the marker class, but only a single place is an image.
      const pin = page.locator("img.leaflet-marker-icon").first();
      // Each group opens into smaller ones.
      await expect
        .poll(
          async () => {
            const isThere = (await pin.count()) > 0;
            if (!isThere) await openCluster(page);
            return isThere;
          },
          { interval: 1000 },
        )
        .toBe(true);
      const link = await choosePoint(page);
      await link.click();
      await page.waitForURL(/\/explore\//);
    },
  ));
