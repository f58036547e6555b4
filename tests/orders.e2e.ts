/*
 * Walks through the orders pages in a browser, with a finger on a phone or by keyboard: finding
 * vouchers, saving, noting, archiving, and what is shown when answers fail or come late. Failures
 * and delays are set with `control` before `visit` opens the page, and the reset ahead of each
 * test keeps them from leaking into the next one. Inside the callback, waiting for a locator is a
 * check in itself, as a text that doesn't appear fails the test. Locators are looked up again at
 * each use, so the order of steps decides which card they mean.
 */
import type { Locator } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { control, visit } from "./browser";
import { expectAccessible } from "./expectAccessible";
import { expectSavedPdf } from "./savedFile";
import { signedInAs } from "./signedInAs";

const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };

beforeEach(() => control({ reset: true }));

/**
 * Runs inside the page, where the element itself can be compared with the focused one. It answers
 * for that instant only, so poll it when focus moves later.
 */
const hasFocus = (element: Locator) => element.evaluate((it) => it === document.activeElement);

test("on a phone: a voucher is found, saved, noted on and put away", async () =>
  visit(
    "/orders",
    async (page) => {
      const cards = page.getByRole("article");
      await cards.first().waitFor();
      await expectAccessible(page);

      await page.getByRole("textbox", { name: "Search for an article" }).fill("enfants");
      await page.waitForURL("**/orders?search=enfants");
      // This means whichever article with a Download button comes first at the time of use. The
      // steps below, also those after the reload, count on the same voucher keeping that place and
      // that button once archived.
      const card = cards.filter({ has: page.getByRole("button", { name: "Download" }) }).first();
      await card.getByRole("button", { name: "Download" }).tap();
      const drawer = page.getByRole("dialog");
      await drawer.getByRole("button", { name: "Card 1" }).waitFor();
      await expectAccessible(page);
      await expectSavedPdf(page, () => drawer.getByRole("button", { name: "Card 1" }).tap());
      await drawer.getByRole("button", { name: "Close" }).tap();

      await card.getByRole("button", { name: "Add a note" }).tap();
      // Saving with nothing typed has to be refused with the drawer still open, as its text box is
      // filled next.
      await drawer.getByRole("button", { name: "Save" }).tap();
      await drawer.getByText("Your note cannot be empty.").waitFor();
      // The outer blanks are deliberate: after the reload the note must read "12 € left".
      await drawer.getByRole("textbox").fill("  12 € left ");
      await drawer.getByRole("button", { name: "Save" }).tap();
      await page.getByText("Your note has been successfully saved.").waitFor();

      await card.getByRole("button", { name: "Archive" }).tap();
      const toggles = drawer.getByRole("button", { name: /^Archive card/ });
      // `all()` doesn't wait and would give an empty list, and so a loop without checks, if the
      // toggles weren't there yet.
      await toggles.first().waitFor();
      for (const toggle of await toggles.all()) {
        await toggle.tap();
        // `and` asks for the same toggle in its pressed state, so one card is settled before the
        // next is tapped.
        await toggle.and(page.locator("[aria-pressed=true]")).waitFor();
      }
      await drawer.getByRole("button", { name: "Close" }).tap();
      await card.getByText(/^Archived items?$/).waitFor();

      // Reloading drops what the page held in memory, so the mark and the note must come from
      // somewhere that outlasts it.
      await page.reload();
      await card.getByText(/^Archived items?$/).waitFor();
      await card.getByRole("button", { name: "View my note" }).tap();
      expect(await drawer.getByRole("textbox").inputValue()).toBe("12 € left");
      await expectAccessible(page);
    },
    { ...phone, ...(await signedInAs("employee")) },
  ));

