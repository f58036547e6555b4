/*
 * Drives the header in a browser: the search with its suggestions, the menu of the person and the
 * bell with its notifications. Most journeys go through one helper that opens /home as an
 * employee; the last signs in as another company, whose wallet it first has to look up. Tests
 * change what the server holds or make it fail through control, so its state is put back before
 * each of them. Helpers return locators, which look the element up anew at each use and so survive
 * a redraw.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { holdAnswer } from "./answers";
import { askingAs } from "./ask";
import { control, visit } from "./browser";
import { comeBack } from "./comeBack";
import { signedInAs } from "./signedInAs";

const searchPath = "/api/search/1/indexes/*/queries";

beforeEach(() => control({ reset: true }));

/**
 * The viewport comes after the account's options, so this width holds whatever they contain. The
 * drawer test passes 800 to get the smaller layout.
 */
const signedIn = async (journey: (page: Page) => Promise<void>, width = 1280) =>
  visit("/home", journey, {
    ...(await signedInAs("employee")),
    viewport: { width, height: 800 },
  });

/**
 * Found by role alone, so the same helper serves the field in the wide header and the one in the
 * drawer.
 */
const fieldOf = (page: Page) => page.getByRole("combobox");
const rowsOf = (page: Page) => page.getByRole("grid").getByRole("row");

test("typing suggests offers, and the keyboard alone opens one", () =>
  signedIn(async (page) => {
    const field = fieldOf(page);
    // Typed without the accent, yet the offer with "é" has to come first.
    await field.fill("cinelune");
    await rowsOf(page).first().waitFor();
    expect(await rowsOf(page).first().textContent()).toContain("Cinélune");

    // The focus stays in the field, and aria-activedescendant names the active row. Up from the
    // field leads to the last row, and Down from there goes round to the first, which is the one
    // that Enter then opens.
    await field.press("ArrowUp");
    const last = await rowsOf(page).last().getAttribute("id");
    expect(await field.getAttribute("aria-activedescendant")).toBe(last);
    await field.press("ArrowDown");
    const first = await rowsOf(page).first().getAttribute("id");
    expect(await field.getAttribute("aria-activedescendant")).toBe(first);

    await field.press("Enter");
    await page.waitForURL(/\/explore\/[\w-]+\?queryID=/);
    await page.getByRole("grid").waitFor({ state: "detached" });
    expect(await field.inputValue()).toBe("");
  }));

test("Enter goes to the catalogue with the text as typed; clearing takes it out again", () =>
  signedIn(async (page) => {
    const field = fieldOf(page);
    // No row is active here, so Enter searches for the text instead of opening an offer. The
    // spaces at both ends are dropped: " sport " becomes q=sport, and the field then shows it that
    // way too.
    await field.fill(" sport ");
    await field.press("Enter");
    await page.waitForURL(/\/catalog\/?\?q=sport$/);
    await expect.poll(() => field.inputValue()).toBe("sport");
    await page.getByRole("button", { name: "Clear" }).click();
    await page.waitForURL(/\/catalog\/?$/);
    await expect.poll(() => field.inputValue()).toBe("");
  }));

test("a failed search says so and can be tried again", () =>
  signedIn(async (page) => {
    await control({ fail: { operation: searchPath, status: 400 } });
    await fieldOf(page).fill("sport");
    await page.getByRole("alert").waitFor();
    await page.getByRole("button", { name: "Try again" }).click();
    await rowsOf(page).first().waitFor();
    await expect.poll(() => page.getByRole("alert").count()).toBe(0);
  }));

test("a search on a slow line is waited for", () =>
  signedIn(async (page) => {
    const answer = await holdAnswer(page, "/queries");
    // The clock is replaced before typing, so that timers begun by the search obey it. Ten seconds
    // then pass at once while the answer is held back; a limit shorter than that would give up and
    // show the alert.
    await page.clock.install();
    await fieldOf(page).fill("sport");
    await answer.done;
    await page.clock.fastForward(10_000);
    answer.letGo();
    await rowsOf(page).first().waitFor();
    await expect.poll(() => page.getByRole("alert").count()).toBe(0);
  }));

