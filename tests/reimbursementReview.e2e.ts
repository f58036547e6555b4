/*
 * Plays an administrator's decisions on reimbursement requests in a browser: a validation with a
 * lowered amount, a rejection, and a validation on a phone whose wallet must first be credited.
 * `visit` opens a path with the session from `signedInAs` and hands the page to the journey, while
 * `control` acts on the server behind the page's back, with a transfer, a decision or a failing
 * operation. The steps of a journey build on each other, since later figures are differences from
 * a count and a balance read at its start.
 */
import { beforeEach, expect, test } from "vitest";
import { ask, askingAs } from "./ask";
import { control, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { comeBack } from "./comeBack";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

/**
 * `hasTouch` is needed for `tap()`, which Playwright refuses in a context without touch.
 */
const phone = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true };
const path = "/admin/subventions/list/reimbursements";

// The first two tests both decide Camille's request for Atelier du Cycle, so neither could run on
// what the other leaves behind.
beforeEach(() => control({ reset: true }));

test("a request is read, lowered and paid; the one decided elsewhere is not paid again", async () => {
  await chooseEnglish("admin");
  await visit(
    path,
    async (page) => {
      const requests = page.getByRole("region", { name: "Reimbursement requests" });
      const tab = page.getByRole("link", { name: /^Reimbursement requests/ });
      // Takes the first run of digits in the tab's label. A label without digits gives NaN, which
      // is not greater than 8, so the poll below goes on until a number is there.
      const waiting = async () => Number((await tab.textContent())?.match(/\d+/)?.[0]);
      const dialog = page.getByRole("dialog");
      await requests.getByRole("button", { name: "See more" }).click();
      await expect.poll(waiting).toBeGreaterThan(8);
      const before = await waiting();
      // Matches amounts such as €12,345.67 only, so the balance has to keep five digits before the
      // point throughout the journey.
      const wallet = page.getByText(/^€\d\d,\d{3}\.\d\d$/).first();
      // Dropping all but the digits turns €12,345.67 into 1234567 cents, and the sums below stay
      // whole numbers.
      const cents = async () => Number((await wallet.textContent())?.replace(/\D/g, ""));
      const balance = await cents();
      await expect.poll(() => requests.getByRole("listitem").count()).toBe(before);

      // The blanks and small letters belong to the case: the request must still be listed for the
      // next click.
      await page.getByRole("searchbox", { name: "Search for a user" }).fill(" rousseau ");
      await requests.getByRole("button", { name: /Librairie des Halles/ }).click();
      await page.getByRole("button", { name: "Modify total to be reimbursed" }).click();
      await dialog.getByRole("textbox").fill("30.05");
      await dialog.getByRole("button", { name: "Save" }).click();
      // A slip that is put right costs the person nothing.
      for (const total of ["3.28", "32.80"]) {
        // 3.28 lies below the 30.05 just set and 32.80 above it. The 3005 cents that leave the
        // wallet later show that the brief low total did not pull the amount down with it.
        await page.getByRole("button", { name: "Edit invoice total" }).click();
        await dialog.getByRole("textbox").fill(total);
        await dialog.getByRole("button", { name: "Save" }).click();
      }
      await expectAccessible(page);
      await page.getByRole("button", { name: "Validate", exact: true }).click();
      await dialog.getByLabel("Additional comment").fill("Without the bag");
      await expectAccessible(page);
      await dialog.getByRole("button", { name: "Confirm" }).click();
      await page.getByText("Invoice validated").waitFor();
      // Once the dialog has closed, focus must land on an element that holds the new comment.
      // Waiting for the text alone would not notice a lost focus.
      await page.locator(":focus", { hasText: "Comment: Without the bag" }).waitFor();
      await expect.poll(waiting).toBe(before - 1);
      await expect.poll(cents).toBe(balance - 3005);
      const { viewer } = await ask(
        page,
        "{ viewer { company { mangopayUser { defaultWallet { bankingAlias { IBAN } } } } } }",
      );
      const { IBAN: iban } = viewer.company.mangopayUser.defaultWallet.bankingAlias;
      // Puts back the 3005 cents that were just paid, so the wallet returns to `balance` and the
      // second request can be measured against the same figure.
      await control({ transfer: { iban, amount: 3005 } });
      await comeBack(page);
      await expect.poll(cents).toBe(balance);
      await expect
        .poll(() => page.getByRole("button", { name: "Validate", exact: true }).count())
        .toBe(0);

      await requests.getByRole("button", { name: /^Camille.*Atelier du Cycle/ }).click();
      await page.getByRole("button", { name: "Validate", exact: true }).click();
      // The dialog has to be open before the decision falls elsewhere; otherwise the page might
      // already know of it and offer nothing to confirm.
      await dialog.getByRole("button", { name: "Confirm" }).waitFor();
      await control({ decide: { id: "reimbursement-repair", accept: false, reason: "Twice" } });
      await dialog.getByRole("button", { name: "Confirm" }).click();
      await page.getByText("This request no longer waits for a decision.").waitFor();
      await page.getByText("Reason: Twice").waitFor();
      // One request was validated here and one refused elsewhere, hence two fewer than at the
      // start.
      await expect.poll(waiting).toBe(before - 2);
      expect(await cents()).toBe(balance);

      await requests.getByRole("button", { name: /^Filter/ }).click();
      await page.getByRole("menuitemcheckbox", { name: "Validated" }).click();
      await page.getByRole("menuitemcheckbox", { name: "Action requested" }).click();
      await page.keyboard.press("Escape");
      // The validated request is found again by its lowered amount, not by the invoice total of
      // 32.80.
      await requests.getByRole("button", { name: /€30.05/ }).waitFor();
    },
    await signedInAs("admin"),
  );
  const employee = await askingAs("employee");
  const { subventionReimbursementRequest: request } = await employee.ask<{
    subventionReimbursementRequest: object;
  }>(
    `{ subventionReimbursementRequest(subventionReimbursementRequestId: "reimbursement-books") {
      reimbursementAmount status } }`,
  );
  // The API counts in cents, so 30.05 is stored as 3005.
  expect(request).toMatchObject({ reimbursementAmount: 3005, status: "APPROVED" });
});

