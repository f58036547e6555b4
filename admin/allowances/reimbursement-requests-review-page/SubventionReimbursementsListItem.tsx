/*
 * Draws one request as a button with the person, date, merchant, allowance, amount and status. It
 * keeps no selection of its own: it compares its id with the selected one and reports a press to
 * the parent, which passes the new selection back down.
 */
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { reimbursementStatusTag } from "../../../features/allowances/reimbursement-proofs/reimbursementStatusTag";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";
import type { AdminSubventionReimbursementFragment } from "./ReimbursementRequestsReviewPage.generated";

interface SubventionReimbursementsListItemProps {
  reimbursement: AdminSubventionReimbursementFragment;
  /**
   * Undefined until a request is chosen; no id equals it, so no row is marked then.
   */
  selectedReimbursementId: string | undefined;
  selectReimbursement: (id: string) => void;
}

export const SubventionReimbursementsListItem = ({
  reimbursement: { id, status, user, createdAt, customMerchant, subvention, reimbursementAmount },
  selectedReimbursementId,
  selectReimbursement,
}: SubventionReimbursementsListItemProps) => {
  const { t } = useTranslation("translation");
  const formatMoney = useFormatMoney();
  // One call gives both the colour and the wording of the tag, so the two stay in step with the
  // status.
  const { color, label } = reimbursementStatusTag(t, status, true);
  const isSelected = id === selectedReimbursementId;
  // The right border is there from the start and only changes colour on selection, so marking a
  // row doesn't shift its content. The text column may shrink below its natural width, which lets
  // a long name be cut off while the date and the tag keep their size. A request without an
  // allowance leaves that name blank.
  return (
    <button
      type="button"
      aria-pressed={isSelected}
      onClick={() => selectReimbursement(id)}
      className={cn(
        "flex w-full items-center gap-3 border-r-4 border-transparent py-3 pr-3 pl-4 text-left transition-colors hover:bg-neutral-lightest md:pl-6",
        isSelected && "border-primary bg-neutral-lightest",
      )}
    >
      <span className="min-w-0 flex-1">
        <span className="flex items-baseline gap-3">
          <span className="truncate text-body font-bold">
            {user.firstName} {user.lastName}
          </span>
          <span className="shrink-0 text-caption text-neutral-medium">
            {formatDate(createdAt, "L")}
          </span>
        </span>
        <span className="mt-0.5 flex flex-wrap gap-x-2 text-caption text-neutral-dark">
          <span className="wrap-anywhere">{customMerchant}</span>
          <span className="wrap-anywhere text-neutral-medium">{subvention?.name}</span>
          <span className="font-semibold text-primary-dark tabular-nums">
            {formatMoney(reimbursementAmount)}
          </span>
        </span>
      </span>
      <Tag color={color} className="shrink-0">
        {label}
      </Tag>
    </button>
  );
};
