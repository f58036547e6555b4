import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";

interface AdvantageFixedPriceInfoProps {
  subvention: { priceValue: number; maxInitialOfferPrice: number | null };
  quantityTotal: number;
  quantityConsumed: number;
}

export const AdvantageFixedPriceInfo = ({
  subvention: { priceValue, maxInitialOfferPrice },
  quantityTotal,
  quantityConsumed,
}: AdvantageFixedPriceInfoProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "AdvantageDetail.fixedPrice" });
  const formatMoney = useFormatMoney();
  return (
    <div className="flex gap-2">
      <KitIcon name="BadgePercentOutline" className="mt-1 shrink-0 text-primary-dark" />
      <div>
        <Text className="whitespace-pre-line">
          <Translation
            i18nKey="translation:AdvantageDetail.fixedPrice.detailedDescription"
            values={{
              price: formatMoney(priceValue),
              maxArticlesText: t("maxArticles", { count: quantityTotal }),
              remainingText: t("remaining", {
                count: Math.max(quantityTotal - quantityConsumed, 0),
              }),
            }}
            components={{ 1: <strong /> }}
          />
        </Text>
        {Boolean(maxInitialOfferPrice) && (
          <Text semibold className="mt-1">
            {t("maxPriceLimit", { maxPrice: formatMoney(maxInitialOfferPrice ?? 0) })}
          </Text>
        )}
      </div>
    </div>
  );
};
