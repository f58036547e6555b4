import type { SubventionUpdateInput } from "../../../core/graphql/types.generated";
import type { SubventionTargetValues } from "./subventionTargetSchema";

/** What the target step saves. Texts about refunds stay as stored where no refund is offered. */
export const targetInput = (values: SubventionTargetValues): SubventionUpdateInput => {
  const { hasRefund, categoryId, subCategoriesIds, campaigns } = values;
  const isPartial = values.refundType === "partial";
  return {
    campaignIds: categoryId ? campaigns.map(({ value }) => value) : null,
    categoryIds: categoryId ? [categoryId, ...subCategoriesIds] : null,
    reimbursementOptions: hasRefund
      ? {
          reimbursementPercentOfAmount: isPartial
            ? (values.reimbursementPercentOfAmount ?? null)
            : null,
          canChooseCustomReimbursementPercentOfAmount: isPartial
            ? (values.canChooseCustomReimbursementPercentOfAmount ?? null)
            : null,
          nbReimbursementRequestByUser: values.nbReimbursementRequestByUser ?? null,
        }
      : null,
    ...(hasRefund && {
      detail: values.detail,
      reimbursementPolicy: values.reimbursementPolicy,
    }),
  };
};
