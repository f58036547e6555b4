/*
 * Enters bank accounts and identity papers as a person would, on a phone and on a laptop, with
 * refusals, cut connections and double clicks on the way. `payee` prepares the employee through
 * the API, and `watch` then listens to the page. Its `mutations` show how often something was
 * sent, and its `traces` must never contain the account number. Answers are held back where a
 * second click or a key has to fall into the time of saving.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { holdAnswer } from "./answers";
import { askingAs } from "./ask";
import { control, visit } from "./browser";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

const phone = { width: 390, height: 844 };
const laptop = { width: 1280, height: 800 };
const iban = "FR76 3000 6000 0112 3456 7890 189";
/**
 * The dots allow one character between the groups, so the number is found with and without its
 * spaces.
 */
const secrets = /3000.?6000.?0112|iVBORw0KGgo/;

beforeEach(() => control({ reset: true }));

/** The demo employee, with what the payment provider must know. */
const payee = async () => {
  // With birth date, nationality and address filled in, the page can save an account without
  // asking for them. The id is handed back because the decision on the papers is set by it.
  const { ask, options } = await askingAs("employee");
  const { viewer } = await ask<{ viewer: { id: string } }>("{ viewer { id } }");
  await ask(
    `mutation ($userId: ID!) { userUpdate(userId: $userId, input: { birthdate: "1990-04-12",
      nationality: "FR", billingAddress: { address1: "3 quai Rambaud", zip: "69002", city: "Lyon",
      country: FR } }) { user { id } } }`,
    { userId: viewer.id },
  );
  return { userId: viewer.id, options };
};

/** What leaves the page or stays in the browser, except for the mutations themselves. */
const watch = (page: Page) => {
  // Collects from the moment `watch` is called, so it has to come before the first step that could
  // leak something. What is stored in the browser is read only when `traces` is called.
  const seen: string[] = [];
  const mutations: string[] = [];
  page.on("console", (message) => seen.push(message.text()));
  page.on("request", (request) => {
    seen.push(request.url());
    const body = request.postData() ?? "";
    // A mutation has to carry the account or the papers, so its body isn't counted as a trace;
    // only the name of its operation is kept. Bodies sent to other addresses are looked through.
    if (!request.url().endsWith("/api/graphql")) seen.push(body);
    else if (body.includes('"query":"mutation')) mutations.push(JSON.parse(body).operationName);
  });
  const stored = () =>
    page.evaluate(async () => {
      const databases = (await indexedDB.databases()).map(({ name }) => name);
      const caches = await window.caches.keys();
      return JSON.stringify([
        Object.entries(localStorage),
        Object.entries(sessionStorage),
        window.history.state,
        document.cookie,
        databases,
        caches,
      ]);
    });
  return { mutations, traces: async () => [...seen, await stored()].join("\n") };
};

/**
 * Eight bytes of PNG signature and then zeros, 40,008 bytes by default. `latin1` keeps `\x89` a
 * single byte; as UTF-8 it would become two, and the signature would be wrong.
 */
const photo = (size = 40_000) => ({
  name: "card.png",
  mimeType: "image/png",
  buffer: Buffer.concat([Buffer.from("\x89PNG\r\n\x1A\n", "latin1"), Buffer.alloc(size)]),
});

test("an account typed on a phone goes along into the tab and back, and is saved once", async () => {
  const { options } = await payee();
  await visit(
    "/account/bank-account",
    async (page) => {
      const { mutations, traces } = watch(page);
      await page.getByRole("link", { name: /My bank account/ }).click();
      await page.waitForURL("**/account/bank-account/iban");
      const owner = page.getByRole("textbox", { name: "Account owner" });
      const account = page.getByRole("textbox", { name: "IBAN" });
      const save = page.getByRole("button", { name: "Save information" });
      await owner.waitFor();
      expect(await save.isDisabled()).toBe(true);
      await expectAccessible(page);
      await owner.fill("Camille Rousseau");
      // Only the first `76` is replaced, which changes the check digits and leaves the account
      // itself as it is.
      await account.fill(iban.replace("76", "77"));

      // On a phone the account has an address of its own; on the wide screen it is part of the
      // tab. What was typed must come along, although the address changes.
      await page.setViewportSize(laptop);
      await page.waitForURL(/\/account\/bank-account\/?$/);
      await expect.poll(() => owner.inputValue()).toBe("Camille Rousseau");
      await save.click();
      await page.getByText("The IBAN does not have the correct format.").waitFor();
      // The wrong check digits are noticed in the browser, before anything is sent.
      expect(mutations).toEqual([]);
      await expectAccessible(page);

      await page.setViewportSize(phone);
      await page.getByRole("link", { name: /My bank account/ }).click();
      await expect.poll(() => owner.inputValue()).toBe("Camille Rousseau");
      await account.fill(iban);
      // While the answer is held, the second click of the double click falls into the running save
      // and must not send another request.
      const answer = await holdAnswer(page, "CreateMangopayIban");
      await save.dblclick();
      answer.letGo();
      await page.getByText("Your information has been updated").waitFor();
      await page.getByRole("link", { name: "My bank account Complete" }).waitFor();
      expect(mutations).toEqual(["CreateMangopayIban"]);
      expect(await traces()).not.toMatch(secrets);

      await page.setViewportSize(laptop);
      await page.reload();
      // After the reload the number comes from the server, without the spaces it was typed with.
      await expect.poll(() => account.inputValue()).toBe(iban.replaceAll(" ", ""));
    },
    { viewport: phone, ...options },
  );
});

