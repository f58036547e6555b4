/*
 * Walks an administrator through the user pages: adding and inviting people, reminding them, and
 * searching the list. The main rule under test is that nobody gets a mail that wasn't meant for
 * them or gets one twice, even when answers are lost or late. For that the tests break or delay
 * single operations and compare the number of mails in the outbox before and after. As they add
 * users and send mails, each starts from a reset server.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { addColleague } from "./addColleague";
import { control, origin, visit } from "./browser";
import { chooseEnglish } from "./chooseEnglish";
import { expectAccessible } from "./expectAccessible";
import { holdAnswer, ignoreKeys, loseAnswer } from "./answers";
import { signedInAs } from "./signedInAs";

/**
 * Playwright's `tap` throws in a context without touch.
 */
const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };

beforeEach(async () => {
  await control({ reset: true });
  // The tests find buttons and fields by their English labels.
  await chooseEnglish("admin");
});

test("on a phone: somebody is added, invited, and comes in by the link of the mail", async () =>
  visit(
    "/admin/users",
    async (page) => {
      // Without `exact`, a name also matches as part of a longer one, whatever its case.
      const button = (name: string) => page.getByRole("button", { name, exact: true });
      await button("Add / Update").tap();
      await page.getByRole("menuitem", { name: "Add user" }).tap();
      // The empty form is sent on purpose, so that the accessibility check covers its error
      // messages too.
      await button("Create user").tap();
      await page.getByText("The field email is required").waitFor();
      await expectAccessible(page);
      await page.getByRole("textbox", { name: /^First name/ }).fill("Zoé");
      // Markup in a name has to come out as plain text; the message after saving is expected to
      // show the tags literally.
      await page.getByRole("textbox", { name: /^Last name/ }).fill("<b>Zimmer</b>");
      // This address belongs to an account of another company, so the server has to refuse it.
      await page.getByLabel("Email (login)").fill("other-company@demo.example");
      await page.getByLabel("Joined at").fill("01/05/2026");
      await page.getByText("Keep open to").tap();
      await button("Create user").tap();
      await page.getByText("already associated with another organization").waitFor();
      const field = page.getByLabel("Email (login)");
      // After the refusal the focus must move to the field at fault. It is polled because it may
      // come later than the message.
      await expect.poll(() => field.evaluate((it) => it === document.activeElement)).toBe(true);
      const email = "zoe.zimmer@lumen.example";
      await field.fill(email);
      await button("Create user").tap();
      await page.getByText("Zoé <b>Zimmer</b> was added to your users.").waitFor();
      // The form stays open and is emptied for the next person, hence the press on Cancel.
      await expect
        .poll(() => page.getByRole("textbox", { name: /^First name/ }).inputValue())
        .toBe("");
      await button("Cancel").tap();

      await button("Invite...").tap();
      const dialog = page.getByRole("dialog");
      // Nobody is mailed whom the button doesn't count.
      const everybody = dialog.getByRole("button", { name: /^Invite +\(\d{2,}\)$/ });
      // Reads the number out of the label: "Invite (12)" gives 12.
      const count = async () => Number((await everybody.textContent())?.match(/\d+/)?.[0]);
      await everybody.waitFor();
      const before = await count();
      // Each colleague is added while the dialog still shows the old number. The press then sends
      // nothing, and the list catches up: from 12 it goes to 13 in the first round and 14 in the
      // second, as `index` starts at 0.
      for (const [index, name] of ["Bea Abbot", "Ann Abbot"].entries()) {
        await addColleague(page, name);
        await everybody.tap();
        await page.getByText("Nothing has been sent").waitFor();
        await dialog.getByText(name).waitFor();
        await expect.poll(count).toBe(before + 1 + index);
      }

      // The search leaves one person, the one added above, so the button has to say 1.
      await dialog.getByRole("searchbox").fill("zimmer");
      const inviteAll = dialog.getByRole("button", { name: /^Invite +\(1\)$/ });
      await inviteAll.waitFor();
      // Also matches the search, but comes after the button counted 1. The press may invite only
      // the one who was counted.
      await addColleague(page, "Ada Zimmer");
      await inviteAll.tap();
      await dialog.getByText("Invited", { exact: true }).waitFor();
      // Who was added meanwhile wasn't meant.
      await dialog.getByRole("button", { name: "Invite", exact: true }).tap();
      // `nth` counts from 0, so this waits for a second "Invited".
      await dialog.getByText("Invited", { exact: true }).nth(1).waitFor();
      await dialog.getByRole("button", { name: /^Invite +\(0\)$/ }).waitFor();
      await expectAccessible(page);

      // Whoever follows the link of the mail is not signed in.
      await page.context().clearCookies();
      await page.goto(`${origin}/dev/outbox?to=${email}`);
      await page.getByRole("link", { name: "Accepter l’invitation" }).tap();
      await page.waitForURL(/claim-invitation/);
      await page.getByRole("heading").first().waitFor();
      await page.getByLabel("Define a password").fill("Brand-new-2027");
      await page.getByRole("checkbox").first().check();
      // The account is made, but nobody hears of it.
      await loseAnswer(page, "/register");
      // The wait is set up before the tap, or a quick failure could be missed.
      const lost = page.waitForEvent("requestfailed");
      await page.locator("form button[type=submit]").tap();
      await lost;
      // No cookie may help the second try: the same form has to lead in, although the account
      // exists by now.
      await page.context().clearCookies();
      // `:enabled` holds the tap until the form can be sent again.
      await page.locator("form button[type=submit]:enabled").tap();
      await page.waitForURL("**/home");
    },
    { ...phone, ...(await signedInAs("admin")) },
  ));

