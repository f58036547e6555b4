import { useId } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { NumberInput } from "../../../ui/forms/inputs/NumberInput";
import { Text } from "../../../ui/text/Text";
import type { CustomVariantFragment } from "./Prices.generated";

interface CustomVariantProps {
  productVariant: CustomVariantFragment;
  /** In cents; null without an amount. */
  handleAmountChange: (amount: number | null) => void;
  isOutOfStock: boolean;
  hasExpired: boolean;
}

/** Takes the value of a gift card that the buyer chooses, in whole units of its currency. */
export const CustomVariant = ({
  productVariant: { priceMin, priceMax, priceCurrency },
  handleAmountChange,
  isOutOfStock,
  hasExpired,
}: CustomVariantProps) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "campaignDetails.offers.offer.product",
  });
  const formatMoney = useFormatMoney();
  const id = useId();
  const minValue = formatMoney(priceMin, priceCurrency);
  const take = (value: number | null) => handleAmountChange(value && value * 100);

  return (
    <div>
      <label htmlFor={id} className="block text-body font-semibold">
        {t("select.valueBeforeDiscount")}
      </label>
      <Text id={`${id}-edges`} type="caption" className="mb-1.5 text-neutral-medium">
        {t("custom.priceEdges", { minValue, maxValue: formatMoney(priceMax, priceCurrency) })}
      </Text>
      <NumberInput
        id={id}
        aria-describedby={`${id}-edges`}
        placeholder={t("custom.placeholder", { minValue: priceMin / 100 })}
        min={priceMin / 100}
        max={priceMax / 100}
        currency={priceCurrency}
        noControls
        noWheelControl
        disabled={isOutOfStock || hasExpired}
        onValueChange={take}
        onBlur={({ target }) => take(target.value ? Number.parseInt(target.value, 10) : null)}
      />
    </div>
  );
};
