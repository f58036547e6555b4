import type { Locator } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { ask, askingAs } from "./ask";
import { control, origin, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };

beforeEach(async () => {
  await control({ reset: true });
  await chooseEnglish("admin");
});

test("a declared family is reviewed from the list, and on the member's page", async () =>
  visit(
    "/admin/users/dashboard/beneficiaries-proofs",
    async (page) => {
      const rows = page.locator("tbody tr").filter({ hasText: "Pending" });
      const total = async () =>
        Number((await page.getByText(/^\d+-\d+ of \d+$/).textContent())?.match(/of (\d+)/)?.[1]);
      const { length: pageSize } = await rows
        .first()
        .waitFor()
        .then(() => rows.all());
      expect(pageSize).toBe(10);
      const before = await total();
      await rows.first().getByRole("button", { name: "Decline the request" }).click();
      const dialog = page.getByRole("dialog", { name: "Reject Request" });
      await dialog.getByRole("button", { name: "Confirm" }).click();
      await dialog.getByText("Required field.").waitFor();
      await expectAccessible(page);
      await dialog.getByLabel("Reason for rejection").selectOption("OTHER");
      await dialog.getByRole("textbox").fill("Page <b>2</b> is missing");

      // The lost answer keeps what was typed.
      await control({ fail: { operation: "AdminBeneficiaryProofsViewReject", network: true } });
      await dialog.getByRole("button", { name: "Confirm" }).click();
      await page.getByText("An error occurred").first().waitFor();
      await dialog.getByRole("button", { name: "Confirm" }).click();
      await dialog.waitFor({ state: "hidden" });
      await expect.poll(total).toBe(before - 1);

      await page.getByRole("button", { name: "Status" }).first().click();
      // Each follows the address, which changes a moment after the press.
      for (const [name, isChosen] of [
        ["Pending", false],
        ["Rejected", true],
      ] as const) {
        const choice = page.getByRole("checkbox", { name });
        await choice.click();
        await expect.poll(() => choice.isChecked()).toBe(isChosen);
      }
      await page.keyboard.press("Escape");
      await page.getByRole("button", { name: "Details" }).first().click();
      await page.getByText("Page <b>2</b> is missing").waitFor();
    },
    await signedInAs("admin"),
  ));

