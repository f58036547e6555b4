/*
 * Plays the people who take part in events: they choose tickets, confirm, pay and withdraw, by
 * touch, by keyboard and with two browsers at once. While a page is open, the tests change things
 * behind its back through the API, hold an answer or move the clock, and then check what the page
 * tells its user. Locators are shared by the helpers at the top. The state is reset before each
 * test, because places taken, failures asked for and a clock moved ahead would otherwise reach the
 * next one.
 */
import type { Locator, Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { stableId } from "../server/catalog/stableId";
import { holdAnswer } from "./answers";
import { ask, askingAs } from "./ask";
import { control, visit } from "./browser";
import { expectAccessible } from "./expectAccessible";
import { keyboard } from "./hands";
import { signedInAs } from "./signedInAs";

/**
 * Playwright refuses to tap on a page without touch, so hasTouch is needed as much as the small
 * window.
 */
const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };
/**
 * Works out the path from a key instead of looking it up: "talk" gives the id of "event talk",
 * without any request.
 */
const event = (key: string) => `/gathering/${stableId(`event ${key}`)}`;

beforeEach(() => control({ reset: true }));

/** One more ticket of a kind. */
const more = (page: Page, kind: string) =>
  page
    .getByRole("group")
    .filter({ has: page.getByRole("textbox", { name: kind }) })
    .getByRole("button", { name: "Increase" });
/** The one place that is being sent can't be taken out any more. */
const expectHeld = async (count: Locator) => {
  // Expects a count of 1 and a request still under way. The value is read once, without polling,
  // so call it only while the answer is held.
  await count.press("ArrowDown");
  expect(await count.inputValue()).toBe("1");
};
const confirm = (page: Page) => page.getByRole("button", { name: "Confirm participation" });

test("on a phone: a parent registers with a child, pays, and sees the places among their own", async () =>
  visit(
    "/gathering/dashboard",
    async (page) => {
      const card = page.getByRole("link", { name: /Week-end ski/ });
      const cards = page.getByRole("list", { name: "Open registrations" }).getByRole("article");
      await cards.first().waitFor();
      await expect
        .poll(async () => {
          // The list goes on loading as its end comes into view, so each try scrolls to the card
          // that is last by now, until the one looked for is there.
          await cards.last().scrollIntoViewIfNeeded();
          return card.count();
        })
        .toBe(1);
      await card.tap();
      await page.getByRole("link", { name: "Participate" }).tap();
      const order = page.getByRole("complementary").filter({ hasText: "Total" });
      // Measured while nothing is chosen, to be compared once two tickets are in the order.
      const { height } = (await order.boundingBox())!;
      await more(page, "Salarié").tap();
      await more(page, "Enfant").tap();
      await expectAccessible(page);
      await page.getByText("€248", { exact: true }).waitFor();
      // It lies over the counters: growing, it would catch the next press.
      expect((await order.boundingBox())?.height).toBe(height);
      await confirm(page).tap();

      const contact = page.getByRole("dialog", { name: "Required information" });
      // Too short a number and no email: both fields must complain after the same press.
      await contact.getByLabel("Phone number").fill("06 12");
      await contact.getByRole("button", { name: "Confirm" }).tap();
      await contact.getByText("Invalid phone number").waitFor();
      await contact.getByText("Required field").waitFor();
      await expectAccessible(page);
      // Spaces around and between the digits are accepted.
      await contact.getByLabel("Phone number").fill(" 06 12 34 56 78 ");
      await contact.getByLabel("Personal email").fill("camille@home.example");
      // The sending fails once. The dialog has to stay open with its entries, as the second
      // "Confirm" goes through without anything being typed again.
      await control({ fail: { operation: "GatheringContactModalUpdate", network: true } });
      await contact.getByRole("button", { name: "Confirm" }).tap();
      await page.getByText("An error has occurred.").waitFor();
      await contact.getByRole("button", { name: "Confirm" }).tap();

      await page.getByRole("button", { name: /^Pay/ }).tap();
      // One "Salarié" and one "Enfant" are two participations, but in the same session.
      await page.getByText("You have 2 participations in 1 session").waitFor();
      await page.getByRole("link", { name: "Back to events" }).tap();
      await page.getByRole("link", { name: "Samedi et dimanche" }).waitFor();
    },
    { ...phone, ...(await signedInAs("employee")) },
  ));

