/*
 * Changes the sessions and tickets of existing events as an administrator, and reads the outcome
 * from the page or the API. The first test takes one session through its menu, from a new ticket
 * to the deletion of its copy. The second has somebody take a place between the opening of a form
 * or menu and its confirmation, so that the page has to ask before the place is lost. The last two
 * lose the answer to a saving that the server has carried out, then correct the form and save
 * again, which must neither double anything nor drop the correction.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { stableId } from "../server/catalog/stableId";
import { loseAnswer } from "./answers";
import { ask } from "./ask";
import { control, visit } from "./browser";
import { button, dayIn, stayToday, writeSessionFields, writeTicket } from "./eventForms";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

/**
 * The last test turns this path into that of a form: replace changes the first "gathering" it
 * finds, which gives "/admin/gathering/update/" and the id, and the rest is appended.
 */
const theatre = `/admin/gathering/${stableId("event theatre")}`;
const talk = `/admin/gathering/${stableId("event talk")}`;
const yoga = `/admin/gathering/${stableId("event yoga")}`;

/** Somebody finds the newest ticket of an event's session, whose id it gives. */
const takeNewestTicket = async (page: Page, gatheringId: string, session = 0) => {
  const { viewer, gathering } = await ask(
    page,
    `query ($gatheringId: ID!) {
      viewer { id }
      gathering(gatheringId: $gatheringId) { sessions { id prices { id } } }
    }`,
    { gatheringId },
  );
  // The index goes to at(), so 0 is the first session and -1 the last. The ticket is the last in
  // its list, as one just added is.
  const { id, prices } = gathering.sessions.at(session);
  // Registers whoever is signed in on the page, past its interface, so what the page shows stays
  // as it was.
  await ask(
    page,
    `mutation ($id: ID!, $input: GatheringSessionRegistrationCreateInput!) {
      gatheringSessionRegistrationCreate(gatheringSessionId: $id, input: $input) { __typename }
    }`,
    { id, input: { userId: viewer.id, tickets: [{ priceId: prices.at(-1).id, quantity: 1 }] } },
  );
  return id;
};

beforeEach(() => control({ reset: true }));

