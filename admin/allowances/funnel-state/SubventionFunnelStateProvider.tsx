import { useMemo, useRef, useState, useTransition, type ReactNode } from "react";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { useMountEffect } from "../../../core/timing/useMountEffect";
import { funnelReducer, movesAddress, type SubventionFunnelAction } from "./funnelReducer";
import { reachableStep } from "./reachableStep";
import { isFunnelStep, SubventionFunnelStep } from "./subventionFunnel";
import { initialFunnelState, subventionFunnelStateContext } from "./subventionFunnelStateContext";

interface SubventionFunnelStateProviderProps {
  children: ReactNode;
  initialState?: typeof initialFunnelState;
  /** The step that the address asks for, if it can be reached; later changes of it move nothing. */
  step?: number | undefined;
  subventionId?: string | undefined;
}

const savedIdOf = (action: SubventionFunnelAction) =>
  "payload" in action && typeof action.payload === "object" ? action.payload.id : undefined;

const targetOf = (id: string | undefined): string => {
  if (!id) throw new Error("subventionFunnelStateContext : no target subvention id");
  return id;
};

/** Holds the funnel's state; each of its moves writes the step into the address. */
export const SubventionFunnelStateProvider = ({
  children,
  initialState = initialFunnelState,
  step,
  subventionId,
}: SubventionFunnelStateProviderProps) => {
  const navigate = useNavigate();
  const [state, setState] = useState(() =>
    isFunnelStep(step)
      ? { ...initialState, currentStep: reachableStep(initialState.subvention, step) }
      : initialState,
  );
  useMountEffect(() => {
    const { currentStep } = state;
    if (step === undefined || step === currentStep) return;
    void navigate({
      to: ".",
      search: (search: object) => ({ ...search, step: currentStep }),
      replace: true,
    });
  });
  const [isMoving, startMove] = useTransition();
  // Steps dispatch several actions in a row: each must see what the one before it did.
  const latest = useRef(state);

  const value = useMemo(() => {
    const settle = (next: typeof state) => {
      latest.current = next;
      // A step stays until the next one has loaded.
      startMove(() => setState(next));
    };
    const dispatch = (action: SubventionFunnelAction) => {
      const next = funnelReducer(latest.current, action);
      if (!movesAddress(action)) return settle(next);
      try {
        const id = targetOf(savedIdOf(action) ?? subventionId);
        settle(next);
        // Back leaves the funnel: its own button steps back.
        void navigate({
          to: "/admin/subventions/funnel/$subventionId",
          params: { subventionId: id },
          search: { step: next.currentStep },
          replace: true,
          // The step itself asked before it was left.
          ignoreBlocker: true,
        });
      } catch {
        // Nothing has been created: there is only one step to be on.
        settle({ ...next, currentStep: SubventionFunnelStep.CREATION });
      }
      return undefined;
    };
    return { state, isMoving, dispatch };
  }, [navigate, state, isMoving, subventionId]);

  return (
    <subventionFunnelStateContext.Provider value={value}>
      {children}
    </subventionFunnelStateContext.Provider>
  );
};
