/*
 * Tries out the choice of an audience on a gallery page: by criteria, by hand, and with criteria
 * whose field is gone. Each test passes its steps to `open`, which signs in and waits for the form
 * before running them. The number shown under the editor is the common measure: `nextCount` reads
 * it once it has changed, and it is compared with the exported file or with earlier counts. What
 * was saved is read from the last `output` of the form.
 */
import { readFile } from "node:fs/promises";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { holdAnswer } from "./answers";
import { visit } from "./browser";
import { expectAccessible } from "./expectAccessible";
import { serveGallery } from "./gallery";

const sectionUrl = serveGallery();

const open = (journey: (page: Page) => Promise<void>) =>
  visit(sectionUrl("Audiences"), async (page) => {
    await page.getByRole("button", { name: "Sign in as the demo admin" }).click();
    await page.getByText("Who receives it").waitFor();
    await journey(page);
  });

/** The number under the editor, once it says something else than before. */
const nextCount = async (page: Page, before: number) => {
  // While a count is under way the output is marked busy and isn't matched, so reading waits for
  // the settled one. Only the first line is the number. An empty output gives 0, so
  // `nextCount(page, 0)` also waits for the very first count.
  const read = async () =>
    Number((await page.locator("form output[aria-busy=false]").innerText()).split("\n")[0]);
  // `before` has to be the number shown until now. With any other value the poll ends at once and
  // returns the old count.
  await expect.poll(read).not.toBe(before);
  return read();
};

/** How many people the exported file names. */
const exported = async (page: Page) => {
  // The wait for the download starts before the click; started after it, a quick download could be
  // missed.
  const [download] = await Promise.all([
    page.waitForEvent("download"),
    page.getByRole("button", { name: "Export to .csv" }).first().click(),
  ]);
  expect(download.suggestedFilename()).toBe("plenvo_cohort_user_export.csv");
  // The first line holds the column names: 4 lines are 3 people. Trimming keeps a line break at
  // the end from counting as one more.
  return (await readFile(await download.path(), "utf8")).trim().split("\n").length - 1;
};

test("an audience by criteria: what is counted is what is exported, and wrong bounds are not saved", () =>
  open(async (page) => {
    const form = page.locator("form");
    const all = await nextCount(page, 0);
    await form.getByRole("button", { name: "Targeting by criteria" }).click();
    await form.getByRole("button", { name: "Contract" }).click();
    await page.getByLabel("CDI").check();
    const some = await nextCount(page, all);
    expect(some).toBeLessThan(all);
    await expectAccessible(page);
    await page.keyboard.press("Escape");
    // The file must name as many people as the count promised for the same criteria.
    expect(await exported(page)).toBe(some);

    const seniority = form.getByRole("button", { name: "Seniority" });
    await seniority.click();
    await page.getByLabel("Months min.").fill("12");
    await page.getByLabel("Months max.").fill("6");
    await page.keyboard.press("Enter");
    await page.getByText("Must be greater than min.").waitFor();
    // Escape closes the panel, but the wrong bounds, 12 to 6, aren't forgotten: saving the form is
    // refused as well, and the output for what was saved stays empty.
    await page.keyboard.press("Escape");
    await form.getByRole("button", { name: "Save" }).click();
    await page.getByText("This value is not valid").waitFor();
    expect(await form.locator("output").last().innerText()).toBe("");

    await seniority.click();
    // With 600 above the minimum of 12, the panel accepts the bounds and closes, and saving goes
    // through.
    await page.getByLabel("Months max.").fill("600");
    await page.keyboard.press("Enter");
    await page.getByRole("dialog").waitFor({ state: "hidden" });
    await form.getByRole("button", { name: "Save" }).click();
    await form.getByText('"lte": 600').waitFor();
  }));

test("what is typed counts when the form is saved at once; a day that can't be read is refused", () =>
  open(async (page) => {
    const form = page.locator("form");
    await form.getByRole("button", { name: "Targeting by criteria" }).click();
    const issued = form.getByRole("button", { name: "School Certificate Issue Date" });
    const after = page.getByRole("textbox", { name: "After the" });
    const save = form.getByRole("button", { name: "Save" });
    await issued.click();
    // A month without its day, which can't be read as a date. Enter isn't pressed, so the form
    // must take the text from the panel as it stands.
    await after.fill("01/2015");
    // Looking at another way of choosing changes nothing.
    await form.getByRole("button", { name: "All beneficiaries" }).click();
    await form.getByRole("button", { name: "Targeting by criteria" }).click();
    await save.click();
    await page.getByText("This value is not valid").waitFor();
    // The refused save moves the focus to the criterion at fault. The Enter that follows depends
    // on it: it opens that panel, where the text is still as typed.
    await expect.poll(() => issued.evaluate((it) => it === document.activeElement)).toBe(true);
    await page.keyboard.press("Enter");
    expect(await after.inputValue()).toBe("01/2015");
    await page.getByText("Please enter a valid date").waitFor();
    await page.keyboard.press("Escape");
    await page.getByText("This value is not valid").waitFor({ state: "hidden" });

    const service = page.getByRole("textbox", { name: "Service" });
    await form.getByRole("button", { name: "Service" }).click();
    // `Nobody` is given up with Escape, whereas `Finance` is still being typed when the form is
    // saved. Only the second may count.
    await service.fill("Nobody");
    await page.keyboard.press("Escape");
    await form.getByRole("button", { name: "Service" }).click();
    await service.fill("Finance");
    await save.click();
    await form.getByText('"Finance"').waitFor();
    // `Invalid` is looked for because a date that can't be read turns into the words `Invalid
    // Date`.
    expect(await form.locator("output").last().innerText()).not.toMatch(/Nobody|Invalid/);
  }));

