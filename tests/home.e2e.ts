/*
 * Checks the home page for an employee, an administrator and a company without content of its own.
 * Blocks have to load, recover from a failure and keep a changed order, and the scroll position
 * has to outlast both Back and a reload. Failures are made in two ways: by cutting requests in the
 * browser, or by telling the server through control to fail an operation.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { control, origin, scrollTo, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

beforeEach(async () => {
  // The reset comes first, so that each account's language is set on fresh data. The tests look
  // for English texts, and these three are the accounts they sign in with.
  await control({ reset: true });
  for (const account of ["admin", "employee", "new-company"]) await chooseEnglish(account);
});

const frontPage = (page: Page) => page.getByRole("region", { name: "Highlight" });
/**
 * An item's text may run over several lines; the first one is taken to tell the items apart.
 */
const shownFirst = async (page: Page) =>
  (await frontPage(page).getByRole("listitem").first().innerText()).split("\n")[0];

test("an employee finds each block, and a failed one can be tried again", async () => {
  // Starts on a plain image, because the route that cuts the documents' request must be in place
  // before /home loads.
  await visit(
    "/placeholder.svg",
    async (page) => {
      // The page asks for its blocks ahead, and a block asks again: both find the network cut.
      await page.route("**/graphql", (route) =>
        route.request().postData()?.includes('"HomeViewDrive"') ? route.abort() : route.fallback(),
      );
      await page.goto(`${origin}/home`);
      await page.getByRole("heading", { level: 1, name: /Welcome Camille/ }).waitFor();
      for (const name of ["Recent articles", "Our best deals", "Popular categories", "PlenvoMag"])
        await page
          .getByRole("region", { name })
          .getByRole("link")
          .or(page.getByRole("region", { name }).getByRole("button"))
          .first()
          .waitFor();
      await page.getByRole("link", { name: "+33 4 78 00 12 34" }).waitFor();
      const documents = page.getByRole("region", { name: "Recent documents" });
      await documents.getByRole("button", { name: "Try again" }).waitFor();
      // The network is given back before the second try, which would otherwise fail like the
      // first.
      await page.unroute("**/graphql");
      await documents.getByRole("button", { name: "Try again" }).click();
      await documents.getByRole("article").first().waitFor();
      // Safari refuses a tab that waited for the server's answer.
      let tabs = 0;
      page.on("popup", () => (tabs += 1));
      // Waiting begins before the press, since a download that started sooner would be missed. The
      // file has to come as a download in the same tab, so the popup count stays at 0.
      const saved = page.waitForEvent("download");
      await documents.getByRole("button").first().click();
      await saved;
      await expectAccessible(page);
      expect(tabs).toBe(0);
    },
    await signedInAs("employee"),
  );
});

test("an administrator puts the front page in order; a refused move is taken back", async () => {
  await visit(
    "/admin/home",
    async (page) => {
      const before = await shownFirst(page);
      await frontPage(page).getByRole("button", { name: "Edit" }).click();
      const rows = page.getByRole("dialog").getByRole("listitem");
      await rows.nth(1).waitFor();
      await expectAccessible(page);
      // Kept as text, because the locator for the second row means whichever row stands there at
      // the time. With rows A and B this is "B": after the refused move B must be second again,
      // and after the next one first.
      const second = await rows.nth(1).innerText();
      const moveUp = () => rows.nth(1).getByRole("button", { name: "Move up" }).click();

      await control({
        fail: { operation: "HomeViewSpotlightBlockReorderModalReorder", network: true, times: 1 },
      });
      await moveUp();
      await page.getByText("An error occurred").waitFor();
      await rows.nth(1).filter({ hasText: second }).waitFor();

      await moveUp();
      await rows.first().filter({ hasText: second }).waitFor();
      await page.getByRole("button", { name: "Close this window" }).click();
      await page.getByRole("dialog").waitFor({ state: "detached" });
      // The page behind the dialog has to show the new order without a reload; the reload that
      // follows proves that the server kept it.
      await frontPage(page).getByRole("listitem").first().filter({ hasText: second }).waitFor();
      await page.reload();
      await expect.poll(() => shownFirst(page)).toBe(second);
      // If both names were equal, the checks above would pass without any move.
      expect(second).not.toBe(before);
    },
    await signedInAs("admin"),
  );
});

test("a company that has just begun has no empty frames", async () => {
  await visit(
    "/home",
    async (page) => {
      await page.getByText("No contact has been added yet.").waitFor();
      await page.getByText("Your company’s documents will be here.").waitFor();
      await page.getByRole("link", { name: /-\d+%/ }).first().waitFor();
      // count() doesn't wait, so an early look would find 0 in any case. The waits above make sure
      // that the page has filled.
      expect(await frontPage(page).count()).toBe(0);
      await expectAccessible(page);
    },
    { ...(await signedInAs("new-company")), viewport: { width: 390, height: 844 } },
  );
});

test("Back and a reload lead to the place on the page where one was", async () => {
  const phone = { viewport: { width: 390, height: 844 }, ...(await signedInAs("employee")) };
  await visit(
    "/home",
    async (page) => {
      const deals = page.getByRole("region", { name: "Our best deals" });
      await page
        .getByRole("region", { name: "Recent documents" })
        .getByRole("article")
        .first()
        .waitFor();
      const deal = deals.locator("a[href^='/explore/']").first();
      // The box is measured from the top of the viewport, and is null for an element that isn't
      // shown; y then becomes -1 and the answer is false. The top edge alone decides: at a height
      // of 844, y = 843 is in sight and y = 900 is not.
      const isInSight = async () => {
        const { y = -1 } = (await deal.boundingBox()) ?? {};
        return y >= 0 && y < phone.viewport.height;
      };
      // The deal must start out of sight, or finding it in sight later would prove nothing about
      // scrolling.
      expect(await isInSight()).toBe(false);
      await scrollTo(deal);
      await deal.click();
      await page.waitForURL("**/explore/**");
      await page.getByRole("heading", { level: 1 }).waitFor();
      await page.goBack();
      // Polled, as the place can be restored only once the blocks above have their height again.
      await expect.poll(isInSight).toBe(true);
      await page.reload();
      await expect.poll(isInSight).toBe(true);
    },
    phone,
  );
});
