interface Typed {
  __typename?: string | undefined;
}

/** Tells whether a value is there and of one GraphQL type. */
const guard =
  <Name extends string>(name: Name) =>
  <Value extends Typed>(
    value: Value | null | undefined,
  ): value is Extract<Value, { __typename: Name }> =>
    value?.__typename === name;

export const isDiscountFlat = guard("DiscountFlat");
export const isDiscountPercentage = guard("DiscountPercentage");
export const isSubventionDiscountPercentage = guard("SubventionDiscountPercentage");
export const isSubventionDiscountAmount = guard("SubventionDiscountAmount");
export const isSubventionFund = guard("SubventionFund");
export const isSubventionFixedPrice = guard("SubventionFixedPrice");
