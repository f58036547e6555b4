/*
 * Drives the account, settings and suspended screens in a browser, mostly through labels and
 * roles. Each test opens a page with visit under a session from signedInAs, acts on it, and
 * compares the screen or what ask reads from the API. Two kinds of failure are told apart:
 * loseAnswer lets the change happen but hides its answer, while control({ fail }) with network set
 * stops the request itself. The forms must recover from both without doubling or losing anything.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { ignoreKeys, loseAnswer } from "./answers";
import { ask } from "./ask";
import { control, origin, visit } from "./browser";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

/**
 * The tests that use this call tap(), which Playwright refuses in a context without hasTouch.
 */
const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };
const scan = {
  name: "livret.pdf",
  mimeType: "application/pdf",
  buffer: Buffer.from("%PDF-1.4\n%%EOF"),
};

// The tests change stored names, numbers and passwords, so each one has to start from the same
// data.
beforeEach(() => control({ reset: true }));

/**
 * The fields that a list query for decideLast must select: updatedAt finds the last row, and id
 * names it in the decision.
 */
interface HandedIn {
  id: string;
  updatedAt: string;
}

/** An administrator's answer to what was handed in last. */
const decideLast = async (page: Page, list: string, decision: object) => {
  // The list must be a single field of the viewer, because only the first value of the answer is
  // looked at.
  const { viewer } = await ask(page, `{ viewer { ${list} } }`);
  const [rows] = Object.values<HandedIn[] | { nodes: HandedIn[] }>(viewer);
  // A paginated field such as beneficiariesPagination holds its rows under nodes, while proofFiles
  // is the list itself. A missing list counts as empty.
  const all = rows && "nodes" in rows ? rows.nodes : (rows ?? []);
  // The times are compared as text, which gives their order as long as they share one format. With
  // no rows, last is undefined and the decision carries no id.
  const last = all.toSorted((one, other) => one.updatedAt.localeCompare(other.updatedAt)).at(-1);
  await control({ decide: { id: last?.id, ...decision } });
};