test("a session gets another ticket, is copied, closed, cancelled and deleted", async () =>
  visit(
    theatre,
    async (page) => {
      const choose = async (name: string) => {
        await button(page, "Session settings").click();
        await page.getByRole("menuitem", { name }).click();
      };
      await button(page, "Session settings").waitFor();
      await expectAccessible(page);

      // A ticket that people have lets in more of them, not fewer.
      await button(page, "Actions for the ticket Orchestre").click();
      await page.getByRole("menuitem", { name: "Edit ticket" }).click();
      // Who may use the ticket is fixed once people have it.
      expect(await page.getByRole("checkbox", { name: "Users" }).isDisabled()).toBe(true);
      // 5 is below the 30 that the message names as the least, so it can't be saved.
      await page.getByLabel(/^Limit ticket/).fill("5");
      await page.getByText("must be greater than or equal to 30").waitFor();
      await expect.poll(() => button(page, "Save").isDisabled()).toBe(true);
      await expectAccessible(page);
      await button(page, "Cancel").click();

      await choose("Add ticket");
      await page.getByLabel("Ticket name").fill("Child seat");
      await page.getByRole("checkbox", { name: "Children" }).check();
      await page.getByRole("button", { name: "Targeting by criteria" }).click();
      await page.getByRole("button", { name: "Age" }).click();
      // The age shows up in two ways: as "Greater than or equal to 3 years" in the form, and as
      // the "(+)" after "Children" on the session's page, by which the ticket is recognised until
      // it is deleted.
      await page.getByLabel("Age min. (year)").fill("3");
      await button(page, "Confirm").click();
      await page.getByText("Greater than or equal to 3 years").waitFor();
      // The first saving fails and the second "Save" goes through, so the form must have kept the
      // ticket as written.
      await control({ fail: { operation: "GatheringSessionUpdate", network: true } });
      await button(page, "Save").click();
      await page.getByText("An error occurred while updating the session.").waitFor();
      await button(page, "Save").click();
      await page.getByText("The ticket has been successfully created.").waitFor();
      await page.getByText("Children (+)").waitFor();

      await button(page, "Actions for the ticket Child seat").click();
      await page.getByRole("menuitem", { name: "Delete ticket" }).click();
      await button(page, "Confirm").click();
      await page.getByText("Children (+)").waitFor({ state: "detached" });

      // The page's clock is set before the form opens, so that today's date, written further down,
      // is today for the page as well.
      await stayToday(page);
      await choose("Duplicate session");
      await button(page, "Save session").waitFor();
      // The registrations had begun: they need a new start.
      await button(page, "Save session").click();
      await page.getByText("Registration start date required").waitFor();
      await expectAccessible(page);
      await page.getByRole("textbox", { name: "Start of registrations" }).fill(dayIn(0));
      // The times come in the order start, end, start of registrations, end of registrations, so
      // the third one, with index 2, belongs to the date just filled in.
      await page.locator("input[type=time]").nth(2).fill("00:01");
      await button(page, "Save session").click();
      await page.getByText("The new session has been created.").waitFor();
      await page.getByRole("link", { name: "Première soirée - Copy" }).click();
      await page.getByRole("heading", { name: "Première soirée - Copy" }).waitFor();

      // From here on the copy is worked on, and the original stays untouched. The three actions
      // run in this order: registrations stopped, session cancelled, then deleted.
      await choose("Stop registrations");
      await button(page, "Confirm").click();
      await page.getByText(/have been stopped/).waitFor();
      await choose("Cancel session");
      await button(page, "Confirm cancellation").click();
      await page.getByText(/has been cancelled/).waitFor();
      await expectAccessible(page);
      await choose("Delete session");
      await page.getByText(/has been deleted/).waitFor();
      await page.getByRole("heading", { name: "Première soirée" }).waitFor();
      // The heading awaited above matches by part of its name, which the copy's heading contains,
      // too. That no link leads to the copy any more is what shows it gone.
      await expect
        .poll(() => page.getByRole("link", { name: "Première soirée - Copy" }).count())
        .toBe(0);
    },
    await signedInAs("admin"),
  ));

test("places that somebody has taken meanwhile are not taken away unasked", async () =>
  visit(
    talk,
    async (page) => {
      const openForm = async () => {
        await button(page, "Session settings").click();
        await page.getByRole("menuitem", { name: "Update session" }).click();
      };
      await openForm();
      // Saved before anything else: the ticket has to exist on the server for somebody to take it.
      await writeTicket(page, "Front row", "");
      await button(page, "Save changes").click();
      await page.getByText("Front row").waitFor();

      await openForm();
      await button(page, "Actions for the ticket Front row").click();
      await page.getByRole("menuitem", { name: "Delete ticket" }).click();
      await button(page, "Confirm").click();
      // Comes after the deletion was confirmed in the form but before it is saved. At the first
      // confirmation nobody had the ticket, so saving must ask anew.
      await takeNewestTicket(page, stableId("event talk"));
      await button(page, "Save changes").click();
      const question = page.getByRole("alertdialog", { name: "Confirm the modification" });
      await question.getByText("1 person", { exact: true }).waitFor();
      await expectAccessible(page);
      // The form has a "Cancel" of its own; the question's is the last.
      await button(page, "Cancel").last().click();
      await question.waitFor({ state: "hidden" });

      // Declining the question saved nothing, so the form still counts as changed and holds the
      // visitor back. The deletion is still in it and can be saved without being made again.
      await page.getByRole("link", { name: "Dashboard" }).first().click();
      await button(page, "Do not leave").click();
      await button(page, "Save changes").click();
      await question.getByRole("button", { name: "Confirm" }).click();
      await button(page, "Session settings").waitFor();
      await page.getByText("Front row").waitFor({ state: "detached" });

      // Nor do they go with their session before one hears of them.
      await page.goto(new URL(yoga, page.url()).href);
      await page.getByRole("link", { name: "Vinyasa" }).last().click();
      // The page has read zero participants before one is added, so the number in the question
      // can't come from what it already had.
      await page.getByText("0/14").waitFor();
      // -1 picks the last session, the same one that the last "Vinyasa" link opened.
      const id = await takeNewestTicket(page, stableId("event yoga"), -1);
      const askToCancel = async () => {
        await button(page, "Session settings").click();
        await page.getByRole("menuitem", { name: "Cancel session" }).click();
      };
      // If the participants can't be read, no question may open, as it couldn't say who loses a
      // place.
      await control({ fail: { operation: "AdminDashboardGatheringIdRoute", network: true } });
      await askToCancel();
      await page.getByText("This couldn’t be loaded").waitFor();
      expect(await page.getByRole("alertdialog").count()).toBe(0);
      await askToCancel();
      await page.getByText("1 participant", { exact: true }).last().waitFor();

      // A colleague is faster.
      await ask(
        page,
        `mutation ($id: ID!) {
          gatheringSessionCancel(gatheringSessionId: $id) { gatheringSession { id } } }`,
        { id },
      );
      // The session is cancelled already by the time this is pressed. The page must say so in the
      // end rather than be left with the question.
      await button(page, "Confirm cancellation").click();
      await page.getByText("The session was cancelled").waitFor();
    },
    await signedInAs("admin"),
  ));

