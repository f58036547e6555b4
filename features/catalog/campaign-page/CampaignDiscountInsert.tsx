import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { useFormatPercent } from "../../../core/money/useFormatPercent";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { CampaignAllowance } from "./campaignAllowance";
import { DiscountInsertGauge } from "./DiscountInsertGauge";

const gaugeOf = (usage: CampaignAllowance) => {
  if (usage.__typename === "DiscountPercentageSubventionUsageDetails")
    return {
      value: usage.amountRemaining ?? 0,
      total: usage.amountTotal ?? 0,
      consumed: usage.amountConsumed ?? 0,
    };
  const total = usage.quantityTotal ?? 0;
  const consumed = usage.quantityConsumed ?? 0;
  return { value: total - consumed, total, consumed };
};

/** What the company gives for this campaign, and how much of it is left. */
export const CampaignDiscountInsert = ({
  activeSubvention: usage,
}: {
  activeSubvention: CampaignAllowance;
}) => {
  const { t } = useTranslation("translation", { keyPrefix: "CampaignDiscountInsert" });
  const formatMoney = useFormatMoney();
  const formatPercent = useFormatPercent();
  const { company } = usage.subvention;
  const name = company.displayName || company.name;
  const isPercentage = usage.__typename === "DiscountPercentageSubventionUsageDetails";

  const [value, title, subtitle] = (() => {
    if (isPercentage) {
      const { percentageDiscounted, maxAmountDiscountedPerArticle } = usage.subvention;
      const hasLimits = (usage.quantityTotal ?? 0) > 0 || (maxAmountDiscountedPerArticle ?? 0) > 0;
      return [
        formatPercent(-percentageDiscounted),
        // Its asterisk leads to the line below.
        hasLimits ? "discountPercentage.title" : "title",
        hasLimits && t("discountPercentage.subtitle"),
      ];
    }
    if (usage.__typename === "FixedPriceSubventionUsageDetails")
      return [formatMoney(Math.round(usage.subvention.priceValue)), "fixedPrice.title"];
    return [formatMoney(Math.round(usage.subvention.amountDiscounted)), "title", t("subtitle")];
  })();
  const gauge = gaugeOf(usage);

  return (
    <section className="flex flex-wrap items-center gap-4 rounded-xl border border-primary-lighter bg-primary-lightest p-4 md:px-7 md:py-5">
      <div className="min-w-32 flex-1">
        <Text semibold className="wrap-anywhere">
          <Translation
            i18nKey={`CampaignDiscountInsert.${name ? title : "titleNoCompany"}`}
            values={{ name, value }}
            components={{ funded: <strong className="text-primary-dark" /> }}
          />
        </Text>
        {subtitle && (
          <Text type="note" className="mt-1 text-neutral-dark">
            {subtitle}
          </Text>
        )}
      </div>
      {/* Without a limit there is nothing to measure. */}
      {gauge.total > 0 && <DiscountInsertGauge {...gauge} isPercentage={isPercentage} />}
    </section>
  );
};