test("with the keyboard only: places are taken, seen on the dashboard and given back", async () =>
  visit(
    event("family-day"),
    async (page) => {
      const { press, write } = keyboard(page);
      await press(page.getByRole("link", { name: "Participate" }));
      // Numbers are typed, or changed with the arrows.
      await write(page.getByRole("textbox", { name: "Salarié" }), "1");
      await page.keyboard.press("Tab");
      // The field is emptied first, and the arrow counts up from there to 1. Together with the
      // typed 1 that makes the two participations booked at the end.
      await write(page.getByRole("textbox", { name: "Enfant" }), "");
      await page.keyboard.press("ArrowUp");
      await expectAccessible(page);
      // An organiser moves it meanwhile.
      const admin = await askingAs("admin");
      // The session's id is the last part of the page's path, so this works only while the page
      // that takes the registration is open.
      const moveTo = (customLocation: string) =>
        admin.ask(
          `mutation ($id: ID!, $input: GatheringSessionUpdateInput!) {
            gatheringSessionUpdate(gatheringSessionId: $id, input: $input) { gatheringSession { id } }
          }`,
          { id: new URL(page.url()).pathname.split("/").at(-1), input: { customLocation } },
        );
      // The page still shows the old place. Confirming now must book nothing and show the new
      // place first, since the employee agreed to something else.
      await moveTo("Elsewhere");
      await press(confirm(page));
      await write(page.getByLabel("Personal email"), "camille@home.example");
      await page.keyboard.press("Enter");
      await page.getByText("Nothing has been booked").waitFor();
      await page.getByText("Elsewhere").waitFor();
      // And once more.
      await moveTo("Far away");
      // The session has moved again since the last notice, so having been told once is not enough:
      // this round has to stop as well.
      await press(confirm(page));
      await press(page.getByRole("dialog").getByRole("button", { name: "Confirm" }));
      await page.getByText("Far away").waitFor();
      // Nothing has changed since "Far away" was shown, so the third round books.
      await press(confirm(page));
      await press(page.getByRole("dialog").getByRole("button", { name: "Confirm" }));
      await page.getByText("You have 2 participations in 1 session").waitFor();

      await press(page.getByRole("link", { name: "Events", exact: true }));
      await press(page.getByRole("link", { name: "La journée entière" }));
      const giveBack = page.getByRole("button", { name: "Withdraw" }).first();
      // The page must have read both places before the office takes one back, or there would be
      // nothing outdated about it.
      await giveBack.waitFor();
      // The office takes the child's place back meanwhile.
      const { viewer, gathering } = await ask(
        page,
        `query ($id: ID!) { viewer { id }
          gathering(gatheringId: $id) { sessions { id prices { id name } } } }`,
        { id: stableId("event family-day") },
      );
      // The event's first session is taken, with its tickets.
      const [{ id: sessionId, prices }] = gathering.sessions;
      const child = prices.find(({ name }: { name: string }) => name === "Enfant");
      // Sent as the administrator, but for the employee's id, which the query above got from the
      // page's own sign-in.
      await admin.ask(
        `mutation ($id: ID!, $input: [GatheringSessionTicketDeleteInput!]!) {
          gatheringSessionTicketDelete(gatheringSessionId: $id, input: $input) {
            gatheringSession { id }
          }
        }`,
        { id: sessionId, input: [{ priceId: child.id, quantity: 1, userId: viewer.id }] },
      );
      await press(giveBack);
      const drawer = page.getByRole("dialog", { name: "Cancellation of participation" });
      await drawer.getByText("1x Salarié").waitFor();
      // Counted only after "1x Salarié" has appeared; in a drawer still empty, zero would prove
      // nothing.
      expect(await drawer.getByText("1x Enfant").count()).toBe(0);
      const withdraw = page.getByRole("button", { name: "Confirm cancellation" });
      // The keyboard would find it beyond the window's edge, too.
      const edge = async () => {
        // While the button has no box, the sum is Infinity + 0, which is not below 1280, so the
        // poll goes on until the drawer has come all the way in.
        const { x, width } = (await withdraw.boundingBox()) ?? { x: Infinity, width: 0 };
        return x + width;
      };
      await expect.poll(edge).toBeLessThan(1280);
      // Held so that the count can be tried while the withdrawal is on its way.
      const answer = await holdAnswer(page, "GatheringUserDeleteTicket");
      await press(withdraw);
      await expectHeld(drawer.getByRole("textbox"));
      answer.letGo();
      await page.getByText("Your participation has been canceled").waitFor();
      await press(page.getByRole("link", { name: "Events", exact: true }));
      // Another event is awaited first, which shows that the list has loaded before the withdrawn
      // one is found missing.
      await page.getByRole("link", { name: "Phase finale" }).waitFor();
      await expect
        .poll(() => page.getByRole("link", { name: "La journée entière" }).count())
        .toBe(0);
    },
    await signedInAs("employee"),
  ));

