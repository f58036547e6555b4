import type { Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { control, visit } from "./browser";
import { expectAccessible } from "./expectAccessible";
import { filledCart } from "./filledCart";

beforeEach(() => control({ reset: true }));

const pay = (page: Page) => page.getByRole("main").getByRole("button", { name: /^Pay / });
const confirm = (page: Page) =>
  page.getByRole("dialog").getByRole("button", { name: /^Confirm my/ });
const amountIn = (text: string | null) => /€[\d,.]+/.exec(text ?? "")?.[0];

test("from the cart to the paid order, with the mouse", async () => {
  const { options } = await filledCart("employee", [
    { from: 2000, quantity: 2 },
    { from: 6000, quantity: 5 },
  ]);
  await visit(
    "/cart",
    async (page) => {
      const quantity = page.getByRole("combobox", { name: /^Quantity/ }).first();
      const before = await pay(page).textContent();
      await quantity.selectOption("4");
      await expect.poll(() => pay(page).textContent()).not.toBe(before);

      // Without allowances the whole cart is paid by card.
      const funded = await pay(page).textContent();
      await page.getByRole("switch", { name: "Allowances" }).click();
      await expect.poll(() => pay(page).textContent()).not.toBe(funded);
      await expectAccessible(page);
      const due = amountIn(await pay(page).textContent());

      await pay(page).click();
      await confirm(page).waitFor();
      await expectAccessible(page);
      expect(amountIn(await confirm(page).textContent())).toBe(due);
      await confirm(page).click();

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
      expect(amountIn(await page.getByRole("button").first().textContent())).toBe(due);
      await page.getByRole("button").nth(1).click();

      await page.getByRole("heading", { name: "Payment not validated" }).waitFor();
      await page.getByRole("link", { name: "Back to my cart" }).click();
      await pay(page).click();
      await confirm(page).click();
      await page.waitForURL("**/api/payment/*");
      await page.getByRole("button").first().click();
      await page.getByRole("heading", { name: "Payment validated" }).waitFor();
      await page.goBack();
      await page.goto(new URL("/cart", page.url()).href);
      await page.getByRole("heading", { name: "Your cart is empty..." }).waitFor();
    },
    { ...options, viewport: { width: 1440, height: 900 } },
  );
});

/** Goes on with the Tab key until the focus is on something. */
const tabTo = async (page: Page, name: RegExp) => {
  for (let step = 0; step < 60; step += 1) {
    // oxlint-disable-next-line no-await-in-loop -- one key after the other
    await page.keyboard.press("Tab");
    // oxlint-disable-next-line no-await-in-loop
    const focused = await page.evaluate(() => {
      const { activeElement: it } = document;
      const label = it instanceof HTMLInputElement ? it.labels?.[0]?.textContent : undefined;
      return it?.getAttribute("aria-label") ?? label ?? it?.textContent ?? "";
    });
    if (name.test(focused)) return;
  }
  throw new Error(`Tab never reaches ${name}`);
};

test("from the cart to the paid order on a phone's width, with the keyboard alone", async () => {
  const { options } = await filledCart("employee", [
    { from: 2000, quantity: 1 },
    { from: 6000, quantity: 4 },
  ]);
  await visit(
    "/cart",
    async (page) => {
      const press = (key: string) => page.keyboard.press(key);
      await pay(page).waitFor();
      await tabTo(page, /^Remove /);
      await press("Enter");
      await expect.poll(() => page.getByRole("button", { name: /^Remove / }).count()).toBe(1);

      await tabTo(page, /^Manage allowances/);
      await press("Enter");
      await page.getByRole("dialog").waitFor();
      await tabTo(page, /^Edit used allowances/);
      await press("Enter");
      await page.getByRole("heading", { name: "Used allowances" }).waitFor();
      await expectAccessible(page);
      const switches = await page.getByRole("dialog").getByRole("switch").all();
      for (const one of switches) {
        // oxlint-disable-next-line no-await-in-loop
        await one.press("Space");
      }
      await tabTo(page, /^Confirm$/);
      await press("Enter");
      await page.getByRole("button", { name: /^Edit used allowances \(0/ }).waitFor();
      await press("Escape");

      await tabTo(page, /^Pay /);
      await press("Enter");
      await confirm(page).waitFor();
      await tabTo(page, /^Confirm my cart/);
      await press("Enter");
      await page.waitForURL("**/cart/address-form");
      await tabTo(page, /^Billing address/);
      await page.keyboard.type("12 rue des Lilas");
      await press("Tab");
      await page.keyboard.type("69002");
      await press("Tab");
      await page.keyboard.type("Lyon");
      await press("Tab");
      await page.keyboard.type("Belg");
      expect(await page.getByLabel("Country").inputValue()).toBe("BE");
      await tabTo(page, /^Save your changes/);
      await press("Enter");

      await page.waitForURL("**/cart?proceed=true");
      await pay(page).waitFor();
      await tabTo(page, /^Pay /);
      await press("Enter");
      await page.waitForURL("**/api/payment/*");
      await tabTo(page, /€/);
      await press("Enter");
      await page.getByRole("heading", { name: "Payment validated" }).waitFor();
      await expectAccessible(page);
    },
    { ...options, viewport: { width: 390, height: 844 } },
  );
});

test("a checkout that is refused says why, sends one request, and can be tried again", async () => {
  const { options, ask, cartId } = await filledCart("admin", [{ from: 6000, quantity: 1 }]);
  await ask("mutation ($cartId: ID!) { cartSubventionsDisable(cartId: $cartId) { cart { id } } }", {
    cartId,
  });
  await visit(
    "/cart",
    async (page) => {
      let sent = 0;
      page.on("request", (request) => {
        if (request.postData()?.includes("mutation CartCheckout")) sent += 1;
      });
      await pay(page).click();
      const refusals = [
        ["stripe/amount-too-small", "The minimum payment is €0.50"],
        ["company/wallet-not-provisionned", "please contact your administrator"],
        ["cart/subvention-expired", "because your benefit has expired"],
        ["cart/subvention-total-budget-exceeded", "discounts that are no longer available"],
        ["payment-limit/ceiling-reached", "You exceed the payment limit per 24 hours"],
        ["cart/already-paid", "This order has already been paid"],
        ["something/else", "An error occured during this purchase"],
      ];
      for (const [code, text = ""] of refusals) {
        /* oxlint-disable no-await-in-loop -- one after the other, as a person would */
        await control({ fail: { operation: "CartCheckout", code } });
        await confirm(page).dblclick();
        await page.getByText(text).first().waitFor();
        await expect.poll(() => confirm(page).getAttribute("aria-busy")).toBe(null);
        /* oxlint-enable no-await-in-loop */
      }
      expect(sent).toBe(refusals.length);

      await control({ fail: { operation: "CartCheckout", network: true } });
      await confirm(page).click();
      await expect.poll(() => sent).toBe(refusals.length + 1);
      await expect.poll(() => confirm(page).getAttribute("aria-busy")).toBe(null);
      await confirm(page).click();
      await page.waitForURL("**/api/payment/*");
    },
    options,
  );
});

test("an order whose answer was lost is found again, not placed twice", async () => {
  const { options, ask, cartId } = await filledCart("admin", [{ from: 500, quantity: 1 }]);
  await visit(
    "/cart",
    async (page) => {
      await page.getByRole("main").getByRole("button", { name: "Confirm my cart" }).click();
      await page.route("**/graphql*", async (route) => {
        if (!route.request().postData()?.includes("mutation CartCheckout")) return route.continue();
        await route.fetch();
        return route.abort("connectionreset");
      });
      await confirm(page).click();
      await page.getByRole("heading", { name: "Payment validated" }).waitFor();
      const { order } = await ask<{ order: { id: string } }>(
        "query ($cartId: ID!) { order(orderId: $cartId) { id } }",
        { cartId },
      );
      expect(page.url()).toContain(order.id);
    },
    options,
  );
});

test("an article that sold out meanwhile blocks the payment until it is removed", async () => {
  const { options } = await filledCart("employee", [
    { from: 500, quantity: 1, isScarce: true },
    { from: 500, quantity: 1 },
  ]);
  const other = await filledCart("admin", [{ from: 500, quantity: "all", isScarce: true }]);
  const { cartCheckout } = await other.ask<{ cartCheckout: { url: string } }>(
    "mutation ($cartId: ID!) { cartCheckout(cartId: $cartId) { url } }",
    { cartId: other.cartId },
  );
  if (cartCheckout.url)
    await fetch(cartCheckout.url, { method: "POST", body: new URLSearchParams({ answer: "pay" }) });

  await visit(
    "/cart",
    async (page) => {
      const goOn = page.getByRole("main").getByRole("button", { name: /^(Pay|Confirm) / });
      await page.getByText("Item unavailable.").waitFor();
      expect(await goOn.isDisabled()).toBe(true);
      await page
        .getByRole("button", { name: /^Remove /, disabled: false })
        .last()
        .click();
      await expect.poll(() => goOn.isDisabled()).toBe(false);
      expect(await page.getByRole("alert").count()).toBe(0);
    },
    options,
  );
});
