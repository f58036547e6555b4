/*
 * Drives the app in a browser by keyboard, touch and mouse, and holds its menus, history, dialogs
 * and language to fixed expectations. Each test hands visit a starting path, the steps to take on
 * the page, and browser options with a signed-in account. A reset goes before every test, so none
 * builds on another. Where requests have to be watched or held up from the start, the visit begins
 * at a plain image, and the app is opened once the listener or route is in place.
 */
import { beforeEach, expect, test } from "vitest";
import { backInside } from "./backInside";
import { control, origin, scrollTo, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { signedInAs } from "./signedInAs";

/**
 * Playwright refuses tap() in a context without hasTouch, so the tests that tap need this as well
 * as the narrow size. The account's options are spread after it and win where both set the same
 * key.
 */
const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };

beforeEach(() => control({ reset: true }));

test("the menus work by keyboard, and each page says where one is", async () =>
  visit(
    "/home",
    async (page) => {
      const menu = page.getByRole("navigation", { name: "Main menu" });
      await menu.getByRole("link", { name: "Events" }).waitFor();
      // The first Tab stop of the page has to lead past the menu: Enter on it must put the focus
      // on main itself, which is what main:focus matches.
      await page.keyboard.press("Tab");
      await page.keyboard.press("Enter");
      const content = page.locator("main:focus");
      await content.waitFor();

      await menu.getByRole("link", { name: "Perks" }).focus();
      await page.keyboard.press("Enter");
      await page.waitForURL("**/discover");
      await content.waitFor();
      // The whole list is compared, so a second entry marked as current fails as well as none.
      // Polling is needed because allInnerTexts reads at once and doesn't wait.
      await expect.poll(() => menu.locator("[aria-current]").allInnerTexts()).toEqual(["Perks"]);

      await menu.getByRole("button", { name: "Admin mode" }).focus();
      await page.keyboard.press("Enter");
      await page.waitForURL("**/admin/dashboard");
      await menu.getByRole("link", { name: "Parameters" }).waitFor();
      await content.waitFor();
      await page.getByRole("button", { name: "Admin mode", pressed: true }).press("Enter");
      await page.waitForURL("**/home");

      await menu.getByRole("button", { name: "Help center" }).press("Enter");
      await page.getByRole("menuitem", { name: "Submit an idea" }).press("Enter");
      await page.waitForURL("**/suggestion");
    },
    await signedInAs("admin"),
  ));

test("on phones the tabs lead everywhere, and Back returns to the same place of the hub", async () =>
  visit(
    "/home",
    async (page) => {
      const tabs = page.getByRole("navigation", { name: "Main menu" });
      await tabs.getByRole("link", { name: "You" }).tap();
      await page.getByRole("heading", { level: 1, name: "You" }).waitFor();
      await page.waitForFunction(() => document.title === "You · Plenvo");
      await expect.poll(() => tabs.locator("[aria-current]").allInnerTexts()).toEqual(["You"]);

      const logout = page.getByRole("button", { name: "Logout" });
      await scrollTo(logout);
      const scrolled = await page.evaluate(() => window.scrollY);
      // Without some scrolling the check after Back would hold at 0 even if no position were
      // restored.
      expect(scrolled).toBeGreaterThan(0);
      await page.getByRole("link", { name: "Settings" }).tap();
      await page.waitForURL("**/settings");
      await page.waitForFunction(() => document.title !== "You · Plenvo");
      await page.goBack();
      // The function runs in the browser and can't see the test's variables, so the position goes
      // in as an argument. Less than 2 pixels of difference pass: from 400, 401 does and 402
      // doesn't.
      await page.waitForFunction((y) => Math.abs(window.scrollY - y) < 2, scrolled);

      // A window that grows has the side menu instead.
      await page.setViewportSize({ width: 1280, height: 800 });
      await page.waitForURL("**/home");
    },
    { ...phone, ...(await signedInAs("employee")) },
  ));

test("a screen that waits for its texts leaves the menus in place", async () =>
  visit(
    "/placeholder.svg",
    async (page) => {
      let bringTexts = () => {};
      const later = new Promise<void>((resolve) => (bringTexts = resolve));
      await page.route("**/favorites.json*", async (route) => {
        await later;
        await route.continue();
      });
      await page.goto(`${origin}/hub`);
      await page.getByRole("link", { name: "My favorites" }).tap();
      await page.waitForURL("**/favorites");
      // Once the old heading is gone, the next screen is up without its texts. isVisible below
      // doesn't wait, so the tab has to be there at that very moment, before bringTexts lets the
      // request go.
      await page.getByRole("heading", { name: "You" }).waitFor({ state: "detached" });
      const tab = page.getByRole("navigation", { name: "Main menu" }).getByRole("link");
      expect(await tab.first().isVisible()).toBe(true);
      bringTexts();
      await page.getByRole("heading", { name: /My favorites/ }).waitFor();
    },
    { ...phone, ...(await signedInAs("employee")) },
  ));

