/*
 * Carts are filled through the API, then taken through the browser from the first change to the
 * paid order. filledCart supplies the signed-in options, and for some journeys the cart's id and
 * `ask`, which sends GraphQL past the page. The usual path runs from the button in the cart over
 * the confirm dialog to the payment page under /api/payment/, and ends at the heading "Payment
 * validated". Refusals, lost answers and changes from elsewhere are brought about with control,
 * with the helpers from ./answers, or with a second session, and must be set up before the press
 * they are to affect.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { changeAnswer, holdRequest, loseAnswer } from "./answers";
import { askingAs } from "./ask";
import { control, visit } from "./browser";
import { comeBack } from "./comeBack";
import { expectAccessible } from "./expectAccessible";
import { filledCart } from "./filledCart";
import { keyboard, reach } from "./hands";

// Returning the promise makes vitest wait for the reset before a test fills its cart, so that a
// failure ordered in one test does not reach the next.
beforeEach(() => control({ reset: true }));

// The payment page speaks the language in which the order was placed.
const pay = (page: Page) => page.getByRole("main").getByRole("button", { name: /^Pay(er)? / });
/**
 * The search stays inside the dialog because the cart itself can have a button "Confirm my cart".
 * The words "Confirm my" also keep the plain "Confirm" of the allowances apart.
 */
const confirm = (page: Page) =>
  page.getByRole("dialog").getByRole("button", { name: /^Confirm my/ });
/**
 * Takes the first amount with its sign: "Pay €1,234.50" gives "€1,234.50". A null text, or one
 * without a euro amount, gives undefined.
 */
const amountIn = (text: string | null) => /€[\d,.]+/.exec(text ?? "")?.[0];

test("from the cart to the paid order, with the mouse", async () => {
  const { options } = await filledCart("employee", [
    { from: 2000, quantity: 2 },
    { from: 6000, quantity: 5 },
  ]);
  await visit(
    "/cart",
    async (page) => {
      // Two articles bring two such lists, and Playwright refuses to act on a locator that matches
      // more than one element.
      const quantity = page.getByRole("combobox", { name: /^Quantity/ }).first();
      const before = await pay(page).textContent();
      await quantity.selectOption("4");
      // The new total follows the choice with a delay, so the label is polled. Read at once,
      // `funded` below could still hold the total for the old quantity.
      await expect.poll(() => pay(page).textContent()).not.toBe(before);

      // Without allowances the whole cart is paid by card.
      const funded = await pay(page).textContent();
      await page.getByRole("switch", { name: "Allowances" }).click();
      // The label has to leave the funded amount before `due` is read, or the later comparisons
      // would be made with a sum that no longer holds.
      await expect.poll(() => pay(page).textContent()).not.toBe(funded);
      await expectAccessible(page);
      // The same amount must come back twice: in the confirm dialog and on the payment page.
      const due = amountIn(await pay(page).textContent());

      await pay(page).click();
      await confirm(page).waitFor();
      await expectAccessible(page);
      expect(amountIn(await confirm(page).textContent())).toBe(due);
      await confirm(page).click();

      // With no billing address saved yet, confirming leads to this form and not to the payment
      // page.
      await page.waitForURL("**/cart/address-form");
      await page.getByLabel("Billing address *", { exact: true }).fill("12 rue des Lilas");
      await page.getByLabel("Zip code").fill("69002");
      await page.getByLabel("City").fill("Lyon");
      await page.getByLabel("Country").selectOption("France");
      await expectAccessible(page);
      await page.getByRole("button", { name: "Save your changes" }).click();

      // The checkout goes on by itself now.
      await page.waitForURL("**/cart?proceed=true");
      await pay(page).click();
      await page.waitForURL("**/api/payment/*");
      // The first button of the payment page pays and the second one declines. The second is
      // pressed here, so that the way back to the cart is walked too.
      expect(amountIn(await page.getByRole("button").first().textContent())).toBe(due);
      await page.getByRole("button").nth(1).click();

      await page.getByRole("heading", { name: "Payment not validated" }).waitFor();
      await page.getByRole("link", { name: "Back to my cart" }).click();
      // The declined payment has left the cart as it was. The address is known by now, so the
      // dialog leads straight to the payment page.
      await pay(page).click();
      await confirm(page).click();
      await page.waitForURL("**/api/payment/*");
      await page.getByRole("button").first().click();
      await page.getByRole("heading", { name: "Payment validated" }).waitFor();
      // Going back after paying must not bring the old cart to life, so the cart is then loaded
      // anew and has to be empty. Building the address from page.url() keeps the origin of the
      // running server.
      await page.goBack();
      await page.goto(new URL("/cart", page.url()).href);
      await page.getByRole("heading", { name: "Your cart is empty..." }).waitFor();
    },
    { ...options, viewport: { width: 1440, height: 900 } },
  );
});

