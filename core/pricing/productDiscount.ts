import { isDiscountFlat, isDiscountPercentage } from "./typeguards";
import { applyPercentDiscount } from "../money/applyPercentDiscount";

/** A discount of the product itself, as the API names its kinds. */
export type ProductDiscount =
  | { __typename: "DiscountFlat"; amountOff: number }
  | { __typename: "DiscountPercentage"; percentOff: number };

/** The price of one article after the product's own discount. */
export const applyProductDiscount = (
  price: number,
  discount: ProductDiscount | null | undefined,
): number => {
  if (isDiscountFlat(discount)) return Math.max(price - discount.amountOff, 0);
  if (isDiscountPercentage(discount)) return applyPercentDiscount(price, discount.percentOff);
  return price;
};
