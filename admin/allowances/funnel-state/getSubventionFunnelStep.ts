/*
 * Finds where to go on by testing the stored answers from the latest step to the earliest; the
 * first one present decides.
 */
import type {
  SubventionGranteeType,
  SubventionSpendingMode,
  SubventionState,
} from "../../../core/graphql/types.generated";
import {
  getReimbursementRefundType,
  type ReimbursementOptions,
} from "./getReimbursementRefundType";
import { SubventionFunnelStep } from "./subventionFunnel";

interface Unfinished extends ReimbursementOptions {
  startsAt: Date | null;
  granteesTypes: SubventionGranteeType[] | null;
  spendingModes: SubventionSpendingMode[] | null;
  isCustom: boolean;
  subventionSchema: { id: string } | null;
}

/** The step at which to go on with an allowance. */
export const getSubventionFunnelStep = (
  subvention: Unfinished | null | undefined,
): SubventionFunnelStep => {
  if (!subvention) return SubventionFunnelStep.CREATION;
  if (subvention.startsAt) return SubventionFunnelStep.CONFIRMED;
  // An empty list is truthy and counts as an answer.
  if (subvention.granteesTypes) return SubventionFunnelStep.BUDGET;
  // Refund options belong to the target step, so they are tested before the spending modes, which
  // only prove that a format was chosen. A full refund without a limit of requests gives undefined
  // and ends at TARGET; `reachableStep` makes up for that with the text.
  if (getReimbursementRefundType(subvention)) return SubventionFunnelStep.GRANTEES;
  if (subvention.spendingModes?.length) return SubventionFunnelStep.TARGET;
  return subvention.isCustom || subvention.subventionSchema
    ? SubventionFunnelStep.TYPE
    : SubventionFunnelStep.DOMAIN;
};

/** Nobody has been promised anything yet: all of it can be changed. */
export const isSubventionDraftOrConfirmed = (state: SubventionState): boolean =>
  state === "DRAFT" || state === "CONFIRMED";
