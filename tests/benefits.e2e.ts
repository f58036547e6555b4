/*
 * Drives the pages for allowances and expense claims in a real browser, from filling in a claim to
 * its payout. Each test opens its page through visit, with a session passed in the options. Beside
 * the page, control resets the data, decides claims and injects failures, while ask reads amounts
 * and counts to compare with what is drawn. The tests share one backend, so they can count on
 * known data only because it is reset before each of them. Failures and held answers must be set
 * up before the action that is to meet them.
 */
import type { Locator, Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { holdAnswer, loseAnswer } from "./answers";
import { ask } from "./ask";
import { backInside } from "./backInside";
import { control, visit } from "./browser";
import { comeBack } from "./comeBack";
import { expectAccessible } from "./expectAccessible";
import { filledCart } from "./filledCart";
import { keyboard, touch, type Hands } from "./hands";
import { signedInAs } from "./signedInAs";

const phone = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true };

// Claims, decisions and addresses made by one test would otherwise still be there in the next, and
// fixed counts such as 2 + 8 rows would no longer hold.
beforeEach(() => control({ reset: true }));

/**
 * Only the header is real; spaces pad it to 2000 characters, which are as many bytes because all
 * of them are ASCII.
 */
const invoice = (name: string) => ({
  name,
  mimeType: "application/pdf",
  buffer: Buffer.from("%PDF-1.4".padEnd(2000, " ")),
});
/**
 * latin1 writes each character as one byte. In UTF-8 the \x89 would become two, and the signature
 * would be broken. The zeros behind it merely give the file some size.
 */
const identityCard = {
  name: "card.png",
  mimeType: "image/png",
  buffer: Buffer.concat([Buffer.from("\x89PNG\r\n\x1A\n", "latin1"), Buffer.alloc(40_000)]),
};

/**
 * Sorted by creation, latest first, and cut to one: nodes holds the newest request at most, while
 * totalCount is compared before and after a claim to see how many were added.
 */
const newest = `{ subventionReimbursementRequestPagination(
  sorter: { createdAt: DESC }, take: 1) { totalCount nodes { id proofs { totalCount } } } }`;

/**
 * Amounts are whole cents: 1250 becomes "€12.50". Thousands get no separator, so 123456 would
 * become "€1234.56".
 */
const euros = (cents: number) => `€${(cents / 100).toFixed(2)}`;

/** What remains of all allowances and of the one for books, in cents. */
const amountsLeft = async (page: Page) => {
  const { viewer } = await ask(
    page,
    `{ viewer { activeSubventionTotalAmount activeSubventionConsumedAmount
      subventionPagination { edges { amountTotal amountConsumed node { name } } } } }`,
  );
  const edges: { amountTotal: number; amountConsumed: number; node: { name: string } }[] =
    viewer.subventionPagination.edges;
  // The allowance is found by its name. If the data had none of that name, the subtraction below
  // would throw and end the test.
  const books = edges.find(({ node }) => node.name === "Chèque culture")!;
  return {
    all: viewer.activeSubventionTotalAmount - viewer.activeSubventionConsumedAmount,
    books: books.amountTotal - books.amountConsumed,
  };
};

