/*
 * Computes the funnel's next state from the present one and an action, without side effects. A
 * saved allowance comes in as a payload and replaces the stored one, while the step moves on by
 * the funnel's type after creation and by `reachableStep` after later steps. `movesAddress` tells
 * the caller which actions must be written into the address as well.
 */
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { reachableStep } from "./reachableStep";
import {
  isFunnelStep,
  SubventionFunnelStep,
  SubventionFunnelType,
  type SubventionFunnelState,
} from "./subventionFunnel";

export type SubventionFunnelAction =
  | { type: "STEP_GO_TO"; step: SubventionFunnelStep }
  | { type: "STEP_PREVIOUS" }
  | { type: "SET_FUNNEL_TYPE"; funnelType: SubventionFunnelType }
  | { type: "SET_SUBVENTION"; subvention: SubventionFragment }
  | { type: "STEP_SUCCESS"; step: SubventionFunnelStep; payload: SubventionFragment }
  | { type: "CREATE_SUBVENTION"; payload: SubventionFragment };

const { CREATION, DOMAIN, TYPE } = SubventionFunnelStep;

const stepBefore = ({ currentStep, funnelType }: SubventionFunnelState) => {
  // A custom allowance skips DOMAIN on its way forward, so TYPE (2) leads back to CREATION (0) and
  // not to 1.
  if (currentStep === TYPE && funnelType === SubventionFunnelType.CUSTOM) return CREATION;
  const before = currentStep - 1;
  // At CREATION, 0 - 1 = -1 is no step, and the funnel stays there.
  return isFunnelStep(before) ? before : CREATION;
};

/** What an action makes of the funnel. The address follows elsewhere: see `movesAddress`. */
export const funnelReducer = (
  state: SubventionFunnelState,
  action: SubventionFunnelAction,
): SubventionFunnelState => {
  switch (action.type) {
    case "STEP_GO_TO":
      return { ...state, currentStep: action.step };
    case "STEP_PREVIOUS":
      return { ...state, currentStep: stepBefore(state) };
    case "SET_FUNNEL_TYPE":
      return { ...state, funnelType: action.funnelType };
    case "SET_SUBVENTION":
      return { ...state, subvention: action.subvention };
    case "CREATE_SUBVENTION":
      return {
        ...state,
        currentStep: state.funnelType === SubventionFunnelType.TEMPLATE ? DOMAIN : TYPE,
        subvention: action.payload,
      };
    case "STEP_SUCCESS": {
      // A late answer doesn't take away the step that was opened meanwhile.
      if (state.currentStep !== action.step) return { ...state, subvention: action.payload };
      // Adding 1 can't tell the two ways apart: a template goes on to DOMAIN, anything else, even
      // an unset type, to TYPE.
      if (state.currentStep === CREATION)
        return funnelReducer(state, { type: "CREATE_SUBVENTION", payload: action.payload });
      const next = state.currentStep + 1;
      // After CONFIRMED, 6 + 1 = 7 is no step and the current one is kept. Reachability is judged
      // by the new payload, since `state.subvention` still lacks the answer just saved.
      return {
        ...state,
        currentStep: isFunnelStep(next) ? reachableStep(action.payload, next) : state.currentStep,
        subvention: action.payload,
      };
    }
    default:
      return state;
  }
};

const moves = new Set<SubventionFunnelAction["type"]>([
  "CREATE_SUBVENTION",
  "STEP_PREVIOUS",
  "STEP_SUCCESS",
]);

export const movesAddress = ({ type }: SubventionFunnelAction): boolean => moves.has(type);
