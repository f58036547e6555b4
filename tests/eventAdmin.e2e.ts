/*
 * Exercises what an administrator does with events: settings, cancelling, history, participants
 * and editing. Events are opened either from the dashboard by name or directly through an address
 * built from stableId. Several tests check that nothing happens twice or gets overwritten: after a
 * lost answer, after a second press on the same spot, and after somebody else's change to an event
 * already open in a form.
 */
import { beforeEach, expect, test } from "vitest";
import { stableId } from "../server/catalog/stableId";
import { loseAnswer } from "./answers";
import { ask } from "./ask";
import { control, visit } from "./browser";
import { button } from "./eventForms";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

/**
 * The id is computed from the text "event theatre" for the key "theatre", with the server's own
 * function. The prefix must stay the same as in the demo data or the address leads to no event.
 */
const event = (key: string) => `/admin/gathering/${stableId(`event ${key}`)}`;

beforeEach(() => control({ reset: true }));

test("an event is limited, put forward and called off, and moves to the history", async () => {
  // Planted before the visit, since the list is asked for on loading.
  await control({ fail: { operation: "GatheringAdminCurrentEventsView", network: true } });
  await visit(
    "/admin/gathering/dashboard",
    async (page) => {
      await page.getByRole("button", { name: /try again|retry/i }).click();
      await page.getByRole("link", { name: "Yoga du midi" }).click();
      const settings = button(page, "Settings");
      // The menu closes after each choice, so it is opened again for every one.
      const choose = async (name: string) => {
        await settings.click();
        await page.getByRole("menuitem", { name }).click();
      };
      await choose("Manage the ceiling");
      const limit = page.getByRole("dialog", { name: "Manage the ceiling" });
      // Below the least value this event allows; the message only has to begin as expected, so the
      // minimum itself isn't fixed here.
      await limit.getByRole("spinbutton").fill("3");
      await button(page, "Save").click();
      await limit.getByText(/^The value must be greater than or equal to/).waitFor();
      await expectAccessible(page);
      await limit.getByRole("spinbutton").fill("200");
      await control({ fail: { operation: "GatheringUpdateMaxTicketCount", network: true } });
      await button(page, "Save").click();
      await page.getByText("An unexpected error occurred").waitFor();
      // The dialog has stayed open with 200 in it, so saving again needs no new entry.
      await button(page, "Save").click();
      await limit.waitFor({ state: "hidden" });
      await page.getByText("/200 max.").waitFor();
      await choose("Put on the front page");
      await page.getByText("Featured").waitFor();

      await settings.click();
      await expectAccessible(page);
      await page.getByRole("menuitem", { name: "Cancel event" }).click();
      await control({ fail: { operation: "CancelGathering", network: true } });
      const stop = button(page, "Confirm and stop");
      await stop.click();
      // The same words were shown for the failed limit and may still be on the page, hence the
      // last one.
      await page.getByText("An unexpected error occurred").last().waitFor();
      await stop.click();
      await page.getByText("Event is cancelled.").waitFor();
      // A cancelled event can't be changed any more, so its menu disappears.
      await settings.waitFor({ state: "detached" });

      // The address was completed in place: Back leads out of the event.
      await page.goBack();
      await page.getByRole("link", { name: /Tournoi de bowling/ }).waitFor();
      await expect.poll(() => page.getByRole("link", { name: "Yoga du midi" }).count()).toBe(0);
      await page.getByRole("link", { name: "History" }).click();
      const yoga = page.getByRole("article").filter({ hasText: "Yoga du midi" });
      await expectAccessible(page);
      await yoga.getByRole("button", { name: /^Delete/ }).click();
      await page.getByText(/successfully deleted from the history/).waitFor();
      await yoga.waitFor({ state: "detached" });
      // Deleting leaves the administrator in the history.
      expect(new URL(page.url()).pathname).toBe("/admin/gathering/dashboard/history");
    },
    await signedInAs("admin"),
  );
});

test("an event's people are searched, filtered by session and exported", async () =>
  visit(
    event("theatre"),
    async (page) => {
      const table = page.getByRole("table");
      // Counted from zero, this is the eleventh row: the header and ten people.
      await table.getByRole("row").nth(10).waitFor();
      await page.getByRole("button", { name: "Page 3", exact: true }).click();
      // With ten to a page, the third begins at 2 x 10 + 1 = 21.
      await page.getByText(/^21-30 of/).waitFor();
      // Searching from page 3 must start again at the first page, or the few matches would lie out
      // of sight.
      await page.getByRole("searchbox", { name: "Search", exact: true }).fill("employee@demo");
      await table.getByText("Pending payment").waitFor();
      await table.getByRole("button", { name: "Details" }).click();
      const remove = table.getByRole("button", { name: "Remove tickets: Balcon, Seconde soirée" });
      await remove.waitFor();
      await expectAccessible(page);

      // One is taken back, and the answer gets lost: who tries again must not take more than is meant.
      await remove.click();
      const question = page.getByRole("alertdialog");
      const held = question.getByRole("listitem");
      await held.getByText("2x").waitFor();
      // Lowers the number to take back from two to one.
      await question.getByRole("button", { name: "Decrease" }).click();
      await loseAnswer(page, "GatheringUserDeleteTicket");
      await button(page, "Remove").click();
      // Though the answer was lost, the question must show what is still held. With 2x left
      // standing, another press could take the second ticket too.
      await held.getByText("1x").waitFor();
      await button(page, "Cancel").click();

      await page.getByRole("link", { name: "Participations" }).click();
      await button(page, "Filter").click();
      expect(await page.getByRole("radio", { name: "Participate" }).isDisabled()).toBe(true);
      await page.getByRole("checkbox", { name: "Première soirée" }).check();
      await expectAccessible(page);
      await button(page, "Save").click();
      // The number is the count of filters in force, here the one session.
      await button(page, "Filter (1)").waitFor();
      // Waiting for the first match to be detached succeeds only when no row shows this session
      // any more.
      await table.getByText("Seconde soirée").first().waitFor({ state: "detached" });
      await table.getByText("Première soirée").first().waitFor();

      await button(page, "Export list").click();
      await page.getByText(/You will receive a link by email/).waitFor();
      // No event has this id. The address is resolved against the current page to keep its origin.
      await page.goto(new URL("/admin/gathering/gone", page.url()).href);
      await page.getByRole("heading", { name: /this event doesn’t exist/ }).waitFor();
      await expectAccessible(page);
    },
    await signedInAs("admin"),
  ));

