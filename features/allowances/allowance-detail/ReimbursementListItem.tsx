/*
 * Lays out one reimbursement request as a row: its description, three labelled facts, a status tag
 * and an arrow. ReimbursementWords draws the description and reimbursementStatusTag turns the
 * status into the tag's colour and label. The row has two layouts chosen by CSS alone: below the
 * lg breakpoint the facts, the date and the arrow are hidden, and the total moves above the tag.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { reimbursementStatusTag } from "../reimbursement-proofs/reimbursementStatusTag";
import type { ReimbursementListItemFragment } from "./AllowanceDetail.generated";
import { ReimbursementWords } from "./ReimbursementWords";

interface FactProps {
  label: string;
  /**
   * Styles the value and leaves the label below it as it is.
   */
  className?: string;
  children: ReactNode;
}

/**
 * The fixed width, which may not shrink, keeps the facts of successive rows aligned in columns.
 */
const Fact = ({ label, className, children }: FactProps) => (
  <div className="w-30 shrink-0 max-lg:hidden">
    <Text className={cn("tabular-nums", className)}>{children}</Text>
    <Text type="note" className="text-neutral-medium">
      {label}
    </Text>
  </div>
);

/** A request among all of the employee's. */
export const ReimbursementListItem = ({
  reimbursement,
}: {
  reimbursement: ReimbursementListItemFragment;
}) => {
  const { t } = useTranslation();
  const formatMoney = useFormatMoney();
  const { invoiceDate, totalAmount, status } = reimbursement;
  const { color, label } = reimbursementStatusTag(t, status, false);
  // The company may have accepted less than was asked for.
  const isAccepted = status === "APPROVED" || status.startsWith("PAY_OUT_");
  // The total stands in the markup twice, once per layout, so a change to it belongs in both
  // places. A missing invoice date leaves its value empty but keeps the label, which holds the
  // column. In the last fact, acceptance changes just the label: the figure is reimbursementAmount
  // either way.
  return (
    <div className="flex items-center gap-3 py-4 lg:gap-6">
      <ReimbursementWords reimbursement={reimbursement} dateClassName="max-lg:hidden" />
      <Fact label={t("ReimbursementListItem.invoiceDate")}>
        {invoiceDate && formatDate(invoiceDate, "L")}
      </Fact>
      <Fact label={t("ReimbursementListItem.totalAmount")} className="font-bold">
        {formatMoney(totalAmount)}
      </Fact>
      <Fact
        label={t(`ReimbursementListItem.${isAccepted ? "acceptedAmount" : "reimbursementAmount"}`)}
        className="font-bold text-primary-dark"
      >
        {formatMoney(reimbursement.reimbursementAmount)}
      </Fact>
      <div className="flex shrink-0 flex-col items-end gap-1 lg:w-40 lg:items-start">
        <Text type="heading-4" as="p" bold className="tabular-nums lg:hidden">
          {formatMoney(totalAmount)}
        </Text>
        <Tag color={color}>{label}</Tag>
      </div>
      <KitIcon
        name="ChevronRightOutline"
        size={24}
        className="shrink-0 text-neutral-medium max-lg:hidden"
      />
    </div>
  );
};
