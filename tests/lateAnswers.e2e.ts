import { beforeEach, expect, test } from "vitest";
import { holdAnswer } from "./answers";
import { control, visit } from "./browser";
import { button, writeInformations, writeSession, writeTicket } from "./eventForms";
import { filledCart } from "./filledCart";
import { signedInAs } from "./signedInAs";

beforeEach(() => control({ reset: true }));

test("the answer to a saved session leaves alone who writes a new event by then", async () =>
  visit(
    "/admin/gathering/dashboard",
    async (page) => {
      await page.getByRole("link", { name: /^Soirée théâtre/ }).click();
      await page.getByRole("button", { name: "Session settings" }).first().click();
      await page.getByRole("menuitem", { name: "Update session" }).click();
      await page.getByLabel("Name of the session").fill("Evening");
      const answer = await holdAnswer(page, "GatheringSessionUpdate");
      await button(page, "Save changes").click();
      await answer.done;

      await page.getByRole("link", { name: "Events", exact: true }).click();
      await page.getByRole("link", { name: "New event" }).click();
      const title = page.getByLabel("Title");
      await title.fill("An evening's work");
      answer.letGo();
      await page.getByText("The session has been updated.").waitFor();
      expect(new URL(page.url()).pathname).toBe("/admin/gathering/create");
      expect(await title.inputValue()).toBe("An evening's work");
    },
    await signedInAs("admin"),
  ));

test.each(["GatheringSessionsCreate", "GatheringPublish"])(
  "whoever gives a new event up during its %s finds none",
  async (operation) =>
    visit(
      "/admin/gathering/create",
      async (page) => {
        const next = () => button(page, "Next step").click();
        await writeInformations(page, "Given up");
        await next();
        await page.getByRole("button", { name: "Targeting by criteria" }).waitFor();
        await next();
        await writeSession(page, "Morning");
        await writeTicket(page, "Free place", "");
        await button(page, "Create session").click();
        await page.getByRole("heading", { name: "Morning" }).waitFor();
        await next();
        await page.getByRole("heading", { name: "Communication channels" }).waitFor();

        const answer = await holdAnswer(page, operation);
        await button(page, "Create event").click();
        await answer.done;
        await page.getByRole("link", { name: "Events", exact: true }).click();
        await button(page, "Leave permanently").click();
        await page.getByRole("link", { name: "New event" }).waitFor();
        const deleted = page.waitForResponse((response) =>
          Boolean(response.request().postData()?.includes("GatheringDelete")),
        );
        answer.letGo();
        await deleted;
        await page.getByText("Given up").first().waitFor({ state: "detached" });
        expect(await page.getByRole("alert").count()).toBe(0);
        await page.getByRole("link", { name: /^Soirée théâtre/ }).waitFor();
        await page.reload();
        await page.getByRole("link", { name: /^Soirée théâtre/ }).waitFor();
        expect(await page.getByText("Given up").count()).toBe(0);
      },
      await signedInAs("admin"),
    ),
);

test.each([
  {
    answer: "it is placed",
    price: 500,
    text: "Payment validated",
    link: "See my orders",
    to: "**/orders",
    left: "0 items",
  },
  {
    answer: "it must be paid",
    price: 20_000,
    text: "Your order has not been placed yet.",
    link: "Back to my cart",
    to: "**/cart",
    left: "1 item",
  },
])("whoever left the cart meanwhile hears of the order: $answer", async (order) => {
  const { options } = await filledCart("admin", [{ from: order.price, quantity: 1 }]);
  await visit(
    "/home",
    async (page) => {
      await page.getByRole("link", { name: "Cart, 1 item" }).click();
      const answer = await holdAnswer(page, "CartCheckout");
      await page
        .getByRole("main")
        .getByRole("button", { name: /^(Confirm my cart|Pay )/ })
        .click();
      await page
        .getByRole("dialog")
        .getByRole("button", { name: /^Confirm my/ })
        .click();
      await answer.done;
      await page.goBack();
      await page.waitForURL("**/home");
      answer.letGo();
      await page.getByText(order.text, { exact: true }).waitFor();
      await page.getByRole("link", { name: `Cart, ${order.left}` }).waitFor();
      expect(new URL(page.url()).pathname).toBe("/home");
      await page.getByRole("link", { name: order.link }).click();
      await page.waitForURL(order.to);
    },
    options,
  );
});

test("the answer to a withdrawn request leaves open the one that is being written", async () =>
  visit(
    "/advantages/reimbursements",
    async (page) => {
      const drawer = page.getByRole("dialog");
      await page
        .getByRole("button", { name: /Pending/ })
        .first()
        .click();
      const answer = await holdAnswer(page, "cancelReimbursement");
      await drawer.getByRole("button", { name: "Delete my request" }).click();
      await answer.done;
      await drawer.getByRole("button", { name: "Close" }).click();

      await page.getByRole("link", { name: "Request a reimbursement" }).first().click();
      await drawer.getByLabel("City").fill("Lyon");
      answer.letGo();
      await page.getByText("Reimbursement request cancelled").waitFor();
      expect(await drawer.getByLabel("City").inputValue()).toBe("Lyon");
      expect(new URL(page.url()).search).toContain("reimbursementFunnel");
    },
    await signedInAs("employee"),
  ));

test("what is written while an article is being saved stays, and is saved next", async () =>
  visit(
    "/admin/relation/articles/edit/article-canteen",
    async (page) => {
      const text = page.locator(".wysiwyg__text");
      await text.waitFor();
      await page.getByLabel("Title").fill("The canteen");
      const answer = await holdAnswer(page, "ArticleUpdateViewUpdateArticle");
      await button(page, "Update article").click();
      await answer.done;
      await text.fill("Open on Sundays.");
      answer.letGo();
      await page.getByText("What you typed while saving isn’t saved yet.").waitFor();
      expect(await text.innerText()).toBe("Open on Sundays.");

      await button(page, "Update article").click();
      await page.waitForURL("**/articles/article-canteen");
      await page.reload();
      await page.getByRole("heading", { name: "The canteen" }).waitFor();
      await page.getByText("Open on Sundays.").waitFor();
    },
    await signedInAs("admin"),
  ));

test("what is written while an event is being saved stays, and is saved next", async () =>
  visit(
    "/admin/gathering/dashboard",
    async (page) => {
      await page.getByRole("link", { name: /^Soirée théâtre/ }).click();
      await page.waitForURL(/gathering\/(?!dashboard)/);
      const form = page.url().replace(/gathering\/([^/?]+).*/, "gathering/update/$1/informations");
      await page.goto(form);
      const text = page.getByRole("textbox", { name: "Description" });
      await text.waitFor();
      await page.getByLabel("Title").fill("An evening");
      const answer = await holdAnswer(page, "GatheringUpdate");
      await button(page, "Save changes").click();
      await answer.done;
      await text.fill("Bring a coat.");
      answer.letGo();
      await page.getByText("What you typed while saving isn’t saved yet.").waitFor();
      expect(await text.innerText()).toBe("Bring a coat.");

      await button(page, "Save changes").click();
      await page.getByRole("heading", { name: "An evening" }).waitFor();
      await page.goto(form);
      await expect.poll(() => text.innerText()).toBe("Bring a coat.");
    },
    await signedInAs("admin"),
  ));
