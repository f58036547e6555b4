import type { Locator } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { control, visit } from "./browser";
import { reach } from "./hands";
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

test("a card that the keyboard reaches shows whole", async () =>
  visit(
    "/advantages",
    async (page) => {
      const links = page.locator(".horizontal-list a");
      await links.first().focus();
      const cutOff = links.filter({ visible: true }).nth(5);
      await reach(page, cutOff);
      await expect
        .poll(() =>
          cutOff.evaluate((link) => {
            const { left, right } = link.getBoundingClientRect();
            return left >= 0 && right <= innerWidth;
          }),
        )
        .toBe(true);
    },
    { ...(await signedInAs("employee")), viewport: { width: 1440, height: 900 } },
  ));
