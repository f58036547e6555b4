import { lazy } from "react";
import { whenIdle } from "../../../core/timing/whenIdle";

const loadDomain = () => import("../creation-steps/SubventionDomainStep");
const loadType = () => import("../format-step/SubventionTypeStep");
const loadTarget = () => import("../target-step/SubventionTargetStep");
const loadSummary = () => import("../allowance-recap/SubventionSummary");

export const SubventionDomainStep = lazy(async () => ({
  default: (await loadDomain()).SubventionDomainStep,
}));
export const SubventionTypeStep = lazy(async () => ({
  default: (await loadType()).SubventionTypeStep,
}));
export const SubventionTargetStep = lazy(async () => ({
  default: (await loadTarget()).SubventionTargetStep,
}));
export const SubventionSummary = lazy(async () => ({
  default: (await loadSummary()).SubventionSummary,
}));

/** While the first step is being filled in, so that no other one has to wait. */
export const loadLaterSteps = async () => {
  await whenIdle();
  await Promise.allSettled([loadDomain(), loadType(), loadTarget(), loadSummary()]);
};
