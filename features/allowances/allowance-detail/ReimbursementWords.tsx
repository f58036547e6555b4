/*
 * Draws the icon, merchant, allowance name and creation date that both kinds of request row share.
 */
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";
import type { ReimbursementListItemShortFragment } from "./AllowanceDetail.generated";
import { subventionIconUrl } from "./subventionIconUrl";

interface ReimbursementWordsProps {
  /**
   * Picks just the fields used here, so that requests from either list's fragment can be passed.
   */
  reimbursement: Pick<
    ReimbursementListItemShortFragment,
    "subvention" | "customMerchant" | "createdAt"
  >;
  /**
   * Lets a row hide the date where it has no room for it.
   */
  dateClassName?: string;
}

/** What a request in a list is about: where the money went, from which allowance, since when. */
export const ReimbursementWords = ({ reimbursement, dateClassName }: ReimbursementWordsProps) => {
  const { t } = useTranslation();
  const { subvention, customMerchant, createdAt } = reimbursement;
  // A fragment, because the icon and the text must be direct children of the caller's flex row.
  // The min-w-0 lets the text shrink below its natural width, without which long names would push
  // the row wider instead of being cut.
  return (
    <>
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
        <Text type="note" className={cn("text-neutral-medium", dateClassName)}>
          {t("ReimbursementListItem.createdAt", { date: formatDate(createdAt, "L") })}
        </Text>
      </div>
    </>
  );
};
