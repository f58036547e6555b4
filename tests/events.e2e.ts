/*
 * Walks through gathering sessions as a signed-in employee: giving a place back, finishing a
 * payment that was left, paying after the payment page failed to open, and meeting an event that
 * can't be shown. Each test hands visit a path, a journey and the options of a signed-in account.
 * Failures are ordered through control in the middle of a journey, just before the step that is to
 * meet them, so that what came earlier runs undisturbed.
 */
import { beforeEach, expect, test } from "vitest";
import { control, visit } from "./browser";
import { expectAccessible } from "./expectAccessible";
import { signedInAs } from "./signedInAs";

/**
 * Playwright's tap() works only in a context with hasTouch.
 */
const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };

beforeEach(() => control({ reset: true }));

test("on a phone: places are found, given back, and gone from the list of participations", async () =>
  visit(
    "/gathering",
    async (page) => {
      await page.waitForURL("**/gathering/dashboard");
      const yoga = page.getByRole("link", { name: /^Yoga doux/ });
      await yoga.waitFor();
      await expectAccessible(page);
      await yoga.tap();

      await page.getByRole("heading", { name: "Yoga du midi", level: 1 }).waitFor();
      await expectAccessible(page);
      // From the place held to its day in the calendar, and from there out of the session.
      await page.getByRole("button", { name: "Show details" }).tap();
      await page
        .getByRole("button", { name: /^Yoga doux/ })
        .last()
        .tap();
      const day = page.getByRole("dialog", { name: /^Sessions of/ });
      await day.getByRole("button", { name: "Withdraw" }).tap();
      const form = page.getByRole("dialog", { name: "Cancellation of participation" });
      await control({
        fail: { operation: "GatheringUserDeleteTicket", network: true },
      });
      await form.getByRole("button", { name: "Confirm cancellation" }).tap();
      await page.getByText("An error occurred, please try again").waitFor();
      await expectAccessible(page);
      // The form stays open after the failure and the same button is pressed once more: this
      // second try must get through.
      await form.getByRole("button", { name: "Confirm cancellation" }).tap();
      await page.getByText("Your participation has been canceled").waitFor();
      await form.waitFor({ state: "hidden" });
      await day.getByRole("button", { name: "Close" }).tap();

      await page.getByRole("link", { name: "Back to events" }).tap();
      // The list has to be there first: while it is still loading, the count of yoga links would
      // be 0 as well and prove nothing.
      await page.getByRole("link", { name: "Phase finale" }).waitFor();
      await expect.poll(() => yoga.count()).toBe(0);
      await page.getByRole("link", { name: "History" }).tap();
      await page.getByRole("link", { name: "Séance de l’après-midi" }).waitFor();
    },
    { ...phone, ...(await signedInAs("employee")) },
  ));

test("a payment left half-way is taken up again from the event", async () =>
  visit(
    "/gathering/dashboard",
    async (page) => {
      await page.getByRole("link", { name: /Seconde soirée/ }).click();
      const session = page.getByRole("article").filter({ hasText: "Seconde soirée" });
      await session.getByRole("button", { name: "Pending payment (x2)" }).click();
      await page.getByRole("button", { name: /^Pay/ }).click();
      // Both places are paid at once: x2 was pending, x2 takes part.
      await session.getByText("You take part (x2)").waitFor();
      await expectAccessible(page);
    },
    await signedInAs("employee"),
  ));

test("places whose payment page doesn't open can still be paid", async () =>
  visit(
    "/gathering/dashboard",
    async (page) => {
      await page.getByRole("link", { name: /Atelier cuisine/ }).click();
      await page.getByRole("link", { name: "Participate" }).click();
      // One press leads from no place to one, hence the x1 of the pending payment below.
      await page.getByRole("button", { name: "Increase" }).click();
      // Limited to one failure, as the pending payment is opened further down and has to reach the
      // payment page.
      await control({ fail: { operation: "GatheringCartCheckout", network: true, times: 1 } });
      await page.getByRole("button", { name: "Confirm participation" }).click();
      await page.getByRole("button", { name: "Pending payment (x1)" }).click();
      await page.getByRole("heading", { name: "Trial payment" }).waitFor();
    },
    await signedInAs("employee"),
  ));

test("an event that isn't there, or doesn't come, says so", async () =>
  visit(
    "/gathering/gone",
    async (page) => {
      await page.getByRole("heading", { name: "The event is not found" }).waitFor();
      await control({ fail: { operation: "GatheringEventIdView", code: "internal" } });
      await page.reload();
      await page.getByText("An error has occurred").waitFor();
      // Nothing is pressed here: after the message the page goes to the dashboard by itself.
      await page.waitForURL("**/gathering/dashboard");
    },
    await signedInAs("employee"),
  ));
