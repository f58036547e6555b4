/*
 * Drives a real browser through the administrator's company pages: name and look, contacts,
 * invoices. Each test hands visit an address, a journey over the page and the browser state from
 * signedInAs. Failures are planted through control for a named operation, and the journeys count
 * on one being used up by a single request: the same press is repeated straight after and must
 * succeed. Changes by a second person go through ask, past the open page, which therefore still
 * holds the old values.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { holdAnswer } from "./answers";
import { ask } from "./ask";
import { control, origin, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

/**
 * Milliseconds between pressing and releasing the mouse button; without it a click releases at
 * once.
 */
const press = { delay: 80 };
const failed = "An unexpected error occurred";

beforeEach(async () => {
  // The language is chosen after the reset, so that it holds whatever state the reset restores.
  // The texts looked for below are the English ones.
  await control({ reset: true });
  await chooseEnglish("admin");
});

/**
 * Drawn inside the page, which has a canvas to encode a real PNG of exactly the size asked for.
 * Only a string travels back, so callers must decode it from base64 before using it as a file.
 */
const drawPng = (page: Page, width: number, height: number) =>
  page.evaluate(
    ([w, h]) => {
      const canvas = Object.assign(document.createElement("canvas"), { width: w, height: h });
      // Only the upper left quarter is filled, 200 by 200 for a picture of 400 by 400; the rest
      // stays transparent.
      canvas.getContext("2d")!.fillRect(0, 0, w / 2, h / 2);
      // A data URL is a header, a comma and then the base64 text; the part after the comma is all
      // that Buffer.from may get.
      return canvas.toDataURL("image/png").split(",")[1]!;
    },
    [width, height] as const,
  );

/**
 * Reads the inline style of the root element, not the computed one, so it gives an empty string
 * when nothing has set the colour there. The value is three decimal numbers: #FFB700 reads as "255
 * 183 0".
 */
const primaryColor = (page: Page) =>
  page.evaluate(() => document.documentElement.style.getPropertyValue("--color-primary-DEFAULT"));