test("a picture chosen in the hub stays the person's", async () =>
  visit(
    "/hub",
    async (page) => {
      const initials = page.getByRole("main").getByText("C", { exact: true });
      await initials.waitFor();
      await page
        .locator("main input[type=file]")
        .setInputFiles("public/icons/apple-touch-icon.png");
      const picture = page.getByRole("main").getByRole("img", { name: "avatar" });
      await picture.waitFor();
      // The reload drops whatever preview the page kept, so the address read next comes from what
      // was stored.
      await page.reload();
      expect(await picture.getAttribute("src")).toContain("/api/storage/");
    },
    { ...phone, ...(await signedInAs("employee")) },
  ));

test("the language chosen for an account holds from the first screen on", async () => {
  await chooseEnglish("employee");
  await visit(
    "/favicon.svg",
    async (page) => {
      const asked: string[] = [];
      page.on("request", (request) => {
        if (request.url().endsWith("/api/graphql"))
          asked.push(request.headers()["accept-language"] ?? "");
      });
      await page.goto(`${origin}/hub`);
      await page.getByRole("heading", { level: 1, name: "You" }).waitFor();
      await page.waitForLoadState("networkidle");
      // Only who is there was asked before the account's language was known.
      expect(asked.length).toBeGreaterThan(1);
      // For three requests the expected list is fr, en, en; a second fr would fail. The count
      // above keeps a lone first request from passing.
      expect(asked).toEqual(["fr", ...asked.slice(1).map(() => "en")]);
    },
    { ...phone, locale: "fr-FR", ...(await signedInAs("employee")) },
  );
});

test("Back closes a phone's drawer and stays on the page", async () =>
  visit(
    "/hub",
    async (page) => {
      await page.getByRole("link", { name: "Perks" }).tap();
      await page.getByRole("heading", { name: "Discover our deals" }).waitFor();
      await page
        .getByRole("button", { name: /^Search/ })
        .first()
        .tap();
      await page.getByRole("dialog").waitFor();
      await backInside(page);
      await page.getByRole("dialog").waitFor({ state: "detached" });
      await page.waitForURL("**/discover");
      // This second Back must leave the page. Had the closed drawer left an entry in the history,
      // the address would still be that of the deals and the wait would run out.
      await page.goBack();
      await page.waitForURL("**/hub");
    },
    { ...phone, ...(await signedInAs("employee")) },
  ));

test("Back closes a dialog, and asks before it takes what was typed there", async () =>
  visit(
    "/hub",
    async (page) => {
      await page.getByRole("link", { name: /orders$/i }).tap();
      const note = page.getByRole("dialog", { name: /note/ });
      const question = page.getByRole("dialog", { name: "Close without saving?" });
      const openNote = () => page.getByRole("button", { name: "Add a note" }).first().tap();

      await openNote();
      await note.waitFor();
      await backInside(page);
      await note.waitFor({ state: "detached" });
      await openNote();
      await note.getByRole("textbox").fill("For Mum");
      await backInside(page);
      await question.waitFor();
      // Back on the question takes away just the question, and the note under it keeps its text,
      // as the last line confirms.
      await backInside(page);
      await question.waitFor({ state: "detached" });
      await page.waitForURL("**/orders");
      const asked = page.waitForEvent("dialog");
      // The wait for the dialog is set up first, or the event could pass unheard. The reload isn't
      // awaited, because the browser holds it until its question is answered below.
      void page.evaluate(() => location.reload());
      const browser = await asked;
      expect(browser.type()).toBe("beforeunload");
      await browser.dismiss();
      expect(await note.getByRole("textbox").inputValue()).toBe("For Mum");
    },
    { ...phone, ...(await signedInAs("employee")) },
  ));

test("a lost network leaves the page and its menus, and nobody is half signed out", async () =>
  visit(
    "/favicon.svg",
    async (page) => {
      // This response has to arrive while there is a network, since the menu is opened after the
      // cut. Listening starts before goto, or a quick response could be missed.
      const partsAreThere = page.waitForResponse(/UserMenuDropdown/);
      await page.goto(`${origin}/notifications`);
      await partsAreThere;
      await page.waitForLoadState("networkidle");
      await page.context().setOffline(true);
      await page.getByRole("button", { name: "Camille" }).click();
      await page.getByRole("menuitem", { name: "Logout" }).click();
      await page.getByRole("alert").first().waitFor();
      await page.getByRole("link", { name: /Léa Rousseau/ }).waitFor();
    },
    await signedInAs("employee"),
  ));