/**
 * Splitting gives one piece more than there are mails: 3 mails give 4. Only the difference between
 * two calls has a meaning.
 */
const countMails = async () =>
  (await (await fetch(`${origin}/dev/outbox`)).text()).split("<article>").length;

/** Opens the reminders to those whom a search finds, or to everybody. */
const openReminders = async (page: Page, search: string) => {
  await page.getByRole("button", { name: "Invite...", exact: true }).click();
  const dialog = page.getByRole("dialog");
  await dialog.getByRole("button", { name: "Reminder", exact: true }).click();
  // Doesn't match a count of 0, so reading the label waits until there is somebody to remind.
  const remindAll = dialog.getByRole("button", { name: /^Remind +\([1-9]\d*\)$/ });
  const all = await remindAll.textContent();
  await dialog.getByRole("searchbox").fill(search);
  // The label changes once the search has been applied. A search that finds everybody would leave
  // it as it is and time out here.
  if (search) await expect.poll(() => remindAll.textContent()).not.toBe(all);
  const count = Number((await remindAll.textContent())?.match(/\d+/)?.[0]);
  // Waits for the last of the expected marks: with a count of 5 that is `nth(4)`, which exists
  // only once five people are marked.
  const isDone = () =>
    dialog
      .getByText("Reminded", { exact: true })
      .nth(count - 1)
      .waitFor();
  return { dialog, remindAll, count, isDone };
};

// Reminding everybody and reminding those of a search are separate operations, so each is made to
// fail under its own name.
test.each([
  { whom: "everybody", search: "", operation: "InvitationSendCompany" },
  { whom: "those of a search", search: "ma", operation: "FilteredUsersInvitationSend" },
])("reminders to $whom go once, whatever answers get lost", async ({ search, operation }) =>
  visit(
    "/admin/users",
    async (page) => {
      await ignoreKeys(page);
      const { remindAll, count, isDone } = await openReminders(page, search);
      const before = await countMails();
      // The first press fails before anything is sent, so the number of mails must not move.
      await control({ fail: { operation, network: true, times: 1 } });
      await remindAll.click();
      await page.getByText("An unexpected error occurred").waitFor();
      expect(await countMails()).toBe(before);

      // This time the server does the work and only its answer is lost. With 4 before and 5
      // people, the outbox reaches 9, and the press after that must leave it at 9.
      await loseAnswer(page, operation);
      await remindAll.click();
      await expect.poll(countMails).toBe(before + count);
      await remindAll.click();
      await isDone();
      expect(await countMails()).toBe(before + count);
    },
    await signedInAs("admin"),
  ),
);

