import { Translation } from "../../../ui/text/Translation";
import type { SubventionCard } from "./subventionCard";
import type { SubventionCardDisplay } from "./useUserSubventionCardDisplay";

const texts = "subvention:components.userSubventionCard";

interface SubventionCardTermsProps {
  subvention: SubventionCard;
  display: SubventionCardDisplay;
}

/** How an allowance lowers prices. A fund has nothing to tell here. */
export const SubventionCardTerms = ({ subvention, display }: SubventionCardTermsProps) => {
  const { quantityRemaining, amountConsumed, hasQuantity, isActive, priceValue } = display;
  if (priceValue !== undefined)
    return (
      <Translation
        i18nKey={`${texts}.discountFixedPriceAmount`}
        count={quantityRemaining}
        values={{ amount: priceValue }}
        components={{ 1: <strong className={isActive ? "text-primary-dark" : ""} /> }}
      />
    );
  if (subvention.type === "DISCOUNT_AMOUNT")
    return <Translation i18nKey={`${texts}.discountAmount`} values={{ amount: amountConsumed }} />;
  if (subvention.__typename !== "SubventionDiscountPercentageDomain") return null;
  return (
    <Translation
      i18nKey={`${texts}.discountPercentageSubTextPercent${hasQuantity ? "AndQuantity" : "Only"}`}
      count={quantityRemaining}
      values={{ percentage: subvention.percentageDiscounted }}
      components={{ funded: <strong className="text-primary-dark" /> }}
    />
  );
};
