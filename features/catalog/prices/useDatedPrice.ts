import { useVariantDynamicPriceQuery } from "./Prices.generated";

/** Price and stock of a variant on the chosen day. An answer always belongs to that day. */
export const useDatedPrice = (productVariantId: string | undefined, date: Date | undefined) => {
  const { data, loading, error, refetch } = useVariantDynamicPriceQuery({
    variables: { productVariantId: productVariantId ?? "", input: { date: date ?? new Date(0) } },
    skip: !date || !productVariantId,
    fetchPolicy: "network-only",
  });
  const price = date && !loading && !error ? data?.productVariantGetDynamicPrice : undefined;
  return {
    price,
    loading: Boolean(date) && loading,
    failed: Boolean(date) && Boolean(error),
    /** Asked and answered: the day is closed, or sold out. */
    unavailable: price === null || price?.inventoryQuantity === 0,
    retry: refetch,
  };
};
