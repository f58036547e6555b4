/*
 * Follows one event through all its hands: an administrator publishes it, an employee registers
 * and pays, and the administrator removes the participation. Both browsers are open at once, the
 * employee's visit lying inside the administrator's, so that one page can fall behind what happens
 * in the other. The list of participants may be outdated until it is reloaded, but the question
 * before a removal has to know the latest state.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { askingAs } from "./ask";
import { control, visit } from "./browser";
import { button, writeInformations, writeSession, writeTicket } from "./eventForms";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

beforeEach(() => control({ reset: true }));

/** An event in two sessions, for those with one kind of contract. */
const createEvent = async (page: Page, contract: string) => {
  const next = () => button(page, "Next step").click();
  await page.getByRole("link", { name: "New event" }).click();
  await writeInformations(page, "Summer party");
  await next();
  await page.getByRole("button", { name: "Targeting by criteria" }).click();
  await page.getByRole("button", { name: "Contract" }).click();
  // The label is matched exactly, so that a contract whose name contains another's isn't ticked in
  // its place.
  await page.getByLabel(contract, { exact: true }).check();
  await page.keyboard.press("Escape");
  await next();
  // With 0 the registrations open today at 00:01 and so are open when the employee comes; by
  // default they would open tomorrow.
  await writeSession(page, "Morning", 0);
  await writeTicket(page, "Free place", "");
  await writeTicket(page, "With lunch", "15");
  await button(page, "Create session").click();
  await button(page, "Parameters").click();
  await page.getByRole("menuitem", { name: "Duplicate" }).click();
  await button(page, "Create session").click();
  await next();
  await button(page, "Create event").click();
};

/**
 * Starts from the employee's dashboard and ends with an unpaid place. Of the two sessions it takes
 * the first one offered.
 */
const register = async (page: Page) => {
  const more = (ticket: string) =>
    page
      .getByRole("group")
      .filter({ has: page.getByRole("textbox", { name: ticket }) })
      .getByRole("button", { name: "Increase" });
  await page.getByRole("link", { name: /Summer party/ }).click();
  await page.getByRole("link", { name: "Participate" }).first().click();
  // The ticket that costs something, since a free one would have no payment to wait for.
  await more("With lunch").click();
  await button(page, "Confirm participation").click();
};

test("an event is published, an employee pays for a place, and its administrator takes it back", async () => {
  // The same sign-in serves the question here and the visit below, so the contract the event is
  // made for is the one of the employee who registers.
  const { ask, options } = await askingAs("employee");
  const { viewer } = await ask<{ viewer: { companyMembership: { contract: string } } }>(
    "{ viewer { companyMembership { contract } } }",
  );
  await visit(
    "/admin/gathering",
    async (admin) => {
      await createEvent(admin, viewer.companyMembership.contract);
      await admin.getByRole("heading", { name: "Summer party", level: 1 }).waitFor();
      await admin.getByRole("link", { name: "Morning - Copy" }).waitFor();
      // A locator is looked up anew at each use, so this one still works after the reloads.
      const row = admin.getByRole("row", { name: /employee@/ });
      // The search has to be typed again after each reload of the page.
      const find = () =>
        admin.getByRole("searchbox", { name: "Search", exact: true }).fill("employee@demo");
      await find();
      await row.waitFor();
      await expectAccessible(admin);

      await visit(
        "/gathering/dashboard",
        async (employee) => {
          await register(employee);
          await employee.getByRole("heading", { name: "Trial payment" }).waitFor();
          await admin.reload();
          await find();
          await row.getByText("Pending payment").waitFor();
          const question = admin.getByRole("alertdialog", { name: "Remove a participation" });
          await row.getByRole("button", { name: "Remove participation" }).click();
          await question.getByText("With lunch").waitFor();
          // The ticket's name is awaited before, so the question has its content when the warning
          // is found missing.
          expect(await question.getByText("has paid").count()).toBe(0);
          await button(admin, "Cancel").click();
          // The question must be gone before the row behind it is used again.
          await question.waitFor({ state: "hidden" });
          // Paid while the administrator's page stays as it is: its list goes on saying "Pending
          // payment".
          await employee.getByRole("button", { name: /^Pay/ }).click();
          await employee.getByText("You have 1 participation in 1 session").waitFor();

          // The list was read before the payment; the question knows of it.
          await row.getByText("Pending payment").waitFor();
          await row.getByRole("button", { name: "Remove participation" }).click();
          await question.getByText("Warning, the user has paid").waitFor();
          await button(admin, "Cancel").click();
          await question.waitFor({ state: "hidden" });

          // Only now does the list itself learn of the payment.
          await admin.reload();
          await find();
          await row.getByText("Participate", { exact: true }).waitFor();
          await row.getByRole("button", { name: "Remove participation" }).click();
          await question.getByText("Warning, the user has paid").waitFor();
          await expectAccessible(admin);
          // The removal fails once, and the question has to stay open, as "Remove" is pressed
          // again without going back to the row.
          await control({ fail: { operation: "gatheringRegistrationCancel", network: true } });
          await button(admin, "Remove").click();
          await admin.getByText("An error occurred while removing the participations.").waitFor();
          await button(admin, "Remove").click();
          await admin.getByText(/participation of Camille Rousseau has been/).waitFor();
          await question.waitFor({ state: "hidden" });
          await expect.poll(() => row.getByText("Participate").count()).toBe(0);

          // The employee's page hasn't heard of the removal. Once reloaded, it must offer the
          // event again and no longer count the participation.
          await employee.reload();
          await employee.getByRole("link", { name: "Participate" }).first().waitFor();
          await expect.poll(() => employee.getByText(/You have 1 participation/).count()).toBe(0);
        },
        options,
      );
    },
    await signedInAs("admin"),
  );
});