// handsOn gets the page and returns the hands for it. Touch needs no page and ignores it; the
// keyboard is made for the page it types on. The journey below is the same for both.
test.each<[name: string, hands: (page: Page) => Hands]>([
  ["by touch", () => touch],
  ["with the keyboard alone", keyboard],
])("an expense is claimed on a phone, followed and paid, %s", async (_name, handsOn) => {
  // The cart matters only in the last steps, where its allowances are opened. It is filled before
  // the visit because the visit needs the options that come with it.
  const { options } = await filledCart("employee", [
    { from: 2000, quantity: 3, category: "Livres et presse" },
  ]);
  await visit(
    "/home",
    async (page) => {
      const { press, write, choose } = handsOn(page);
      const drawer = page.getByRole("dialog");
      // The same text may stand in several places, and waitFor refuses a locator that matches more
      // than one element; hence first().
      const see = (text: string | RegExp, where: Page | Locator = page) =>
        where.getByText(text).first().waitFor();
      // A locator is looked up anew at each use, so this one also finds the card after its amount
      // has changed.
      const card = page.getByRole("link", { name: /left Chèque culture/ });

      await press(page.getByRole("link", { name: "Benefits", exact: true }));
      // Read once, before anything is claimed. The amounts expected further down are derived from
      // these two, so reading them again later would hide a wrong deduction.
      const left = await amountsLeft(page);
      await see(euros(left.all));
      await expectAccessible(page);
      await press(card);
      await see(euros(left.books), drawer);
      await expectAccessible(page);
      await press(drawer.getByRole("link", { name: /^Request a reimbursement/ }));

      // The payment provider must know where the person lives.
      await write(drawer.getByLabel("Billing address"), "3 quai Rambaud");
      await write(drawer.getByLabel("Postal code"), "69002");
      await write(drawer.getByLabel("City"), "Lyon");
      await choose(drawer.getByLabel("Country"), "France");
      await press(drawer.getByRole("button", { name: "Save" }));

      const next = drawer.getByRole("button", { name: "Next", exact: true });
      await press(next);
      await write(drawer.getByLabel("Merchant name"), "Cinéma Rex");
      // The total is typed with a comma and a euro sign, the requested amount with a point. Both
      // mean 12.50, the 1250 cents that leave the allowances once the claim is accepted.
      await write(drawer.getByLabel("Total expenditure"), "12,50 €");
      await write(drawer.getByLabel(/^Amount requested/), "12.50");
      await write(drawer.getByLabel("Invoice issue date"), "12/01/2025");
      await press(next);
      await see(/3\/3/, drawer);
      // Back is one step, and loses nothing.
      await backInside(page);
      await see(/2\/3/, drawer);
      await backInside(page);
      await see(/1\/3/, drawer);
      // Going back from the first step would leave the form, so a question comes up. Cancel stays
      // in it: the address must name the drawer, and two presses on Next reach the third step
      // again with nothing retyped.
      await page.evaluate(() => history.back());
      await press(page.getByRole("dialog").getByRole("button", { name: "Cancel" }));
      await page.waitForURL(/drawerName/);
      await press(next);
      await see(/2\/3/, drawer);
      await press(next);
      // The hold must be in place before the files are chosen. Their answer is let go only after a
      // trip to the second step and back, so an upload under way has to survive a change of step;
      // the two proofs counted later confirm it.
      const upload = await holdAnswer(page, "/storage");
      await drawer
        .locator("input[type=file]")
        .setInputFiles([invoice("ticket.pdf"), invoice("popcorn.pdf")]);
      await upload.done;
      await backInside(page);
      await see(/2\/3/, drawer);
      await press(next);
      upload.letGo();
      // The session ends before it is sent: all steps stay for who signs in again.
      const send = drawer.getByRole("button", { name: "Confirm and send" });
      // The button is polled because the uploads end some time after their answer is let go.
      await expect.poll(() => send.isEnabled()).toBe(true);
      // The cookies are kept aside and put back later, which stands for signing in again without
      // leaving the page and its filled form.
      const session = await page.context().cookies();
      await page.context().clearCookies();
      await press(send);
      await see(/^Your session has ended/);
      await page.context().addCookies(session);
      // Counted after the refused press and before the next one, so that the one more expected
      // below belongs to the second press alone.
      const { totalCount } = (await ask(page, newest)).subventionReimbursementRequestPagination;
      // Its answer gets lost, but the request is there.
      await loseAnswer(page, "ReimbursementCreate");
      // The backend has stored the request but the page never hears so. It must still report
      // success, and must not create a second one on the way.
      await press(send);
      await see("Request sent!");
      await press(drawer.getByRole("button", { name: "Close" }).last());

      const request = page.getByRole("button", { name: /Cinéma Rex/ });
      await see("Pending", request);
      const { subventionReimbursementRequestPagination: made } = await ask(page, newest);
      const [{ id, proofs }] = made.nodes;
      // Two more would mean that the lost answer led to a repeated request.
      expect(made.totalCount).toBe(totalCount + 1);
      expect(proofs.totalCount).toBe(2);
      // Nothing is taken before the company has agreed.
      await see(euros(left.books), card);

      // The id comes from the backend's newest request, the one just made. The page learns of the
      // decision when somebody comes back to it.
      await control({ decide: { id, accept: true } });
      await comeBack(page);
      await see("Action requested", request);
      // With 5000 cents left for books before, the card now has to show 5000 - 1250 = 3750, as
      // "€37.50". The total over all allowances falls by the same 1250.
      await see(euros(left.books - 1250), card);
      await see(euros(left.all - 1250));

      await press(page.getByRole("link", { name: "See all", exact: true }));
      await see("To receive reimbursements");
      // A notice hides its button until somebody goes there: one that still shows passes first.
      await expect.poll(() => page.locator(".toast").count()).toBe(0);
      await expectAccessible(page);
      await press(page.getByRole("link", { name: "Add a bank account" }));
      await press(page.getByRole("link", { name: /My bank account/ }));
      await write(page.getByRole("textbox", { name: "Account owner" }), "Camille Rousseau");
      await write(page.getByRole("textbox", { name: "IBAN" }), "FR7630006000011234567890189");
      await press(page.getByRole("button", { name: "Save information" }));
      await press(page.getByRole("link", { name: /Confirm my identity/ }));
      await page.locator("input[type=file]").setInputFiles(identityCard);
      await press(page.getByRole("button", { name: "Send documents" }));
      await see("Your documents have been sent successfully.");

      await page.goto(new URL("/advantages/reimbursements", page.url()).href);
      await press(request);
      // Each round comes back to the page before it looks, so that the request can be read anew.
      // Merely waiting for the text would watch a page that may have no reason to ask again.
      await expect
        .poll(async () => {
          await comeBack(page);
          return drawer.getByText("transfer executed on").count();
        })
        .toBe(1);
      await expectAccessible(page);
      await press(drawer.getByRole("link", { name: "Chèque culture" }));
      await see(euros(left.books - 1250), drawer);

      // The same amounts in a wide window's header and in the cart.
      await press(drawer.getByRole("button", { name: "Close" }));
      // The window grows within the same visit, so the header has to show amounts that have
      // already changed, not those of a fresh start.
      await page.setViewportSize({ width: 1440, height: 900 });
      await see(euros(left.all - 1250), page.getByRole("banner"));
      await press(page.getByRole("link", { name: /^Cart/ }));
      await press(page.getByRole("button", { name: "Manage allowances" }));
      await press(drawer.getByRole("button", { name: /\(\d+\/\d+\)$/ }));
      await see(` of ${euros(left.books - 1250)} in total`, drawer);
    },
    { ...options, ...phone },
  );
});

