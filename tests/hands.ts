import type { Locator, Page } from "playwright-core";
import { expect } from "vitest";

/** The way in which a person uses a page. */
export interface Hands {
  press: (target: Locator) => Promise<void>;
  write: (field: Locator, text: string) => Promise<void>;
  choose: (select: Locator, option: string) => Promise<void>;
}

export const mouse: Hands = {
  press: (target) => target.click(),
  write: (field, text) => field.fill(text),
  choose: async (select, option) => {
    await select.selectOption(option);
  },
};

export const touch: Hands = { ...mouse, press: (target) => target.tap() };

const hasFocus = (element: Element) => element === document.activeElement;

/** Goes on with the keyboard until the focus is on an element. Menus have their own keys. */
export const reach = async (page: Page, target: Locator) => {
  await target.waitFor();
  const key = await target.evaluate((it) => (it.closest('[role="menu"]') ? "ArrowDown" : "Tab"));
  for (let step = 0; step < 80; step += 1) {
    if (await target.evaluate(hasFocus)) return;
    await page.keyboard.press(key);
  }
  throw new Error(`${key} never reaches ${target.toString()}`);
};

/** Never touches an element but through the focus. */
export const keyboard = (page: Page): Hands => ({
  press: async (target) => {
    await reach(page, target);
    // A button that is still busy wouldn't hear it.
    await expect.poll(() => target.isEnabled()).toBe(true);
    await page.keyboard.press("Enter");
  },
  write: async (field, text) => {
    await reach(page, field);
    await page.keyboard.type(text);
  },
  choose: async (select, option) => {
    await reach(page, select);
    await page.keyboard.type(option);
  },
});
