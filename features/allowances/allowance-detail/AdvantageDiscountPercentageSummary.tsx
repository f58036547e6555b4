/*
 * Describes a percentage allowance in up to three lines: the discount, the cap per article and the
 * articles left. The last two depend on their own value being set, so an allowance without limits
 * shows the discount alone. Any other kind of node renders nothing.
 */
import { useFormatPercent } from "../../../core/money/useFormatPercent";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { AdvantageSummaryProps } from "./advantageSummary";

/**
 * The prefix before the colon names the i18next namespace, so the keys built from it are full
 * paths.
 */
const texts = "translation:AdvantageDetail.discount";

/** What an allowance in percent takes off the price, and up to where. */
export const AdvantageDiscountPercentageSummary = ({
  edge,
}: Pick<AdvantageSummaryProps, "edge">) => {
  const formatPercent = useFormatPercent();
  const { node, quantityTotal, quantityConsumed } = edge;
  if (node.__typename !== "SubventionDiscountPercentage") return null;
  // A cap of null or 0 drops its line.
  const { percentageDiscounted, maxAmountDiscountedPerArticle: most } = node;
  // The percentage is negated so that it reads as a reduction. With a total of 10 and 4 used the
  // count is 6; with 12 used it stops at 0.
  return (
    <div className="flex flex-col gap-1">
      <Text as="div">
        <Translation
          i18nKey={`${texts}.percentageDiscounted`}
          components={{
            discount: <Tag color="success">{formatPercent(-percentageDiscounted)}</Tag>,
          }}
        />
      </Text>
      {Boolean(most) && (
        <Text className="text-neutral-dark">
          <Translation
            i18nKey={`${texts}.maxAmountDiscountedPerArticle`}
            values={{ maxAmountDiscountedPerArticle: most }}
          />
        </Text>
      )}
      {Boolean(quantityTotal) && (
        <Text>
          <Translation
            i18nKey={`${texts}.discountPercentageQuantity`}
            count={Math.max((quantityTotal ?? 0) - (quantityConsumed ?? 0), 0)}
            values={{ totalQuantity: quantityTotal }}
            components={{ funded: <strong className="text-primary-dark" /> }}
          />
        </Text>
      )}
    </div>
  );
};