// One long walk, since each part needs the one before: the child must exist to be chosen for the
// proof, and the proof must be refused before it can be corrected.
test("on a phone: a child is declared, and a proof about her is sent, refused and corrected", async () =>
  visit(
    "/account/beneficiaries",
    async (page) => {
      await page.getByRole("button", { name: "Add a beneficiary" }).tap();
      const child = page.locator("#beneficiary-new");
      const save = child.getByRole("button", { name: "Save" });
      // Saving the empty form first brings out its messages and must put the focus on the first
      // name.
      await save.tap();
      await child.getByText("Proof is required.").waitFor();
      await child.locator('[name="firstName"]:focus').waitFor();
      await expectAccessible(page);
      await child.getByLabel("First name").fill("Nina");
      await child.getByLabel("Last name").fill("Rousseau");
      await child.getByLabel("Birth date").fill("05/02/2024");
      await child.getByLabel("Relationship").selectOption("Child");
      // The name and type still say PDF and only the bytes differ, so the refusal has to come from
      // reading the content.
      await child.getByLabel("Proof").setInputFiles({ ...scan, buffer: Buffer.from("MZ program") });
      await child.getByText("Invalid file format").waitFor();
      await child.getByRole("button", { name: "Remove livret.pdf" }).tap();
      await child.getByLabel("Proof").setInputFiles(scan);
      // The size of the scan: 8 bytes for %PDF-1.4, 1 for the line break and 5 for %%EOF.
      await child.getByText("14 B").waitFor();

      // Only the answer is lost: what is corrected then is the same child's.
      await loseAnswer(page, "createBeneficiary");
      // The lost save stores the child as Mina. The name is then set back to Nina, so the second
      // save has to change that child and not create another.
      await child.getByLabel("First name").fill("Mina");
      await save.tap();
      await page.getByText("An error has occurred.").waitFor();
      // The window grows to desktop width and back, and what was typed must survive the change of
      // layout.
      await page.setViewportSize({ width: 1280, height: 800 });
      await page.setViewportSize(phone.viewport);
      expect(await child.getByLabel("First name").inputValue()).toBe("Mina");
      await child.getByLabel("First name").fill("Nina");
      await save.tap();
      const nina = page.getByRole("button", { name: /^Nina Rousseau/ });
      await nina.getByText("Waiting for validation").waitFor();
      // A second creation would have left Mina in the list beside Nina.
      expect(await page.getByRole("button", { name: /^Mina/ }).count()).toBe(0);
      // The child must be accepted before the proof is filled in, as the option chosen there reads
      // "Validated ✅".
      await decideLast(page, "beneficiariesPagination { nodes { id updatedAt } }", {
        accept: true,
      });

      await page.getByRole("link", { name: "My proofs" }).tap();
      await page.getByRole("button", { name: "Add a proof" }).tap();
      const paper = page.locator("#proof-new");
      await paper.getByLabel("Proof type").selectOption("Tax notice");
      await paper.getByLabel("Reference tax income").fill("30000");
      await paper.getByLabel("Number of shares").fill("2.5");
      // 30000 divided by 2.5 shares is 12000, shown with a thousands separator.
      await expect.poll(() => paper.getByLabel("Family quotient").inputValue()).toBe("12,000");
      await paper.getByLabel("Proof type").selectOption("School certificate");
      await expect
        .poll(() => paper.getByLabel("Request title").inputValue())
        .toBe("School certificate");
      // The option's text holds name, relationship and state, so choosing by it checks these three
      // as well.
      await paper
        .getByLabel("Associated beneficiary")
        .selectOption("Nina Rousseau - Child 👶 - Validated ✅");
      await paper.getByLabel("Issue date").fill("09/01/2026");
      await paper.getByLabel("File(s) to upload").setInputFiles(scan);
      await paper.getByText("14 B").waitFor();
      await expectAccessible(page);

      // Created but not sent: the next press sends that one, and makes no second.
      await control({ fail: { operation: "UserProofsSubmitProofFile", network: true } });
      await paper.getByRole("button", { name: "Save" }).tap();
      // The message before may still be there.
      await page.getByText("An error has occurred").first().waitFor();
      await paper.getByRole("button", { name: "Save" }).tap();
      const sent = page.getByRole("button", { name: /^School certificate/ });
      await sent.getByText("Waiting for validation").waitFor();
      expect(await sent.count()).toBe(1);

      await decideLast(page, "proofFiles { id updatedAt }", {
        accept: false,
        reason: "Stamp missing",
      });
      await page.getByRole("link", { name: "Beneficiaries" }).tap();
      // Without exact, "Valid" would also match "Waiting for validation", since getByText takes
      // part of a text and ignores case.
      await nina.getByText("Valid", { exact: true }).waitFor();
      await page.getByRole("link", { name: "My proofs" }).tap();
      await sent.getByText("To be completed").waitFor();
      await sent.tap();
      await page.getByText("Stamp missing").waitFor();
      // Unlike with the child, one press must be enough here: the success message is expected
      // although the update's answer is lost.
      await loseAnswer(page, "UserProofsUpdateProofFile");
      await page.getByRole("button", { name: "Save Changes" }).first().tap();
      await page.getByText("Your proof has been modified").waitFor();
      await sent.getByText("Waiting for validation").waitFor();
      await page.getByRole("button", { name: "Cancel my request" }).tap();
      // A locator is looked up anew at each use, so this one also serves the dialog for deleting
      // the child further down.
      const question = page.getByRole("alertdialog");
      await expectAccessible(page);
      await question.getByRole("button", { name: "Delete" }).tap();
      await sent.waitFor({ state: "detached" });

      await page.getByRole("link", { name: "Beneficiaries" }).tap();
      await nina.tap();
      await page.getByRole("button", { name: "Delete", exact: true }).tap();
      await question.getByRole("button", { name: "Delete" }).tap();
      await nina.waitFor({ state: "detached" });
      const heading = page.getByRole("heading", { name: "My beneficiaries" });
      // boundingBox counts from the top of the viewport, so a y above 0 means that the page isn't
      // left scrolled past its heading once the entry is gone. The poll gives a late scroll time
      // to happen.
      await expect.poll(async () => (await heading.boundingBox())?.y).toBeGreaterThan(0);
    },
    { ...phone, ...(await signedInAs("employee")) },
  ));

