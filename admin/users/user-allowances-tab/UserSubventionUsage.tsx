import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { Text } from "../../../ui/text/Text";
import {
  SubventionConsumptionCalculator as consumptionOf,
  type UserSubvention,
} from "./SubventionConsumptionCalculator";
import { usageTexts } from "./usageTexts";

const muted = "text-neutral-medium";

/** How much of an allowance is left to its holder, and how it works. */
export const UserSubventionUsage = ({ subvention }: { subvention: UserSubvention }) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.sections.subventions.usage",
  });
  const { type, state } = subvention;
  const isInactive = state !== "PUBLISHED";
  const usage = consumptionOf(subvention);
  const { remaining, total } = usageTexts(type, usage);
  const pieces = usage.discountPercentageTotalQuantity ?? 0;

  const note = () => {
    if (type === "DISCOUNT_AMOUNT")
      return t("discountAmountAmountPerUnit", { amount: usage.discountAmountPerUnit });
    if (type === "FIXED_PRICE") return t("fixedPriceNote", { amount: usage.fixedPricePriceValue });
    if (type !== "DISCOUNT_PERCENTAGE") return null;
    const percentage = t("discountPercentageDiscounted", {
      count: usage.discountPercentageDiscounted,
    });
    const left = usage.discountPercentageQuantityRemaining;
    return pieces > 0
      ? `${percentage}${t("discountPercentageRemainingQuantity", { count: left })}`
      : percentage;
  };

  return (
    <div className="flex w-full flex-col gap-1.5 text-right sm:w-56">
      <Text semibold className="tabular-nums">
        <span className={isInactive ? muted : "text-primary-dark"}>
          {t(remaining.key, { count: remaining.count })}
        </span>
        {"\u00A0"}
        <span className={isInactive ? muted : "text-neutral-darkest"}>
          {t(total.key, { count: total.count })}
        </span>
      </Text>
      <ProgressBar value={usage.consumptionProgress} isDisabled={isInactive} />
      {type !== "FUND" && (
        <Text
          type="note"
          semibold
          className={cn(isInactive && type !== "FIXED_PRICE" ? muted : "text-primary-dark")}
        >
          {note()}
        </Text>
      )}
    </div>
  );
};
