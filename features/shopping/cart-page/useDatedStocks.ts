import { useApolloClient } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { formatIsoDate } from "../../../core/dates/dates";
import { CartLineItemInventoryDocument } from "./CartLineItem.generated";
import { hasDatedStock, type CartLine, type DatedStocks } from "./lineStock";

/**
 * Reads how many tickets are left on the days in the cart, anew each time the cart has been. A
 * stock that can't be read stays unknown: the server checks it again before the payment.
 */
export const useDatedStocks = (lines: readonly CartLine[], isCartReady: boolean): DatedStocks => {
  const client = useApolloClient();
  const [stocks, setStocks] = useState<DatedStocks>({});
  const wanted = lines
    .filter(hasDatedStock)
    .map(({ id, productVariant, metadata }) =>
      [id, productVariant.id, formatIsoDate(metadata?.date)].join(" "),
    )
    .join();

  useEffect(() => {
    if (!wanted || !isCartReady) return undefined;
    let isCurrent = true;
    const read = async (line: string) => {
      const [id = "", productVariantId = "", day = ""] = line.split(" ");
      const { data } = await client.query({
        query: CartLineItemInventoryDocument,
        variables: { productVariantId, input: { date: new Date(day) } },
        fetchPolicy: "no-cache",
      });
      const stock = data?.productVariantGetDynamicPrice?.inventoryQuantity ?? 0;
      if (isCurrent) setStocks((known) => ({ ...known, [id]: stock }));
    };
    for (const line of wanted.split(",")) read(line).catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [client, wanted, isCartReady]);
  return stocks;
};