test("pressing twice slowly takes one event out of the history", async () =>
  visit(
    "/admin/gathering/dashboard/history",
    async (page) => {
      const remove = page.getByRole("button", { name: /from the history$/ });
      await remove.first().waitFor();
      const before = await remove.count();
      // Keeps the body of each request from here on, so that the deletions can be counted at the
      // end. Requests without a body count as empty text.
      const sent: string[] = [];
      page.on("request", (request) => sent.push(request.postData() ?? ""));
      // Measured once, before anything moves. Both presses go to this spot, as a hand would; a
      // click on the locator would look for the button again.
      const { x, y, width, height } = (await remove.first().boundingBox())!;
      const press = () => page.mouse.click(x + width / 2, y + height / 2);
      // The page's time stands still, so that the second press comes at once on any machine.
      await page.clock.install();
      // The clock has to be paused at a moment still to come, so it is set a minute ahead.
      await page.clock.pauseAt(Date.now() + 60_000);
      await press();
      // The next event lies there now.
      await expect.poll(() => remove.count()).toBe(before - 1);
      // This press hits the button of another event, which has moved up in the meantime, and must
      // be ignored.
      await press();
      await page.clock.resume();
      // Time runs again before the reload, so a deletion that was merely put off would have its
      // chance to be sent.
      await page.reload();
      await remove.first().waitFor();
      // One request in all: the first press deleted its event and the second sent nothing.
      expect(sent.filter((body) => body.includes("gatheringSoftDelete("))).toHaveLength(1);
    },
    await signedInAs("admin"),
  ));

// The edit page's address comes from the event's own: replace changes only the first "gathering",
// giving /admin/gathering/update/, the id and /informations.
test("who renames an event leaves its limit and what it asks of guests to whom set them since", async () =>
  visit(
    event("theatre").replace("gathering", "gathering/update") + "/informations",
    async (page) => {
      const id = stableId("event theatre");
      const title = page.getByLabel("Title");
      // A filled title shows that the form has loaded its values. The other person's change must
      // come after that, or the form would already know of it.
      await expect.poll(() => title.inputValue()).not.toBe("");
      const changes = {
        maxTicketCount: 777,
        mandatoriesContactInformations: "PHONE_CONTACT_EMAIL",
      };
      await ask(
        page,
        `mutation ($id: ID!, $input: GatheringUpdateInput!) {
          gatheringUpdate(gatheringId: $id, input: $input) { gathering { id } } }`,
        { id, input: changes },
      );
      // Only the title is touched. If the form sent back all it had loaded, the old limit and
      // contact rule would undo the change just made.
      await title.fill("An evening");
      await button(page, "Save changes").click();
      await page.getByRole("heading", { name: "An evening" }).waitFor();
      const { gathering } = await ask(
        page,
        `query ($id: ID!) {
          gathering(gatheringId: $id) { name maxTicketCount mandatoriesContactInformations } }`,
        { id },
      );
      // Read from the server and not from the page: the new title stands beside both values set
      // meanwhile.
      expect(gathering).toEqual({ name: "An evening", ...changes });
    },
    await signedInAs("admin"),
  ));

test("a link counts though its address was only typed when the event is saved", async () =>
  visit(
    event("theatre").replace("gathering", "gathering/update") + "/informations",
    async (page) => {
      const text = page.getByRole("textbox", { name: "Description" });
      await text.fill("Programme");
      // The link is put on the selected text, so all of it is selected first.
      await text.press("ControlOrMeta+a");
      await page.getByRole("button", { name: "Add a link" }).click();
      // The editor's small box for the address is filled but not confirmed, with no Enter and no
      // press on its own button.
      await page.locator(".ql-tooltip input").fill("demo.example/a");
      await button(page, "Save changes").click();
      // The text has become a link on the saved event, so saving took in the address still waiting
      // in the box.
      await page.getByRole("link", { name: "Programme" }).waitFor();
    },
    await signedInAs("admin"),
  ));
