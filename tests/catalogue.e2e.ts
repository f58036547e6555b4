/*
 * A signed-in employee searches, filters and browses the offers, on widths from phone to desktop.
 * The journeys go through inCatalogue, which opens an address at 1440 pixels unless told
 * otherwise, and find the title and the cards with shared locators. Much of what they check is
 * kept in the address, so reload and Back are the main proof. The title and the cards follow the
 * address only once an answer has come, which is why they are polled and not read at once.
 */
import type { Locator, Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { holdAnswer } from "./answers";
import { control, scrollTo, visit } from "./browser";
import { reach } from "./hands";
import { signedInAs } from "./signedInAs";

/**
 * The star leaves the name of the index open. The failing test passes this path to control in the
 * place where other tests name a GraphQL operation.
 */
const searchPath = "/api/search/1/indexes/*/queries";

beforeEach(() => control({ reset: true }));

/**
 * Signing in happens inside the call, hence after the reset that runs before each test. A session
 * made once for the file would be older than that reset.
 */
const inCatalogue = async (address: string, journey: (page: Page) => Promise<void>, width = 1440) =>
  visit(address, journey, {
    ...(await signedInAs("employee")),
    viewport: { width, height: 900 },
  });

const offersOf = (page: Page) => page.getByRole("list", { name: "Our offers" });
/**
 * Looks only inside the list "Our offers", so articles elsewhere on the page do not enter the
 * counts.
 */
const cardsOf = (page: Page) => offersOf(page).getByRole("article");
const titleOf = (page: Page) => page.getByRole("heading", { level: 1 });

test("a search and its filters live in the address: they survive reload, Back and a visit", () =>
  inCatalogue("/catalog", async (page) => {
    await titleOf(page).getByText("All the perks").waitFor();
    await page.getByRole("combobox").fill("cinema");
    await page.getByRole("combobox").press("Enter");
    await titleOf(page)
      .getByText(/results for "cinema"/)
      .waitFor();

    // Kept to notice the filter's effect: the title holds the number of results and must differ
    // from this once the filter applies.
    const unfiltered = await titleOf(page).textContent();

    // By keyboard alone: the menu's code arrives with the first press.
    await page.getByRole("button", { name: "Offer types" }).press("Enter");
    await reach(page, page.getByRole("checkbox", { name: "Gift card" }));
    await page.keyboard.press("Space");
    await page.keyboard.press("Escape");
    const chip = page.getByRole("button", { name: "Remove the filter: Gift card" });
    await chip.waitFor();
    await page.waitForURL(/q=cinema&type=/);
    // The count changes with the answer, after the address.
    await expect.poll(() => titleOf(page).textContent()).not.toBe(unfiltered);
    // Read only after the title has changed. Taken earlier, it would be the unfiltered one, and
    // the comparisons after reload and Back would fail.
    const title = await titleOf(page).textContent();

    await page.reload();
    await chip.waitFor();
    await expect.poll(() => titleOf(page).textContent()).toBe(title);

    await cardsOf(page).first().getByRole("link").click();
    await page.waitForURL(/\/explore\/[\w-]+\?queryID=/);
    await page.goBack();
    await chip.waitFor();
    await expect.poll(() => titleOf(page).textContent()).toBe(title);

    // A single step back leads from the filtered search to the start, so the filter must not have
    // left an entry of its own in the history.
    await page.goBack();
    await titleOf(page).getByText("All the perks").waitFor();
  }));

test("a page more stays there when one comes back from an offer; a new visit begins anew", () =>
  inCatalogue("/catalog", async (page) => {
    await page.getByRole("button", { name: "Load more" }).click();
    // A page holds 20 offers, so one more makes 40.
    await expect.poll(() => cardsOf(page).count()).toBe(40);
    // nth counts from zero, so this is the 31st card. It belongs to the second page, and only
    // someone who loaded more can come back to it.
    await cardsOf(page).nth(30).getByRole("link").click();
    await page.waitForURL(/\/explore\//);
    await page.goBack();
    await expect.poll(() => cardsOf(page).count()).toBe(40);

    // Going by the links is a new visit, unlike Back, and has to start with the first 20 again.
    await page.getByRole("link", { name: "Perks", exact: true }).click();
    await page.getByRole("link", { name: "View all perks" }).click();
    await expect.poll(() => cardsOf(page).count()).toBe(20);
  }));

test("a failed search says so and can be tried again; one without offers offers a way out", async () => {
  await control({ fail: { operation: searchPath, status: 400 } });
  // The words match no offer. Once the second try gets through, the page therefore shows the empty
  // result with its link to reset.
  await inCatalogue("/catalog?q=xylophone+quantique", async (page) => {
    await page.getByRole("button", { name: "Try again" }).last().click();
    await page.getByRole("link", { name: "Reset filters" }).click();
    await cardsOf(page).first().waitFor();
    // The reset must take away the search words too, not just the filters: no parameter may
    // remain.
    expect(new URL(page.url()).search).toBe("");
  });
});

test("a heart marks an offer, which then stands among the favourites until it is taken away", () =>
  inCatalogue("/catalog", async (page) => {
    // Starts from an offer that is not yet marked, since the order of the messages below depends
    // on it.
    const card = cardsOf(page)
      .filter({ has: page.locator('[aria-pressed="false"]') })
      .first();
    // The name is kept because `card` is looked up anew at each use: as soon as its heart is
    // pressed, the filter would find another card. The heart is therefore found by name, which it
    // keeps in both states.
    const name = (await card.getByRole("heading").textContent()) ?? "";
    const heart = page.getByRole("button", {
      name: `Add to your favorites – ${name}`,
      exact: true,
    });
    // Holding the first answer makes the second press fall while the first is still open. The last
    // press must win, so the offer ends up removed.
    const answer = await holdAnswer(page, "FavoriteBadgeToggleCampaign");
    await heart.click();
    await heart.click();
    answer.letGo();
    await page.getByText(`${name} was removed from your favorites`).waitFor();
    // A double press counts as one. The offer was unmarked, so it must end up added, whereas the
    // two separate presses above cancelled each other.
    await heart.dblclick();
    await page
      .getByText(`${name} was added to your favorites`)
      .getByRole("link", { name: "your favorites" })
      .click();
    const favourites = page.getByRole("list", { name: "My favorites" });
    await expect.poll(() => favourites.getByRole("heading").first().textContent()).toBe(name);
    // Takes the number from the title: with "(3)" there, the title must say "(2)" after the
    // removal.
    const before = Number(/\d+/.exec((await titleOf(page).textContent()) ?? "")?.[0]);
    await favourites.getByRole("button").first().click();
    await titleOf(page)
      .getByText(`(${before - 1})`)
      .waitFor();
    await favourites.getByRole("heading", { name, exact: true }).waitFor({ state: "detached" });
  }));

test("on a phone a single offer can be found on the map, and the switch covers no last link", () =>
  inCatalogue(
    "/catalog?q=cinélune+book",
    async (page) => {
      const map = page.getByRole("button", { name: "Show map" });
      await cardsOf(page).first().waitFor();
      await scrollTo(page.getByRole("contentinfo").getByRole("link").last());
      // At the end of the page the switch must lie within an inert element, where it takes neither
      // presses nor focus and so cannot get in the way of the last link.
      await expect.poll(() => page.locator("[inert]").filter({ has: map }).count()).toBe(1);
      // Scrolling up has to bring the switch back, or the press that follows would not get
      // through.
      await scrollTo(cardsOf(page).first());
      await map.click();
      await page.waitForURL(/show_map=true/);
    },
    390,
  ));

test("a phone filters in a drawer, by region too", () =>
  inCatalogue(
    "/catalog",
    async (page) => {
      await page.getByRole("button", { name: "Filters" }).click();
      await page.getByRole("button", { name: "Location" }).click();
      // With both open, the drawer is full.
      await page.getByRole("button", { name: "Categories" }).click();
      await page.getByRole("dialog").getByRole("checkbox").first().waitFor();
      const regions = page.getByRole("combobox", { name: "Reference regions" });
      // Rounding keeps fractions of a pixel from counting as a move. The top is measured only
      // after the checkboxes have appeared, since unfolding them could shift the list.
      const top = async () => Math.round((await regions.boundingBox())!.y);
      const before = await top();
      await regions.selectOption("Bretagne");
      // %22 is an encoded quotation mark, so the address carries the region as "53" in quotes.
      await page.waitForURL(/province=%2253%22/);
      await page.getByRole("button", { name: "Remove the filter: Bretagne" }).waitFor();
      // The chip stands above, and yet nothing has moved under the finger.
      expect(await top()).toBe(before);
      await page.getByRole("button", { name: "Close" }).last().click();
      await page.getByRole("dialog").waitFor({ state: "detached" });
      await page
        .getByText(/^\d+ results?$/)
        .first()
        .waitFor();
      await page.getByRole("button", { name: "Show map" }).click();
      await page.waitForURL(/bounds=/);
      await page.getByRole("button", { name: "Back to list" }).click();
      await page.waitForURL(/show_map=false$/);
      // Closing and opening the map were two steps in the history, so two steps back lead to the
      // region alone.
      await page.goBack();
      await page.goBack();
      // After the region no letter b may follow up to the end, which rules out "bounds=" and so
      // shows that the map's part of the address is gone.
      await page.waitForURL(/province=%2253%22[^b]*$/);
      await page.goBack();
      await page.waitForURL(/\/catalog\/?$/);
      // Without a filter the line with the number of results is not shown, so its absence tells
      // that the region was really dropped.
      await expect.poll(() => page.getByText(/^\d+ results?$/).count()).toBe(0);
    },
    390,
  ));

test("a tablet shows two offers side by side, and no type covers a logo", () =>
  inCatalogue(
    "/catalog",
    async (page) => {
      const left = async (place: Locator) => (await place.boundingBox())!.x;
      await cardsOf(page).first().waitFor();
      // Cards below each other would share the same left edge. A greater one for the second card
      // means that it stands beside the first.
      expect(await left(cardsOf(page).nth(1))).toBeGreaterThan(await left(cardsOf(page).first()));
      // The type and the number of further types follow each other without a space in the card's
      // text, hence "code+ 1".
      const card = cardsOf(page).filter({ hasText: "Promo code+ 1" }).first();
      const logo = (await card.getByRole("img").last().boundingBox())!;
      const type = card.getByText("Promo code").locator("..");
      // The right edge of the logo is its left edge plus its width: one at 40 and 80 wide ends at
      // 120, and the type has to begin beyond that.
      expect(await left(type)).toBeGreaterThan(logo.x + logo.width);
    },
    768,
  ));
