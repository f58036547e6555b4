/*
 * Flattens an allowance into the strings and the one boolean that the funnel's events carry, with
 * an empty string where a value is missing.
 */
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { getReimbursementRefundType } from "./getReimbursementRefundType";

export interface BenefitEventProperties {
  benefit_taxation_type: "non-taxable" | "taxable";
  benefit_format_type: string;
  benefit_refund_type: string;
  benefit_refunds_number: boolean;
  benefit_spending_type: string;
}

export const taxationType = (subvention: { isCustom: boolean } | undefined) =>
  subvention?.isCustom ? "taxable" : "non-taxable";

/** What the funnel's events tell of an allowance. */
export const benefitProperties = (subvention: SubventionFragment): BenefitEventProperties => {
  // An allowance without this key has no refund options: it reports an empty refund type and
  // `false`. The number itself isn't told, only whether one other than 0 is set.
  const refunds = "nbReimbursementRequestByUser" in subvention ? subvention : undefined;
  return {
    benefit_taxation_type: taxationType(subvention),
    benefit_format_type: subvention.type ?? "",
    benefit_refund_type: (refunds && getReimbursementRefundType(refunds)) ?? "",
    benefit_refunds_number: Boolean(refunds?.nbReimbursementRequestByUser),
    benefit_spending_type: subvention.spendingModes?.join(", ") ?? "",
  };
};