test("two people want the last place: one gets it, the other is told, and has it when nobody pays", async () => {
  // Stops short of confirming, so that both people stand before the same last place with a ticket
  // chosen.
  const choose = async (page: Page) => {
    await page.getByRole("link", { name: "Participate" }).click();
    await more(page, "Salarié").click();
    await confirm(page).waitFor();
  };
  // One visit lies inside the other, so that both pages, each with its own sign-in, stay open
  // together.
  await visit(
    event("cooking"),
    async (first) =>
      visit(
        event("cooking"),
        async (second) => {
          await choose(first);
          await choose(second);
          const sent: string[] = [];
          // Listens before the first press and notes two operations by name. A body with
          // "operationName":"GatheringCartCta" adds "GatheringCartCta"; a request without a body
          // counts as empty text and adds nothing.
          first.on("request", (request) => {
            const name = /"operationName":"(GatheringCart(?:Cta|Checkout))"/.exec(
              request.postData() ?? "",
            )?.[1];
            if (name) sent.push(name);
          });
          const answer = await holdAnswer(first, "GatheringCartCta");
          await confirm(first).dblclick();
          await expectHeld(first.getByRole("textbox", { name: "Salarié" }));
          answer.letGo();
          await first.getByRole("heading", { name: "Trial payment" }).waitFor();
          // A second press that got through would appear here as a repeated name. The order
          // counts, too: the checkout comes after the place is taken.
          expect(sent).toEqual(["GatheringCartCta", "GatheringCartCheckout"]);

          // The first person hasn't paid, yet the place is already theirs.
          await confirm(second).click();
          await second.getByText("The session has reached its participant limit").waitFor();
          await second.getByText("Full", { exact: true }).waitFor();

          await first.goBack();
          await first.getByRole("button", { name: "Pending payment (x1)" }).waitFor();
          // 61 minutes ahead, the unpaid place has lapsed. Without this the second person would be
          // refused again.
          await control({ now: new Date(Date.now() + 61 * 60 * 1000).toISOString() });
          await first.reload();
          await first.getByRole("link", { name: "Participate" }).waitFor();
          // The second page was neither reloaded nor filled in again: the ticket chosen before the
          // refusal is still there.
          await confirm(second).click();
          await second.getByRole("button", { name: /^Pay/ }).click();
          await second.getByText("You take part (x1)").waitFor();
        },
        await signedInAs("admin"),
      ),
    await signedInAs("employee"),
  );
});

test("a session that isn't there leads back to its event, for good", async () =>
  visit(
    `${event("talk")}/cart/gone`,
    async (page) => {
      await page.getByText("An error has occurred.").waitFor();
      await page.getByRole("heading", { name: /Conférence/, level: 1 }).waitFor();
      // Read after the event's heading is there, so the address is the one the visitor is left
      // with, without "/cart/gone".
      expect(new URL(page.url()).pathname).toBe(event("talk"));
    },
    await signedInAs("employee"),
  ));
