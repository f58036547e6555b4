/*
 * Puts a discount into words for the current language and shows them in a pill.
 */
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { DealPill } from "./DealPill";
import { discountText } from "./discountText";
import type { DiscountBadgeFragment } from "./DiscoverPage.generated";

interface DiscountBadgeProps {
  discount: DiscountBadgeFragment;
  className?: string;
}

export const DiscountBadge = ({ discount, className }: DiscountBadgeProps) => {
  // When the discount yields no text, nothing is drawn, which avoids an empty pill on the picture.
  const text = discountText(discount, useFormatMoney(), useTranslation().i18n.language);
  return text ? <DealPill className={className}>{text}</DealPill> : null;
};
