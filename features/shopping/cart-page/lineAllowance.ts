import { endOfDay } from "../../../core/dates/dates";
import { SubventionState } from "../../../core/graphql/types.generated";
import { applyPercentDiscount } from "../../../core/money/applyPercentDiscount";
import type { CartLine } from "./lineStock";

export type DiscountSubvention = Extract<
  NonNullable<CartLine["discountSubvention"]>,
  { state: SubventionState }
>;

export interface LineAllowance {
  discountSubvention: DiscountSubvention;
  /** Articles that it was given for and that are not bought yet. */
  remainingQuantity: number;
  isExpired: boolean;
}

/** The allowance that lowers a line's price. It is shown as valid until the end of its last day. */
export const readLineAllowance = (
  { discountSubvention }: Pick<CartLine, "discountSubvention">,
  now = new Date(),
): LineAllowance | undefined => {
  if (!discountSubvention || !("state" in discountSubvention)) return undefined;
  const { state, endsAt, viewerQuantityTotal, viewerQuantityConsumed } = discountSubvention;
  return {
    discountSubvention,
    remainingQuantity: Math.max((viewerQuantityTotal ?? 0) - (viewerQuantityConsumed ?? 0), 0),
    isExpired: state === SubventionState.Completed || (endsAt !== null && endOfDay(endsAt) < now),
  };
};

/** How many articles a line may hold. A fixed price has no quota here: the server has the last word. */
export const lineQuantityLimit = (stock: number, allowance: LineAllowance | undefined): number =>
  allowance &&
  allowance.discountSubvention.__typename !== "SubventionFixedPrice" &&
  (allowance.discountSubvention.viewerQuantityTotal ?? 0) > 0
    ? Math.min(stock, allowance.remainingQuantity)
    : stock;

/** Why a percentage could not be taken off in full, as the end of a text's key. */
export const percentageShortfall = ({
  amounts,
  discountSubvention,
}: Pick<CartLine, "amounts" | "discountSubvention">):
  | "maxAmountPerArticleExcess"
  | "budgetExcess"
  | undefined => {
  if (discountSubvention?.__typename !== "SubventionDiscountPercentage") return undefined;
  const { percentageDiscounted, maxAmountDiscountedPerArticle: cap } = discountSubvention;
  const price = amounts.amount - (amounts.discountAmount ?? 0);
  if (cap && price - applyPercentDiscount(price, percentageDiscounted) > cap)
    return "maxAmountPerArticleExcess";
  return amounts.subventionDiscountBudgetOverage ? "budgetExcess" : undefined;
};