test("an administrator changes the company's name and look, which everybody sees", async () => {
  await visit(
    "/admin/company",
    async (page) => {
      const name = page.getByLabel("Name displayed in Plenvo");
      const save = page.getByRole("button", { name: "Save changes" });
      // 26 characters, against the 20 allowed; "Lumen & Cie" below has 11.
      await name.fill("Atelier Lumen et compagnie");
      await save.click(press);
      await page.getByText("This field cannot exceed 20 characters.").waitFor();
      await name.fill("Lumen & Cie");
      // Planted once the name fits, so that the next save is the one to meet it.
      await control({ fail: { operation: "CompanyProfileInfoUpdate", network: true } });
      await save.click(press);
      await page.getByText("An error occurred while updating your information.").waitFor();
      // A colleague writes another street and postcode meanwhile.
      await ask(
        page,
        `mutation {
          companyUpdate(companyId: "company-lumen", input: { address: {
            address1: "5 quai Neuf", zip: "69003", city: "Lyon", country: FR
          } }) { company { id } }
        }`,
      );
      // The colleague's 69003 and this 69007 now compete for one field, while the street was
      // changed by the colleague alone. Only the postal code may therefore be named as a conflict.
      await page.getByLabel("Postal code").fill("69007");
      await save.click(press);
      await page.getByText("Changed meanwhile: Postal code.").waitFor();
      // The first save only warned. Pressing again, with the warning on screen, carries the change
      // through.
      await save.click(press);
      await page.getByText("Your information has been successfully updated.").waitFor();
      const street = page.getByLabel("Head office address");
      // Nobody typed this street here: a field left untouched must take the colleague's value, not
      // send the old one back over it.
      await expect.poll(() => street.inputValue()).toBe("5 quai Neuf");
      await expectAccessible(page);

      await page.getByRole("link", { name: "Customization" }).click(press);
      const register = page.getByRole("button", { name: "Save", exact: true });
      const color = page.getByRole("textbox", { name: "Choose a color" });
      await color.fill("#12");
      await page.getByText("The format of the color entered is not valid").waitFor();
      // Half a colour is not tried out: the page keeps the one it had.
      expect(await primaryColor(page)).toBe("81 70 217");
      await page.getByRole("button", { name: "#FFB700" }).click(press);
      await page.getByText("not sufficiently contrasting").waitFor();
      // Poor contrast is a warning and no refusal. The whole page takes the colour on before
      // anything is saved.
      await expect.poll(() => primaryColor(page)).toBe("255 183 0");
      expect(await color.inputValue()).toBe("#FFB700");
      await expectAccessible(page);

      const choose = async (width: number, height: number) => {
        const buffer = Buffer.from(await drawPng(page, width, height), "base64");
        const file = { name: "logo.png", mimeType: "image/png", buffer };
        await page.locator('input[type="file"]').setInputFiles(file);
      };
      // One pixel too wide, with a height that fits: a single side over the limit is enough to be
      // refused.
      await choose(401, 300);
      await page.getByText("Image format should be 400 x 400px max").waitFor();
      // Exactly the limit on both sides, which is still allowed.
      await choose(400, 400);
      const preview = page.getByRole("img", { name: "Logo" });
      // A blob address belongs to this browser alone, so the preview comes from the chosen file
      // and not from the server.
      await expect.poll(() => preview.getAttribute("src")).toMatch(/^blob:/);
      await page.getByPlaceholder("Welcome").fill("Salut");

      await control({ fail: { operation: "PictureCompanyCreate", network: true } });
      await register.click(press);
      await page.getByText(failed).waitFor();
      expect(await page.getByText("Your changes have been saved").count()).toBe(0);
      // Notices may lie on it, and what could be saved is saved first.
      await expect.poll(() => register.getAttribute("aria-busy")).toBeNull();
      await register.press("Enter");
      await page.getByText("Your changes have been saved").waitFor();
      // With everything saved there is nothing left to send, so the button locks.
      await expect.poll(() => register.isDisabled()).toBe(true);
      // The menu shows the new logo without a reload.
      await page.locator('img[src*="logo.png"]').nth(1).waitFor();

      // A full page load drops what the page held in memory; greeting and colour can now only come
      // from what was stored.
      await page.goto(`${origin}/home`);
      await page.getByText("Salut Nadia,").waitFor();
      await expect.poll(() => primaryColor(page)).toBe("255 183 0");
      await page.goto(`${origin}/admin/company/customization`);
      await page.getByRole("button", { name: "Delete" }).click(press);
      await page.getByText("Your logo has been removed").waitFor();
      await expect.poll(() => page.locator('img[src*="logo.png"]').count()).toBe(0);
    },
    await signedInAs("admin"),
  );
});

