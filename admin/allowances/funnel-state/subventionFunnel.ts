import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";

/** The steps in which an allowance is made; their numbers stand in the address. */
export const SubventionFunnelStep = {
  CREATION: 0,
  DOMAIN: 1,
  TYPE: 2,
  TARGET: 3,
  GRANTEES: 4,
  BUDGET: 5,
  CONFIRMED: 6,
} as const;
export type SubventionFunnelStep = (typeof SubventionFunnelStep)[keyof typeof SubventionFunnelStep];

/** Made from a scheme and free of contributions, or the company's own and taxable. */
export const SubventionFunnelType = { TEMPLATE: "TEMPLATE", CUSTOM: "CUSTOM" } as const;
export type SubventionFunnelType = (typeof SubventionFunnelType)[keyof typeof SubventionFunnelType];

export interface SubventionFunnelState {
  currentStep: SubventionFunnelStep;
  funnelType?: SubventionFunnelType;
  subvention?: SubventionFragment;
}

const steps: readonly number[] = Object.values(SubventionFunnelStep);

export const isFunnelStep = (step: number | undefined): step is SubventionFunnelStep =>
  step !== undefined && steps.includes(step);
