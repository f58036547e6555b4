import { useId, useState } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { LoneNumberInput } from "../../../ui/forms/inputs/LoneNumberInput";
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
  const [value, setValue] = useState<number | null>(null);

  return (
    <div>
      <label htmlFor={id} className="block text-body font-semibold">
        {t("select.valueBeforeDiscount")}
      </label>
      <Text id={`${id}-edges`} type="caption" className="mb-1.5 text-neutral-medium">
        {t("custom.priceEdges", { minValue, maxValue: formatMoney(priceMax, priceCurrency) })}
      </Text>
      <LoneNumberInput
        id={id}
        aria-describedby={`${id}-edges`}
        placeholder={t("custom.placeholder", { minValue: priceMin / 100 })}
        min={priceMin / 100}
        max={priceMax / 100}
        currency={priceCurrency}
        noControls
        disabled={isOutOfStock || hasExpired}
        value={value}
        onChange={(next) => {
          setValue(next);
          handleAmountChange(next && next * 100);
        }}
      />
    </div>
  );
};