test("a suspended person keeps their own data up to date", async () =>
  visit(
    "/suspended/hub",
    async (page) => {
      await page.getByRole("link", { name: "My account" }).tap();
      await page.getByLabel("Phone").fill("06 12");
      await page.getByRole("button", { name: "Save your changes" }).first().tap();
      await page.getByText("Invalid phone number").waitFor();
      await expectAccessible(page);
      await page.getByLabel("Phone").fill("06 12 34 56 78");
      const back = page.getByRole("link", { name: "Back" });
      // Leaving with an unsaved number must open a dialog. Cancel stays on the page, where the
      // number can still be saved.
      await back.tap();
      await page.getByRole("dialog").getByRole("button", { name: "Cancel" }).tap();
      await page.getByRole("button", { name: "Save your changes" }).first().tap();
      await page.getByText("Your information has been updated").waitFor();
      // Nothing is unsaved any more, so nothing is asked.
      await back.tap();
      await page.getByRole("link", { name: "My account" }).tap();
      // The number is stored in international form: the leading 0 of 06 12 34 56 78 gives way to
      // +33.
      expect(await ask(page, "{ viewer { phone } }")).toEqual({
        viewer: { phone: "+33612345678" },
      });

      await page.getByLabel("Old password").fill("Wrong-2026!");
      await page.getByLabel("New password").fill("Fresh-2027!");
      await page.getByRole("button", { name: "Update your password" }).tap();
      await page.getByText("The password is invalid").waitFor();
      // Only the old password is filled in again, so the new one must have stayed in its field
      // after the refusal.
      await page.getByLabel("Old password").fill("Demo-2026!");
      await page.getByRole("button", { name: "Update your password" }).tap();
      await page.getByText("Your password has been updated").waitFor();
    },
    { ...phone, ...(await signedInAs("suspended")) },
  ));

