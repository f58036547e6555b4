/*
 * Turns a paid cart into an order and takes an order back. Placing prices the cart once and stores
 * the result on the order as shares and bill; budgets, invoice and cancellation then work from
 * these stored values and not from a new price. Cancelling runs the same steps with the direction
 * reversed and adds a credit note. Delivery is not done here but handed to the shop's later.
 */
import { spend } from "../allowances/spend";
import type { FileRecord } from "../files/records";
import { parisDay } from "../parisDay";
import { deliver } from "./delivery";
import { drawBill } from "./documents";
import { priceCart, type PricedCart } from "./priceCart";
import type {
  AllowanceShare,
  CartRecord,
  CreditNoteRecord,
  InvoiceRecord,
  OrderRecord,
} from "./records";
import type { Shop } from "./shop";
import { moveStock } from "./stock";

/**
 * How long after placing the order its delivery is due, as passed to later.
 */
const deliveryTime = 4000;

/** What each allowance pays of a cart. */
export const sharesOf = ({ lines, funds }: PricedCart): AllowanceShare[] => [
  ...lines.flatMap(({ item, discount }) =>
    item.discountSubventionId
      ? [{ subventionId: item.discountSubventionId, amount: discount, quantity: item.quantity }]
      : [],
  ),
  ...funds
    .filter(({ selected }) => selected > 0)
    .map(({ granted, selected }) => ({
      subventionId: granted.allowance.id,
      amount: selected,
      quantity: 0,
    })),
];

/** Uses what allowances and the company pay of an order, or gives it back. */
const settle = ({ db }: Shop, { userId, shares }: OrderRecord, direction: 1 | -1) => {
  // Takes the amounts kept on the order, so that giving back with -1 returns just what 1 has used,
  // even if the allowance has changed since.
  for (const share of shares) spend(db, userId, share, direction);
};

const keepBill = (
  shop: Shop,
  order: OrderRecord,
  type: "CREDIT_NOTE_PDF" | "INVOICE_PDF",
): Pick<CreditNoteRecord | InvoiceRecord, "createdAt" | "fileId" | "id" | "identifier"> => {
  const { db, now, uploads } = shop;
  const createdAt = now().toISOString();
  const isNote = type === "CREDIT_NOTE_PDF";
  // The number is one more than the bills of that kind already attached to orders: after 41
  // invoices comes FA-, the year and 000042. The count goes on from one year to the next. A caller
  // must attach the bill to its order before another is numbered, or both get the same number.
  const count = isNote
    ? db.orders.all().reduce((sum, { creditNotes }) => sum + creditNotes.length, 0)
    : db.orders.where(({ invoice }) => invoice !== null).length;
  const identifier = `${isNote ? "AV" : "FA"}-${parisDay(createdAt).slice(0, 4)}-${String(count + 1).padStart(6, "0")}`;
  const file: FileRecord = uploads.keep(
    {
      id: `file-${identifier}`,
      originalName: `${identifier}.pdf`,
      mimetype: "application/pdf",
      type,
      createdAt,
      companyId: null,
      userId: order.userId,
    },
    drawBill({
      identifier,
      createdAt,
      customer: db.users.get(order.userId),
      cart: order.bill,
      cancels: isNote ? (order.invoice?.identifier ?? "") : undefined,
    }),
  );
  return { id: `bill-${identifier}`, identifier, createdAt, fileId: file.id };
};

/**
 * Makes a paid cart an order: takes the articles out of the stock and the allowances' shares out of
 * their budgets. A cart is ordered once, however often it is asked for.
 */
export const placeOrder = (shop: Shop, cart: CartRecord): OrderRecord => {
  const { db, now, later } = shop;
  // The order has the cart's id, so a second call finds the first order and returns before stock
  // or budgets are touched again.
  const known = db.orders.get(cart.id);
  if (known) return known;

  const createdAt = now().toISOString();
  // Must come before settle: pricing reads what is left of the allowances, and settle uses it up.
  const priced = priceCart(shop, cart);
  const order = db.orders.insert({
    __typename: "Order",
    id: cart.id,
    companyId: null,
    userId: cart.userId,
    status: "PROCESSING",
    createdAt,
    invoice: null,
    creditNotes: [],
    shares: sharesOf(priced),
    bill: { amounts: priced.amounts, lines: priced.lines },
  });
  settle(shop, order, 1);
  for (const { item } of priced.lines) {
    moveStock(shop, item, 1);
    // Copies price, offer and variant from the cart item, so the order item can be read without
    // the cart.
    db.orderItems.insert({
      __typename: "OrderItem",
      id: `order-${item.id}`,
      companyId: null,
      userId: item.userId,
      orderId: order.id,
      createdAt,
      status: "PROCESSING",
      quantity: item.quantity,
      amount: item.amount,
      discountAmount: item.discountAmount,
      currency: "EUR",
      comment: null,
      offer: item.variant.product.offer,
      variant: item.variant,
      metadata: item.metadata,
    });
  }
  // The order's own invoice is still null while keepBill counts, so it isn't counted as an earlier
  // one.
  order.invoice = { __typename: "Invoice", ...keepBill(shop, order, "INVOICE_PDF") };
  // A shop may pass a later that does nothing, as the seed does to deliver by its own steps.
  later(deliveryTime, () => deliver(shop, order));
  return order;
};

/** Takes an order back: articles, budgets and money return to where they came from. */
export const cancelOrder = (shop: Shop, order: OrderRecord): void => {
  // Without this, a second cancellation would return stock and budgets twice.
  if (order.status === "CANCELED" || order.status === "REFUNDED_FULL") return;
  // An order still in PROCESSING is canceled; one in another status, such as DELIVERED_PARTIAL,
  // counts as refunded in full.
  const status = order.status === "PROCESSING" ? "CANCELED" : "REFUNDED_FULL";
  settle(shop, order, -1);
  for (const item of shop.db.orderItems.where(({ orderId }) => orderId === order.id)) {
    moveStock(shop, item, -1);
    item.status = status;
  }
  order.status = status;
  // The note is numbered before it is pushed, so it doesn't count itself.
  order.creditNotes.push({ __typename: "CreditNote", ...keepBill(shop, order, "CREDIT_NOTE_PDF") });
};
