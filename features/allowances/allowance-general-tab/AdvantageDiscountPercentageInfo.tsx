import { useTranslation } from "react-i18next";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { AdvantageDiscountPercentageInfoFragment } from "./AllowanceGeneralTab.generated";

const texts = "translation:AdvantageDiscountPercentageInfo";
const components = { funded: <strong /> };

interface AdvantageDiscountPercentageInfoProps {
  subvention: AdvantageDiscountPercentageInfoFragment;
  quantityTotal: number;
  quantityConsumed: number;
}

export const AdvantageDiscountPercentageInfo = ({
  subvention: { percentageDiscounted, maxAmountDiscountedPerArticle, productQuantity },
  quantityTotal,
  quantityConsumed,
}: AdvantageDiscountPercentageInfoProps) => {
  const { t } = useTranslation();
  return (
    <div className="flex gap-2">
      <KitIcon name="BadgePercentOutline" className="mt-0.5 shrink-0 text-primary-dark" />
      <Text type="note" as="div">
        <Translation
          i18nKey={`${texts}.percentageDiscounted`}
          values={{ discount: percentageDiscounted }}
          components={components}
        />
        {Boolean(maxAmountDiscountedPerArticle) && (
          <Translation
            i18nKey={`${texts}.maxAmountDiscountedPerArticle`}
            values={{ maxAmountDiscountedPerArticle }}
            components={components}
          />
        )}
        {Boolean(productQuantity) && (
          <p>
            <Translation
              i18nKey={`${texts}.discountPercentageQuantity`}
              count={Math.max(quantityTotal - quantityConsumed, 0)}
              values={{
                total: t("AdvantageDetail.fixedPrice.articlesRemaining", { count: quantityTotal }),
              }}
              components={components}
            />
          </p>
        )}
      </Text>
    </div>
  );
};
