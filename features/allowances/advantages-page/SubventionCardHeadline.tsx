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
  // The plural follows the euros; what is written are the cents.
  const amount = { count: amountRemaining / 100, replace: { count: amountRemaining } };
  if (type === "FUND") return t(`fundRemainingAmount${end}`, amount);
  if (type === "DISCOUNT_PERCENTAGE") return t(`discountPercentageRemainingAmount${end}`, amount);
  return t(`discountRemainingCount${end}`, { count: quantityRemaining });
};
