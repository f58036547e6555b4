/*
 * The catalogue's map is tried out with regions, clusters, single campaigns and the browser's
 * history. onMap walks the common way from the list to the map and hands over once a cluster is
 * visible. To reach a campaign, the clusters are opened until none is left, and choosePoint then
 * gives the link that the journey follows.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { control, visit } from "./browser";
import { choosePoint, openCluster } from "./mapPoints";
import { signedInAs } from "./signedInAs";

beforeEach(() => control({ reset: true }));

const clustersOf = (page: Page) => page.locator(".map-cluster");

const onMap = async (journey: (page: Page) => Promise<void>, width = 1440) =>
  visit(
    "/catalog",
    async (page) => {
      await page.getByRole("list", { name: "Our offers" }).getByRole("link").first().waitFor();
      // Scrolls the window down before the map opens, so that a test can check that the map still
      // comes up at the top of the page.
      await page.evaluate(() => scrollTo(0, 900));
      await page.getByRole("button", { name: "Show map" }).first().click();
      await clustersOf(page).first().waitFor();
      await journey(page);
    },
    {
      ...(await signedInAs("employee")),
      viewport: { width, height: 900 },
    },
  );

test("a region, then a reset: the map goes where each says, and finds what is there", () =>
  onMap(async (page) => {
    await page.getByRole("button", { name: "Location" }).click();
    await page.getByRole("combobox", { name: "Reference regions" }).click();
    await page.getByRole("option", { name: "Occitanie" }).click();
    await page.waitForURL(/province=%2276%22&bounds=43/);
    await page.keyboard.press("Escape");
    await page.getByRole("link", { name: /^Reset/ }).click();
    // The bounds began with 43 for the region and begin with 48 now, so the reset has moved the
    // map as well as dropped the filter.
    await page.waitForURL(/bounds=48/);
    await expect.poll(() => clustersOf(page).count()).toBeGreaterThan(0);
  }));

test("Escape closes a campaign on the map; Back from it leads to where the map stood", () =>
  onMap(async (page) => {
    // The poll does work as well as check: each round calls openCluster again until it reports 0,
    // with 700 ms in between.
    await expect.poll(() => openCluster(page), { interval: 700 }).toBe(0);
    const link = await choosePoint(page);
    await page.keyboard.press("Escape");
    await link.waitFor({ state: "detached" });
    // The number of pins stands for the view. After Back the same number, and no cluster, must be
    // there again.
    const points = await page.locator("img.leaflet-marker-icon").count();
    // The focus is on its pin again.
    await page.keyboard.press("Enter");
    await link.click();
    await page.getByRole("heading", { level: 1 }).waitFor();
    await page.evaluate(() => history.back());
    const shown = page.locator("img.leaflet-marker-icon");
    await expect.poll(() => shown.count()).toBe(points);
    expect(await clustersOf(page).count()).toBe(0);
  }));

test("every cluster opens; Back while a campaign is on its way returns to the map", () =>
  onMap(async (page) => {
    // The map is on the screen, and its buttons stay where they are pressed.
    const top = () => page.evaluate(() => scrollY);
    expect(await top()).toBe(0);
    await page.getByRole("button", { name: "Zoom in", exact: true }).click();
    expect(await top()).toBe(0);
    // A handler that neither continues nor aborts leaves the request pending, so the campaign's
    // page stays on its way. The reload makes the browser ask for that code again.
    await page.route("**/assets/_campaignId*.js", () => {});
    await page.reload();
    await clustersOf(page).first().waitFor();
    // Each press opens one, until all points on the screen stand alone.
    await expect.poll(() => openCluster(page), { interval: 700 }).toBe(0);
    const link = await choosePoint(page);

    await link.click();
    await page.waitForURL(/\/explore\//);
    // Called inside the page, because the step itself is all that is wanted here; the waits below
    // decide when the map is back.
    await page.evaluate(() => history.back());
    await page.waitForURL(/\/catalog\?/);
    // The first step back returns to the map with the campaign still open; the second closes it
    // and stays in the catalogue.
    await link.waitFor();
    await page.evaluate(() => history.back());
    await link.waitFor({ state: "detached" });
    await page.waitForURL(/\/catalog\?/);
    // After the steps back the map may show clusters or single pins, and either will do.
    await clustersOf(page).or(page.locator("img.leaflet-marker-icon")).first().waitFor();
  }, 390));
