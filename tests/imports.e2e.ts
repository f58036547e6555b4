/*
 * Takes files of people through the import pages: adding, deactivating and updating them, and
 * changing their e-mail domain, which needs no file. The usual path is to choose a file, match its
 * columns, confirm, and read the summary in the list of imports; deactivations and updates wait
 * there for a second confirmation. Along the way connections fail, answers get lost and bad files
 * are offered. The tests change people and imports on the server, hence the reset before each one.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import writeXlsxFile from "write-excel-file/node";
import { holdAnswer, loseAnswer } from "./answers";
import { control, origin, visit } from "./browser";
import { addColleague } from "./addColleague";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

beforeEach(async () => {
  await control({ reset: true });
  await chooseEnglish("admin");
});

/** 2,000 people as a payroll office lists them; the first 30 have something wrong. */
const payrollFile = (heading: string[] = []) => {
  const text = (value: string) => ({ value });
  // A true date cell, not text that looks like one. Rows with a bad date use a text cell instead,
  // since a date cell can't hold 31 February.
  const day = (value: Date) => ({ value, type: Date, format: "dd/mm/yyyy" });
  const titles = [
    "Centre de coût",
    "Nom",
    "Prénom",
    "Adresse e-mail",
    "Date de naissance",
    "Badge",
  ];
  // Rows 0 to 19 have no valid address and rows 20 to 29 an impossible date, so no row has both
  // faults. That gives the numbers checked in the summary: 20 invalid emails, 10 invalid dates and
  // 2000 - 30 = 1,970 good rows. The last person is number 1999.
  const people = Array.from({ length: 2000 }, (_, i) => [
    text("R&D"),
    text(`Martin-${i}`),
    text("Alix"),
    text(i < 20 ? "unknown" : `alix.${i}@payroll.example`),
    i < 30 && i >= 20 ? text("31/02/1990") : day(new Date(Date.UTC(1990, 0, 31))),
    text(`B${i}`),
  ]);
  // Each heading line becomes a row above the titles, filled up with empty cells to the same six
  // columns. A single one already pushes the titles to the second line, which the page has to
  // refuse.
  return writeXlsxFile([
    ...heading.map((line) => [text(line), ...titles.slice(1).map(() => null)]),
    titles.map(text),
    ...people,
  ]).toBuffer();
};

const send = async (page: Page, name: string, buffer: Buffer) => {
  // An .xlsx goes out under this type as well, so the page has to tell the formats apart by name
  // or content.
  const mimeType = "text/csv";
  await page
    .getByLabel("Add the .xlsx or .csv file here")
    .setInputFiles({ name, mimeType, buffer });
};

test("a file on its way arrives though one leaves, and nothing else is said", async () =>
  visit(
    "/admin/users/imports/add",
    async (page) => {
      await send(
        page,
        "people.csv",
        Buffer.from("E-mail;Nom;Prénom\nalix@payroll.example;Martin;Alix\n"),
      );
      await page.getByRole("button", { name: "Continue" }).click();
      // The hold is set before the press that sends the file. The page is left between done and
      // letGo, so the answer arrives while another page is showing.
      const answer = await holdAnswer(page, "/users-add");
      await page.getByRole("button", { name: "Confirm and start" }).click();
      await answer.done;
      // Left by a link, not with goto, which would load the document anew and end the request
      // still under way.
      await page.getByRole("link", { name: "Events", exact: true }).click();
      await page.waitForURL("**/admin/gathering/dashboard");
      answer.letGo();
      await page.getByText("The import has been received").waitFor();
      expect(new URL(page.url()).pathname).toBe("/admin/gathering/dashboard");
    },
    await signedInAs("admin"),
  ));

