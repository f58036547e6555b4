/*
 * Covers company documents from both sides: an employee who reads them on a phone, and an
 * administrator who fills and deletes a folder. The import journey mixes two kinds of trouble:
 * failures planted through control, after which a file has not come in, and answers lost through
 * loseAnswer, after which it has. Trying again must cope with both without importing anything
 * twice. The counts build on each other, so the steps can't be reordered.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { loseAnswer } from "./answers";
import { ask } from "./ask";
import { control, origin, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { expectPdf } from "./savedFile";
import { signedInAs } from "./signedInAs";

const press = { delay: 80 };

beforeEach(() => control({ reset: true }));

/**
 * The exact name keeps out other buttons that merely contain it, such as those starting with
 * "Download".
 */
const document = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

/**
 * Only the first characters look like a PDF; the content is otherwise plain text, which also makes
 * a file of any size easy to build.
 */
const pdf = (name: string, content = "%PDF-1.4 programme") => ({
  name,
  mimeType: "application/pdf",
  buffer: Buffer.from(content),
});

test("an employee finds a document on a phone and gets its file", async () => {
  await chooseEnglish("employee");
  const phone = { viewport: { width: 390, height: 844 }, ...(await signedInAs("employee")) };
  await visit(
    "/home/documents",
    async (page) => {
      await page.getByRole("link", { name: "Accords d’entreprise" }).click(press);
      await document(page, "Accord télétravail.pdf").waitFor();
      await expectAccessible(page);
      // Begun before the click, so that a quick download isn't missed.
      const saved = page.waitForEvent("download");
      await document(page, "Accord télétravail.pdf").click(press);
      await expectPdf(await saved);
      // Somebody deletes it while the page is open.
      const code = "company-document/not-found";
      // The list still shows the document, and only asking for the file reveals that it is gone.
      await control({ fail: { operation: "DownloadCompanyDocument", code } });
      await document(page, "Accord télétravail.pdf").click(press);
      await page.getByText("file not found").first().waitFor();
      await page.getByRole("link", { name: "All documents" }).click(press);
      await page.getByRole("link", { name: "Most recents" }).click(press);
      await document(page, "Calendrier des congés.pdf").waitFor();
    },
    phone,
  );
});

test("an administrator fills a folder: files that fail are named, and come in at the second try", async () => {
  await chooseEnglish("admin");
  await visit(
    "/admin/relation/documents",
    async (page) => {
      const add = async (what: string) => {
        await page.getByRole("button", { name: "Add", exact: true }).click(press);
        await page.getByRole("menuitem", { name: what }).click(press);
      };
      await add("New folder");
      await page.getByLabel("Name").fill("Séjours");
      await page.keyboard.press("Enter");
      await page.getByRole("link", { name: "Séjours" }).click(press);
      await page.getByText("It seems that this folder is empty").waitFor();

      await add("Import documents");
      // Four small files, and with them one of 10,000,005 bytes: five for "%PDF-" and ten million
      // for the filling. The large one is turned away by itself and the four remain.
      const files = ["Ski", "Mer", "Ville", "Lac"].map((name) => pdf(`${name}.pdf`));
      await page
        .locator("input[type=file]")
        .setInputFiles([...files, pdf("Large.pdf", `%PDF-${"x".repeat(10_000_000)}`)]);
      await page.getByText("Large.pdf exceeds the maximum size").waitFor();
      // The two failures hit different steps, storing a file and then recording it as a document,
      // and each costs one file. Two of the four are therefore named.
      await control({ fail: { operation: "/api/storage", status: 500 } });
      await control({ fail: { operation: "CompanyDocumentCreate", network: true } });
      const send = page.getByRole("button", { name: "Import", exact: true });
      await send.click(press);
      await expect.poll(() => page.getByText("could not be imported").count()).toBe(2);
      // This one is imported, but nobody hears of it.
      await loseAnswer(page, "CompanyDocumentCreate");
      // Only the two that failed are sent again. One comes in, the other comes in unheard, so one
      // is still named.
      await send.click(press);
      await expect.poll(() => page.getByText("could not be imported").count()).toBe(1);
      await page.getByRole("button", { name: "Close" }).waitFor();
      await expectAccessible(page);
      // The third press sends the file that is already there.
      await send.click(press);
      await page.getByText("Successful import!").waitFor();
      for (const { name } of files) await document(page, name).waitFor();
      // Four and not five: the file whose answer was lost has not been imported a second time.
      expect(await page.getByRole("button", { name: /^Download / }).count()).toBe(4);

      // Who gives up after a lost answer finds what has come in.
      await add("Import documents");
      await page.locator("input[type=file]").setInputFiles(pdf("Parc.pdf"));
      await loseAnswer(page, "CompanyDocumentCreate");
      await send.click(press);
      await page.getByText("could not be imported").waitFor();
      await page.getByRole("button", { name: "Close" }).click(press);
      await document(page, "Parc.pdf").waitFor();

      await page.getByRole("button", { name: "Séjours", exact: true }).click(press);
      await page.getByRole("menuitem", { name: "Delete the folder" }).click(press);
      // The four files of the first import and Parc.pdf.
      await page.getByText("It contains 5 items.").waitFor();
      // A colleague puts something more into it, twice.
      for (const [name, count] of [
        ["Photos", 6],
        ["Films", 7],
      ]) {
        // Goes straight to the server, so the open question still shows the old count. The
        // folder's id is the last part of the page's path.
        await ask(
          page,
          `mutation ($input: CompanyFolderCreateInput!) {
            companyFolderCreate(input: $input) { companyFolder { id } }
          }`,
          { input: { name, parentId: new URL(page.url()).pathname.split("/").at(-1) } },
        );
        // The count on screen is out of date, 5 when there are 6 and then 6 when there are 7, so
        // the deletion is refused and the question corrected.
        await page.getByRole("button", { name: "Delete", exact: true }).click(press);
        await page.getByText("Nothing has been deleted").waitFor();
        await page.getByText(`It contains ${count} items.`).waitFor();
      }
      // Nothing has been added since the question said 7, so this time it goes through.
      await page.getByRole("button", { name: "Delete", exact: true }).click(press);
      await page.getByText("redirected to the parent").waitFor();
      // The footer has a link of that name too.
      await page.locator("#content").getByRole("link", { name: "Procès-verbaux" }).waitFor();
      await expect.poll(() => page.getByRole("link", { name: "Séjours" }).count()).toBe(0);
      // With a string, toMatch asks only that it be contained: the page is now somewhere below the
      // documents, in the parent folder.
      expect(page.url()).toMatch(`${origin}/admin/relation/documents/`);
    },
    await signedInAs("admin"),
  );
});
