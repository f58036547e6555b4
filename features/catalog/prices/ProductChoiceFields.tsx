import { type ReactNode } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import { OfferQuantitySelect } from "../coupons/OfferQuantitySelect";
import { CustomVariant } from "./CustomVariant";
import { DatedPriceMessage } from "./DatedPriceMessage";
import { MultipleVariants } from "./MultipleVariants";
import type { OfferProductVariantFragment } from "./Prices.generated";
import type { ProductChoice } from "./useProductChoice";

// Brings a calendar, which few offers need.
const OfferDateField = patientLazy(() => import("./OfferDateField"));

interface ProductChoiceFieldsProps {
  choice: ProductChoice;
  variant: OfferProductVariantFragment;
  variants: readonly OfferProductVariantFragment[];
  onVariantChange: (id: string) => void;
  hasExpired: boolean;
  /** Stands beside the number of articles. */
  children: ReactNode;
}

/** Value, day and number of articles, as far as the product leaves a choice. */
export const ProductChoiceFields = ({
  choice,
  variant,
  variants,
  onVariantChange,
  hasExpired,
  children,
}: ProductChoiceFieldsProps) => {
  const { t } = useTranslation();
  const { purchase, dated } = choice;
  const fixed = variants.filter((other) => other.__typename === "ProductVariantPriceFixed");
  const limitNote = purchase.isLimitedByStock
    ? t("campaignDetails.offers.offer.product.quantity.maxQuantityReached", {
        count: purchase.maximum,
      })
    : undefined;

  return (
    <>
      {variants.length > 1 && variant.__typename === "ProductVariantPriceFixed" && (
        <MultipleVariants
          defaultVariant={variant}
          variants={fixed}
          onVariantChange={({ id }) => {
            choice.setQuantity(1);
            onVariantChange(id);
          }}
          hasExpired={hasExpired}
        />
      )}
      {variant.__typename === "ProductVariantPriceRange" && (
        <CustomVariant
          productVariant={variant}
          handleAmountChange={choice.setCustomAmount}
          isOutOfStock={purchase.quantity === 0}
          hasExpired={hasExpired}
        />
      )}
      {choice.dateRequired && (
        <OfferDateField
          ref={choice.dateField}
          onDateChange={choice.setDate}
          timeRequired={choice.timeRequired}
          // Not while its price is asked for: the keyboard would lose its place in the field.
          disabled={hasExpired}
        />
      )}
      <DatedPriceMessage {...dated} />
      <div className="flex flex-wrap items-center justify-between gap-x-4 gap-y-2">
        {(variant.__typename !== "ProductVariantPriceDynamic" || dated.price) && (
          <OfferQuantitySelect
            quantity={purchase.quantity}
            onQuantityChange={choice.setQuantity}
            max={purchase.maximum}
            disabled={hasExpired}
            incrementTooltip={limitNote}
          />
        )}
        {children}
      </div>
      {limitNote && (
        <Text type="caption" className="text-neutral-dark md:hidden">
          {limitNote}
        </Text>
      )}
    </>
  );
};