test("contacts are added, changed, put in order and deleted", async () => {
  await visit(
    "/admin/company/contacts",
    async (page) => {
      const rows = page.getByRole("list", { name: "Useful contacts" }).getByRole("listitem");
      // Looked up anew at each use, so it means whichever contact is on top at that moment, also
      // after a move.
      const first = rows.first();
      await page.getByRole("heading", { name: "Useful contacts (5)" }).waitFor();
      await page.getByRole("button", { name: "Add a contact" }).click(press);
      const save = page.getByRole("button", { name: "Save", exact: true });
      // Markup in a name must appear letter by letter. If it were rendered as bold, the later
      // searches for "<b>Ana</b> Zola" would find nothing.
      await page.getByLabel("First name").fill("<b>Ana</b>");
      await page.getByLabel("Last name").fill("Zola");
      await page.getByLabel("Job title").fill("Élue");
      await page.getByLabel("Phone").fill("12345");
      await page.getByLabel("Email address").fill("ana@lumen.example");
      await save.click(press);
      await page.getByText("Please enter a valid phone number").waitFor();
      await expectAccessible(page);
      // A wrong number is refused, but none at all is accepted.
      await page.getByLabel("Phone").fill("");
      const upload = await holdAnswer(page, "AttachmentPictureCreate");
      // Waiting starts before the click; begun after it, the event could already have passed.
      const chooser = page.waitForEvent("filechooser");
      await page.getByRole("dialog").getByRole("button", { name: "Choose a picture" }).click(press);
      await (
        await chooser
      ).setFiles({
        name: "ana.png",
        mimeType: "image/png",
        buffer: Buffer.from(await drawPng(page, 40, 40), "base64"),
      });
      await upload.done;
      // Without the photo, nobody may save.
      expect(await save.isEnabled()).toBe(false);
      upload.letGo();
      await control({ fail: { operation: "AdminContactActionCreate", network: true } });
      await save.click(press);
      await page.getByText("An error occurred while adding the contact").waitFor();
      // The dialog has kept its entries through the failure, so pressing again is enough to get
      // the sixth contact.
      await save.click(press);
      await page.getByRole("heading", { name: "Useful contacts (6)" }).waitFor();

      const act = async (name: string, action: string) => {
        await page.getByRole("button", { name: `Actions for ${name}` }).click(press);
        await page.getByRole("menuitem", { name: action }).click(press);
      };
      await act("<b>Ana</b> Zola", "Move to 1st position");
      await first.getByText("<b>Ana</b> Zola").waitFor();

      // The row has moved already while the refusal is on its way.
      await control({ fail: { operation: "ContactsListSetContactPosition", code: "default" } });
      // Holding the answer back leaves time to see the row moved before the server has refused.
      // Once it is let go, the old order must return.
      const refusal = await holdAnswer(page, "ContactsListSetContactPosition");
      await first.getByRole("button", { name: "Move down" }).click(press);
      await first.getByText("Nadia Benali").waitFor();
      refusal.letGo();
      await page.getByText("An error occurred. Please try again.").waitFor();
      await first.getByText("<b>Ana</b> Zola").waitFor();
      await first.getByRole("button", { name: "Move down" }).click(press);
      await page.getByText("Your changes have been saved.").waitFor();
      // The order has to come from the server now, which shows that the second move was stored.
      await page.reload();
      await first.getByText("Nadia Benali").waitFor();
      await expectAccessible(page);

      await act("<b>Ana</b> Zola", "Edit");
      await page.getByLabel("First name").fill("Ana");
      await save.click(press);
      // Counted from zero: she is still second, so editing has not disturbed the order.
      await rows.nth(1).getByText("Ana Zola").waitFor();
      await act("Ana Zola", "Delete");
      await page.getByText("You are about to delete the contact Ana Zola.").waitFor();
      await page.getByRole("button", { name: "Confirm" }).click(press);
      await page.getByRole("heading", { name: "Useful contacts (5)" }).waitFor();
      await expect.poll(() => rows.count()).toBe(5);
    },
    await signedInAs("admin"),
  );
});

test("invoices go back to the company's first month, and open", async () => {
  await visit(
    "/admin/company/subventions-invoices",
    async (page) => {
      const download = page.getByRole("link", { name: /^Download FS/ });
      const more = page.getByRole("button", { name: "Show more" });
      await download.first().waitFor();
      // Invoices come ten at a time.
      expect(await download.count()).toBe(10);
      await expectAccessible(page);
      await control({ fail: { operation: "CompanySubventionInvoices", network: true } });
      await more.click(press);
      await page.getByText(failed).waitFor();
      // The failed request must leave the ten rows and the button in place, so that this press
      // brings the same ten it missed: 20, not 30.
      await more.click(press);
      await expect.poll(() => download.count()).toBe(20);
      await more.click(press);
      // The button goes once the last invoices are in.
      await more.waitFor({ state: "detached" });
      // Requests made through the page share its cookies, so the file is fetched as the signed-in
      // administrator.
      const answer = await page.request.get((await download.first().getAttribute("href"))!);
      expect(answer.headers()["content-type"]).toBe("application/pdf");
    },
    await signedInAs("admin"),
  );
});
