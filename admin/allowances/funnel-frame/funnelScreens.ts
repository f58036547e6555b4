/*
 * Splits the later steps and the recap into modules of their own, loaded when first shown or ahead
 * of time. Each loader is shared by its lazy component and loadLaterSteps, and since a loaded
 * module is reused, a step fetched early does not have to be fetched again when it is rendered.
 */
import { patientLazy } from "../../../core/timing/patientLazy";
import { whenIdle } from "../../../core/timing/whenIdle";

const loadDomain = () => import("../creation-steps/SubventionDomainStep");
const loadType = () => import("../format-step/SubventionTypeStep");
const loadTarget = () => import("../target-step/SubventionTargetStep");
const loadGrantees = () => import("../grantees-step/StoredGrantees");
const loadBudget = () => import("../budget-step/SubventionBudgetStep");
const loadSummary = () => import("../allowance-recap/SubventionSummary");

/**
 * The modules have named exports, so each is wrapped as the default that a lazy component expects.
 */
export const SubventionDomainStep = patientLazy(async () => ({
  default: (await loadDomain()).SubventionDomainStep,
}));
export const SubventionTypeStep = patientLazy(async () => ({
  default: (await loadType()).SubventionTypeStep,
}));
export const SubventionTargetStep = patientLazy(async () => ({
  default: (await loadTarget()).SubventionTargetStep,
}));
export const StoredGrantees = patientLazy(async () => ({
  default: (await loadGrantees()).StoredGrantees,
}));
export const SubventionBudgetStep = patientLazy(async () => ({
  default: (await loadBudget()).SubventionBudgetStep,
}));
export const SubventionSummary = patientLazy(async () => ({
  default: (await loadSummary()).SubventionSummary,
}));

/** While the first step is being filled in, so that no other one has to wait. */
export const loadLaterSteps = async () => {
  await whenIdle();
  // One import that fails neither stops the others nor rejects the whole, which matters because
  // the funnel drops this promise.
  await Promise.allSettled([
    loadDomain(),
    loadType(),
    loadTarget(),
    loadGrantees(),
    loadBudget(),
    loadSummary(),
  ]);
};
