/*
 * Shows a computed refund in place of an input: a button that starts the editing when onEdit is
 * given, else a plain output.
 */
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import type { BoundProps } from "../../../ui/forms/binding";
import { KitIcon } from "../../../ui/icons/KitIcon";

interface ComputedRefundProps extends Partial<BoundProps> {
  /** In cents. */
  amount: number;
  /** Without it the amount stays as it is. */
  onEdit?: (() => void) | undefined;
}

const look =
  "group flex min-h-12 w-full items-center justify-center gap-2 rounded-full bg-primary-lightest px-4 font-semibold text-primary-dark";

/** The refund that follows from the expense. */
export const ComputedRefund = ({ amount, onEdit, id, ...props }: ComputedRefundProps) => {
  const text = useFormatMoney()(amount);
  // The only field props that reach the element, for it shows an amount and takes no typing.
  const described = { id, "aria-describedby": props["aria-describedby"] };
  if (!onEdit)
    return (
      <output {...described} className={look}>
        {text}
      </output>
    );
  // The name joins the field's label with the button's own text: for the id refundAmount it points
  // to refundAmount-label, then to refundAmount, so the amount is read out too.
  return (
    <button
      type="button"
      {...described}
      aria-labelledby={`${id}-label ${id}`}
      onClick={onEdit}
      className={look}
    >
      {text}
      {/* A finger doesn't hover. */}
      <KitIcon
        name="EditOutline"
        size={16}
        className="opacity-0 transition-opacity group-hover:opacity-100 group-focus-visible:opacity-100 [@media(hover:none)]:opacity-100"
      />
    </button>
  );
};
ComputedRefund.usesController = true as const;
