import { effectiveInventoryQuantity } from "../../core/pricing/quantityLimits";
import { priceOn } from "../catalog/dynamicPrice";
import type { ProductVariantRecord } from "../catalog/records";
import { parisDay } from "../parisDay";
import type { Shop } from "./shop";

type Stock = Pick<Shop, "db" | "now">;

/** Dated tickets have a stock for each day. */
const keyOf = (variant: ProductVariantRecord, date: string | null | undefined) =>
  variant.__typename === "ProductVariantPriceDynamic"
    ? `${variant.id} ${date && parisDay(date)}`
    : variant.id;

/** How many can still be sold. */
export const stockLeft = (
  { db, now }: Stock,
  variant: ProductVariantRecord,
  date?: string | null,
): number => {
  const isDated = variant.__typename === "ProductVariantPriceDynamic" && date != null;
  const price = isDated ? priceOn(variant, new Date(date), now()) : undefined;
  if (price === null) return 0;
  const initial = effectiveInventoryQuantity((price ?? variant).inventoryQuantity);
  const left = Math.max(initial - (db.sales.get(keyOf(variant, date))?.quantity ?? 0), 0);
  // The API reads 11 as unlimited, so the eleventh waits until another one is sold.
  return left === 11 ? 10 : left;
};

/** As the API tells it: always a number. */
export const toInventoryQuantity = (left: number): number => (Number.isFinite(left) ? left : -1);

/** Takes articles out of the stock, or puts them back with a negative quantity. */
export const moveStock = (
  { db }: Stock,
  { variant, metadata, quantity }: Sold,
  direction: 1 | -1,
): void => {
  const id = keyOf(variant, metadata.date);
  const sales = db.sales.get(id) ?? db.sales.insert({ __typename: "Sales", id, quantity: 0 });
  sales.quantity += direction * quantity;
};

interface Sold {
  variant: ProductVariantRecord;
  metadata: { date?: string | null };
  quantity: number;
}