test("a request is rejected in its dialog, and the employee reads why", async () => {
  await chooseEnglish("admin");
  await visit(
    path,
    async (page) => {
      await page.getByRole("button", { name: /^Camille.*Atelier du Cycle/ }).click();
      await page.getByRole("button", { name: "Reject", exact: true }).click();
      const dialog = page.getByRole("dialog", { name: "Reimbursement rejection" });
      await dialog.getByLabel("Reason for the rejection").fill("The receipt is missing");
      await dialog.getByRole("button", { name: "Confirm" }).click();
      // With the dialog gone, the reason can only be matched in the page behind it.
      await dialog.waitFor({ state: "hidden" });
      await page.getByText("Reason: The receipt is missing").waitFor();
    },
    await signedInAs("admin"),
  );
  // No reset lies between the two visits, so the employee reads what the administrator has just
  // stored.
  await visit(
    "/advantages/reimbursements",
    async (page) => {
      await page.getByRole("button", { name: /Atelier du Cycle.*Rejected/ }).click();
      await page.getByRole("dialog").getByText("The receipt is missing").waitFor();
    },
    await signedInAs("employee"),
  );
});

test("on a phone: a wallet that is too low is credited first", async () => {
  await chooseEnglish("other-company");
  await visit(
    path,
    async (page) => {
      const dialog = page.getByRole("dialog");
      const validate = page.getByRole("button", { name: "Validate", exact: true });
      await page.getByRole("button", { name: /Parfumerie du Port/ }).tap();
      await validate.tap();
      await dialog.getByText("Beware! Insufficient funds").waitFor();
      await dialog.getByRole("button", { name: "Credit Wallet" }).tap();
      await dialog.getByText("€800").waitFor();
      await dialog.getByLabel("Transfer amount").fill("0");
      await dialog.getByRole("button", { name: "Credit Wallet" }).tap();
      await dialog.getByText("The amount must be greater than €0.").waitFor();
      await dialog.getByLabel("Transfer amount").fill("25");
      // Set before the tap it is meant for. The button is then tapped again with the field
      // untouched and has to succeed, so the form must keep the 25 through the failure.
      await control({
        fail: { operation: "SubventionWalletCreditingCreateBankwire", network: true },
      });
      await dialog.getByRole("button", { name: "Credit Wallet" }).tap();
      await page.getByText("An unexpected error occurred").waitFor();
      await dialog.getByRole("button", { name: "Credit Wallet" }).tap();
      await dialog.getByText("Transfer reference").waitFor();
      await expectAccessible(page);
      await dialog.getByRole("button", { name: "Close window" }).tap();

      await validate.tap();
      await dialog.getByRole("button", { name: "Confirm" }).tap();
      await page.getByText("Invoice validated").waitFor();
      await page.getByText(/^€0$/).first().waitFor();

      await page.getByRole("button", { name: "Wire transfers status" }).tap();
      await dialog.getByText("Failed").waitFor();
      await expectAccessible(page);
    },
    { ...phone, ...(await signedInAs("other-company")) },
  );
});
