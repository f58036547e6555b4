/*
 * Drives the admin funnel that creates an allowance in a browser and checks through ask what the
 * server has stored. Each test starts from a reset state in English and hands visit a function
 * that works on the signed-in page. The address counts the steps from 0 and the headings from 1,
 * so step=4 is "5. Which eligible users". Failures, held answers and lost answers are set up
 * before the press that sends the request, since later they would miss it.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { holdAnswer, loseAnswer } from "./answers";
import { ask } from "./ask";
import { control, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

beforeEach(async () => {
  // Reset comes first so that it cannot undo the language; the tests find labels and messages by
  // their English text.
  await control({ reset: true });
  await chooseEnglish("admin");
});

const funnel = "/admin/subventions/funnel";
const next = (page: Page) => page.getByRole("button", { name: "Continue" }).click();
/**
 * A string name matches any part of the heading, so "5. Which" is enough. Waiting here also keeps
 * the next press from landing on the step before.
 */
const heading = (page: Page, text: string) => page.getByRole("heading", { name: text }).waitFor();
const choose = (page: Page, role: "checkbox" | "radio", name: string) =>
  page.getByRole(role, { name, exact: true }).check();

test("an allowance is named, placed and limited; each step is saved, once, and found again", async () =>
  visit(
    funnel,
    async (page) => {
      await page.getByLabel("Benefit Name").fill("Sport for all");
      // The first press meets a network failure. The second must succeed without the name being
      // typed again, so the step has to keep its input after an error.
      await control({ fail: { operation: "SubventionCreationStepCreate", network: true } });
      await next(page);
      await page.getByText("An unexpected error occurred").waitFor();
      await next(page);

      // With the kind left as it was, the area is asked for as step 2. The tests that choose
      // "Taxable benefit" go from step 1 straight to the format.
      await heading(page, "2. What area");
      await page.getByRole("button", { name: /^Other benefits/ }).click();
      await choose(page, "radio", "Leisure");
      await next(page);

      await heading(page, "3. What benefit format");
      await next(page);
      await page.getByText("Please select at least one spending method.").waitFor();
      await choose(page, "checkbox", "In Plenvo");
      await choose(page, "checkbox", "Repayment");
      await next(page);

      await heading(page, "4. What do you want to subsidize?");
      // The reload throws away what the page held in memory, so the step has to be found again
      // from the address and the stored allowance.
      await page.reload();
      await heading(page, "4. What do you want to reimburse?");
      // What is missing further down is said where it is missing.
      await next(page);
      await page.getByText("Please select a refund type").waitFor();
      await page.getByText("Please detail the expenses").waitFor();
      await page.getByRole("button", { name: "Cinema and shows" }).click();
      await page.getByRole("button", { name: "Concerts and festivals" }).click();
      // Nobody funds all the concerts who has typed the name of one.
      const campaign = page.getByRole("combobox", { name: "Campaigns" });
      await campaign.click();
      await page.getByRole("option").first().click();
      await campaign.fill("Jazz");
      await campaign.press("Tab");
      await next(page);
      await page.getByText("Choose a campaign from the list").waitFor();
      // Together these two keys must remove the loose text and leave the chosen campaign, which
      // the count of 1 in the final query confirms.
      await campaign.press("Escape");
      // Pressed once too often, it takes back nothing that was chosen.
      await campaign.press("Backspace");
      await choose(page, "radio", "Partial refund (%)");
      await page.getByLabel("Percentage refunded").fill("101");
      await page.getByText("The percentage reimbursed must be between 1 and 100.").waitFor();
      // A French comma, whatever the browser's own language is.
      await page.getByLabel("Percentage refunded").fill("");
      // Real key presses go through the field's handling of each character, while fill would set
      // the value at once. The stored result must be 33.5.
      await page.getByLabel("Percentage refunded").pressSequentially("33,5");
      await page.getByLabel("Detail the expenses").fill("Sports licence");
      await expectAccessible(page);
      await next(page);
      // Without this wait for the next step, the query below could read the draft before the save
      // is through.
      await page.waitForURL(/step=4/);

      const { viewer } = await ask(
        page,
        `{ viewer { company { subventionPagination(filter: { name: { search: "Sport for all" } }) {
          edges { node { spendingModes detail categories { totalCount } campaignPagination { totalCount }
            ... on SubventionDraft { reimbursementPercentOfAmount canChooseCustomReimbursementPercentOfAmount }
          } } } } } }`,
      );
      expect(viewer.company.subventionPagination.edges[0].node).toMatchObject({
        spendingModes: ["APP", "REIMBURSEMENT"],
        detail: "Sports licence",
        categories: { totalCount: 2 },
        campaignPagination: { totalCount: 1 },
        reimbursementPercentOfAmount: 33.5,
        canChooseCustomReimbursementPercentOfAmount: true,
      });
    },
    await signedInAs("admin"),
  ));