test("a payroll file: columns matched, bad rows named, all others in the list", async () => {
  // Built before the browser opens, so that making 2,000 rows takes no time out of the journey.
  const file = await payrollFile();
  await visit(
    "/admin/dashboard/import",
    async (page) => {
      // Why one has failed stays while the pointer goes to the link in it.
      await page.getByRole("button", { name: "Error", exact: true }).hover();
      const support = page.getByRole("link", { name: "contact our support" });
      await support.hover();
      expect(await support.getAttribute("href")).toMatch(/^mailto:.+@/);
      await expectAccessible(page);

      await page.getByRole("button", { name: "Import / Edit" }).click();
      await page.getByRole("menuitem", { name: "Import / edit multiple users" }).click();
      await page.getByRole("button", { name: "Add new users" }).click();
      await expectAccessible(page);
      await page.getByRole("button", { name: "Go on" }).click();
      await send(page, "export.xlsx", await payrollFile(["Effectifs de novembre"]));
      await page.getByText("The column titles must be on the first line of the file.").waitFor();
      await expectAccessible(page);
      await page.getByRole("button", { name: /export.xlsx/ }).click();
      await send(page, "paie.xlsx", file);
      // The faulty 30 are counted as well: at this step the rows are read, not yet judged.
      await page.getByText("2,000 users in the file").waitFor();
      await expectAccessible(page);
      await page.getByRole("button", { name: "Continue" }).click();
      // "Date de naissance" has been matched to the date of birth without any help.
      await page.getByRole("combobox", { name: "Date of birth" }).getByText("Date de").waitFor();
      await expectAccessible(page);

      // The connection fails once: nothing is lost, and nothing is sent twice.
      await control({
        fail: { operation: "/api/import/company/company-lumen/users-add", network: true, times: 1 },
      });
      // Pressed for three attempts in all: the first never gets through, the second arrives but
      // its answer is lost, and the third has to end in the list of imports.
      const confirm = page.getByRole("button", { name: "Confirm and start" });
      await confirm.click();
      await page.getByText("An error occurred.").waitFor();
      // Then the file arrives, but nobody hears of it.
      await loseAnswer(page, "/users-add");
      // Listening starts before the press, or a quick failure would be missed. Waiting for it
      // keeps the third press from falling into the second attempt.
      const lost = page.waitForEvent("requestfailed");
      await confirm.click();
      await lost;
      await page.locator("button:enabled", { hasText: "Confirm and start" }).click();
      await page.waitForURL("**/admin/dashboard/import");
      // The total would be higher if the repeated attempt had made a second import.
      await page.getByText("1-10 of 15").waitFor();
      expect(await page.getByText("An error occurred.").count()).toBe(0);
      const newest = page.locator("tbody tr").first();
      await newest.getByText("Completed").waitFor();
      // The summary's first request fails, so "Try again" has to bring it without going back to
      // the list.
      await control({ fail: { operation: "Import", status: 500, times: 1 } });
      await newest.getByRole("link", { name: "View summary" }).click();
      await page.getByRole("button", { name: "Try again" }).click();

      await page.getByText("1,970", { exact: true }).waitFor();
      // The line opens to name the people concerned; Martin-0 is the first of the 20 with a bad
      // address.
      await page.getByText("20 Invalid emails").click();
      await page.getByRole("cell", { name: "Alix Martin-0" }).waitFor();
      await page.getByText("10 Invalid dates").waitFor();
      await expectAccessible(page);

      await page.goto(new URL("/admin/users/dashboard", page.url()).href);
      // The last row of the file is looked for, which shows that the import went through to its
      // end.
      await page.getByRole("searchbox").fill("alix.1999@payroll");
      await page.getByRole("cell", { name: /Martin-1999/ }).waitFor();
    },
    await signedInAs("admin"),
  );
});

test("on a phone: unreadable files are refused; a deactivation is checked before it is done", async () =>
  visit(
    "/admin/users/imports/deactivate",
    async (page) => {
      const refused = page.getByText("File is empty. Please select file with data to import.");
      // Three ways to hold no people: a picture's first bytes under an .xlsx name, a file of no
      // length, and a title line without rows. All three get the same message.
      const bad = { "photo.xlsx": "\x89PNG\r\n\x1a\n", "empty.csv": "", "titles.csv": "E-mail\n" };
      for (const [name, content] of Object.entries(bad)) {
        // With latin1 each character becomes one byte. As UTF-8, "\x89" would turn into two and
        // the picture's signature would be broken.
        await send(page, name, Buffer.from(content, "latin1"));
        await refused.waitFor();
        await page.getByRole("button", { name: new RegExp(name) }).tap();
      }
      // The first address is that of the administrator who is signed in, the second that of
      // somebody else. So the summary has to list one deactivation and one refusal.
      const people = "E-mail\nadmin@demo.example\nemployee@demo.example\n";
      // The ending in capitals has to be accepted too.
      await send(page, "leavers.CSV", Buffer.from(people));
      await page.getByRole("button", { name: "Next" }).tap();

      const confirm = page.getByRole("button", { name: "Confirm and start" });
      // Pressed too early on purpose of the check: no column is matched yet, so a message must
      // come instead of an import.
      await confirm.tap();
      await page.getByText("must be associated with a column").first().waitFor();
      await page.getByRole("button", { name: "Choose..." }).tap();
      await page.getByRole("menuitem", { name: "Email address" }).tap();
      await page.getByRole("combobox", { name: "Unique identifier" }).tap();
      await page.getByRole("option", { name: "E-mail" }).tap();
      // The file goes its way also when nobody can tell which was the latest before it.
      await control({ fail: { operation: "LatestUsersImport", network: true, times: 1 } });
      await confirm.tap();

      await page.getByText("To be validated").waitFor();
      await page.getByRole("link", { name: "View summary" }).first().tap();
      await page.getByText("user will be deactivated").waitFor();
      await page.getByText("1 You cannot deactivate yourself").waitFor();
      await expectAccessible(page);
      await page.getByRole("button", { name: "Confirm import" }).tap();
      // The button in the summary and the one in the question have the same name; looking inside
      // the dialog picks the second.
      const question = page.getByRole("alertdialog");
      await question.getByRole("button", { name: "Confirm import" }).tap();
      await page.getByText("Import successfully confirmed.").waitFor();
      const newest = page.locator("tbody tr").first();
      await newest.getByText("Completed").waitFor();
      await newest.getByRole("link", { name: "View summary" }).tap();
      await page.getByText("user has been deactivated").waitFor();
    },
    { ...(await signedInAs("admin")), viewport: { width: 390, height: 844 }, hasTouch: true },
  ));

