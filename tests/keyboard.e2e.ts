import type { Locator } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { control, visit } from "./browser";
import { signedInAs } from "./signedInAs";

beforeEach(() => control({ reset: true }));

const isFocused = (element: Locator) =>
  element.evaluate((found) => found.contains(document.activeElement));

test("when what has the focus is taken away, the keyboard goes on beside it", async () =>
  visit(
    "/admin/relation/articles",
    async (page) => {
      const menus = page.getByRole("button", { name: /^Actions on the article/ });
      await menus.nth(2).waitFor();
      const next = (await menus.nth(2).getAttribute("aria-label"))!.replace(
        "Actions on the article ",
        "",
      );
      await menus.nth(1).press("Enter");
      await page.getByRole("menuitem", { name: "Delete" }).press("Enter");
      await page.getByRole("alertdialog").getByRole("button", { name: "Delete" }).press("Enter");
      await expect.poll(() => isFocused(page.getByRole("link", { name: next }))).toBe(true);
    },
    await signedInAs("admin"),
  ));

test("once a list has shown all it holds, the keyboard goes on at its end", async () =>
  visit(
    "/catalog?q=sport",
    async (page) => {
      const main = page.getByRole("main");
      await main.getByRole("button", { name: "Load more" }).press("Enter");
      const cards = main.getByRole("article");
      const fromEnd = () =>
        cards.evaluateAll(
          (all) => all.length - all.findIndex((card) => card.contains(document.activeElement)),
        );
      // The last card may come a moment after the focus has moved on.
      await expect.poll(fromEnd).toBeLessThanOrEqual(2);
    },
    await signedInAs("employee"),
  ));

test("the arrow that moves a row keeps the focus, down to the last place", async () =>
  visit(
    "/admin/home",
    async (page) => {
      await page
        .getByRole("main")
        .getByRole("button", { name: "Edit", exact: true })
        .press("Enter");
      const rows = page.getByRole("dialog").getByRole("listitem");
      await rows.first().waitFor();
      const count = await rows.count();
      const arrow = (place: number) => rows.nth(place).getByRole("button", { name: "Move down" });
      await arrow(0).focus();
      for (let place = 1; place < count; place += 1) {
        await page.keyboard.press("Enter");
        await expect.poll(() => isFocused(arrow(place))).toBe(true);
      }
    },
    await signedInAs("admin"),
  ));

test("in an older Safari the application starts, and the focus follows pages and dialogs as well", async () =>
  visit(
    "/admin/users",
    async (page) => {
      await page.addInitScript(() => {
        Reflect.deleteProperty(URL, "canParse");
        Reflect.deleteProperty(Element.prototype, "checkVisibility");
      });
      await page.reload();
      await page.getByRole("button", { name: "Add / Update" }).press("Enter");
      await page.getByRole("menuitem", { name: "Add user" }).press("Enter");
      const field = page.getByRole("dialog").getByRole("textbox", { name: /^First name/ });
      await expect.poll(() => isFocused(field)).toBe(true);
      await page.keyboard.press("Escape");
      await field.waitFor({ state: "detached" });
      await page.getByRole("link", { name: "Events" }).press("Enter");
      await expect.poll(() => isFocused(page.getByRole("main"))).toBe(true);
      await expect.poll(() => page.title()).toBe("Events · Plenvo");
    },
    await signedInAs("admin"),
  ));