test("an employee's proofs are decided in the list and on their page, and they see each outcome", async () => {
  const admin = await signedInAs("admin");
  await visit(
    "/account/proofs",
    async (employee) => {
      const proof = (text: RegExp) => employee.getByRole("button", { name: text });
      await employee.getByRole("button", { name: "Add a proof" }).click();
      const paper = employee.locator("#proof-new");
      await paper.getByLabel("Proof type").selectOption("Other");
      await paper.getByLabel("Request title").fill("Certificate");
      const pages = ["Front", "Back", "Seal"].map((name) => ({
        name: `${name}.pdf`,
        mimeType: "application/pdf",
        buffer: Buffer.from(`%PDF-1.4 ${name}`),
      }));
      await paper.getByLabel("File(s) to upload").setInputFiles(pages);
      await paper.getByText("Seal.pdf").waitFor();
      await paper.getByRole("button", { name: "Save" }).click();
      await proof(/^Certificate .* Waiting for validation$/).waitFor();
      const { viewer } = await ask(
        employee,
        `{ viewer { id proofFiles { name files { id } }
          company { id proofFileCompanyConfigs { id name } } } }`,
      );
      const { id: companyId, proofFileCompanyConfigs: kinds } = viewer.company;
      const { files } = viewer.proofFiles.find((it: { name: string }) => it.name === "Certificate");
      const fileIds = files.map(({ id }: { id: string }) => id);
      expect(fileIds).toHaveLength(pages.length);
      const handIn = async (kind: string, name: string, metadata: object) => {
        const companyConfigId = kinds.find((it: { name: string }) => it.name === kind).id;
        const { proofFileCreate } = await ask(
          employee,
          `mutation ($input: ProofFileCreateInput!) {
            proofFileCreate(input: $input) { proofFile { id } } }`,
          { input: { companyId, companyConfigId, fileIds, name, metadata } },
        );
        await ask(
          employee,
          "mutation ($id: ID!) { proofFileSubmit(proofFileId: $id) }",
          proofFileCreate.proofFile,
        );
        return proofFileCreate.proofFile;
      };
      const income = { referenceTaxIncome: 62_000, sharesNumber: 3, familyQuotient: 62_000 / 3 };
      await handIn("taxInvoice", "Tax 2026", income);
      await handIn("salary", "Pay slip May", { salaryBand: "30 000 à 45 000 €" });
      const diploma = await handIn("other", "Diploma", {});

      await visit(
        "/admin/users/dashboard/users-proofs?search=employee%40demo",
        async (page) => {
          const row = (text: string) => page.locator("tbody tr").filter({ hasText: text });
          await row("Tax Invoice").getByRole("button", { name: "Details" }).click();
          const detail = row("Family Quotient");
          await detail.getByText("20,666.67").waitFor();
          await expectAccessible(page);
          await detail.getByRole("button", { name: "Accept the request" }).click();
          await row("Tax Invoice").waitFor({ state: "detached" });

          await row("Pay Slip").getByRole("button", { name: "Decline the request" }).click();
          const dialog = page.getByRole("dialog", { name: "Reject Request" });
          await dialog.getByLabel("Reason for rejection").selectOption("OTHER");
          await dialog.getByRole("textbox").fill("June is wanted");
          await dialog.getByRole("button", { name: "Confirm" }).click();
          await row("Pay Slip").waitFor({ state: "detached" });

          // A colleague accepts what still waits on this screen.
          await ask(page, "mutation ($id: ID!) { proofFileApprove(proofFileId: $id) }", diploma);
          await row("Other").first().getByRole("button", { name: "Decline the request" }).click();
          await dialog.getByLabel("Reason for rejection").selectOption("INVALID");
          await dialog.getByRole("button", { name: "Confirm" }).click();
          await page.getByText("This request has been changed or dealt with").waitFor();
          await dialog.waitFor({ state: "hidden" });

          await page.goto(`${origin}/admin/users/${viewer.id}/proof-files`);
          await page.getByRole("button", { name: "Accept the request" }).click();
          await page.getByRole("button", { name: "Confirm validation" }).click();
          await page
            .getByRole("heading", { name: "Requests to check" })
            .waitFor({ state: "hidden" });
          await expectAccessible(page);
        },
        admin,
      );

      await employee.reload();
      await proof(/^Tax 2026 .* Approved$/).waitFor();
      await proof(/^Certificate .* Approved$/).waitFor();
      await proof(/^Diploma .* Approved$/).waitFor();
      await proof(/^Pay slip May .* To be completed$/).click();
      await employee.getByText("June is wanted").waitFor();
    },
    await signedInAs("employee"),
  );
});

test.each([
  {
    kind: "a relative",
    list: "beneficiaries-proofs",
    tab: "beneficiaries",
    decline:
      'beneficiaryReject(beneficiaryId: "beneficiary-tom", input: { rejectedType: INVALID_INFORMATIONS }) { beneficiary { id } }',
    correct: (name: string) =>
      `beneficiaryUpdate(beneficiaryId: "beneficiary-tom", input: { firstName: "${name}",
        lastName: "Rousseau", birthDate: "2021-08-31", proofIds: ["scan-acte-de-naissance-tom"]
      }) { beneficiary { id } }`,
  },
  {
    kind: "a paper",
    list: "users-proofs",
    tab: "proof-files",
    decline: 'proofFileReject(proofFileId: "proof-salary", rejectReason: "INVALID")',
    correct: (name: string) =>
      `proofFileUpdate(input: { proofFileId: "proof-salary", name: "${name}",
        companyConfigId: "20404810-cdb3-4fd0-a253-7e1cbabaf0fd",
        metadata: { salaryBand: "20 000 à 30 000 €" }, fileIds: ["scan-bulletin-de-paie"]
      }) { proofFile { id } }`,
  },
])(
  "$kind that was declined and corrected meanwhile is looked at again before it is accepted",
  async ({ list, tab, decline, correct }) => {
    const admin = await askingAs("admin");
    const employee = await askingAs("employee");
    const { viewer } = await employee.ask<{ viewer: { id: string } }>("{ viewer { id } }");
    const handInAnew = async (name: string) => {
      await admin.ask(`mutation { ${decline} }`);
      await employee.ask(`mutation { ${correct(name)} }`);
    };
    await employee.ask(`mutation { ${correct("First")} }`);
    await visit(
      `/admin/users/dashboard/${list}?search=employee%40demo`,
      async (page) => {
        const accept = page.getByRole("button", { name: "Accept the request" });
        const isTold = () => page.getByText("Nothing has been saved: please check it.").waitFor();
        await accept.first().waitFor();
        await handInAnew("Second");
        await accept.first().click();
        await isTold();

        await page.goto(`${origin}/admin/users/${viewer.id}/${tab}`);
        await page.getByText("Second").first().waitFor();
        await handInAnew("Third");
        await accept.click();
        await page.getByRole("button", { name: "Confirm validation" }).click();
        await isTold();
        await page.getByText("Third").first().waitFor();
        await handInAnew("Fourth");
        await page.getByRole("button", { name: "Confirm validation" }).click();
        await page.getByText("Fourth").first().waitFor();
        await page.getByRole("button", { name: "Confirm validation" }).click();
        await accept.waitFor({ state: "hidden" });
      },
      admin.options,
    );
  },
);

