import { applyProductDiscount } from "../../../core/pricing/productDiscount";
import { discountsOf } from "../../allowances/grants";
import { covers } from "../../allowances/scope";
import type { ProductVariantRecord } from "../../catalog/records";
import { shownOffer } from "../../catalog/visibility";
import type { UserRecord } from "../../people/records";
import type { Random } from "../../random";
import { activeCartOf } from "../carts";
import { deliver, deliverItem } from "../delivery";
import { cancelOrder, placeOrder } from "../orders";
import { priceCart } from "../priceCart";
import type { CartRecord, OrderRecord } from "../records";
import type { Shop } from "../shop";
import { stockLeft } from "../stock";

const day = 24 * 60 * 60 * 1000;

/** What was on sale at a moment, plentiful and affordable. */
const onSale = (shop: Shop, { companyId }: UserRecord): ProductVariantRecord[] => {
  const company = shop.db.companies.get(companyId) ?? null;
  return shop.db.productVariants.where(
    (variant) =>
      variant.__typename !== "ProductVariantPriceDynamic" &&
      ("priceMin" in variant || variant.priceValue <= 5000) &&
      !Number.isFinite(stockLeft(shop, variant)) &&
      shownOffer({ ...shop, company }, variant.product.offer.id) !== undefined,
  );
};

/** Buys one thing as the person would have: with an allowance where one helps. */
const addItem = (
  { db, now }: Shop,
  cart: CartRecord,
  user: UserRecord,
  variant: ProductVariantRecord,
  { index, quantity }: { index: number; quantity: number },
) => {
  const amount = "priceValue" in variant ? variant.priceValue : variant.priceMin * 2;
  const discount = discountsOf(db, user, now()).find(
    ({ allowance }) =>
      allowance.__typename !== "SubventionFixedPrice" &&
      covers(db, allowance, variant.product.offer),
  );
  db.cartItems.insert({
    __typename: "CartItem",
    id: `${cart.id}-${index}`,
    companyId: null,
    userId: user.id,
    cartId: cart.id,
    variant,
    // Within every quota.
    quantity: discount ? 1 : quantity,
    createdAt: now().toISOString(),
    amount,
    discountAmount: amount - applyProductDiscount(amount, variant.product.discount),
    metadata: {},
    discountSubventionId: discount?.allowance.id ?? null,
  });
};

/** A fund is used once and for a part, so that something is left to try. */
const spareFunds = (shop: Shop, cart: CartRecord) => {
  // Without one fund, the next would pay more: each is judged after those before it.
  for (const { granted } of priceCart(shop, cart).funds) {
    const { allowance, grant } = granted;
    const selected =
      priceCart(shop, cart).funds.find((fund) => fund.granted.allowance === allowance)?.selected ??
      0;
    if (grant.amountConsumed > 0 || selected > allowance.amountByGrantee * 0.4)
      cart.unusedFundIds.push(allowance.id);
  }
};

const notes = [
  "Il reste 12 € sur cette carte.",
  "Pour l’anniversaire de Léa.",
  "Une place déjà utilisée, l’autre est pour Karim.",
];

/** Lets an order come to one of the ends that orders come to; `turn` 0 is the latest. */
const finish = (shop: Shop, order: OrderRecord, turn: number) => {
  const { db } = shop;
  const items = db.orderItems.where(({ orderId }) => orderId === order.id);
  const [first] = items;
  if (!first || turn === 0) return;
  if (turn === 3) return cancelOrder(shop, order);
  if (turn === 1 && first.quantity > 1) {
    for (const item of items) deliverItem(shop, item, item === first ? 1 : item.quantity);
    order.status = "DELIVERED_PARTIAL";
    return;
  }
  deliver(shop, order);
  if (turn === 7) cancelOrder(shop, order);
  if (turn % 4 === 2) first.comment = notes[turn % notes.length] ?? null;
  const articles = db.productArticles.where(({ orderItemId }) => orderItemId === first.id);
  const used = turn % 5 === 4 ? articles : turn % 5 === 0 ? articles.slice(0, 1) : [];
  for (const article of used) article.archivedAt = shop.now().toISOString();
};

/** Orders of the past, made by the rules of new ones, so that stock and budgets tell the truth. */
export const seedOrders = (
  { db, uploads }: Pick<Shop, "db" | "uploads">,
  user: UserRecord,
  daysAgo: number[],
  now: Date,
  random: Random,
): void => {
  for (const [index, days] of daysAgo.toSorted((a, b) => b - a).entries()) {
    const turn = daysAgo.length - 1 - index;
    const moment = new Date(now.getTime() - days * day);
    const shop: Shop = { db, uploads, now: () => moment, later: () => {} };
    const cart = activeCartOf(shop, user.id);
    const variants = onSale(shop, user);
    const count = random.pick([1, 1, 1, 2, 2, 3]);
    for (let item = 0; item < count; item += 1)
      addItem(shop, cart, user, random.pick(variants), {
        index: item,
        quantity: turn === 1 ? 3 : random.between(1, 3),
      });
    spareFunds(shop, cart);
    finish(shop, placeOrder(shop, cart), turn);
  }
};