test("what was chosen on something that is gone is told, and stays until it is taken back", () =>
  open(async (page) => {
    await page.getByText("1 person of this selection has left the company").waitFor();
    const gone = page.getByRole("button", { name: "team This field no longer exists" });
    await page.getByRole("button", { name: "Service" }).click();
    await page.getByRole("textbox", { name: "Service" }).fill("Finance");
    await page.keyboard.press("Enter");
    await page.getByRole("button", { name: "Service Finance" }).waitFor();
    // The criterion on the missing field is still there after another one was chosen; it goes only
    // when it is reset, and `Finance` stays.
    await gone.click();
    await page.getByRole("button", { name: "Reset." }).click();
    await gone.waitFor({ state: "hidden" });
    expect(await page.getByRole("button", { name: "Service Finance" }).count()).toBe(1);
  }));

test("beside a search, the box above takes those found, not everyone", () =>
  open(async (page) => {
    const form = page.locator("form");
    await nextCount(page, 0);
    await form.getByRole("button", { name: "Manual selection" }).click();
    await page.getByText("You must select at least 1 user.").waitFor();
    // Keeps the search unanswered for as long as the test needs to see the box disabled. Once let
    // go, later searches pass without waiting too.
    const found = await holdAnswer(page, "CohortManualSelector");
    const box = form.getByRole("checkbox", { name: "Select all" });
    const search = form.getByPlaceholder("Search by first name");
    await search.fill("employee@demo.example");
    // The people still shown were not asked for.
    await expect.poll(() => box.isDisabled()).toBe(true);
    found.letGo();
    await form.getByRole("cell", { name: "ROUSSEAU Camille" }).waitFor();
    const rows = form.getByRole("checkbox", { name: /^Select row/ });
    await expect.poll(() => rows.count()).toBe(1);
    // The tick box refers to the person's name by its id. An attribute selector finds that id even
    // if it has characters that `#` would not accept.
    const who = await rows.getAttribute("aria-describedby");
    expect(await page.locator(`[id="${who}"]`).innerText()).toBe("ROUSSEAU Camille");
    await box.click();
    // One person was found and one is counted. Taking everyone would give the whole company.
    expect(await nextCount(page, 0)).toBe(1);
    expect(await rows.isChecked()).toBe(true);

    // Screen readers tell what comes into a notice, not a notice that comes with its words.
    const notice = await form.getByRole("status").first().elementHandle();
    // The handle stays with this one element. If the page put a new notice in its place, the old
    // one would never get the new words and the poll would fail.
    await search.fill("nobody@demo.example");
    await expect.poll(() => notice?.textContent()).toBe("No result found");
  }));

test("people by hand: the box above takes everyone, and then those unticked are left out", () =>
  open(async (page) => {
    const form = page.locator("form");
    const all = await nextCount(page, 0);
    await form.getByRole("button", { name: "Manual selection" }).click();
    await page.getByText("You must select at least 1 user.").waitFor();
    const rows = form.getByRole("checkbox", { name: /^Select row/ });
    const everyone = form.getByRole("checkbox").first();
    await rows.first().check();
    expect(await nextCount(page, 0)).toBe(1);

    // With one person ticked, the first click on the box clears the choice, from 1 to 0; the
    // second takes everyone.
    await everyone.click();
    expect(await nextCount(page, 1)).toBe(0);
    await everyone.click();
    expect(await nextCount(page, 0)).toBe(all);
    // One is unticked out of everyone, so the count falls by 1, and the choice is saved as
    // everyone but that person instead of as a list of names.
    await rows.nth(1).uncheck();
    expect(await nextCount(page, all)).toBe(all - 1);
    await form.getByRole("button", { name: "Save" }).click();
    await form.getByText('"isExclusionMode": true').waitFor();
  }));
