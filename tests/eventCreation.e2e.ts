/*
 * Walks an administrator through the pages that create an event and change its access, then asks
 * the API what was really stored. The first test fills the steps in order, then presses the same
 * final button through a failure, two lost answers and a double click, and compares the event
 * names with those read beforehand, so that a second copy would show. The second narrows the
 * access of a well-attended event and lets another change slip in between opening the form and
 * saving it. The state is reset before each test, so neither relies on what the other leaves
 * behind.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { holdAnswer, loseAnswer } from "./answers";
import { ask } from "./ask";
import { control, visit } from "./browser";
import { button, writeInformations, writeSession, writeTicket } from "./eventForms";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

beforeEach(() => control({ reset: true }));

const next = (page: Page) => button(page, "Next step").click();
/**
 * Waiting for the step's own heading keeps the next clicks from landing on the step before.
 */
const step = (page: Page, name: string) => page.getByRole("heading", { name, level: 2 }).waitFor();

/**
 * Reads the names past the page, from the API. It takes 50 at most, so comparing lengths before
 * and after only works while there are fewer events than that.
 */
const eventNames = async (page: Page): Promise<string[]> => {
  const { viewer } = await ask(
    page,
    "{ viewer { company { admin { gatheringPagination(take: 50) { edges { node { name } } } } } } }",
  );
  return viewer.company.admin.gatheringPagination.edges.map(
    ({ node }: { node: { name: string } }) => node.name,
  );
};

test("an event with a free and a paid ticket is created for some people, once and whole", async () =>
  visit(
    "/admin/gathering/create",
    async (page) => {
      await step(page, "Information");
      // Nothing is filled in yet: the step has to stay and say what is missing.
      await next(page);
      await page.getByText("The cover picture is required").waitFor();
      await expectAccessible(page);
      await writeInformations(page, "Summer party");
      await next(page);

      await step(page, "Access management");
      await page.getByRole("button", { name: "Targeting by criteria" }).click();
      await page.getByRole("button", { name: "Contract" }).click();
      await page.getByLabel("CDI").check();
      await page.keyboard.press("Escape");
      // The button takes the chosen value into its name, which shows that the choice outlived the
      // closing of its popup.
      await page.getByRole("button", { name: "Contract CDI" }).waitFor();
      await page.getByRole("button", { name: "Seniority" }).click();
      const months = page.getByLabel("Months min.");
      // Not a number on purpose: a wrong entry has to survive the way back and forth just like a
      // right one.
      await months.fill("10 years");
      // Whoever steps back finds both steps as they were, right or wrong.
      await button(page, "Previous").click();
      expect(await page.getByLabel("Title").inputValue()).toBe("Summer party");
      await next(page);
      await page.getByRole("button", { name: "Contract CDI" }).waitFor();
      await page.getByRole("button", { name: "Seniority" }).click();
      expect(await months.inputValue()).toBe("10 years");
      // The wrong entry is cleared again, so that it doesn't keep the step from being left.
      await months.fill("");
      await page.keyboard.press("Escape");
      await expectAccessible(page);
      await next(page);

      await step(page, "Sessions management");
      await next(page);
      await page.getByText("You need at least 1 session for your event").waitFor();
      await writeSession(page, "Morning");
      // An empty price makes the ticket free: it is read back as 0 at the end, and "15" as 1500.
      await writeTicket(page, "Free place", "");
      await writeTicket(page, "With lunch", "15");
      await button(page, "Create session").click();
      await button(page, "Parameters").click();
      // Duplicating opens a filled form and stores nothing by itself, hence the second "Create
      // session" for the copy.
      await page.getByRole("menuitem", { name: "Duplicate" }).click();
      await button(page, "Create session").click();
      await page.getByRole("heading", { name: "Morning - Copy" }).waitFor();
      await expectAccessible(page);
      await next(page);

      await step(page, "Communication channels");
      await expectAccessible(page);
      await page.setViewportSize({ width: 320, height: 800 });
      // The layout follows the new window size with some delay, so the list's width is polled
      // below instead of being read once.
      const steps = page.getByRole("navigation", { name: "Steps" }).getByRole("list");
      // All four are in view.
      await expect.poll(async () => (await steps.boundingBox())!.width).toBeLessThan(320);
      await page.setViewportSize({ width: 1280, height: 800 });
      await page.getByRole("link", { name: "Benefits" }).first().click();
      await page.getByRole("dialog", { name: "Leave creation" }).waitFor();
      // Staying has to keep all that was entered, since the event is created from it below.
      await button(page, "Do not leave").click();

      // Read before the first attempt, this is what all later attempts are measured against.
      const before = await eventNames(page);
      // Publishing fails once. An event that got no further than this must not turn up among the
      // names.
      await control({ fail: { operation: "GatheringPublish", network: true, times: 1 } });
      await button(page, "Create event").click();
      await page.getByText("Your event could not be created. Please try again.").waitFor();
      expect(await eventNames(page)).toEqual(before);

      // Made, but nobody hears of it; then published, and the same.
      for (const operation of ["GatheringCreate", "GatheringPublish"]) {
        // The first round loses the answer to the creation, the second the answer to the
        // publishing. Each time the page can't know how far the server got, and pressing again
        // must carry on with the same event.
        await loseAnswer(page, operation);
        // The wait starts before the click and is awaited after it; begun later, it could miss a
        // request that fails at once.
        const lost = page.waitForEvent("requestfailed");
        await button(page, "Create event").click();
        await lost;
        // Corrected, it is still one event.
        await page.getByRole("switch").first().click();
      }

      // With the answer held back, the second click of the double click falls into the time when
      // the first is still under way.
      const answer = await holdAnswer(page, "GatheringCreate");
      await button(page, "Create event").dblclick();
      answer.letGo();
      await page.getByText("Your event has been successfully created.").waitFor();
      // The path ends in two ids of 36 characters. The query below takes the one before the last,
      // which is the event's.
      await page.waitForURL(/\/admin\/gathering\/[\w-]{36}\/[\w-]{36}\?/);
      // One failure, two lost answers and a double click have gone before, and still there is just
      // one event more.
      expect(await eventNames(page)).toHaveLength(before.length + 1);
      const { gathering } = await ask(
        page,
        `query ($id: ID!) { gathering(gatheringId: $id) {
          status access { mode } sessions { name prices { name price } }
        } }`,
        { id: page.url().split("/").at(-2) },
      );
      // Both sessions are compared with the same list, so the copy must have brought its tickets
      // along, in the same order.
      const prices = [
        { name: "Free place", price: 0 },
        { name: "With lunch", price: 1500 },
      ];
      expect(gathering).toEqual({
        status: "UPCOMING",
        access: { mode: "TARGETED" },
        sessions: [
          { name: "Morning", prices },
          { name: "Morning - Copy", prices },
        ],
      });
    },
    await signedInAs("admin"),
  ));

