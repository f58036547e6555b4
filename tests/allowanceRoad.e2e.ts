/*
 * Follows one allowance from the funnel through the recap to the employee's phone-sized page. An
 * admin creates it for people with a child and validates it while a colleague's changes come in
 * through ask; then control moves the clock and an employee opens it. The two visits must run in
 * this order without a reset between them, as the second reads what the first has stored.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { ask } from "./ask";
import { control, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

beforeEach(async () => {
  await control({ reset: true });
  await chooseEnglish("admin");
  await chooseEnglish("employee");
});

const press = (page: Page, name: RegExp | string) => page.getByRole("button", { name }).click();
const next = (page: Page) => press(page, "Continue");
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000);
const written = (date: Date) =>
  date.toLocaleDateString("en-US", { day: "2-digit", month: "2-digit", year: "numeric" });

/** Down to the budget: an amount for everybody with a child, spent in the shop on sport. */
const createForParents = async (page: Page, name: string) => {
  await page.getByRole("textbox", { name: "Benefit name" }).fill(name);
  await page.getByRole("radio", { name: "Taxable benefit", exact: true }).check();
  await next(page);
  await page.getByRole("checkbox", { name: "In Plenvo" }).check();
  await next(page);
  await page
    .getByText(/^Sport/)
    .first()
    .click();
  await next(page);
  await press(page, "Targeting by criteria");
  await press(page, "Children");
  await page.getByLabel("With children").check();
  await page.keyboard.press("Escape");
  await next(page);
  await page.getByText("This field is required.").waitFor();
  // Continue is left to the caller, which first reads the number of eligible people from this
  // step.
  await page.getByLabel(/^To the currently eligible/).check();
  await expectAccessible(page);
};

test("€50 for sport: made for those with a child, validated, and seen by one of them", async () => {
  await visit(
    "/admin/subventions/funnel",
    async (page) => {
      const recap = page.getByRole("dialog");
      await createForParents(page, "€50 for sport");
      // aria-busy=false waits until the count is settled. The number stands alone on the first
      // line, so "12" above other text gives 12.
      const count = Number(
        (await page.locator("form output[aria-busy=false]").innerText()).split("\n")[0],
      );
      await next(page);

      const simulator = page.getByRole("complementary", { name: "Budget simulation" });
      await simulator.getByText(String(count), { exact: true }).waitFor();
      await page.getByRole("textbox", { name: "Start of validity" }).fill(written(inDays(8)));
      await page.getByRole("textbox", { name: "End of validity" }).fill(written(inDays(60)));
      await page.keyboard.press("Escape");
      await page.getByRole("textbox", { name: "Amount per eligible user" }).fill("50");
      // Count times €50, grouped as in English: 30 people give €1,500.
      const total = `€${(count * 50).toLocaleString("en")}`;
      await simulator.getByText(total).waitFor();
      await simulator.getByText("Your funds are sufficient").waitFor();
      await expectAccessible(page);

      await control({ fail: { operation: "SubventionConfirm", network: true, times: 1 } });
      await press(page, "Validate and see the summary");
      await page.getByText("An unexpected error occurred").waitFor();
      await press(page, "Validate and see the summary");
      // count() does not wait by itself, so it is polled until the recap shows the total in both
      // places.
      await expect.poll(() => recap.getByText(total).count()).toBe(2);
      await press(page, "Show criteria");
      await recap.getByText("Children: with children").waitFor();
      await expectAccessible(page);

      // It waits as it is, even for another day.
      await page.reload();
      await recap.getByRole("checkbox").check();

      // Nobody validates what a colleague has changed behind the recap: the amount, and then its end.
      for (const end of [60, 50]) {
        // Amounts are sent in cents: 4000 is shown as €40. The first round changes €50 to €40 and
        // keeps day 60; the second keeps €40 and ends on day 50.
        await ask(
          page,
          `mutation { subventionConfirm(subventionId: "${page.url().match(/[\w-]{36}/)?.[0]}", input: {
            startsAt: "${inDays(8).toISOString()}", endsAt: "${inDays(end).toISOString()}",
            amountByGrantee: 4000 }) { subvention { id } } }`,
        );
        await press(page, "Confirm creation");
        await page.getByText("The benefit has changed in the meantime.").waitFor();
        // The tick covers only the figures that were seen, so a change must clear it. In the
        // second round the notice and the €40 may still stand from the first, which leaves the
        // cleared tick as the telling sign.
        await expect.poll(() => recap.getByRole("checkbox").isChecked()).toBe(false);
        await recap.getByText("Amount per eligible user: €40").waitFor();
        await recap.getByRole("checkbox").check();
      }
      // The new name counts, though only typed.
      await press(page, "Rename the benefit");
      await recap.getByRole("textbox", { name: "Benefit name" }).fill("Sport for parents");
      await press(page, "Confirm creation");
      await page.getByRole("heading", { name: "Sport for parents", level: 1 }).waitFor();
      await page.waitForURL(/subventions\/detail/);
    },
    await signedInAs("admin"),
  );

  // Day 9 lies one day after the start on day 8, so the allowance is running.
  await control({ now: inDays(9).toISOString() });
  await visit(
    "/advantages",
    async (page) => {
      await page.getByRole("link", { name: /left Sport for parents/ }).click();
      // €40 is the colleague's last amount, not the €50 typed in the funnel.
      await page.getByRole("dialog").getByText("€40", { exact: true }).first().waitFor();
    },
    { ...(await signedInAs("employee")), viewport: { width: 390, height: 844 } },
  );
});
