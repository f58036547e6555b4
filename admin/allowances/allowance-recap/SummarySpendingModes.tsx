/*
 * Shows how an allowance is given and where it can be spent. The type picks at most one of the
 * first four lines, and the fund and fixed-discount lines add the spending modes in brackets. Two
 * more lines about refunds follow when the allowance has those fields.
 */
import { useTranslation } from "react-i18next";
import { SubventionFunnelStep } from "../funnel-state/subventionFunnel";
import { SummaryListItem } from "./SummaryListItem";
import { SummarySection, type SummaryPartProps } from "./SummarySection";

/** How an allowance is given and spent. */
export const SummarySpendingModes = ({ subvention, onClose }: SummaryPartProps) => {
  const { t } = useTranslation("translation");
  const modeTexts = {
    APP: t("SubventionSummary.spendingModes.App"),
    REIMBURSEMENT: t("SubventionSummary.spendingModes.Refund"),
    REFUND: "",
  };
  // With APP and REIMBURSEMENT, this gives their two texts separated by a comma within one pair of
  // brackets.
  const modes = `(${(subvention.spendingModes ?? []).map((mode) => modeTexts[mode]).join(", ")})`;
  // The `in` test narrows to the variants that have the refund fields. For the others this is
  // undefined, and both refund lines below drop out.
  const refunds = "nbReimbursementRequestByUser" in subvention ? subvention : undefined;
  const requests = refunds?.nbReimbursementRequestByUser;
  // The checks on refunds are strict on purpose of their values: a limit of 0 requests is a number
  // and still gets its line, while null doesn't. Likewise, the line about custom percentages needs
  // an explicit false; null or a missing field says nothing.
  return (
    <SummarySection
      title={t("SubventionSummary.spendingModes.title")}
      subvention={subvention}
      step={SubventionFunnelStep.TYPE}
      onClose={onClose}
    >
      {subvention.type === "FUND" && (
        <SummaryListItem text={`${t("SubventionSummary.spendingModes.fund")} ${modes}`} />
      )}
      {subvention.type === "DISCOUNT_AMOUNT" && (
        <SummaryListItem text={`${t("SubventionSummary.spendingModes.discount")} ${modes}`} />
      )}
      {subvention.type === "DISCOUNT_PERCENTAGE" && (
        <SummaryListItem
          expandable={false}
          text={t("SubventionSummary.spendingModes.discountPercentage")}
        />
      )}
      {subvention.type === "FIXED_PRICE" && (
        <SummaryListItem
          expandable={false}
          text={t("SubventionSummary.spendingModes.fixedPrice")}
        />
      )}
      {typeof requests === "number" && (
        <SummaryListItem
          expandable={false}
          text={t("SummaryCategoriesBrands.numberOfReimbursements", { value: requests })}
        />
      )}
      {refunds?.canChooseCustomReimbursementPercentOfAmount === false && (
        <SummaryListItem
          expandable={false}
          text={t("SummaryCategoriesBrands.cannotChooseCustomReimbursementPercentOfAmount")}
        />
      )}
    </SummarySection>
  );
};