test("an update by file changes whom it names, once it is confirmed", async () =>
  visit(
    "/admin/users/imports",
    async (page) => {
      await page.getByRole("button", { name: "User editing" }).click();
      await page.getByRole("button", { name: "Go on" }).click();
      // The step's part comes after its buttons.
      await page.getByRole("button", { name: "Manual selection" }).waitFor();
      // Without exact, the name would also match longer ones that contain "next".
      const next = page.getByRole("button", { name: "Next", exact: true });
      await next.click();
      // One person who exists and one who doesn't: the summary has to show one update and one "not
      // found", and the unknown one must not hold up the other.
      const people = "E-mail;Poste\nemployee@demo.example;Navigator\nnobody@demo.example;Cook\n";
      await send(page, "posts.csv", Buffer.from(people));
      await next.click();
      await page.getByRole("button", { name: "Choose..." }).click();
      await page.getByRole("menuitem", { name: "Email address" }).click();
      await page.getByRole("combobox", { name: "Unique identifier" }).click();
      await page.getByRole("option", { name: "E-mail" }).click();
      await page.getByRole("button", { name: "Confirm and start" }).click();

      await page.getByText("To be validated").waitFor();
      await page.getByRole("link", { name: "View summary" }).first().click();
      await page.getByText("user will be updated").waitFor();
      await page.getByText("1 User not found in company").waitFor();
      await page.getByRole("button", { name: "Confirm import" }).click();
      const question = page.getByRole("alertdialog");
      await question.getByRole("button", { name: "Confirm import" }).click();
      await page.locator("tbody tr").first().getByText("Completed").waitFor();

      // The person's own page is opened to see the new job title, because "Completed" in the list
      // says nothing about what was changed.
      await page.goto(`${origin}/admin/users/dashboard?search=employee%40demo`);
      await page.locator("tbody").getByText("employee@demo.example").click();
      await page.getByRole("main").getByRole("link", { name: "Company" }).click();
      // Polled, since the field can be there before its value is.
      await expect.poll(() => page.getByLabel("Job title").inputValue()).toBe("Navigator");
    },
    await signedInAs("admin"),
  ));

test("an e-mail domain is changed for somebody, never for nobody", async () =>
  visit(
    "/admin/users/imports/mail-edit",
    async (page) => {
      const next = page.getByRole("button", { name: "Next", exact: true });
      const people = page.getByRole("checkbox", { name: /^Select row/ });
      // Doubles as the sign of which step is showing: as long as its count is 0, the form hasn't
      // moved on.
      const domain = page.getByLabel("New domain name");
      // The first count is there: the next one fails.
      await page.locator("form output[aria-busy=false]").waitFor();
      await control({ fail: { operation: "CohortUserPreview", status: 500, times: 1 } });
      await page.getByRole("button", { name: "Manual selection" }).click();
      await page.getByRole("button", { name: "Try again" }).click();
      await page.getByText("Nobody would be affected").waitFor();
      await next.click();
      // The text now has to stand there twice: the count from before, and the answer to pressing
      // "Next" with nobody chosen.
      await page.getByText("Nobody would be affected").nth(1).waitFor();
      expect(await domain.count()).toBe(0);
      await people.first().check();
      await next.click();
      await page.getByText("1 collaborator", { exact: true }).waitFor();
      await page.getByRole("button", { name: "Previous" }).click();
      await page.getByRole("button", { name: "All beneficiaries" }).click();
      await next.click();
      // Anchored at both ends and in the plural, so the earlier "1 collaborator" can't satisfy it.
      await page.getByText(/^\d+ collaborators$/).waitFor();
      // Spaces around the name and capitals in it must not stop the change.
      await domain.fill(" Lumen-Groupe.example ");
      // Somebody joins while the form is open, so the number it has shown is out of date. The next
      // press has to stop with a message; the one after that carries the change out.
      await addColleague(page, "Ada Zimmer");
      await next.click();
      await page.getByText("The number of people affected has changed").waitFor();
      await next.click();
      await page.getByText("The changes have been made.").waitFor();
    },
    await signedInAs("admin"),
  ));