test("pressing twice slowly accepts one request, and its buttons are in sight on a laptop", async () =>
  visit(
    "/admin/users/dashboard/beneficiaries-proofs",
    async (page) => {
      const accept = page.locator("tbody").getByRole("button", { name: "Accept the request" });
      await accept.first().waitFor();
      const total = async () =>
        Number((await page.getByText(/^\d+-\d+ of \d+$/).textContent())?.match(/of (\d+)/)?.[1]);
      const before = await total();
      const { x, y, width, height } = (await accept.first().boundingBox())!;
      expect(x + width).toBeLessThan(1280);
      const press = () => page.mouse.click(x + width / 2, y + height / 2);
      // The page's time stands still, so that the second press comes at once on any machine.
      await page.clock.install();
      await page.clock.pauseAt(Date.now() + 60_000);
      await press();
      // The next person's request lies there now.
      await expect.poll(total).toBe(before - 1);
      await press();
      await page.clock.resume();
      await page.locator("tbody button:disabled").first().waitFor({ state: "detached" });
      expect(await total()).toBe(before - 1);
      await accept.first().click();
      await expect.poll(total).toBe(before - 2);
    },
    { ...(await signedInAs("admin")), viewport: { width: 1280, height: 800 } },
  ));

test("on a phone whoever is accepted is read beside the buttons, and the keyboard shows each column whole", async () =>
  visit(
    "/admin/users/dashboard/beneficiaries-proofs",
    async (page) => {
      const edges = async (target: Locator) => {
        const { x, width } = (await target.boundingBox())!;
        return { left: x, right: x + width };
      };
      const row = page.locator("tbody tr").filter({ hasText: "Sophie Morel" }).first();
      const accept = row.getByRole("button", { name: "Accept the request" });
      await accept.waitFor();
      expect((await edges(row.getByText("Sophie Morel"))).right).toBeLessThan(390);
      expect((await edges(accept)).right).toBeLessThan(390);
      const person = page.locator("th[data-main]");
      for (const name of ["Status", "Beneficiaries"]) {
        const header = page.locator("thead").getByRole("button", { name });
        await page.keyboard.press("Tab");
        await header.focus();
        await expect.poll(async () => (await edges(header)).right).toBeLessThan(390);
        expect((await edges(header)).left).toBeGreaterThanOrEqual((await edges(person)).right);
      }
    },
    { ...(await signedInAs("admin")), ...phone },
  ));

test("on a phone: a member's data is saved, and their family accepted", async () =>
  visit(
    "/admin/users/user-13/personal-data",
    async (page) => {
      const save = page.getByRole("button", { name: "Save changes" });
      const isSameAddress = async () => {
        const { user } = await ask(
          page,
          `{ user(userId: "user-13") { isShippingSameAsBillingAddress } }`,
        );
        return user.isShippingSameAsBillingAddress;
      };
      expect(await isSameAddress()).toBe(true);
      await page.getByLabel("Phone").fill("12");
      await save.tap();
      await page.getByText("Invalid phone number").waitFor();
      await page.getByLabel("Phone").fill("06 11 22 33 44");
      await page.getByLabel(/^Email/).fill("admin@demo.example");
      await save.tap();
      await page.getByText("This email is already used").waitFor();
      await page.getByLabel(/^Email/).fill("mc@lumen.example");
      await save.tap();
      await page.getByText("Changes saved successfully").first().waitFor();
      expect(await isSameAddress()).toBe(true);
      await expectAccessible(page);

      await page.getByRole("link", { name: /Beneficiaries/ }).tap();
      // The page was read anew on the way.
      await page.getByRole("button", { name: "mc@lumen.example" }).waitFor();
      await page.getByRole("button", { name: "Accept the request" }).tap();
      await page.getByRole("button", { name: "Confirm validation" }).tap();
      await page.getByRole("heading", { name: "Requests to verify" }).waitFor({ state: "hidden" });
      await expectAccessible(page);
    },
    { ...phone, ...(await signedInAs("admin")) },
  ));

