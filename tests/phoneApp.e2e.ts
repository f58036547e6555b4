/*
 * Takes one person through the phone application, with `openPhoneApp` playing the phone: signing
 * in, leaving the payment page once, paying the second time, signing out. `calls` and `outside`
 * are arrays that the played phone goes on filling, which is why they are polled. The payment
 * itself happens in a second visit made by `payAt`, and the address it returns is handed to the
 * application as an opened link.
 */
import { expect, test } from "vitest";
import { visit } from "./browser";
import { comeBack } from "./comeBack";
import { filledCart } from "./filledCart";
import { openPhoneApp, site } from "./phoneApp";

const phone = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true };

/** Pays in the phone's own browser; gives the address that leads back to the application. */
const payAt = async (address: string) => {
  let back = "";
  await visit(
    address,
    async (page) => {
      // The wait is set up before the tap, so that a quick redirect isn't missed. The address is
      // read from the `location` header, whether or not the browser can follow it.
      const answer = page.waitForResponse((response) => response.status() === 303);
      await page.getByRole("button", { name: /^Pay/ }).tap();
      back = (await (await answer).headerValue("location")) ?? "";
    },
    phone,
  );
  return back;
};

test("in the phone app: somebody signs in, comes back unpaid and paid from the payment page, and signs out", async () => {
  const { ask } = await filledCart("employee", [{ from: 6000, quantity: 5 }]);
  const { viewer } = await ask<{ viewer: { id: string } }>("{ viewer { id } }");
  await ask(
    `mutation ($id: ID!, $address: AddressInput!) {
      userUpdate(userId: $id, input: { billingAddress: $address }) { user { id } }
    }`,
    {
      id: viewer.id,
      address: { address1: "12 rue des Lilas", zip: "69002", city: "Lyon", country: "FR" },
    },
  );
  await visit(
    "about:blank",
    async (page) => {
      const { calls, outside, openLink } = await openPhoneApp(page);
      const button = (name: string | RegExp) => page.getByRole("button", { name });
      await page.getByLabel("Email address").fill("employee@demo.example");
      await page.getByLabel("Password", { exact: true }).fill("Demo-2026!");
      await button("Login").tap();
      await page.waitForURL("**/home");
      await expect.poll(() => calls).toContain("PushNotifications.register");

      // A link of a mail, through the website.
      await openLink(`${site}/redirect?to=${encodeURIComponent(`${site}/cart`)}`);
      await button(/^Pay €/).tap();
      const confirm = page.getByRole("dialog").getByRole("button", { name: /^Confirm my cart/ });
      await confirm.tap();
      await expect.poll(() => outside.length).toBe(1);
      await comeBack(page);
      await button("Close").tap();
      await confirm.waitFor({ state: "detached" });

      await button(/^Pay €/).tap();
      await confirm.tap();
      await expect.poll(() => outside.length).toBe(2);
      // Index 0 is the payment page that was left unpaid; index 1 belongs to the second
      // confirmation.
      await openLink(await payAt(outside[1]!));
      await comeBack(page);
      await page.getByRole("heading", { name: "Payment validated" }).waitFor();

      await page.getByRole("link", { name: "Perks" }).tap();
      await page.getByRole("link", { name: "Cart, 0 items" }).waitFor();

      await page.getByRole("link", { name: "You", exact: true }).tap();
      // Emptied in place, because the phone keeps pushing to this same array. What is found
      // afterwards was called after this point.
      calls.length = 0;
      await button("Logout").tap();
      await page.waitForURL("**/auth/login");
      expect(calls).toContain("PushNotifications.unregister");
    },
    phone,
  );
});
