import { formatIsoDate } from "../../../core/dates/dates";
import { useVariantDynamicPriceQuery } from "./Prices.generated";

/** Price and stock of a variant on the chosen day. An answer always belongs to that day. */
export const useDatedPrice = (productVariantId: string | undefined, date: Date | undefined) => {
  // The day as it is written: midnight overseas may still be the day before in Paris.
  const day = new Date(date ? formatIsoDate(date) : 0);
  const { data, loading, error, refetch } = useVariantDynamicPriceQuery({
    variables: { productVariantId: productVariantId ?? "", input: { date: day } },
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
