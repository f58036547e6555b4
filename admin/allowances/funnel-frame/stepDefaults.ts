import type { SubventionGranteeType } from "../../../core/graphql/types.generated";
import type { ProofFileKind } from "../../../features/targeting/audience/proofFileKind";
import { usersFilterToCohort } from "../../../features/targeting/audience/usersFilterToCohort";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { toCampaignOption } from "../category-pickers/toCampaignOption";
import { getReimbursementRefundType } from "../funnel-state/getReimbursementRefundType";

/** What the target step begins with: the allowance's own choices, else its scheme's texts. */
export const targetDefaults = (subvention: SubventionFragment | undefined) => {
  const categories = subvention?.categories.nodes ?? [];
  const schema = subvention?.subventionSchema;
  const refunds =
    subvention?.__typename === "SubventionDraft" || subvention?.__typename === "SubventionFund"
      ? subvention
      : undefined;
  return {
    campaigns: (subvention?.campaignPagination.nodes ?? []).map(toCampaignOption),
    detail: subvention?.detail ?? schema?.detail ?? "",
    reimbursementPolicy: subvention?.reimbursementPolicy ?? schema?.reimbursementPolicy ?? "",
    categoryId: categories.find(({ parent }) => !parent)?.id ?? "",
    subCategoriesIds: categories.filter(({ parent }) => parent).map(({ id }) => id),
    // All of an invoice, any number of times, leaves no option behind: only the text tells that it was chosen.
    refundType:
      refunds && (getReimbursementRefundType(refunds) ?? (refunds.detail ? "full" : undefined)),
    canChooseCustomReimbursementPercentOfAmount:
      refunds?.canChooseCustomReimbursementPercentOfAmount ?? undefined,
    nbReimbursementRequestByUser: refunds?.nbReimbursementRequestByUser ?? null,
    reimbursementPercentOfAmount: refunds?.reimbursementPercentOfAmount ?? null,
  };
};

const usersOnly: SubventionGranteeType[] = ["USER"];

/** What the grantees step begins with: the stored audience and kinds of grantees. */
export const granteesDefaults = (
  subvention: SubventionFragment | undefined,
  proofFileKinds: readonly ProofFileKind[] | null | undefined,
) => {
  const types = subvention?.granteesTypes ?? [];
  return {
    cohort: usersFilterToCohort(
      subvention?.cohort?.query,
      subvention?.cohort?.metadata?.selectionMode ?? "ALL",
      proofFileKinds,
    ),
    grantees: types.length ? types : usersOnly,
  };
};
