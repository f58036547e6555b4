/*
 * Turns the kind and value of a discount into a short text on a coloured pill. The value's sign is
 * dropped first and a minus put back when formatting, so callers may pass either sign. Allowances
 * get lighter colours than the other kinds.
 */
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { useFormatPercent } from "../../../core/money/useFormatPercent";
import { cn } from "../../../ui/cn";

type DiscountTagType =
  | "percent"
  | "amount"
  | "reward"
  /** The two that an allowance gives. */
  | "discountPercent"
  | "discountAmount";

interface DiscountTagProps {
  type: DiscountTagType;
  valueOff?: number | null;
  currency?: string | null;
  reward?: string | null;
  quantity?: number | null;
}

/** A discount in a few characters: -12%, -€5, 2 desserts. */
export const DiscountTag = ({
  type,
  valueOff,
  currency,
  reward,
  quantity = 0,
}: DiscountTagProps) => {
  const formatMoney = useFormatMoney();
  const formatPercent = useFormatPercent();
  const off = Math.abs(valueOff ?? 0);
  const isAllowance = type === "discountPercent" || type === "discountAmount";

  const text = () => {
    // Comes before the zero check, as a reward needs no valueOff. A quantity of null or 0 leaves
    // the reward's name alone.
    if (type === "reward") return quantity && quantity > 0 ? `${quantity} ${reward}` : reward;
    if (off === 0) return "";
    // Rounding down keeps the tag from claiming more than the discount gives: 12.9 becomes -12. An
    // allowance's percentage keeps its decimals up to formatPercent.
    if (type === "percent") return formatPercent(-Math.floor(off));
    return type === "discountPercent" ? formatPercent(-off) : formatMoney(-off, currency);
  };

  return (
    <span
      className={cn(
        "inline-flex min-h-6 items-center rounded-full rounded-bl-none px-2.5 text-caption font-bold",
        isAllowance ? "bg-primary-lightest text-primary-dark" : "bg-primary text-on-primary",
      )}
    >
      {text()}
    </span>
  );
};