test("a suggestion becomes a favourite without being opened", () =>
  signedIn(async (page) => {
    await fieldOf(page).fill("pixelune");
    const heart = rowsOf(page).first().getByRole("button");
    await heart.waitFor();
    // Compared with its own earlier value, so the test doesn't depend on whether the offer is a
    // favourite at the start.
    const before = await heart.getAttribute("aria-pressed");
    await heart.click();
    await page.getByRole("link", { name: "your favorites" }).waitFor();
    await expect.poll(() => heart.getAttribute("aria-pressed")).not.toBe(before);
    // The heart lies inside a row that opens an offer; pressing it must not also follow the row.
    expect(new URL(page.url()).pathname).toBe("/home");
  }));

test("a smaller screen searches in a drawer, which Escape leaves", () =>
  signedIn(async (page) => {
    await page.getByRole("button", { name: /search for a brand/i }).click();
    await fieldOf(page).fill("cadeau");
    await rowsOf(page).first().waitFor();
    await page.keyboard.press("Escape");
    await page.getByRole("dialog").waitFor({ state: "detached" });
    expect(new URL(page.url()).pathname).toBe("/home");
  }, 800));

test("the menu under the person's picture opens by keyboard, and gives the focus back", () =>
  signedIn(async (page) => {
    const trigger = page.getByRole("button", { name: "Camille" });
    await trigger.press("Enter");
    await page.getByRole("menuitem", { name: "My favorites" }).waitFor();
    await page.keyboard.press("Escape");
    await page.getByRole("menu").waitFor({ state: "detached" });
    // Polled, because the focus may come back a moment after the menu has gone.
    await expect.poll(() => trigger.evaluate((it) => it === document.activeElement)).toBe(true);
    await trigger.press("Enter");
    await page.getByRole("menuitem", { name: "My favorites" }).click();
    await page.waitForURL(/\/favorites\/?$/);
  }));

test("the bell shows what has come since it was last pressed, before it counts as read", () =>
  signedIn(async (page) => {
    // The label also carries the number of unread ones, which changes during the test, so just its
    // beginning is matched.
    const bell = page.getByRole("button", { name: /^Notifications/ });
    const list = page.getByRole("region", { name: "My notifications" });
    // What comes before the server has heard of it would count as read too.
    const read = page.waitForResponse((response) =>
      Boolean(response.request().postData()?.includes("mutation MarkNotificationsAsRead")),
    );
    await bell.click();
    await list.getByText("Reimbursement request validated!").waitFor();
    await read;
    await bell.click();
    await list.waitFor({ state: "detached" });

    await control({ decide: { id: "reimbursement-books", accept: false, reason: "Unreadable" } });
    // This page tells of the new one.
    await page.getByRole("link", { name: "Benefits", exact: true }).click();
    // One, not more: those shown at the first press have been read since.
    await expect.poll(() => bell.getAttribute("aria-label")).toContain("1 unread");
    await bell.click();
    await list.getByText("Reimbursement request rejected").waitFor();
    await expect.poll(() => bell.getAttribute("aria-label")).toContain("0 unread");

    await page.getByRole("link", { name: /^Cart/ }).click();
    // The cart has to be settled before the next decision, or its own loading could bring the new
    // count. After the decision nothing is pressed, so comeBack alone must make the bell learn of
    // it.
    await page.getByText("Your cart is empty").waitFor();
    await control({ decide: { id: "reimbursement-repair", accept: false, reason: "Twice" } });
    await comeBack(page);
    await expect.poll(() => bell.getAttribute("aria-label")).toContain("1 unread");
  }));

test("all notifications follow the few that the bell shows", async () => {
  const { ask, options } = await askingAs("other-company");
  const { viewer } = await ask<{
    viewer: { company: { mangopayUser: { defaultWallet: { bankingAlias: { IBAN: string } } } } };
  }>(`{ viewer { company { mangopayUser { defaultWallet {
    bankingAlias { ... on MangopayBankingAlias { IBAN } } } } } } }`);
  const iban = viewer.company.mangopayUser.defaultWallet.bankingAlias.IBAN;
  // Seven transfers, sent one after another, give seven notifications: more than the four in the
  // bell's list, so "See more" has something to add. Both counts rely on the reset before the
  // test.
  for (let count = 0; count < 7; count += 1) await control({ transfer: { iban, amount: 100 } });

  await visit(
    "/home",
    async (page) => {
      await page.getByRole("button", { name: /^Notifications/ }).click();
      const few = page.getByRole("region", { name: "My notifications" });
      await expect.poll(() => few.getByRole("listitem").count()).toBe(4);
      await few.getByRole("link", { name: "See more" }).click();
      const rows = page.getByRole("main").getByRole("listitem");
      await expect.poll(() => rows.count()).toBe(7);
    },
    options,
  );
});
