/*
 * Tests the admin list of allowances and the page of a single one. The first test deletes, pages,
 * searches and copies in one run, so its later parts rely on the rows left by the earlier ones.
 * The second opens an allowance, filters its people and downloads them as a file, then tries an id
 * that does not exist.
 */
import { readFile } from "node:fs/promises";
import { beforeEach, expect, test } from "vitest";
import { ask } from "./ask";
import { control, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

beforeEach(async () => {
  await control({ reset: true });
  await chooseEnglish("admin");
});

test("an allowance is found, copied and deleted; the list shows exactly its page", async () =>
  visit(
    "/admin/subventions",
    async (page) => {
      const rows = page.locator("tbody tr");
      const row = (name: string) => rows.filter({ hasText: name });
      // The name may be any text of the row, such as its state, but must match one row only, or
      // the click fails as ambiguous.
      const act = async (name: string, action: string) => {
        await row(name)
          .getByRole("button", { name: /^More actions/ })
          .click();
        await page.getByRole("menuitem", { name: action }).click();
      };
      await row("Cadeau de fin d’année").waitFor();
      await expectAccessible(page);

      // A colleague renames it while the question stands open, and then gives it to everybody.
      const question = page.getByRole("alertdialog");
      const { company } = await ask(
        page,
        `{ company(companyId: "company-lumen") {
          subventionPagination(filter: { name: { search: "Week-end" } }) { edges { node { id } } } } }`,
      );
      // Each change completes the mutation's name, giving subventionRename and subventionValidate.
      // The second round looks for "Vacances", the name set by the first.
      for (const [name, change, shown] of [
        [
          "Week-end en famille",
          'Rename(subventionId: $id, input: { name: "Vacances" })',
          "Vacances",
        ],
        ["Vacances", "Validate(subventionId: $id, input: {})", "Scheduled"],
      ] as const) {
        await act(name, "Delete");
        // The question must be open before the change is made, so that it is answered on outdated
        // facts.
        await question.getByRole("button", { name: "Confirm" }).waitFor();
        await ask(
          page,
          `mutation ($id: ID!) { subvention${change} { subvention { id } } }`,
          company.subventionPagination.edges[0].node,
        );
        await question.getByRole("button", { name: "Confirm" }).click();
        await question.waitFor({ state: "hidden" });
        await page.getByText("Nothing has been deleted").waitFor();
        await row("Vacances").getByText(shown).waitFor();
      }

      await page.getByRole("button", { name: "Page 2" }).click();
      await row("Mobilité durable").waitFor();
      expect(await rows.count()).toBeLessThan(10);
      await page.reload();
      await row("Mobilité durable").waitFor();

      // Typed on page 2, though a single match can only be on the first page, so the search has to
      // leave the old page.
      await page.getByRole("searchbox", { name: "Search for a name" }).fill("lecture");
      await row("Chèque lecture de printemps").waitFor();
      await expect.poll(() => rows.count()).toBe(1);
      await act("Chèque lecture", "Duplicate");
      await page.getByRole("link", { name: "Click here to edit the benefit." }).waitFor();
      await expect.poll(() => rows.count()).toBe(2);

      await control({ fail: { operation: "SubventionsListDelete", network: true } });
      // Original and copy both match the search now, so their state tells them apart: the
      // scheduled one goes, the draft stays.
      await act("Scheduled", "Delete");
      await question.getByRole("button", { name: "Confirm" }).click();
      await page.getByText("An unexpected error occurred").waitFor();
      // The question stays open after the failure, so the same button tries again.
      await question.getByRole("button", { name: "Confirm" }).click();
      await expect.poll(() => rows.count()).toBe(1);
      await row("Draft").click();
      await page.waitForURL(/funnel\/[^/]+\?step=4&isDrawerOpen=true/);
    },
    await signedInAs("admin"),
  ));

test("the page of an allowance tells who has used it, and saves the list", async () =>
  visit(
    "/admin/subventions/list",
    async (page) => {
      const rows = page.locator("tbody tr");
      await rows.filter({ hasText: "Cadeau de fin d’année" }).click();
      await page.getByRole("heading", { name: "Cadeau de fin d’année" }).waitFor();
      await page.getByText("have not used their benefit").waitFor();
      await page.getByRole("button", { name: "Open summary" }).click();
      await page.getByRole("dialog").getByText("Period & budget").waitFor();
      // Opening the summary adds an entry to the browser history; going back closes it and stays
      // on the allowance.
      await page.goBack();
      await page.getByRole("dialog").waitFor({ state: "hidden" });
      await page.getByRole("searchbox", { name: /^Search a last name/ }).fill("employee@demo");
      await rows.filter({ hasText: "Camille Rousseau" }).waitFor();
      await expect.poll(() => rows.count()).toBe(1);
      await expectAccessible(page);
      // Listening starts before the click, or a quick download could be missed.
      const download = page.waitForEvent("download");
      await page.getByRole("button", { name: "Export" }).click();
      const file = await download;
      expect(file.suggestedFilename()).toBe(
        "Bénéficiaires_subvention_plenvo_Cadeau de fin d’année.csv",
      );
      // Read while the page is still open, as Playwright deletes downloads when their browser
      // context closes.
      expect(await readFile(await file.path(), "utf8")).toContain("employee@demo.example");

      await page.goto(page.url().replace(/detail\/.*/, "detail/nothing"));
      await page.getByText("Unable to find the benefit you were looking for").waitFor();
      await page.waitForURL("**/admin/subventions/list");
    },
    await signedInAs("admin"),
  ));
