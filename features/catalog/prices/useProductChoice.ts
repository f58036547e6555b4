import { useRef, useState } from "react";
import type { CampaignAllowance } from "../campaign-page/campaignAllowance";
import type { OfferDateFieldHandle } from "./OfferDateField";
import type { OfferProductActionFragment, OfferProductVariantFragment } from "./Prices.generated";
import { purchaseOf } from "./purchase";
import { useDatedPrice } from "./useDatedPrice";

/** What the buyer has chosen of a product so far, and what it comes to. */
export const useProductChoice = (
  { product }: OfferProductActionFragment,
  variant: OfferProductVariantFragment,
  allowance: CampaignAllowance | undefined,
) => {
  const { dateRequired = false, timeRequired = false } = product.metadata ?? {};
  const [quantity, setQuantity] = useState(1);
  const [customAmount, setCustomAmount] = useState<number | null>(null);
  const [date, setDate] = useState<Date>();
  const dateField = useRef<OfferDateFieldHandle>(null);
  const dated = useDatedPrice(variant.id, dateRequired ? date : undefined);
  const purchase = purchaseOf({
    variant,
    discount: product.discount,
    allowance,
    customAmount,
    datedPrice: dated.price,
    quantity,
  });
  const hasDateIfNeeded = async () => !dateRequired || (await dateField.current?.validate());

  return {
    purchase,
    setQuantity,
    setCustomAmount,
    customAmount: variant.__typename === "ProductVariantPriceRange" ? customAmount : null,
    date,
    setDate,
    dateField,
    dateRequired,
    timeRequired,
    hasDateIfNeeded,
    dated,
    canBeAdded:
      purchase.quantity > 0 &&
      purchase.total !== null &&
      !purchase.isAllowanceUsedUp &&
      !dated.unavailable,
  };
};

export type ProductChoice = ReturnType<typeof useProductChoice>;
