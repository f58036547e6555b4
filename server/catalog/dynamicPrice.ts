import { parisDay } from "../parisDay";
import { createRandom, hashText } from "../random";
import type { ProductVariantRecord } from "./records";

const farthest = 5 * 366 * 24 * 60 * 60 * 1000;

interface DatedPrice {
  amount: number;
  discountAmount: number;
  inventoryQuantity: number | null;
}

/** Price and stock of a variant on a day, the same each time one asks; null when the day is closed. */
export const priceOn = (
  variant: ProductVariantRecord,
  date: Date,
  now: Date,
): DatedPrice | null => {
  const day = parisDay(date);
  if (day < parisDay(now) || date.getTime() > now.getTime() + farthest) return null;
  if (variant.__typename === "ProductVariantPriceRange") return null;
  if (variant.__typename === "ProductVariantPriceFixed")
    return {
      amount: variant.priceValue,
      discountAmount: 0,
      inventoryQuantity: variant.inventoryQuantity,
    };

  const random = createRandom(hashText(`${variant.id} ${day}`));
  if (random.next() < 0.1) return null;
  const isWeekend = [0, 6].includes(new Date(`${day}T12:00:00Z`).getUTCDay());
  const amount =
    Math.round((variant.priceValue * (isWeekend ? 1.25 : 1) * (1 + random.next() * 0.15)) / 50) *
    50;
  return {
    amount,
    // Never below the lowest price that the offer announces.
    discountAmount: Math.min(
      Math.round((amount * random.pick([0, 10, 15, 20])) / 100),
      Math.max(0, amount - variant.priceValue),
    ),
    inventoryQuantity: random.pick([-1, -1, 11, 40, 12, 4, 0]),
  };
};
