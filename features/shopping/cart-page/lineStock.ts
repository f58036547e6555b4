import { effectiveInventoryQuantity } from "../../../core/pricing/quantityLimits";
import type { CartLineItemFragment } from "./CartLineItem.generated";

export type CartLine = CartLineItemFragment;

/** What the server told of the dated tickets' stocks, by line. */
export type DatedStocks = Readonly<Record<string, number | undefined>>;

export interface LineStock {
  /** How many can be bought; infinite without a limit, undefined until it is known. */
  stock: number | undefined;
  isOutOfStock: boolean;
  /** Some are left, but fewer than the cart holds. */
  isExceeded: boolean;
}

/** Tickets priced by the day have a stock for each day, which the cart's answer doesn't hold. */
export const hasDatedStock = ({ productVariant, metadata }: CartLine): boolean =>
  productVariant.__typename === "ProductVariantPriceDynamic" && Boolean(metadata?.date);

const stockOf = (line: CartLine, datedStocks: DatedStocks): number | undefined => {
  if (hasDatedStock(line)) {
    const stock = datedStocks[line.id];
    return stock === undefined ? undefined : effectiveInventoryQuantity(stock);
  }
  // Without its day, such a ticket can't be bought.
  if (line.productVariant.__typename === "ProductVariantPriceDynamic") return 0;
  return effectiveInventoryQuantity(line.productVariant.inventoryQuantity ?? 0);
};

const sharesStock = (one: CartLine, other: CartLine) =>
  one.productVariant.id === other.productVariant.id &&
  one.metadata?.date?.getTime() === other.metadata?.date?.getTime();

export const readLineStock = (
  line: CartLine,
  lines: readonly CartLine[],
  datedStocks: DatedStocks,
): LineStock => {
  const stock = stockOf(line, datedStocks);
  const wanted = lines
    .filter((other) => sharesStock(line, other))
    .reduce((sum, { quantity }) => sum + quantity, 0);
  return {
    stock,
    isOutOfStock: stock === 0,
    isExceeded: stock !== undefined && stock > 0 && wanted > stock,
  };
};