test("while a step is saved and the next one loads, nothing typed is lost and no step passed over", async () =>
  visit(
    funnel,
    async (page) => {
      let letGo = () => {};
      const isFree = new Promise<void>((resolve) => (letGo = resolve));
      // Holds back the script of the fourth step, which opens a gap between leaving one step and
      // seeing the next.
      await page.route("**/assets/SubventionTargetStep*", async (route) => {
        await isFree;
        return route.fallback();
      });
      let saves = 0;
      page.on("request", (request) => {
        // Only updates are counted. The first step is saved by SubventionCreationStepCreate, so
        // steps 3 and 4 should make 2; a repeated save would give 3.
        if (request.postData()?.includes("mutation SubventionFunnelUpdate")) saves += 1;
      });
      await choose(page, "radio", "Taxable benefit");
      const name = page.getByLabel("Benefit Name");
      await name.fill("Sport for all");
      const answer = await holdAnswer(page, "SubventionCreationStepCreate");
      await name.press("Enter");
      await answer.done;
      // The next step would take it away.
      await page.keyboard.type("!");
      // A key pressed during the save must not reach the field: the stored name would lack it.
      expect(await name.inputValue()).toBe("Sport for all");
      answer.letGo();
      await choose(page, "checkbox", "In Plenvo");
      await next(page);
      await page.waitForURL(/step=3/);
      // The address already shows step=3 while its script is held, so Enter falls between two
      // steps. It must neither save the format again nor skip the step still loading.
      await page.keyboard.press("Enter");
      letGo();
      await heading(page, "4. What do you want to subsidize?");
      await next(page);
      await heading(page, "5. Which eligible users");
      expect(saves).toBe(2);
    },
    await signedInAs("admin"),
  ));

test("after a lost answer the steps go on with what is stored, and the recap leads to each", async () =>
  visit(
    funnel,
    async (page) => {
      const back = () => page.getByRole("button", { name: "Previous" }).click();
      const confirm = page.getByRole("button", { name: "Validate and see the summary" });
      const grantees = async () => {
        await heading(page, "5. Which eligible users");
        await page.getByText("Only to today").click();
        await next(page);
        await heading(page, "6. What");
      };
      await page.getByLabel("Benefit Name").fill("Sport for all");
      await choose(page, "radio", "Taxable benefit");
      await next(page);
      await choose(page, "checkbox", "In Plenvo");
      await next(page);
      await heading(page, "4. What do you want to subsidize?");
      await next(page);
      await grantees();

      // One press for each step from 6 back to 3; the wait for the heading keeps two presses from
      // hitting the same step.
      for (const step of ["5. Which", "4. What do", "3. What benefit"]) {
        await back();
        await heading(page, step);
      }
      // The update reaches the server but its answer does not reach the page, so the two now
      // disagree about the format.
      await loseAnswer(page, "SubventionFunnelUpdate");
      await choose(page, "radio", "Subsidized product(s)");
      await next(page);
      await page.getByText("An unexpected error occurred").waitFor();
      await back();
      await page.getByRole("button", { name: "Confirm" }).click();
      await heading(page, "1. What kind");
      await next(page);
      // The answer alone was lost.
      await page.getByText("Discount in euros").waitFor();
      await next(page);
      await heading(page, "4. What do you want to subsidize?");
      await next(page);
      await grantees();
      await page.getByLabel("Discount per product").fill("5");
      await page.getByLabel("Number of discounted products").fill("2");
      // Whether read month first or day first, the start comes before the end: 2 to 5 January, or
      // 1 February to 1 May.
      await page.getByLabel("Start of validity").fill("01/02/2040");
      await page.getByLabel("End of validity").fill("01/05/2040");
      await confirm.click();

      await page.getByRole("link", { name: "Edit (Spending method(s))" }).click();
      await heading(page, "3. What benefit");
      await back();
      await page.getByLabel("Benefit Name").fill("Sport");
      await next(page);
      // A draft again: the budget is confirmed anew, though nobody has changed it.
      for (const step of ["3. What benefit", "4. What do"]) {
        await heading(page, step);
        await next(page);
      }
      await grantees();
      await confirm.click();
      const toBudget = page.getByRole("link", { name: "Edit (Period & budget)" });
      // The recap must be open before its address is read, because the id is the last part of that
      // path.
      await toBudget.waitFor();
      const id = new URL(page.url()).pathname.split("/").at(-1);
      const { subvention } = await ask(
        page,
        "query ($id: ID!) { subvention(subventionId: $id) { state } }",
        { id },
      );
      expect(subvention.state).toBe("CONFIRMED");
      await toBudget.click();
      await confirm.waitFor();
    },
    await signedInAs("admin"),
  ));

