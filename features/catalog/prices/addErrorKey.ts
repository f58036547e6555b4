import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";

const keys: Record<string, string> = {
  "cart-item/exceed-subvention-quantity": "subventionQuantityExceeded",
  "cart-item/exceed-subvention-percentage-budget": "subventionQuantityExceeded",
  "cart-item/uninteresting-subvention-discount": "subventionDiscountUninteresting",
  "cart-item/exceed-max-initial-price": "initialOfferPriceToHigh",
  "cart-item/exceed-subvention-total-budget": "maxBudgetExceeded",
};

/** The text, among those of an offer, for a refusal that has to do with the allowance. */
export const addErrorKey = (error: unknown): string | undefined => {
  const codes = graphqlErrorsOf(error).map(({ extensions }) => extensions?.code ?? "");
  const known = codes.find((code) => Object.hasOwn(keys, code));
  return known && keys[known];
};