// Both ways start from the same failed sending and end in the same checks; they differ only in how
// the person goes on after the error.
test.each(["corrected", "begun anew"])(
  "an expense %s after a lost answer is claimed once, and the first claim shows",
  async (how) =>
    visit(
      "/advantages/reimbursements",
      async (page) => {
        const { viewer } = await ask(page, "{ viewer { id } }");
        // With the address stored beforehand, the form starts at its radio buttons. The first test
        // shows the address being asked for when it isn't known yet.
        await ask(
          page,
          `mutation ($id: ID!, $input: UserUpdateInput!) {
          userUpdate(userId: $id, input: $input) { user { id } } }`,
          {
            id: viewer.id,
            input: {
              billingAddress: { address1: "1 rue", zip: "69002", city: "Lyon", country: "FR" },
            },
          },
        );
        const { totalCount } = (await ask(page, newest)).subventionReimbursementRequestPagination;
        await page.goto(`${page.url()}?drawerName=reimbursementFunnel`);
        const drawer = page.getByRole("dialog");
        const next = drawer.getByRole("button", { name: "Next", exact: true });
        const files = drawer.locator("input[type=file]");
        // Fills the steps up to the chosen file but doesn't send. It serves the first attempt and
        // the one begun anew, so both carry the same values.
        const write = async () => {
          await drawer.getByRole("radio").first().click();
          await next.click();
          await drawer.getByLabel("Merchant name").fill("Cinéma Rex");
          await drawer.getByLabel("Total expenditure").fill("45.50");
          await drawer.getByLabel("Invoice issue date").fill("12/01/2025");
          await next.click();
          await files.setInputFiles(invoice("ticket.pdf"));
        };
        await write();
        const send = drawer.getByRole("button", { name: "Confirm and send" });
        // Two things go wrong together: the answer to the creation is lost, and looking up what
        // was sent fails as well. The page can't tell whether the claim arrived, so it shows an
        // error where the first test, with the lost answer alone, sees success.
        await loseAnswer(page, "ReimbursementCreate");
        await control({ fail: { operation: "SentReimbursements", network: true } });
        await send.click();
        await page.getByText("An unexpected error occurred").waitFor();

        if (how === "corrected") {
          await drawer.getByRole("button", { name: "Invoice information" }).click();
          await drawer.getByLabel("Total expenditure").fill("46");
          await next.click();
          await drawer.getByRole("button", { name: "Remove ticket.pdf" }).click();
          await files.setInputFiles(invoice("ticket.pdf"));
        } else {
          await drawer.getByRole("button", { name: "Close" }).last().click();
          await drawer.getByRole("button", { name: "Confirm", exact: true }).click();
          await page.getByRole("link", { name: "Request a reimbursement" }).first().click();
          await write();
        }
        await send.click();
        await page.getByText("Your first request had reached us").waitFor();
        // The first claim counts. After a correction to 46 the drawer must still show €45.50,
        // since that is what the backend had stored before the answer was lost.
        await drawer.getByText("€45.50").waitFor();
        expect((await ask(page, newest)).subventionReimbursementRequestPagination.totalCount).toBe(
          totalCount + 1,
        );
      },
      await signedInAs("employee"),
    ),
);

