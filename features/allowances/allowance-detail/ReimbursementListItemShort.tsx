/*
 * Lays out a request as a compact row, with its description on the left and the total above a
 * status tag on the right. Unlike ReimbursementListItem it keeps one layout at every screen width
 * and leaves out the invoice date and the amount paid back.
 */
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import { reimbursementStatusTag } from "../reimbursement-proofs/reimbursementStatusTag";
import type { ReimbursementListItemShortFragment } from "./AllowanceDetail.generated";
import { ReimbursementWords } from "./ReimbursementWords";

/** A request among those of its allowance. */
export const ReimbursementListItemShort = ({
  reimbursement,
}: {
  reimbursement: ReimbursementListItemShortFragment;
}) => {
  const { t } = useTranslation();
  const formatMoney = useFormatMoney();
  const { totalAmount, status } = reimbursement;
  const { color, label } = reimbursementStatusTag(t, status, false);
  // No dateClassName is passed, so the creation date stays visible on narrow screens too.
  return (
    <div className="flex items-center gap-3 py-4">
      <ReimbursementWords reimbursement={reimbursement} />
      <div className="flex shrink-0 flex-col items-end gap-1">
        <Text type="heading-4" as="p" bold className="tabular-nums">
          {formatMoney(totalAmount)}
        </Text>
        <Tag color={color}>{label}</Tag>
      </div>
    </div>
  );
};