test("a step that somebody else's change has cleared meanwhile is saved again", async () =>
  visit(
    "/admin/subventions/list",
    async (page) => {
      // The company object holds nothing but its id, so it serves unchanged as the variables of
      // the next mutation.
      const { viewer } = await ask(page, "{ viewer { company { id } } }");
      const { subventionCreate } = await ask(
        page,
        `mutation ($id: ID!) { subventionCreate(companyId: $id, input: { name: "Sport", isCustom: true }) {
          subvention { id } } }`,
        viewer.company,
      );
      const { id } = subventionCreate.subvention;
      const change = (input: object) =>
        ask(
          page,
          `mutation ($id: ID!, $input: SubventionUpdateInput!) {
            subventionUpdate(subventionId: $id, input: $input) { subvention { id } } }`,
          { id, input },
        );
      // Fills in what the earlier steps would have saved, so that step=4 can be opened directly.
      await change({ type: "FUND", spendingModes: ["APP"], granteesTypes: ["USER"] });
      await page.goto(new URL(`${funnel}/${id}?step=4`, page.url()).href);
      await page.getByText("Only to today").click();
      // The open page still takes USER for stored. If it skipped the save as unchanged, the
      // allowance would go on with null.
      await change({ granteesTypes: null });
      await next(page);
      await heading(page, "6. What");
      const { subvention } = await ask(
        page,
        "query ($id: ID!) { subvention(subventionId: $id) { granteesTypes } }",
        { id },
      );
      expect(subvention.granteesTypes).toEqual(["USER"]);

      // A budget can't stand without them: the way leads back.
      await change({ granteesTypes: null });
      const inDays = (days: number) =>
        new Date(Date.now() + days * 86_400_000).toLocaleDateString("en-US");
      await page.getByRole("textbox", { name: "Start of validity" }).fill(inDays(8));
      await page.getByRole("textbox", { name: "End of validity" }).fill(inDays(60));
      await page.getByRole("textbox", { name: "Amount per eligible user" }).fill("50");
      await page.getByRole("button", { name: "Validate and see the summary" }).click();
      // The budget is refused because the grantee types are null again, and the funnel returns to
      // the step that sets them.
      await page.getByText("The benefit has changed in the meantime.").waitFor();
      await heading(page, "5. Which");
    },
    await signedInAs("admin"),
  ));

test("a step without an allowance opens the first, an unknown allowance to the list", async () =>
  visit(
    `${funnel}?step=3`,
    async (page) => {
      await heading(page, "1. What kind");
      // The pattern ends right after the 0, so the address itself must have been corrected, not
      // just the view.
      await page.waitForURL(/\?step=0$/);
      await page.goto(`${new URL(page.url()).origin}${funnel}/unknown?step=5`);
      await page.waitForURL(/subventions\/list/);
      await page.getByText("Unable to find the benefit").waitFor();
    },
    await signedInAs("admin"),
  ));
