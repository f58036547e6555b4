import { Hono, type Context } from "hono";
import type { Backend } from "../backend";
import { ApiError } from "../errors";
import { checkCart, fingerprintOf } from "../shopping/checkout";
import { placeOrder } from "../shopping/orders";
import { noPaymentPage, paymentPage } from "../shopping/paymentPage";
import type { PaymentRecord } from "../shopping/records";
import { shopOf, type Shop } from "../shopping/shop";

const languageOf = (c: Context, payment?: PaymentRecord) => {
  const wanted = c.req.query("lang");
  if (wanted === "fr" || wanted === "en") return wanted;
  return payment?.language ?? (c.req.header("accept-language")?.startsWith("en") ? "en" : "fr");
};

/** The stand-in for the payment provider's page: it works without scripts, and takes no card. */
export const payment = (backend: Backend) => {
  /** The cart, if it is still the one that the person agreed to pay. */
  const agreedCart = (shop: Shop, { cartId, agreed }: PaymentRecord) => {
    const cart = shop.db.carts.get(cartId);
    if (!cart) return undefined;
    try {
      const priced = checkCart(shop, cart);
      return fingerprintOf(priced) === agreed ? { cart, priced } : undefined;
    } catch (error) {
      if (error instanceof ApiError) return undefined;
      throw error;
    }
  };

  const answer = (c: Context, isSent: boolean, choice?: unknown) => {
    const shop = shopOf(backend);
    const found = shop.db.payments.get(c.req.param("id"));
    const language = languageOf(c, found);
    if (!found) return c.html(noPaymentPage("unknown", language, ""), 404);

    const result = (name: "cancel" | "success") =>
      c.redirect(`${found.origin}/cart/checkout/${found.cartId}/${name}`, 303);
    // Paid already, here or in another tab: there is one order, and nothing more to pay.
    if (shop.db.orders.get(found.cartId)) return result("success");
    if (isSent && choice === "refuse") return result("cancel");
    const agreed = agreedCart(shop, found);
    if (!agreed) return c.html(noPaymentPage("changed", language, found.origin), 409);
    if (!isSent || choice !== "pay") return c.html(paymentPage(found, agreed.priced, language));
    placeOrder(shop, agreed.cart);
    return result("success");
  };

  return new Hono()
    .use(async (c, next) => {
      await next();
      const { origin = "" } = backend.db.payments.get(c.req.path.split("/").at(-1)) ?? {};
      // Browsers let a form lead back to the phone app by its scheme alone.
      const back = origin.replace(/^(?!http)(\w+:).*/, "$1");
      c.header(
        "Content-Security-Policy",
        `default-src 'none'; style-src 'unsafe-inline'; form-action 'self' ${back}; base-uri 'none'; frame-ancestors 'none'`,
      );
      c.header("Cache-Control", "no-store");
      c.header("Referrer-Policy", "no-referrer");
    })
    .get("/:id", (c) => answer(c, false))
    .post("/:id", async (c) => answer(c, true, (await c.req.parseBody()).answer));
};
