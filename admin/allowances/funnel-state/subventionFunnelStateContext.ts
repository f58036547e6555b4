import { createContext, use } from "react";
import type { SubventionFunnelAction } from "./funnelReducer";
import { SubventionFunnelStep, type SubventionFunnelState } from "./subventionFunnel";

export interface SubventionFunnelStateValue {
  state: SubventionFunnelState;
  dispatch: (action: SubventionFunnelAction) => void;
}

export const initialFunnelState: SubventionFunnelState = {
  currentStep: SubventionFunnelStep.CREATION,
};

export const subventionFunnelStateContext = createContext<SubventionFunnelStateValue>({
  state: initialFunnelState,
  dispatch: () => {},
});

export const useSubventionFunnelState = () => use(subventionFunnelStateContext);
