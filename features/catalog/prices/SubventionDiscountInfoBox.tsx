import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Alert } from "../../../ui/feedback/Alert";
import { Translation } from "../../../ui/text/Translation";
import type { CampaignAllowance } from "../campaign-page/campaignAllowance";

const unitsLeft = ({ quantityTotal, quantityConsumed }: CampaignAllowance) =>
  Math.max((quantityTotal ?? 0) - (quantityConsumed ?? 0), 0);

/** Tells how the allowance lowers the price of this offer, and for how many articles. */
export const SubventionDiscountInfoBox = ({
  subventionEdge: usage,
}: {
  subventionEdge: CampaignAllowance;
}) => {
  const { t } = useTranslation();
  const formatMoney = useFormatMoney();
  const count = unitsLeft(usage);
  const articles = t("OfferInfos.article", { count });

  const text = () => {
    if (usage.__typename === "FixedPriceSubventionUsageDetails") {
      const price = formatMoney(usage.subvention.priceValue);
      return <Translation i18nKey="OfferInfos.fixedPrice" values={{ price, articles }} />;
    }
    if (usage.__typename === "DiscountAmountSubventionUsageDetails") {
      const discount = formatMoney(usage.subvention.amountDiscounted);
      const tickets = t("OfferInfos.ticket", { count });
      return <Translation i18nKey="OfferInfos.discountAmount" values={{ discount, tickets }} />;
    }
    const { percentageDiscounted: discount, maxAmountDiscountedPerArticle } = usage.subvention;
    if (!discount) return null;
    const amount = maxAmountDiscountedPerArticle && formatMoney(maxAmountDiscountedPerArticle);
    const limits = usage.quantityTotal
      ? amount
        ? "WithCombinedLimits"
        : "WithQuantityLimit"
      : amount
        ? "WithAmountLimit"
        : "NoLimits";
    return (
      <Translation
        i18nKey={`OfferInfos.discountPercentage${limits}`}
        values={{ discount, amount, articles }}
      />
    );
  };
  const content = text();
  return (
    content && (
      <Alert color="primary" icon="SparksOutline">
        {content}
      </Alert>
    )
  );
};
