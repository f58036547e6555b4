/*
 * Maps each step to the update that empties what the steps after it have stored. The objects are
 * built from the last step backwards, each spreading the one that follows, so a field added to
 * `budget` is also cleared by the steps before GRANTEES.
 */
import type { SubventionUpdateInput } from "../../../core/graphql/types.generated";
import { SubventionFunnelStep } from "./subventionFunnel";

const budget = { cumulative: null, startsAt: null, endsAt: null, recurrence: null };
const grantees = { ...budget, granteesTypes: null };
const target = {
  ...grantees,
  detail: null,
  reimbursementPolicy: null,
  categoryIds: [],
  brandIds: [],
};
const format = { ...target, type: null, spendingModes: [] };

/**
 * The `Record` type demands an entry for each step, even an empty one.
 */
const fields: Record<SubventionFunnelStep, SubventionUpdateInput> = {
  [SubventionFunnelStep.CREATION]: { ...format, subventionSchemaId: null },
  [SubventionFunnelStep.DOMAIN]: format,
  [SubventionFunnelStep.TYPE]: target,
  [SubventionFunnelStep.TARGET]: grantees,
  [SubventionFunnelStep.GRANTEES]: budget,
  [SubventionFunnelStep.BUDGET]: {},
  [SubventionFunnelStep.CONFIRMED]: {},
};

/** What saving a step clears: all that later steps had chosen on its ground. */
export const getStepResetFields = (step: SubventionFunnelStep): SubventionUpdateInput =>
  fields[step];