test("after a lost answer, a new ticket is there once, and a name that was put back is saved", async () =>
  visit(
    theatre,
    async (page) => {
      await button(page, "Session settings").click();
      await page.getByRole("menuitem", { name: "Update session" }).click();
      const name = page.getByLabel("Name of the session");
      await name.fill("First night");
      await writeTicket(page, "Box", "30");
      // The extra text picks out the saving that counts, with "dryRun":false, so a dry run by the
      // same operation keeps its answer.
      await loseAnswer(page, "GatheringSessionUpdate", '"dryRun":false');
      await button(page, "Save changes").click();
      await page.getByText("An error occurred while updating the session.").waitFor();
      // The server already has "First night", but this is the name the form was opened with.
      // Sending only what differs from the opened form would leave the wrong name in place.
      await name.fill("Première soirée");
      await button(page, "Save changes").click();
      await page.getByText("The session has been updated.").waitFor();
      const { gathering } = await ask(
        page,
        `query ($id: ID!) { gathering(gatheringId: $id) { sessions { name prices { name } } } }`,
        { id: stableId("event theatre") },
      );
      // "Box" was sent twice and may stand here once. The order counts as well: the new ticket
      // comes after the two that were there.
      const prices = ["Orchestre", "Balcon", "Box"].map((ticket) => ({ name: ticket }));
      expect(gathering.sessions[0]).toEqual({ name: "Première soirée", prices });
    },
    await signedInAs("admin"),
  ));

test("a new session that is corrected after a lost answer is there once, as corrected", async () =>
  visit(
    theatre.replace("gathering", "gathering/update") + "/sessions/create",
    async (page) => {
      await stayToday(page);
      // The name is misspelt on purpose, to have something to correct after the answer is lost.
      await writeSessionFields(page, "Matine");
      await writeTicket(page, "Stalls", "10");
      await writeTicket(page, "Box", "30");
      await loseAnswer(page, "GatheringSessionsCreate");
      await button(page, "Create session").click();
      await page.getByText("An error has occurred").waitFor();
      await page.getByLabel("Name of the session").fill("Matinée");
      // The server has already made the session with both tickets, so taking "Stalls" out of the
      // form must also take it out of what was stored.
      await button(page, "Actions for the ticket Stalls").click();
      await page.getByRole("menuitem", { name: "Delete ticket" }).click();
      await button(page, "Create session").click();
      await page.getByText("The new session has been created.").waitFor();
      const { gathering } = await ask(
        page,
        `query ($id: ID!) { gathering(gatheringId: $id) { sessions { name prices { name } } } }`,
        { id: stableId("event theatre") },
      );
      // The first two sessions are passed over. What follows must be a single one with the
      // corrected name and "Box" alone: neither "Matine" beside it nor "Stalls" left in it.
      expect(gathering.sessions.slice(2)).toEqual([{ name: "Matinée", prices: [{ name: "Box" }] }]);
    },
    await signedInAs("admin"),
  ));