test("what is saved twice without leaving is kept twice", async () =>
  visit(
    "/account",
    async (page) => {
      // Both forms name their button alike, so only the order on the page tells them apart: the
      // first saves the person, the second the addresses.
      const [aboutMe, address] = [0, 1].map((place) =>
        page.getByRole("button", { name: "Save your changes" }).nth(place),
      );
      // Reads from the API and not from the screen, so a form that merely shows the new value
      // doesn't pass.
      const held = async (fields: string) =>
        (await ask(page, `{ viewer { ${fields} } }`)).viewer as Record<string, unknown>;
      const saveAddress = async () => {
        // The wait is set up before the click, so that a quick answer isn't missed. The request is
        // recognised by the operation's name in its body.
        const answer = page.waitForResponse((it) =>
          Boolean(it.request().postData()?.includes("PersonnalAddressFormUpdate")),
        );
        await address!.click();
        await answer;
        // The answer may arrive before the form has dealt with it; the next step waits until the
        // button is no longer busy.
        await expect.poll(() => address!.getAttribute("aria-busy")).not.toBe("true");
      };
      // One save wouldn't show whether the form still works after its own save, so Beta must reach
      // the API just as Alpha did.
      for (const lastName of ["Alpha", "Beta"]) {
        await page.locator('[name="lastName"]').fill(lastName);
        await aboutMe!.click();
        await expect.poll(() => held("lastName")).toEqual({ lastName });
      }

      const fillAddress = async (kind: string, address1: string) => {
        // For the kind "billing" and the name "zip" this finds the field named billingAddress.zip.
        const field = (name: string) => page.locator(`[name="${kind}Address.${name}"]`);
        await field("address1").fill(address1);
        await field("zip").fill("75002");
        await field("city").fill("Paris");
        await field("country").selectOption("France");
      };
      // The fields of the second address go away and come back between the saves.
      await fillAddress("billing", "3 quai Rambaud");
      // In each round the first click on the switch opens the shipping fields, and the second
      // takes them away again, with a save after each.
      for (const address1 of ["1 rue Neuve", "2 rue Neuve"]) {
        await page.getByRole("switch").click();
        await fillAddress("shipping", address1);
        await saveAddress();
        // In the second round this must be 2 rue Neuve, so an address left from the first round
        // would show up here.
        expect(await held("shippingAddress { address1 }")).toEqual({
          shippingAddress: { address1 },
        });
        await page.getByRole("switch").click();
        await saveAddress();
        expect(await held("isShippingSameAsBillingAddress")).toEqual({
          isShippingSameAsBillingAddress: true,
        });
      }

      const update = page.getByRole("button", { name: "Update your password" });
      // Each row holds the current password and the next one. The first row is a plain change. In
      // the other two a change to Fresh-2028! is stored first without an answer, so the old
      // password in the field is already out of date, and the form must still get to the new one.
      for (const [password, newPassword] of [
        ["Demo-2026!", "Fresh-2027!"],
        ["Fresh-2027!", "Fresh-2029!"],
        ["Fresh-2029!", "Fresh-2030!"],
      ]) {
        await page.getByLabel("Old password").fill(password!);
        if (password === "Fresh-2029!") await ignoreKeys(page);
        if (password !== "Demo-2026!") {
          // It has changed, though nobody hears of it.
          await loseAnswer(page, "UpdatePassword");
          await page.getByLabel("New password").fill("Fresh-2028!");
          await update.click();
          await page.getByText("An error occurred while updating your password").waitFor();
        }
        await page.getByLabel("New password").fill(newPassword!);
        await update.click();
        // The form empties both fields after a successful change, so empty fields stand for
        // success here.
        await expect.poll(() => page.getByLabel("Old password").inputValue()).toBe("");
        expect(await page.getByLabel("New password").inputValue()).toBe("");
      }
      // The fields were emptied by the form and not by the person, so they must not be marked as
      // invalid.
      expect(await page.getByLabel("Old password").getAttribute("aria-invalid")).toBeNull();

      // A try that never arrived makes no wrong password right.
      await control({ fail: { operation: "UpdatePassword", network: true, times: 1 } });
      await page.getByLabel("Old password").fill("Wrong-2026!");
      await page.getByLabel("New password").fill("Fresh-2031!");
      await update.click();
      await page.getByText("An error occurred while updating your password").waitFor();
      // times: 1 used up the failure with the first press, so this one reaches the API and must be
      // refused for the wrong password.
      await update.click();
      await page.getByText("The password is invalid").waitFor();
    },
    await signedInAs("employee"),
  ));

test("a number put back after a save whose answer got lost is saved too", async () =>
  visit(
    "/account",
    async (page) => {
      const field = page.getByLabel("Phone");
      const before = await field.inputValue();
      // Read before anything changes, to compare with the stored number at the end.
      const { viewer } = await ask(page, "{ viewer { phone } }");
      const save = page.getByRole("button", { name: "Save your changes" }).first();
      await loseAnswer(page, "PersonnalInformationsFormUpdate");
      await field.fill("06 12 34 56 78");
      await save.click();
      await page.getByText("An error occurred while updating").waitFor();
      // This is the number that the page was loaded with, so measured against that the form looks
      // unchanged. The API already holds 06 12 34 56 78, however, and the save must still be sent.
      await field.fill(before);
      await save.click();
      await page.getByText("Your information has been updated").waitFor();
      expect(await ask(page, "{ viewer { phone } }")).toEqual({ viewer });
    },
    await signedInAs("employee"),
  ));

