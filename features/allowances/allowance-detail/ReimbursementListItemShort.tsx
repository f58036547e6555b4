import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Tag } from "../../../ui/controls/Tag";
import { subventionIconUrl } from "../../../ui/pictures/subventionIconUrl";
import { Text } from "../../../ui/text/Text";
import { reimbursementStatusTag } from "../reimbursement-proofs/reimbursementStatusTag";
import type { ReimbursementListItemShortFragment } from "./AllowanceDetail.generated";

/** A request among those of its allowance. */
export const ReimbursementListItemShort = ({
  reimbursement,
}: {
  reimbursement: ReimbursementListItemShortFragment;
}) => {
  const { t } = useTranslation();
  const formatMoney = useFormatMoney();
  const { subvention, customMerchant, createdAt, totalAmount, status } = reimbursement;
  const { color, label } = reimbursementStatusTag(t, status, false);
  return (
    <div className="flex items-center gap-3 py-4">
      <img
        src={subventionIconUrl(subvention)}
        alt="icon"
        className="size-9 shrink-0 object-contain"
      />
      <div className="min-w-0 flex-1">
        <Text type="heading-4" as="p" bold className="truncate">
          {customMerchant}
        </Text>
        <Text className="truncate">{subvention?.name}</Text>
        <Text type="note" className="text-neutral-medium">
          {t("ReimbursementListItem.createdAt", { date: formatDate(createdAt, "L") })}
        </Text>
      </div>
      <div className="flex shrink-0 flex-col items-end gap-1">
        <Text type="heading-4" as="p" bold className="tabular-nums">
          {formatMoney(totalAmount)}
        </Text>
        <Tag color={color}>{label}</Tag>
      </div>
    </div>
  );
};