test("by keyboard alone: what is archived leaves the available articles", async () =>
  visit(
    "/orders",
    async (page) => {
      await page.getByRole("button", { name: "Filter" }).press("Enter");
      await page.getByRole("radio", { name: "All" }).press("ArrowDown");
      await page.waitForURL("**/orders?status=available");
      await page.keyboard.press("Escape");

      const card = page.getByRole("article").first();
      const download = card.getByRole("button", { name: "Download" });
      await download.press("Enter");
      await page.getByRole("menuitem", { name: "Card 1" }).waitFor();
      await expectAccessible(page);
      await expectSavedPdf(page, () =>
        page.getByRole("menuitem", { name: "Card 1" }).press("Enter"),
      );
      // Focus has to return to the button that opened the menu, or a keyboard user would lose
      // their place.
      await expect.poll(() => hasFocus(download)).toBe(true);

      await card.getByRole("button", { name: "Archive" }).press("Enter");
      const entries = page.getByRole("menuitemcheckbox");
      await entries.first().waitFor();
      for (const entry of await entries.all()) {
        await entry.press("Enter");
        await entry.and(page.locator("[aria-checked=true]")).waitFor();
      }
      // It stays until the menu is done with.
      const archived = page.getByRole("article").getByText(/^Archived items?$/);
      await expect.poll(() => archived.count()).toBe(1);
      await page.keyboard.press("Escape");
      // Looked for in all articles, not through `card`, which would mean the next article once
      // this one has left.
      await archived.waitFor({ state: "detached" });
    },
    await signedInAs("employee"),
  ));

test("a voucher that can't be had says so, and leaves no empty tab", async () => {
  await control({ fail: { operation: "OrderItemProductArticle", network: true } });
  await visit(
    "/orders?status=available",
    async (page) => {
      await page.getByRole("button", { name: "Download" }).first().click();
      // The wait for the tab starts before the click; started afterwards, it could miss a tab that
      // opens at once.
      const [tab] = await Promise.all([
        page.waitForEvent("popup"),
        page.getByRole("menuitem", { name: "Card 1" }).click(),
      ]);
      // The tab may be closed already, and waiting for an event that is past would run into the
      // timeout.
      if (!tab.isClosed()) await tab.waitForEvent("close");
      await page.getByText("The download of your card failed.").first().waitFor();
    },
    await signedInAs("employee"),
  );
});

test("on a phone, nothing moves while the orders come one answer after the other", async () => {
  await control({ delay: { operation: "OrderItems", ms: 500 } });
  await visit(
    "/orders",
    async (page) => {
      await page.getByRole("article").first().waitFor();
      const shift = page.evaluate(
        () =>
          new Promise<number>((resolve) => {
            const add = (sum: number, entry: PerformanceEntry) =>
              sum + ("value" in entry ? Number(entry.value) : 0);
            let moved = 0;
            // `buffered` also hands over the shifts from before the observer existed, such as
            // those of the first cards.
            new PerformanceObserver((list) => {
              moved = list.getEntries().reduce(add, moved);
            }).observe({ type: "layout-shift", buffered: true });
            setTimeout(() => resolve(moved), 1000);
          }),
      );
      // The limit holds for the sum: shifts of 0.01 and 0.005 pass, two of 0.015 make 0.03 and
      // fail.
      expect(await shift).toBeLessThanOrEqual(0.02);
    },
    { ...phone, ...(await signedInAs("employee")) },
  );
});

test("orders that can't be read are not called none, and can be asked for again", async () => {
  await control({ fail: { operation: "OrdersPage", network: true } });
  await visit(
    "/orders",
    async (page) => {
      await page.getByRole("button", { name: "Try again" }).click();
      await page.getByRole("article").first().waitFor();
    },
    await signedInAs("employee"),
  );
});

test("a suspended person keeps the orders, and stays among the pages left", async () =>
  visit(
    "/orders",
    async (page) => {
      await page.waitForURL("**/suspended/orders");
      await page
        .getByRole("button", { name: /^Invoice/ })
        .first()
        .click();
      const [invoice] = await Promise.all([
        page.context().waitForEvent("page"),
        page.getByRole("menuitem", { name: "Order invoice" }).click(),
      ]);
      await invoice.close();
      await page.getByRole("textbox", { name: "Search for an article" }).fill("nothing like it");
      await page.getByText("No results").waitFor();
      // Only the path is compared, so a search kept in the query doesn't matter.
      expect(new URL(page.url()).pathname).toBe("/suspended/orders");
      await page.getByRole("button", { name: "Clear the search" }).click();
      await page.getByRole("article").first().waitFor();
    },
    await signedInAs("suspended"),
  ));
