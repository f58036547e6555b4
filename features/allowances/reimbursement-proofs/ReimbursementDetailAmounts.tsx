import { percentOf } from "../../../core/money/percentOf";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { ReimbursementDetailAmount } from "./ReimbursementDetailAmount";

interface ReimbursementDetailAmountsProps {
  /** In cents, as all amounts here. */
  totalAmount: number;
  setTotalAmount?: (amount: number) => void;
  reimbursementAmount: number;
  setReimbursementAmount?: (amount: number) => void;
  /** What the person had indicated, when the amounts have been corrected since. */
  asked?: { total: number; reimbursement: number };
  /** What the person still has on the allowance. */
  availableAmount?: number;
  reimbursementPercentOfAmount?: number | null | undefined;
}

/** What was spent, and what is paid back of it. */
export const ReimbursementDetailAmounts = ({
  totalAmount,
  setTotalAmount,
  reimbursementAmount,
  setReimbursementAmount,
  asked = { total: totalAmount, reimbursement: reimbursementAmount },
  availableAmount,
  reimbursementPercentOfAmount: percent,
}: ReimbursementDetailAmountsProps) => (
  <div className="relative grid grid-cols-2 border-y border-neutral-lighter">
    <ReimbursementDetailAmount
      type="total"
      amount={totalAmount}
      askedAmount={asked.total}
      onEdit={setTotalAmount}
      className="border-r border-neutral-lighter py-4 pr-6"
    />
    <ReimbursementDetailAmount
      type="reimbursement"
      amount={reimbursementAmount}
      askedAmount={asked.reimbursement}
      onEdit={setReimbursementAmount}
      availableAmount={availableAmount}
      {...(typeof percent === "number" && {
        reimbursementPercentOfAmount: percent,
        maxAmount: percentOf(totalAmount, percent),
      })}
      className="py-4 pl-6"
      amountClassName="text-primary-dark"
    />
    <span className="absolute top-1/2 left-1/2 -translate-1/2 rounded-full bg-white text-neutral-medium">
      <KitIcon name="ChevronRightOutline" size={24} />
    </span>
  </div>
);
