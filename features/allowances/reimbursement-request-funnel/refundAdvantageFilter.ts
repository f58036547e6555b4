import type { UserSubventionArgsFilter } from "../../../core/graphql/types.generated";

/** The allowances that pay expenses back now. */
export const refundAdvantageFilter: UserSubventionArgsFilter = {
  spendingMode: "REIMBURSEMENT",
  state: { in: ["PUBLISHED"] },
};
