import type { Page } from "playwright-core";

export const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

const minute = 60 * 1000;
const day = 24 * 60 * minute;

// Some minutes behind, so that whatever was to open on this day has opened by now.
const today = new Date(Date.now() - 5 * minute);

/** A day as it is written in a form, so many days from today. */
export const dayIn = (days: number) =>
  new Date(today.getTime() + days * day).toLocaleDateString("en-US", {
    year: "numeric",
    month: "2-digit",
    day: "2-digit",
  });

/** It stays the same day for the page, also when midnight comes between writing and saving. */
export const stayToday = (page: Page) =>
  page.clock.setFixedTime(new Date(today).setHours(12, 0, 0, 0));

export const writeInformations = async (page: Page, title: string) => {
  await page.getByLabel("Title").fill(title);
  await page.getByRole("textbox", { name: "Description" }).fill("Music and games.");
  await page.getByAltText("Picture 2", { exact: true }).click();
};

/** A session in some weeks; registrations open in so many days. */
export const writeSessionFields = async (page: Page, name: string, opensIn = 1) => {
  const moments = [
    ["Start of the session", 20, "09:00"],
    ["End of the session", 20, "12:00"],
    ["Start of registrations", opensIn, "00:01"],
    ["End of registrations", 15, "18:00"],
  ] as const;
  for (const [i, [label, days, time]] of moments.entries()) {
    await page.getByRole("textbox", { name: label }).fill(dayIn(days));
    await page.locator("input[type=time]").nth(i).fill(time);
  }
  await page.getByLabel("Name of the session").fill(name);
  await page.getByLabel("Address of the session").fill("Parc de la Tête d’Or");
};

export const writeSession = async (page: Page, name: string, opensIn?: number) => {
  await stayToday(page);
  await button(page, "Add a session").click();
  await writeSessionFields(page, name, opensIn);
};

export const writeTicket = async (page: Page, name: string, price: string) => {
  await button(page, "Add a ticket").click();
  // It has the focus at once.
  await page.getByLabel("Ticket name").and(page.locator(":focus")).fill(name);
  await page.getByLabel(/^Price/).fill(price);
  await page.getByRole("checkbox", { name: "Users" }).check();
  await button(page, "Save").click();
};
