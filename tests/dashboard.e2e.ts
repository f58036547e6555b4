/*
 * Checks the administrator's dashboard and its export page in a browser, each test starting from a
 * reset server and English texts. The first test follows one period from the page into a dialog
 * and makes sure it doesn't travel back. The second goes through the form's refusals one by one
 * before it sends anything, then cuts the connection to see the failure told.
 */
import { beforeEach, expect, test } from "vitest";
import { control, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

beforeEach(async () => {
  await control({ reset: true });
  await chooseEnglish("admin");
});

test("charts follow their period, a dialog takes it over, and a failure can be tried again", async () => {
  // Planted before the visit, because the chart asks for its data while the page loads.
  await control({ fail: { operation: "DashboardClicks", network: true } });
  await visit(
    "/admin/dashboard",
    async (page) => {
      // One failed chart must not take the others with it.
      await page.getByText("Budget by benefit type").waitFor();
      await page.getByRole("button", { name: "Try again" }).click();
      await page.getByText("Clicks", { exact: true }).waitFor();
      await expectAccessible(page);

      const periods = page.getByRole("combobox", { name: "Period" });
      await periods.first().click();
      await page.getByRole("option", { name: "last 30 days" }).click();
      await page.getByRole("button", { name: "View details" }).click();
      const dialog = page.getByRole("dialog", { name: "E-cards and e-tickets details" });
      await dialog.getByRole("img", { name: /%/ }).waitFor();
      // Searched inside the dialog, as the page behind has period boxes of its own.
      const period = dialog.getByRole("combobox", { name: "Period" });
      expect(await period.textContent()).toBe("last 30 days");
      await expectAccessible(page);

      // Matches only a text that is an amount from start to end, such as €1,234.50, and so no
      // sentence with an amount in it.
      const amount = dialog.getByText(/^€[\d,.]+$/);
      const recent = await amount.textContent();
      await period.click();
      await page.getByRole("option", { name: "Since launch" }).click();
      // The figures aren't fixed here; it is enough that the longer period gives another amount.
      await expect.poll(() => amount.textContent()).not.toBe(recent);
      await page.keyboard.press("Escape");
      await dialog.waitFor({ state: "hidden" });
      // The dialog took over the page's period when it opened, but what is chosen inside it stays
      // there.
      expect(await periods.first().textContent()).toBe("last 30 days");
    },
    await signedInAs("admin"),
  );
});

test("an export needs its year, and tells why it can't be had", async () => {
  await visit(
    "/admin/dashboard/export",
    async (page) => {
      const send = page.getByRole("button", { name: "Generate my export" });
      await send.click();
      await page.getByText("You must select at least one module").waitFor();
      await page.getByText("Transactions", { exact: true }).click();
      await send.click();
      await page.getByText("Please select a year").waitFor();
      // Counted from zero, so this takes the second entry of the list.
      await page.getByRole("combobox", { name: "Select a year" }).selectOption({ index: 1 });
      await expectAccessible(page);
      await send.click();
      await page.getByText("The export is being processed").waitFor();
      // From here on the browser drops these requests itself, and keeps doing so for the rest of
      // the journey.
      await page.route("**/export/async/**", (route) => route.abort());
      await send.click();
      await page.getByText("We are experiencing a technical problem").waitFor();

      await page.getByRole("button", { name: "Export data" }).click();
      await page.getByText("admin@demo.example").waitFor();
      await page.getByRole("button", { name: "Confirm" }).click();
      await page.getByText("Your request has been successfully submitted").waitFor();
    },
    await signedInAs("admin"),
  );
});
