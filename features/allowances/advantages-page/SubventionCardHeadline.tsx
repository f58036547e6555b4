import { useTranslation } from "react-i18next";
import type { SubventionCard } from "./subventionCard";
import type { SubventionCardDisplay } from "./useUserSubventionCardDisplay";

interface SubventionCardHeadlineProps {
  subvention: SubventionCard;
  display: SubventionCardDisplay;
  isShort: boolean;
}

/** What is left of an allowance, in money or in articles. */
export const SubventionCardHeadline = ({
  subvention: { type },
  display: { quantityRemaining, amountRemaining },
  isShort,
}: SubventionCardHeadlineProps) => {
  const { t } = useTranslation("subvention", { keyPrefix: "components.userSubventionCard" });
  const end = isShort ? "Short" : "";
  if (type === "FUND") return t(`fundRemainingAmount${end}`, { count: amountRemaining });
  if (type === "DISCOUNT_PERCENTAGE")
    return t(`discountPercentageRemainingAmount${end}`, { count: amountRemaining });
  return t(`discountRemainingCount${end}`, { count: quantityRemaining });
};
