/*
 * Holds what the funnel gathers and which step it shows. The usual way is from loading to the
 * allowance, the form, the files and the success step; the actions carry the data of the step that
 * is being left. Each case returns a new state and leaves the old one untouched.
 */
import type { UploadItem } from "../../../ui/uploads/useUploadList";
import type { FunnelAdvantageFragment } from "./ReimbursementRequestFunnel.generated";

export interface RefundFormValues {
  trader: string;
  /** In cents. */
  totalAmount: number | null;
  refundAmount: number | null;
  invoiceDate: Date | null;
  description: string;
}

export interface ReimbursementFunnelState {
  currentStep: "advantage" | "file" | "form" | "loading" | "succes";
  advantage: FunnelAdvantageFragment | undefined;
  form: RefundFormValues;
  /** Uploaded proofs. Whoever goes back finds them again, so none is sent unseen. */
  files: UploadItem[];
}

export type ReimbursementFunnelAction =
  | { type: "ADD_FILES"; files: UploadItem[] }
  | { type: "GO_BACK_TO_START"; formValues?: RefundFormValues }
  | { type: "GO_SUCCES" }
  | { type: "RESET" }
  | { type: "SET_ADVANTAGE"; advantage: FunnelAdvantageFragment }
  | { type: "SET_DEFAULT_ADVANTAGE"; advantage: FunnelAdvantageFragment }
  | { type: "SET_FORM"; formValues: RefundFormValues };

export const reimbursementFunnelInitialState: ReimbursementFunnelState = {
  currentStep: "loading",
  advantage: undefined,
  form: { trader: "", totalAmount: null, refundAmount: null, invoiceDate: null, description: "" },
  files: [],
};

export const reimbursementFunnelReducer = (
  state: ReimbursementFunnelState,
  action: ReimbursementFunnelAction,
): ReimbursementFunnelState => {
  switch (action.type) {
    case "RESET":
      // Not the initial step: "loading" is left when a default allowance comes in, and after a
      // reset the choice is shown directly.
      return { ...reimbursementFunnelInitialState, currentStep: "advantage" };
    case "GO_BACK_TO_START":
      // Values that come along are kept even though the form wasn't submitted; without them the
      // stored ones stay. Allowance and files stay too.
      return { ...state, form: action.formValues ?? state.form, currentStep: "advantage" };
    case "SET_DEFAULT_ADVANTAGE":
      return { ...state, advantage: action.advantage, currentStep: "advantage" };
    case "SET_ADVANTAGE": {
      const { advantage } = action;
      // Each allowance pays its own part of the same expense.
      const form =
        advantage.node.id === state.advantage?.node.id
          ? state.form
          : { ...state.form, refundAmount: null };
      // Choosing the same allowance again keeps the typed refund; another one, or the very first,
      // clears it but leaves trader, total and date.
      return { ...state, advantage, form, currentStep: "form" };
    }
    case "SET_FORM":
      return { ...state, form: action.formValues, currentStep: "file" };
    case "ADD_FILES":
      // The given list takes the place of the stored one, so it has to hold all files that shall
      // remain.
      return { ...state, files: action.files };
    case "GO_SUCCES":
      return { ...state, currentStep: "succes" };
    default:
      return state;
  }
};