test("an open benefit outlives a reload; Back closes it, and doesn't open a closed one again", async () =>
  visit(
    "/home",
    async (page) => {
      await page.getByRole("link", { name: "Benefits", exact: true }).click();
      const drawer = page.getByRole("dialog");
      const open = page.getByRole("article").first().getByRole("link", { name: "Find out more" });
      // Makes two steps in the history, the benefit and then its reimbursements. The Back presses
      // below count on that.
      const openRequests = async () => {
        await open.click();
        await drawer.getByRole("link", { name: "Reimbursements" }).click();
        await drawer.getByText("In progress").waitFor();
      };
      await openRequests();
      await page.keyboard.press("Escape");
      await drawer.waitFor({ state: "detached" });
      expect(new URL(page.url()).search).toBe("");
      // Escape closed both steps at once. A single Back must now lead to the home page; if it met
      // a leftover step, the drawer would open again.
      await page.goBack();
      await page.waitForURL("**/home");
      await page.goForward();

      await openRequests();
      await page.reload();
      await drawer.getByText("In progress").waitFor();
      // After the reload the two steps are still in the history: the first Back shows the benefit
      // itself, the second closes the drawer.
      await page.goBack();
      await drawer.getByText("Benefit details").waitFor();
      await page.goBack();
      await drawer.waitFor({ state: "detached" });
    },
    await signedInAs("employee"),
  ));

test("what can't be loaded says so, and comes when asked again", async () => {
  // Set before the visit, because both parts load with the page. Each fails once, so the next
  // attempt gets its answer.
  await control({ fail: { operation: "UserSubventionCardCarousel", network: true, times: 1 } });
  await control({ fail: { operation: "UserAdvantagesRefunds", network: true, times: 1 } });
  await visit(
    "/advantages",
    async (page) => {
      const retry = page.getByRole("button", { name: "Try again" });
      await expect.poll(() => retry.count()).toBe(2);
      await expectAccessible(page);
      await retry.first().click();
      await page.getByText("Mobilité durable").first().waitFor();
      // No first() this time: the part that has loaded must have dropped its button, as a click
      // refuses two matches.
      await retry.click();
      await page.getByRole("button", { name: /Librairie des Halles/ }).waitFor();
    },
    await signedInAs("employee"),
  );
});

test("the history grows on demand, and stays as long when it is read anew", async () =>
  visit(
    "/advantages/reimbursements",
    async (page) => {
      const rows = page.getByRole("button", { name: /^icon / });
      // Those that wait stand above it.
      await expect.poll(() => rows.count()).toBe(2 + 8);
      await page.getByRole("button", { name: "See more" }).click();
      await expect.poll(() => rows.count()).toBe(2 + 10);
      // The rejected claim moves from those that wait to the history: 2 + 10 rows become 1 + 10.
      // Had the list shrunk to its first length on being read anew, there would be 1 + 8.
      await control({ decide: { id: "reimbursement-books", accept: false, reason: "Unreadable" } });
      await comeBack(page);
      await expect.poll(() => page.getByText("Rejected").count()).toBe(2);
      await expect.poll(() => rows.count()).toBe(1 + 10);
    },
    await signedInAs("employee"),
  ));

test("the smart card asks once for what its partner needs, and then opens at a press", async () =>
  visit(
    "/advantages",
    async (page) => {
      const card = page.getByRole("button", { name: /^My SmartCard/ });
      const dialog = page.getByRole("dialog", { name: "Before accessing your card..." });
      const send = dialog.getByRole("button", { name: "Save and continue" });
      await card.click();
      await dialog.getByRole("textbox", { name: "Address", exact: true }).fill("3 quai Rambaud");
      await dialog.getByLabel("Postal code").fill("69002");
      await dialog.getByLabel("City").fill("Lyon");
      await dialog.getByLabel("Birth date").fill("04/12/1990");
      // A landline number in France, which must be refused; the 06 number that follows is a mobile
      // one.
      await dialog.getByLabel("Mobile phone number").fill("01 44 55 66 77");
      await send.click();
      await dialog.getByText("Please enter a valid mobile phone number").waitFor();
      await dialog.getByLabel("Mobile phone number").fill("06 12 34 56 78");
      await dialog.getByRole("checkbox").check();
      await expectAccessible(page);
      // The wait for the new window begins before the press, or a window that opens quickly could
      // be missed.
      const first = page.waitForEvent("popup");
      await send.click();
      await (await first).getByText("Hello Camille").waitFor();
      await dialog.waitFor({ state: "hidden" });

      // The card itself opens the window now. If the dialog came up again instead, no window would
      // appear and this wait would fail.
      const second = page.waitForEvent("popup");
      await card.click();
      await (await second).getByText("Hello Camille").waitFor();
    },
    await signedInAs("employee"),
  ));
