/*
 * Shows in the recap what an allowance pays for and how much of it is refunded. The candidate
 * lines are worked out first from the spending modes, and the falsy ones drop out when the list is
 * drawn. The refund percentage stands apart, in an alert below the section. With neither a line
 * nor a percentage, nothing is rendered.
 */
import { useTranslation } from "react-i18next";
import { Alert } from "../../../ui/feedback/Alert";
import { Translation } from "../../../ui/text/Translation";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { SubventionFunnelStep } from "../funnel-state/subventionFunnel";
import { SummaryListItem } from "./SummaryListItem";
import { SummarySection, type SummaryPartProps } from "./SummarySection";

const namesOf = (nodes: readonly { name: string }[]) => nodes.map(({ name }) => name).join(", ");

/** The chosen sub-categories; the category itself where none is chosen. */
const categoryTextOf = ({ nodes }: SubventionFragment["categories"]): string => {
  // The top category is the first node without a parent. Nodes Food, Lunch and Dinner, the last
  // two having a parent, give "Lunch, Dinner"; Food alone gives "Food". Without a top node the
  // text is empty and its line drops out.
  const top = nodes.find(({ parent }) => !parent);
  return top ? namesOf(nodes.filter(({ parent }) => parent)) || top.name : "";
};

/** What an allowance pays for. */
export const SummaryCategoriesBrands = ({ subvention, onClose }: SummaryPartProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SummaryCategoriesBrands" });
  const { t: titles } = useTranslation("translation");
  const { spendingModes, campaignPagination } = subvention;
  const isRefunded = spendingModes?.includes("REIMBURSEMENT");
  // The keys serve both as translation keys under the prefix above and as React keys, and their
  // order here is the order on screen.
  const lines = {
    categories: spendingModes?.includes("APP") && categoryTextOf(subvention.categories),
    campaigns: campaignPagination.totalCount > 0 && namesOf(campaignPagination.nodes),
    detail: isRefunded && subvention.detail,
    reimbursementPolicy: isRefunded && subvention.reimbursementPolicy,
  };
  // The `in` test narrows the type to the variants that carry the field. A percentage of 0 counts
  // as none in the checks below.
  const percent =
    isRefunded && "reimbursementPercentOfAmount" in subvention
      ? subvention.reimbursementPercentOfAmount
      : null;
  if (!percent && !Object.values(lines).some(Boolean)) return null;
  return (
    <>
      <SummarySection
        title={titles("SubventionSummary.spendingModes.categories.title")}
        subvention={subvention}
        step={SubventionFunnelStep.TARGET}
        onClose={onClose}
      >
        {Object.entries(lines).map(
          ([key, value]) => value && <SummaryListItem key={key} text={t(key, { value })} />,
        )}
      </SummarySection>
      {percent ? (
        <Alert color="primary">
          <Translation
            i18nKey="translation:SummaryCategoriesBrands.reimbursementPercentOfAmount"
            values={{ value: percent }}
          />
        </Alert>
      ) : null}
    </>
  );
};
