import type { BrowserContextOptions, Page } from "playwright-core";
import { beforeEach, expect, test } from "vitest";
import { ask } from "./ask";
import { control, visit } from "./browser";
import { expectAccessible } from "./expectAccessible";
import { keyboard, mouse, touch, type Hands } from "./hands";
import { expectSavedPdf } from "./savedFile";

beforeEach(() => control({ reset: true }));

const centsIn = (text: string | null) =>
  Math.round(Number(/€([\d,]+(\.\d\d)?)/.exec(text ?? "")?.[1]?.replaceAll(",", "")) * 100);

/** What the order's invoice says was paid: its last amount. */
const invoicedCents = async (page: Page, id: string) => {
  const query = "query ($id: ID!) { order(orderId: $id) { invoice { file { url } } } }";
  const { order } = await ask(page, query, { id });
  const file = await (await page.request.get(order.invoice.file.url)).text();
  const texts = Array.from(file.matchAll(/<([\da-f]+)> Tj/g), ([, hex]) =>
    Buffer.from(hex!, "hex").toString("latin1"),
  );
  const paid = texts[texts.indexOf("Total payé") + 1] ?? "";
  return Number(paid.replace(/\D/g, ""));
};

const quantity = 7;
const desktop = { viewport: { width: 1440, height: 900 } };
const phone = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true };

test.each<[name: string, hands: (page: Page) => Hands, options: BrowserContextOptions]>([
  ["with the mouse", () => mouse, desktop],
  ["by touch on a phone", () => touch, phone],
  ["with the keyboard alone", keyboard, desktop],
])("from the sign-in to the saved voucher, %s", (_name, handsOn, options) =>
  visit(
    "/auth/login",
    async (page) => {
      const { press, write, choose } = handsOn(page);
      const main = page.getByRole("main");
      const dialog = page.getByRole("dialog");
      const amountOf = async (target = main.getByRole("button", { name: /^Pay €/ })) =>
        centsIn(await target.textContent());

      await write(page.getByLabel("Email address"), "employee@demo.example");
      await write(page.getByLabel("Password", { exact: true }), "Demo-2026!");
      await expectAccessible(page);
      await press(page.getByRole("button", { name: "Login", exact: true }));
      await page.waitForURL("**/home");

      if (options.isMobile) {
        await press(page.getByRole("link", { name: "Perks" }));
        // The page before has a search too.
        await page.getByRole("heading", { name: "Discover our deals" }).waitFor();
        await press(page.getByRole("button", { name: /^Search/ }).first());
      }
      await write(page.getByRole("combobox", { name: /^Search for a brand/ }), "halles fermieres");
      const suggestion = page.getByRole("grid").getByRole("row").first();
      await suggestion.waitFor();
      await expectAccessible(page);
      if (handsOn === keyboard) {
        await page.keyboard.press("ArrowDown");
        await page.keyboard.press("Enter");
      } else await press(suggestion);

      await page.getByRole("heading", { level: 1, name: "Halles Fermières" }).waitFor();
      const add = page.getByRole("article").getByRole("button", { name: /^Add to cart/ });
      const price = await amountOf(add);
      await expectAccessible(page);
      await press(add);
      await press(dialog.getByRole("link", { name: "Go to cart (1)" }));

      await choose(main.getByRole("combobox", { name: /^Quantity/ }), String(quantity));
      // So many are more than the allowance can pay.
      await main.getByRole("button", { name: /^Pay €/ }).waitFor();
      const total = price * quantity;
      const funds = main.getByText(/^€[\d.]+ funded out of/);
      const funded = await amountOf(funds);
      expect(centsIn((await funds.textContent())!.split("out of")[1]!)).toBe(total);
      const rows = await main.getByRole("definition").allTextContents();
      const fees = centsIn(rows.at(-2)!);
      const due = await amountOf();
      expect(funded).toBeGreaterThan(0);
      expect(due).toBe(total - funded + fees);
      await expectAccessible(page);

      await press(main.getByRole("button", { name: /^Pay €/ }));
      const confirm = dialog.getByRole("button", { name: /^Confirm my cart/ });
      expect(await amountOf(confirm)).toBe(due);
      expect(await amountOf(dialog.getByRole("listitem").first())).toBe(funded);
      await expectAccessible(page);
      await press(confirm);

      await write(main.getByLabel("Billing address *", { exact: true }), "12 rue des Lilas");
      await write(main.getByLabel("Zip code"), "69002");
      await write(main.getByLabel("City"), "Lyon");
      await choose(main.getByLabel("Country"), "France");
      await expectAccessible(page);
      await press(main.getByRole("button", { name: "Save your changes" }));

      await page.waitForURL("**/cart?proceed=true");
      expect(await amountOf()).toBe(due);
      await press(main.getByRole("button", { name: /^Pay €/ }));
      await page.waitForURL("**/api/payment/*");
      expect(await amountOf()).toBe(due);
      await expectAccessible(page);
      await press(main.getByRole("button", { name: /^Pay €/ }));

      await main.getByRole("heading", { name: "Payment validated" }).waitFor();
      await expectAccessible(page);
      const [, orderId] = /checkout\/([\w-]+)/.exec(page.url())!;
      expect(await invoicedCents(page, orderId!)).toBe(due);

      await press(main.getByRole("link", { name: "See my orders" }));
      const order = main.getByRole("article").first();
      await order.getByRole("heading", { name: `${quantity}x Shopping card of €50` }).waitFor();
      await press(order.getByRole("button", { name: "Download" }));
      const card = page
        .getByRole("menuitem", { name: "Card 1" })
        .or(dialog.getByRole("button", { name: "Card 1" }));
      await card.waitFor();
      await expectAccessible(page);
      await expectSavedPdf(page, () => press(card));
    },
    options,
  ),
);