test("participants who would no longer be invited are counted before the access changes", async () =>
  visit(
    "/admin/gathering/dashboard",
    async (page) => {
      const { viewer } = await ask(
        page,
        `{ viewer { company { admin { gatheringPagination(take: 50) {
          edges { node { id currentTicketCount } }
        } } } } }`,
      );
      // With more than 50 tickets taken, cutting the access down to one person is sure to leave
      // participants out. If no event matched, reading the node would end the test here.
      const { id } = viewer.company.admin.gatheringPagination.edges.find(
        ({ node }: { node: { currentTicketCount: number } }) => node.currentTicketCount > 50,
      ).node;
      await page.goto(new URL(`/admin/gathering/update/${id}/access`, page.url()).href);
      await page.getByRole("button", { name: "Manual selection" }).click();
      // Manual selection with nobody selected is refused, before there is any question about
      // participants.
      await button(page, "Save changes").click();
      await page.getByText("You must select at least one user.").waitFor();
      // Row 0 is passed over; this is the first person, and row 2 gives the second one further
      // down.
      await page.getByRole("row").nth(1).getByRole("checkbox").check();
      await button(page, "Save changes").click();
      const question = page.getByRole("alertdialog", { name: "Confirm changes" });
      await question.getByText(/\d+ participants/).waitFor();
      await expectAccessible(page);
      await question.getByRole("button", { name: "Confirm" }).click();
      await page.waitForURL(`**/admin/gathering/${id}/**`);

      await page.goto(new URL(`/admin/gathering/update/${id}/access`, page.url()).href);
      await page.getByRole("row").nth(2).getByRole("checkbox").check();
      // Serves twice: to build the colleague's list, which has to repeat those already invited,
      // and to read the result at the end.
      const invited = async (): Promise<string[]> =>
        (
          await ask(page, `query ($id: ID!) { gathering(gatheringId: $id) { access { users } } }`, {
            id,
          })
        ).gathering.access.users;
      // A colleague invites somebody else meanwhile.
      await ask(
        page,
        `mutation ($id: ID!, $users: [ID!]!) {
          gatheringAccessUpdate(
            gatheringId: $id, input: { mode: MANUAL_SELECTION, users: $users }
          ) { gatheringAccess { id } }
        }`,
        { id, users: [...(await invited()), "user-1"] },
      );
      // The form was opened before the colleague's change and doesn't show it. Saving must add to
      // the list as it is now, not put the older one back.
      await button(page, "Save changes").click();
      await page.waitForURL(`**/admin/gathering/${id}/**`);
      // One person from the first save, "user-1" from the colleague and one from this form make
      // three; an overwritten list would have two.
      expect(await invited()).toHaveLength(3);

      await page.goto(new URL(`/admin/gathering/update/${id}/informations`, page.url()).href);
      // The event was picked for its more than 50 tickets, so a maximum of 1 lies below what is
      // already taken.
      await page.getByLabel(/^Maximum participations/).fill("1");
      await button(page, "Save changes").click();
      await page.getByText(/greater than or equal to the current number/).waitFor();
    },
    await signedInAs("admin"),
  ));
