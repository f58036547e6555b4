import { createContext, use } from "react";
import type { SubventionFunnelAction } from "./funnelReducer";
import { SubventionFunnelStep, type SubventionFunnelState } from "./subventionFunnel";

export interface SubventionFunnelStateValue {
  state: SubventionFunnelState;
  /** The next step is on its way, and the one that is still shown has been answered. */
  isMoving: boolean;
  dispatch: (action: SubventionFunnelAction) => void;
}

export const initialFunnelState: SubventionFunnelState = {
  currentStep: SubventionFunnelStep.CREATION,
};

export const subventionFunnelStateContext = createContext<SubventionFunnelStateValue>({
  state: initialFunnelState,
  isMoving: false,
  dispatch: () => {},
});

export const useSubventionFunnelState = () => use(subventionFunnelStateContext);
