import { readFile } from "node:fs/promises";
import type { Download, Page } from "playwright-core";
import { expect } from "vitest";

export const expectPdf = async (download: Download) => {
  expect(download.suggestedFilename()).toMatch(/\.pdf$/);
  const file = await readFile(await download.path(), "latin1");
  expect(file).toMatch(/^%PDF-\d/);
  expect(file).toMatch(/%%EOF\s*$/);
};

/** Chooses an article, and expects the browser to save it as a whole PDF file. */
export const expectSavedPdf = async (page: Page, choose: () => Promise<void>) => {
  const [tab, download] = await Promise.all([
    page.waitForEvent("popup"),
    page.waitForEvent("download"),
    choose(),
  ]);
  // Asked again while the tab is on its way to the file. One that only fetches it closes by itself.
  await expect
    .poll(async () => tab.isClosed() || (await tab.evaluate(() => window.opener === null)))
    .toBe(true);
  await tab.close();
  await page.bringToFront();
  await expectPdf(download);
};