test("a member's empty fields stay a colleague's to fill", async () =>
  visit(
    "/admin/users/dashboard",
    async (page) => {
      const { companyMembershipCreate } = await ask(
        page,
        `mutation { companyMembershipCreate(companyId: "company-lumen", input: {
          user: { create: { firstName: "Jo", lastName: "Petit", email: "jo@lumen.example" } }
        }) { companyMembership { id user { id } } } }`,
      );
      const { id, user } = companyMembershipCreate.companyMembership;
      const save = async () => {
        await page.getByRole("button", { name: "Save changes" }).click();
        await page.getByText("Changes saved successfully").first().waitFor();
      };
      await page.goto(`${origin}/admin/users/${user.id}/company-data`);
      const days = page.getByLabel("Jours de télétravail");
      await days.fill("3");
      // An address may be what was corrected.
      const invite = page.getByRole("button", { name: "Send invitation" });
      await invite.click();
      await page.getByText("Nothing has been sent").waitFor();
      await ask(
        page,
        `mutation ($id: ID!) { companyMembershipUpdate(companyMembershipId: $id, input: {
          worksite: "Brest", metadata: { service: "Port" }
        }) { companyMembership { id } } }`,
        { id },
      );
      await save();
      const { user: stored } = await ask(
        page,
        `query ($id: ID!) { user(userId: $id) { companyMembership { worksite customFields } } }`,
        user,
      );
      expect(stored.companyMembership).toEqual({
        worksite: "Brest",
        customFields: { service: "Port", teleworkDays: 3 },
      });

      // A number that is taken out stays out.
      await page.reload();
      await expect.poll(() => days.inputValue()).toBe("3");
      await days.fill("");
      await save();
      expect(await days.inputValue()).toBe("");
    },
    await signedInAs("admin"),
  ));

test("administrators can't shut themselves out", async () =>
  visit(
    "/admin/users/user-2/company-data",
    async (page) => {
      await page.getByRole("button", { name: "Remove access" }).click();
      await page.getByText("You can’t remove your own access").first().waitFor();
    },
    await signedInAs("admin"),
  ));

test("a button that takes access away rests before it gives it back: a double press is one", async () =>
  visit(
    "/admin/users/user-170/company-data",
    async (page) => {
      const button = page.getByRole("button", { name: "Remove access" });
      const rest = await button.evaluate(
        (it: HTMLElement) =>
          new Promise<number>((resolve) => {
            let changedAt = 0;
            new MutationObserver((_changes, observer) => {
              if (!it.textContent.includes("Reactivate access")) return;
              changedAt ||= performance.now();
              if (it.ariaDisabled === "true") return;
              observer.disconnect();
              resolve(performance.now() - changedAt);
            }).observe(it, {
              attributes: true,
              childList: true,
              characterData: true,
              subtree: true,
            });
            it.click();
          }),
      );
      expect(rest).toBeGreaterThan(500);
    },
    await signedInAs("admin"),
  ));

test("one member's allowances never show another's amounts", async () =>
  visit(
    "/admin/users/dashboard?search=demo.example",
    async (page) => {
      const amountsOf = async (email: string) => {
        await page.locator("tbody").getByText(email, { exact: true }).click();
        await page.getByRole("main").getByRole("link", { name: "Benefits" }).click();
        const amounts = page.getByText(/^€.* rem\./);
        await amounts.first().waitFor();
        const texts = await amounts.allTextContents();
        await page.goBack();
        await page.goBack();
        return texts;
      };
      const first = await amountsOf("employee@demo.example");
      expect(await amountsOf("admin@demo.example")).not.toEqual(first);
      expect(await amountsOf("employee@demo.example")).toEqual(first);
    },
    await signedInAs("admin"),
  ));