test("a page that was open for a while brings nothing old back", async () =>
  visit(
    "/settings",
    async (page) => {
      const consent = (it: Page) => it.getByRole("switch", { name: /emails from Plenvo/ });
      // A second page in the same context shares the cookies, so both act for the same person.
      const other = await page.context().newPage();
      await other.goto(page.url());
      // The first page must have loaded the old consent before the other one changes it; otherwise
      // it would hold nothing outdated.
      await consent(page).waitFor();
      await consent(other).click();
      await other.getByText("Your changes have been saved").waitFor();
      await page.getByRole("switch", { name: /Push notifications/ }).click();
      // Saving a different switch must bring the consent changed elsewhere onto this page, and not
      // write the old one back.
      await expect.poll(() => consent(page).isChecked()).toBe(false);

      const aboutMe = (it: Page) => it.getByRole("button", { name: "Save your changes" }).first();
      const lastName = (it: Page) => it.getByLabel("Last name");
      // Both pages load the account before either saves, so the first still holds the old last
      // name when the other stores Durand.
      for (const it of [page, other]) await it.goto(new URL("/account", it.url()).href);
      await lastName(page).waitFor();
      await lastName(other).fill("Durand");
      await aboutMe(other).click();
      await other.getByText("Your information has been updated").waitFor();
      // Only the phone is edited here, so the outdated last name beside it must not be saved along
      // with it.
      await page.getByLabel("Phone").fill("06 12 34 56 78");
      await aboutMe(page).click();
      await expect.poll(() => lastName(page).inputValue()).toBe("Durand");
      // The changes of both pages must stand side by side: the last name and newsletters from the
      // other, the phone and push notifications from this one.
      expect(
        await ask(
          page,
          "{ viewer { lastName phone preferences { properties { newsletters { global } pushNotifications { global } } } } }",
        ),
      ).toEqual({
        viewer: {
          lastName: "Durand",
          phone: "+33612345678",
          preferences: {
            properties: { newsletters: { global: false }, pushNotifications: { global: true } },
          },
        },
      });
    },
    await signedInAs("employee"),
  ));

test("settings save themselves, and go back when that fails", async () =>
  visit(
    "/settings",
    async (page) => {
      const secondStep = page.getByRole("switch", { name: /two factor/ });
      await secondStep.waitFor();
      await expectAccessible(page);
      // This request never gets through, so the switch must go back to off by itself.
      await control({ fail: { operation: "UserTwoFactorCreate", network: true } });
      await page.getByText("Enable two factor authentication").click();
      await expect.poll(() => secondStep.isChecked()).toBe(false);
      await page.getByText("An unexpected error occurred").waitFor();
      // Done, though nobody hears of it: the switch is read anew, and right.
      await loseAnswer(page, "UserTwoFactorCreate");
      await page.getByText("Enable two factor authentication").click();
      await page.getByText("Your changes have been saved").waitFor();
      // The confirmation of this change must already come in the language just chosen.
      await page.getByRole("combobox", { name: "Language" }).selectOption("French");
      await page.getByText("Vos modifications ont été enregistrées").waitFor();
      // What stands around the page still follows what changes.
      await page.evaluate(() => window.history.pushState(null, "", "/account"));
      await page.getByLabel("Prénom").fill("Zoé");
      await page.getByRole("button", { name: "Enregistrer les modifications" }).first().click();
      await page.getByRole("banner").getByText("Zoé").waitFor();
      // A full load starts without what the page had in memory: the second step must be on because
      // it was stored, and its label must come in French.
      await page.goto(`${origin}/settings`);
      const inFrench = page.getByRole("switch", { name: /double authentification/ });
      await inFrench.waitFor();
      await expect.poll(() => inFrench.isChecked()).toBe(true);
    },
    await signedInAs("employee"),
  ));