test("a cut connection says so and keeps the account; refused data is asked for at once", async () => {
  const { options } = await payee();
  await visit(
    "/account/bank-account",
    async (page) => {
      const account = page.getByRole("textbox", { name: "IBAN" });
      const save = page.getByRole("button", { name: "Save information" });
      await page.getByRole("textbox", { name: "Account owner" }).fill("Camille Rousseau");
      await account.fill(iban);
      await control({ fail: { operation: "CreateMangopayIban", network: true } });
      await save.click();
      await page.getByText("An unexpected error occurred").waitFor();
      expect(await account.inputValue()).toBe(iban);

      // The provider takes nobody under 16, and on that day the person is a child.
      await control({ now: "2004-01-01T09:00:00Z" });
      // Born in April 1990, the person is 13 in January 2004. The refusal opens a dialog for the
      // birth date at once, instead of showing just an error.
      await save.click();
      await page.getByRole("dialog").getByRole("textbox", { name: "Birth" }).waitFor();
      await page.keyboard.press("Escape");
      // Takes the set day back, so that the same data is accepted. The account is still in the
      // form, as nothing is typed again before saving.
      await control({ now: null });
      await save.click();
      await page.getByText("Your information has been updated").waitFor();
    },
    options,
  );
});

test("identity papers are sent once, checked, and sent again once cancelled", async () => {
  const { userId, options } = await payee();
  await visit(
    "/account/bank-account/kyc",
    async (page) => {
      const { mutations, traces } = watch(page);
      const files = page.locator("input[type=file]");
      const send = page.getByRole("button", { name: "Send documents" });
      // Only the name differs from the photos accepted next, so it is the ending that gets this
      // file refused.
      await files.setInputFiles({ ...photo(), name: "card.pdf" });
      await page.getByText("Invalid file format").waitFor();
      await files.setInputFiles([photo(), photo()]);
      await page.getByText("card.png").nth(1).waitFor();
      // Leaving with unsent photos asks first. Cancelling must keep both the page and the photos,
      // which the next steps use.
      await page.getByRole("link", { name: "Home", exact: true }).click();
      await page.getByRole("dialog").getByRole("button", { name: "Cancel" }).click();

      await page.setViewportSize(laptop);
      await page.waitForURL(/\/account\/bank-account\/?$/);
      await page.getByText("card.png").nth(1).waitFor();
      await control({ fail: { operation: "UserIdConfirmation", network: true } });
      await send.click();
      await page.getByText("An unexpected error occurred").waitFor();
      await send.dblclick();
      await page.getByText("Your documents are being verified.").waitFor();
      await page.getByText("card.png").first().waitFor({ state: "detached" });
      // The attempt that was cut off is the first, as a request is noted when it is sent, whatever
      // becomes of it. The double click may add only one more.
      expect(mutations).toEqual(["UserIdConfirmation", "UserIdConfirmation"]);
      expect(await traces()).not.toMatch(secrets);

      // Decided by now, which the next visit shows.
      await page.reload();
      await page.getByText("Your documents have been validated.").waitFor();
      // Turns the papers down on the server. The page learns of it with the reload and must then
      // offer to send them again.
      await control({ decide: { id: userId, accept: false } });
      await page.reload();
      await page.getByText("Please resubmit your documents.").waitFor();
      await page.getByText("Cancelled - To complete").waitFor();
      await expectAccessible(page);
      await files.setInputFiles(photo());
      await page.getByText("card.png").waitFor();
      await send.click();
      await page.getByText("Your documents are being verified.").waitFor();
    },
    { viewport: phone, ...options },
  );
});

test("a first treasury account that is refused stays in its dialog; the next attempt adds it once", async () =>
  visit(
    "/account/bank-account",
    async (page) => {
      const { mutations, traces } = watch(page);
      const add = page.getByRole("button", { name: "Add Account" });
      await add.click();
      const dialog = page.getByRole("dialog");
      const account = dialog.getByRole("textbox", { name: "IBAN" });
      const submit = dialog.getByRole("button", { name: "Add", exact: true });
      await dialog.getByRole("textbox", { name: "Account Holder Name" }).fill("Élise Meyer");
      await account.fill("FR00 1234");
      await submit.click();
      await dialog.getByText("Invalid IBAN").waitFor();
      await expectAccessible(page);

      const answer = await holdAnswer(page, "UserIbanCreate");
      // Lower case and surrounding spaces are accepted, and the list then shows the number in its
      // usual groups.
      await account.fill(` ${iban.toLowerCase()} `);
      await submit.dblclick();
      await expect.poll(() => mutations.length).toBe(2);
      // While the account is being saved, Escape must not close the dialog: its outcome would have
      // nowhere to be shown.
      await page.keyboard.press("Escape");
      expect(await dialog.count()).toBe(1);
      answer.letGo();
      await dialog.waitFor({ state: "detached" });
      await expect.poll(() => page.getByText(iban).count()).toBe(1);
      // Still two once the answer has arrived, so nothing was sent again afterwards.
      expect(mutations).toHaveLength(2);

      await add.click();
      await dialog.getByRole("textbox", { name: "Account Holder Name" }).fill("Élise Meyer");
      // The same number as before, this time refused as a duplicate; the dialog stays open to say
      // so.
      await account.fill(iban);
      await submit.click();
      await dialog.getByText("This IBAN already exists on your account").waitFor();
      expect(await traces()).not.toMatch(secrets);
      await page.reload();
      await page.getByText(iban).waitFor();
    },
    await signedInAs("other-company"),
  ));
