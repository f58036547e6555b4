/*
 * Shows how many articles can still be bought at the allowance's fixed price, as a count, a bar
 * and a sentence holding the price. The quantities come from the edge and the price from its node;
 * nodes of another kind render nothing. The ended flag greys the texts and disables the bar
 * without changing the numbers.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { percentLeft, type AdvantageSummaryProps } from "./advantageSummary";

/**
 * Children are optional because the translation below is given an empty PriceTag and puts the
 * formatted price inside it.
 */
const PriceTag = ({ children }: { children?: ReactNode }) => (
  <Tag color="primary" className="min-h-7 text-body">
    {children}
  </Tag>
);

/** How many articles are left at the allowance's own price. */
export const AdvantageFixedPriceSummary = ({ edge, ended }: AdvantageSummaryProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "AdvantageDetail.fixedPrice" });
  const formatMoney = useFormatMoney();
  const { node, quantityTotal, quantityConsumed } = edge;
  if (node.__typename !== "SubventionFixedPrice") return null;
  const total = quantityTotal ?? 0;
  // Never negative: 5 articles with 2 used leave 3, and 5 with 6 used leave 0.
  const left = Math.max(total - (quantityConsumed ?? 0), 0);
  // Exactly one article left has its own text without a count; 0 goes through the counted text
  // like the larger numbers.
  return (
    <>
      <Text type="heading-1" as="p">
        <span className={ended ? "text-neutral-medium" : "text-primary-dark"}>
          {left === 1 ? t("oneArticleRemaining") : t("articlesRemaining", { count: left })}
        </span>{" "}
        <span className="text-[0.6em] font-semibold">{t("outOf", { total })}</span>
      </Text>
      <ProgressBar
        variant="thick"
        value={percentLeft(quantityConsumed, total)}
        isDisabled={ended}
      />
      <Text as="div" className={cn(ended && "text-neutral-medium")}>
        <Translation
          i18nKey="translation:AdvantageDetail.fixedPrice.eligibleArticles"
          values={{ price: formatMoney(node.priceValue) }}
          components={{ 1: <PriceTag /> }}
        />
      </Text>
    </>
  );
};