test("whoever is just being reminded alone gets no second mail with the others", async () =>
  visit(
    "/admin/users",
    async (page) => {
      const { dialog, remindAll, count, isDone } = await openReminders(page, "ma");
      const before = await countMails();
      // Holds back the answer to the single reminder, so that the dialog doesn't yet know of it
      // when the others are reminded.
      const answer = await holdAnswer(page, "InvitationCreate");
      await dialog.getByRole("button", { name: "Remind", exact: true }).first().click();
      await answer.done;
      // The quotes are part of the search: they keep out longer operation names such as
      // "InvitationSendCompany". The wait starts before the click so that the request can't slip
      // by.
      const sent = page.waitForResponse((response) =>
        Boolean(response.request().postData()?.includes('"InvitationSend"')),
      );
      await remindAll.click();
      // Let go only after the second press, so that both reminders are under way together.
      answer.letGo();
      await sent;
      await isDone();
      // One mail for each person counted, the one reminded alone included.
      expect(await countMails()).toBe(before + count);
    },
    await signedInAs("admin"),
  ));

test("the list is searched, filtered and given columns, and stays so", async () =>
  visit(
    "/admin/users/dashboard",
    async (page) => {
      const rows = page.locator("tbody tr");
      const header = (name: string) =>
        page.locator("thead").getByRole("button", { name, exact: true });
      // The twentieth row shows that the list has been filled.
      await rows.nth(19).waitFor();
      await expectAccessible(page);

      await header("Access").click();
      // Each click flips one state. Only "Deactivated" is left afterwards, so the other four were
      // on before and it was off.
      for (const state of ["Admin.", "To be invited", "Invited", "User", "Deactivated"])
        await page.getByRole("checkbox", { name: state, exact: true }).click();
      await expectAccessible(page);
      await page.keyboard.press("Escape");
      const chips = () => rows.locator("td:last-child").allTextContents();
      // The set folds equal cells into one. An empty list gives an empty set and doesn't pass.
      await expect.poll(async () => [...new Set(await chips())]).toEqual(["Deactivated"]);

      await page.getByRole("button", { name: "Manage fields" }).click();
      await page.getByRole("switch", { name: "Job title" }).click();
      await page.keyboard.press("Escape");
      await page.getByPlaceholder(/^Search for a last name/).fill("moreau ines");
      await expect.poll(() => rows.count()).toBe(1);

      // Search, filter and the added column all have to outlive the reload.
      await page.reload();
      await rows.getByText("suspended@demo.example").waitFor();
      await expect.poll(() => rows.count()).toBe(1);
      await page.getByRole("columnheader", { name: "Job title" }).waitFor();

      // Fails a single time, so "Try again" gets the list.
      await control({ fail: { operation: "UsersList", network: true, times: 1 } });
      await page.getByRole("button", { name: "Reset" }).click();
      await page.getByRole("button", { name: "Try again" }).click();
      // To mark an address doesn't open its row, and the keyboard opens it with text marked.
      const address = rows.getByText("suspended@demo.example");
      // Both points lie in the same address, 1 and 90 pixels from its left edge, so the drag marks
      // text from its first letter on.
      const [sourcePosition, targetPosition] = [1, 90].map((x) => ({ x, y: 8 }));
      await address.dragTo(address, { sourcePosition, targetPosition });
      expect(await page.evaluate(() => String(getSelection()))).toMatch(/^suspended/);
      // Letting go of the mouse at the end of the drag must not count as a click on the row.
      expect(new URL(page.url()).pathname).toMatch(/\/dashboard\/?$/);
      await rows.getByRole("button", { name: /suspended@/ }).press("Enter");
      await page.waitForURL(/\/admin\/users\/[^/]+\/personal-data$/);
    },
    await signedInAs("admin"),
  ));
