import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Select } from "../../../ui/forms/inputs/select/Select";
import type { MultipleVariantsFragment } from "./Prices.generated";

interface MultipleVariantsProps {
  defaultVariant: MultipleVariantsFragment;
  variants: readonly MultipleVariantsFragment[];
  onVariantChange: (variant: MultipleVariantsFragment) => void;
  hasExpired: boolean;
}

/** Chooses the value of a gift card that comes in several. */
export const MultipleVariants = ({
  defaultVariant,
  variants,
  onVariantChange,
  hasExpired,
}: MultipleVariantsProps) => {
  const { t } = useTranslation();
  const formatMoney = useFormatMoney();
  const options = variants.map(({ id, priceValue, priceCurrency }) => ({
    value: id,
    label: priceValue === null ? "–" : formatMoney(priceValue, priceCurrency),
  }));
  return (
    <Select
      label={t("campaignDetails.offers.offer.product.select.valueBeforeDiscount")}
      options={options}
      value={options.find(({ value }) => value === defaultVariant.id) ?? null}
      onChange={(option) => {
        const chosen = variants.find(({ id }) => id === option?.value);
        if (chosen) onVariantChange(chosen);
      }}
      disabled={hasExpired}
    />
  );
};