test("from the cart to the paid order on a phone's width, with the keyboard alone", async () => {
  const { options } = await filledCart("employee", [
    { from: 2000, quantity: 1 },
    { from: 6000, quantity: 4 },
  ]);
  await visit(
    "/cart",
    async (page) => {
      const { press, write, choose } = keyboard(page);
      const removals = page.getByRole("button", { name: /^Remove / });
      const dialog = page.getByRole("dialog");
      await press(removals.first());
      // One of the two articles is gone once a single removal button is left. Waiting for that
      // keeps the steps on the allowances from running into the removal.
      await expect.poll(() => removals.count()).toBe(1);

      await press(page.getByRole("button", { name: "Manage allowances" }));
      await press(dialog.getByRole("button", { name: /^Edit used allowances/ }));
      await page.getByRole("heading", { name: "Used allowances" }).waitFor();
      await expectAccessible(page);
      // all() does not wait; it lists what is there at that moment. The heading awaited above
      // makes sure the switches are on the page, otherwise the loop could run over an empty list.
      for (const one of await dialog.getByRole("switch").all()) {
        await reach(page, one);
        await page.keyboard.press("Space");
      }
      await press(dialog.getByRole("button", { name: "Confirm", exact: true }));
      // The "(0" in the label shows that no allowance is in use any more. From then on there is
      // something to pay by card, which `pay` needs in order to find its button.
      await page.getByRole("button", { name: /^Edit used allowances \(0/ }).waitFor();
      await page.keyboard.press("Escape");

      await press(pay(page));
      await press(confirm(page));
      await page.waitForURL("**/cart/address-form");
      await write(page.getByLabel("Billing address *", { exact: true }), "12 rue des Lilas");
      await write(page.getByLabel("Zip code"), "69002");
      await write(page.getByLabel("City"), "Lyon");
      await choose(page.getByLabel("Country"), "Belg");
      // The value of the select is a code, not the visible name, so typing "Belg" has to end in
      // "BE".
      expect(await page.getByLabel("Country").inputValue()).toBe("BE");
      await press(page.getByRole("button", { name: "Save your changes" }));

      await page.waitForURL("**/cart?proceed=true");
      await press(pay(page));
      await page.waitForURL("**/api/payment/*");
      // The same locator serves on both pages: the button of the payment page also lies in main
      // and begins with "Pay" or "Payer".
      await press(pay(page));
      await page.getByRole("heading", { name: "Payment validated" }).waitFor();
      await expectAccessible(page);
    },
    { ...options, viewport: { width: 390, height: 844 } },
  );
});

test("a checkout that is refused says why, sends one request, and can be tried again", async () => {
  const { options, ask, cartId } = await filledCart("admin", [{ from: 6000, quantity: 1 }]);
  // With the allowances off, a sum is left for the card. Otherwise the button could read "Confirm
  // my cart", which `pay` does not match.
  await ask("mutation ($cartId: ID!) { cartSubventionsDisable(cartId: $cartId) { cart { id } } }", {
    cartId,
  });
  await visit(
    "/cart",
    async (page) => {
      let sent = 0;
      // Counts checkouts by the text of the request's body. The listener has to stand before the
      // first confirmation, and the question mark covers requests without a body, whose postData()
      // is null.
      page.on("request", (request) => {
        if (request.postData()?.includes("mutation CartCheckout")) sent += 1;
      });
      // The dialog is opened once and stays open through the refusals; the loop presses only the
      // button inside it.
      await pay(page).click();
      const refusals = [
        ["stripe/amount-too-small", "The minimum payment is €0.50"],
        ["company/wallet-not-provisionned", "please contact your administrator"],
        ["cart/subvention-expired", "because your benefit has expired"],
        ["cart/subvention-total-budget-exceeded", "discounts that are no longer available"],
        ["payment-limit/ceiling-reached", "You exceed the payment limit per 24 hours"],
        ["cart/already-paid", "This order has already been paid"],
        ["something/else", "An error occurred during this purchase"],
      ];
      for (const [code, text = ""] of refusals) {
        // The failure is ordered anew for each round. It is used up by one checkout, which is why
        // the very last confirmation of this test goes through without a reset.
        await control({ fail: { operation: "CartCheckout", code } });
        // Two quick presses must send a single request. The count after the loop proves it: seven
        // rows make 7 requests, while a second one per round would make 14.
        await confirm(page).dblclick();
        await page.getByText(text).first().waitFor();
        // A null aria-busy means the button is free again. Without this wait the next round could
        // press while the last checkout still runs, and its own refusal would not be asked for.
        await expect.poll(() => confirm(page).getAttribute("aria-busy")).toBe(null);
      }
      expect(sent).toBe(refusals.length);

      await control({ fail: { operation: "CartCheckout", network: true } });
      await confirm(page).click();
      // A broken connection is recognised here by the count, which goes from 7 to 8. Once the
      // button is free again, the same dialog can carry the order through.
      await expect.poll(() => sent).toBe(refusals.length + 1);
      await expect.poll(() => confirm(page).getAttribute("aria-busy")).toBe(null);
      await confirm(page).click();
      await page.waitForURL("**/api/payment/*");
    },
    options,
  );
});

test("a cart that two allowances pay is ordered at the first press", async () => {
  const { options, ask } = await filledCart("admin", [
    { from: 2000, quantity: 9, category: "Livres et presse" },
  ]);
  const { viewer } = await ask<{
    viewer: { activeCart: { subventionsPagination: { edges: { selectedAmount: number }[] } } };
  }>("{ viewer { activeCart { subventionsPagination { edges { selectedAmount } } } } }");
  const { edges: allowances } = viewer.activeCart.subventionsPagination;
  // Secures the premise before the browser opens: exactly two allowances must contribute. Amounts
  // of 1500, 300 and 0 would pass, since the zero is filtered out.
  expect(allowances.filter(({ selectedAmount }) => selectedAmount > 0)).toHaveLength(2);
  await visit(
    "/cart",
    async (page) => {
      // Nothing is left for the card, so the button says "Confirm my cart" instead of naming a
      // sum, and the dialog leads to the validated order without the payment page.
      await page.getByRole("main").getByRole("button", { name: "Confirm my cart" }).click();
      await confirm(page).click();
      await page.getByRole("heading", { name: "Payment validated" }).waitFor();
    },
    options,
  );
});

test("a cart that another device changed is shown again before it is ordered or paid", async () => {
  const { options, ask, cartId } = await filledCart("admin", [{ from: 2000, quantity: 1 }]);
  // A second set of options for the same account plays the other device. Both work on one cart, so
  // what is changed there concerns the page opened below.
  const { options: onPhone } = await askingAs("admin");
  const quantity = (page: Page) => page.getByRole("combobox", { name: /^Quantity/ });
  // Covers both states of the cart: "Pay" with a sum while the card has to give something,
  // "Confirm my cart" when it does not.
  const goOn = (page: Page) =>
    page.getByRole("main").getByRole("button", { name: /^(Pay|Confirm my) / });
  const changeOnPhone = (to: string) =>
    visit(
      "/cart",
      async (phone) => {
        // The wait is set up before the choice is made, because a quick answer could otherwise
        // pass unseen. Awaiting it afterwards means the server has answered the change before the
        // visit ends.
        const saved = phone.waitForResponse((response) =>
          Boolean(response.request().postData()?.includes('"CartUpdateItemQuantity"')),
        );
        await quantity(phone).selectOption(to);
        await saved;
      },
      { ...onPhone, viewport: { width: 390, height: 844 } },
    );
  // A refusal has three visible parts: the notice, the dialog closing, and the cart showing the
  // quantity `now` that was chosen on the phone.
  const isRefused = async (page: Page, now: string) => {
    await confirm(page).click();
    await page.getByText("Your cart has changed in the meantime.").first().waitFor();
    await page.getByRole("dialog").waitFor({ state: "hidden" });
    await expect.poll(() => quantity(page).inputValue()).toBe(now);
  };

  await visit(
    "/cart",
    async (page) => {
      expect(await goOn(page).textContent()).toBe("Confirm my cart");
      await changeOnPhone("3");
      await comeBack(page);
      await expect.poll(() => quantity(page).inputValue()).toBe("3");
      await goOn(page).click();
      // This change comes while the dialog is already open. The page still stands at 3 and the
      // server at 6, so confirming must be refused rather than order an unseen quantity.
      await changeOnPhone("6");
      await isRefused(page, "6");

      await ask(
        "mutation ($cartId: ID!) { cartSubventionsDisable(cartId: $cartId) { cart { id } } }",
        { cartId },
      );
      // The allowances were switched off past the page, so it is loaded again to get the button
      // with a sum.
      await page.reload();
      await pay(page).click();
      await changeOnPhone("2");
      await isRefused(page, "2");
      // Read after the refusal, so that it is the amount for two pieces; the payment page must
      // then ask for the same.
      const due = amountIn(await pay(page).textContent());
      await pay(page).click();
      await confirm(page).click();
      await page.waitForURL("**/api/payment/*");
      expect(amountIn(await pay(page).textContent())).toBe(due);
    },
    options,
  );
});

test("an order waits for one's own last changes, and shows them first", async () => {
  const { options } = await filledCart("admin", [{ from: 2000, quantity: 1 }]);
  await visit(
    "/cart",
    async (page) => {
      const dialog = page.getByRole("dialog");
      const quantity = page.getByRole("combobox", { name: /^Quantity/ });
      const order = async () => {
        await page.getByRole("main").getByRole("button", { name: "Confirm my cart" }).click();
        await confirm(page).click();
      };
      // The order is given while the change is still held back, and only then is the change let
      // go. The checkout must wait for it, then close the dialog and show the notice instead of
      // ordering what was not yet seen.
      const isShownFirst = async (letGo: () => void) => {
        const notice = page.getByText("Your cart has changed in the meantime.").first();
        await order();
        // An earlier one goes away as the next try begins.
        await notice.waitFor({ state: "hidden" });
        letGo();
        await notice.waitFor();
        await dialog.waitFor({ state: "hidden" });
      };

      // Has to be in place before the choice, which sends the request. The returned function lets
      // it go.
      const changeQuantity = await holdRequest(page, "CartUpdateItemQuantity");
      await quantity.selectOption("2");
      // Leaves the cart by a link and not by a reload, which would drop the request that is still
      // held. Waiting until the list is detached makes sure that the cart is really built anew.
      await page.getByRole("link", { name: "Perks", exact: true }).click();
      await quantity.waitFor({ state: "detached" });
      await page.getByRole("link", { name: /^Cart, / }).click();
      // The held change has not reached the server, so the fresh cart still shows 1. After the
      // release it must show 2.
      expect(await quantity.inputValue()).toBe("1");
      await isShownFirst(changeQuantity);
      expect(await quantity.inputValue()).toBe("2");

      await page.getByRole("button", { name: "Manage allowances" }).click();
      await dialog.getByRole("button", { name: /^Edit used allowances/ }).click();
      await dialog.getByRole("switch", { name: "Cadeau de fin d’année" }).click();
      await page.keyboard.press("Escape");
      // Escape with an unsaved switch asks first. Going on keeps the dialog and the choice, so
      // that Confirm below still has something to send.
      await page.getByRole("button", { name: "Go on writing" }).click();
      const switchOff = await holdRequest(page, "cartDisableSingleSubvention");
      await dialog.getByRole("button", { name: "Confirm", exact: true }).click();
      // Closes the dialog while the request is held, which frees the cart's own button for the
      // next order.
      await page.keyboard.press("Escape");
      await isShownFirst(switchOff);

      // Another allowance pays it all, and the answer names no payment page.
      await changeAnswer(page, "CartCheckout", ({ cartCheckout }) => (cartCheckout.url = null));
      await order();
      await page.getByRole("heading", { name: "Payment validated" }).waitFor();
    },
    options,
  );
});

test("an order whose answer was lost is found again, also before the server knows it or a next cart", async () => {
  const { options, ask, cartId } = await filledCart("admin", [{ from: 500, quantity: 1 }]);
  await visit(
    // The checkout goes on by itself where something is to be paid; what is free is confirmed.
    "/cart?proceed=true",
    async (page) => {
      await page.getByRole("main").getByRole("button", { name: "Confirm my cart" }).click();
      // The three obstacles are set only now, because the button and the dialog need a cart to
      // show. The checkout's answer gets lost, the cart is then reported as gone, and the order is
      // at first not found; the page must still arrive at the validated order.
      await loseAnswer(page, "CartCheckout");
      await changeAnswer(page, "ViewerCart", ({ viewer }) => (viewer.activeCart = null));
      await control({ fail: { operation: "PaymentAcceptedPage", code: "order/not-found" } });
      await confirm(page).click();
      await page.getByRole("heading", { name: "Payment validated" }).waitFor();
      // The order can be asked for by the id of its cart. Its own id must stand in the address the
      // page ended on.
      const { order } = await ask<{ order: { id: string } }>(
        "query ($cartId: ID!) { order(orderId: $cartId) { id } }",
        { cartId },
      );
      expect(page.url()).toContain(order.id);
      await page.goto(new URL("/cart", page.url()).href);
      await page.getByRole("heading", { name: "Your cart is empty..." }).waitFor();
    },
    options,
  );
});

test("paying twice, in two tabs and after going back, makes one order", async () => {
  const { options, ask, cartId } = await filledCart("admin", [{ from: 6000, quantity: 1 }]);
  await ask("mutation ($cartId: ID!) { cartSubventionsDisable(cartId: $cartId) { cart { id } } }", {
    cartId,
  });
  const countOrders = async () => {
    const { viewer } = await ask<{ viewer: { orderPagination: { totalCount: number } } }>(
      "{ viewer { orderPagination { totalCount } } }",
    );
    return viewer.orderPagination.totalCount;
  };
  // The account may already have orders, so the final check compares with this number: 4 before
  // must be 5 after.
  const before = await countOrders();
  // Asking for the checkout directly gives the payment address itself, which two tabs can then
  // open.
  const { cartCheckout } = await ask<{ cartCheckout: { url: string } }>(
    "mutation ($cartId: ID!) { cartCheckout(cartId: $cartId) { url } }",
    { cartId },
  );
  const isPaid = (page: Page) => page.getByRole("heading", { name: "Payment validated" }).waitFor();
  await visit(
    cartCheckout.url,
    async (page) => {
      // A page of the same context shares its cookies, so the second tab is signed in like the
      // first.
      const other = await page.context().newPage();
      // Back before the server has heard of the payment.
      await other.goto(new URL(`/cart/checkout/${cartId}/success`, page.url()).href);
      await other.getByRole("heading", { name: "Your payment is being confirmed" }).waitFor();
      await expectAccessible(other);
      await other.goto(cartCheckout.url);
      // The payment is tried in three ways: a double press here, a press in the other tab whose
      // page was loaded before, and a new visit to the paid address. Each must end at the
      // validated payment.
      await pay(page).dblclick();
      await isPaid(page);
      await pay(other).click();
      await isPaid(other);
      await page.goto(cartCheckout.url);
      await isPaid(page);
      expect(await countOrders()).toBe(before + 1);
    },
    options,
  );
});

test("an article that sold out meanwhile blocks the payment until it is removed", async () => {
  const { options } = await filledCart("employee", [
    { from: 500, quantity: 1, isScarce: true },
    { from: 500, quantity: 1 },
  ]);
  // Another account puts the whole stock of the scarce article into its cart. Until sellOut runs
  // it is not ordered, so the first cart can still open its dialog.
  const other = await filledCart("admin", [{ from: 500, quantity: "all", isScarce: true }]);
  const sellOut = async () => {
    const { cartCheckout } = await other.ask<{ cartCheckout: { url: string } }>(
      "mutation ($cartId: ID!) { cartCheckout(cartId: $cartId) { url } }",
      { cartId: other.cartId },
    );
    // Without an address there is nothing to pay by card and the checkout has already ordered.
    // Otherwise the form of the payment page is sent directly, with no second browser.
    if (cartCheckout.url)
      await fetch(cartCheckout.url, {
        method: "POST",
        body: new URLSearchParams({ answer: "pay" }),
      });
  };

  await visit(
    "/cart",
    async (page) => {
      const goOn = page.getByRole("main").getByRole("button", { name: /^(Pay|Confirm) / });
      await goOn.click();
      // The dialog must be open before the stock is sold, so that it is the confirmation that
      // meets the missing article.
      await confirm(page).waitFor();
      await sellOut();
      await confirm(page).click();
      await confirm(page).waitFor({ state: "hidden" });
      await page.getByText("Item unavailable.").waitFor();
      expect(await goOn.isDisabled()).toBe(true);
      // Takes the last removal button that can be pressed. Removing that article is what must free
      // the payment and clear the alert.
      await page
        .getByRole("button", { name: /^Remove /, disabled: false })
        .last()
        .click();
      await expect.poll(() => goOn.isDisabled()).toBe(false);
      await expect.poll(() => page.getByRole("alert").count()).toBe(0);
    },
    options,
  );
});
