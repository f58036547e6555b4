/*
 * Leads through the request for a refund on one shared state: it names the current step and holds
 * the chosen allowance, the form's values and the files, and the steps change it through dispatch.
 * On mount the allowance in subventionId is fetched and preselected, otherwise the choice comes
 * first. Sending works from that same state, and a refusal that names fields opens the form for
 * personal data over the funnel.
 */
import { useApolloClient } from "@apollo/client/react";
import { Suspense, useReducer } from "react";
import { useSending } from "../../../core/session/unsaved";
import { patientLazy } from "../../../core/timing/patientLazy";
import { useTranslation } from "react-i18next";
import { useMountEffect } from "../../../core/timing/useMountEffect";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { LeaveGuard } from "../../../ui/navigation/LeaveGuard";
import { RefundAdvantageStep } from "./RefundAdvantageStep";
import { RefundFileStep } from "./RefundFileStep";
import { RefundFormStep } from "./RefundFormStep";
import { RefundSuccessStep } from "./RefundSuccessStep";
import {
  reimbursementFunnelInitialState,
  reimbursementFunnelReducer,
} from "./reimbursementFunnelReducer";
import { AdvantageReimbursementFunnelDocument } from "./ReimbursementRequestFunnel.generated";
import { useSendReimbursement } from "./useSendReimbursement";

/**
 * Loaded apart, for it is drawn only after a refusal that names fields; until it is there, the
 * Suspense below shows nothing.
 */
const UserDataFormModal = patientLazy(
  () => import("../../account/payment-provider-personal-data/UserDataFormModal"),
);

interface AdvantageReimbursementFunnelProps {
  /** The allowance to begin with. */
  subventionId?: string | undefined;
  /** Closes the drawer around the funnel. */
  onClose: () => void;
}

/** Asks for money back in three steps: from which allowance, for what, with which invoices. */
export const AdvantageReimbursementFunnel = ({
  subventionId,
  onClose,
}: AdvantageReimbursementFunnelProps) => {
  // The texts of all steps, for none should have to wait between two of them.
  useTranslation(["translation", "common", "errors", "forms"]);
  const client = useApolloClient();
  const [state, dispatch] = useReducer(reimbursementFunnelReducer, reimbursementFunnelInitialState);
  const { send, loading, refusedFields, forgetRefusal } = useSendReimbursement(state, dispatch);
  useSending(loading);

  const start = async () => {
    // Without a subventionId nothing is fetched and answer stays falsy.
    const answer =
      subventionId &&
      (await client
        .query({
          query: AdvantageReimbursementFunnelDocument,
          variables: { filter: { id: { is: subventionId } } },
        })
        // The choice is then the person's.
        .catch(() => undefined));
    // A failed query, a null viewer and an empty list all come out falsy here and lead to the
    // choice of an allowance.
    const advantage = answer && answer.data?.viewer?.subventionPagination.edges[0];
    dispatch(
      advantage ? { type: "SET_DEFAULT_ADVANTAGE", advantage } : { type: "GO_BACK_TO_START" },
    );
  };
  useMountEffect(() => void start());

  const { currentStep, advantage } = state;
  // The step's own form knows only what is typed in it now.
  const isUnsaved = Object.values(state.form).some(Boolean) && currentStep !== "succes";
  const content = () => {
    if (currentStep === "advantage")
      return <RefundAdvantageStep state={state} dispatch={dispatch} />;
    if (currentStep === "form" && advantage)
      return <RefundFormStep advantage={advantage} values={state.form} dispatch={dispatch} />;
    // Drawn in the return below instead, where it stays mounted while hidden; a second one here
    // would have uploads of its own.
    if (currentStep === "file") return null;
    if (currentStep === "succes")
      return <RefundSuccessStep dispatch={dispatch} onClose={onClose} />;
    // Also catches a form step without an allowance, which has nothing to ask about.
    return <PageLoader />;
  };

  // The file step lives as long as isUnsaved: it mounts with the first filled value of the form in
  // the state, and unmounts on success or once all values are empty again.
  return (
    <>
      <LeaveGuard isUnsaved={isUnsaved} isSending={loading}>
        <div className="flex min-h-full flex-col gap-5 px-4 pt-6 pb-8 md:px-6">
          {content()}
          {isUnsaved && (
            // Stays behind the steps before it: files on their way go on.
            <div className={currentStep === "file" ? "contents" : "hidden"}>
              <RefundFileStep
                state={state}
                dispatch={dispatch}
                onSend={() => void send()}
                loading={loading}
              />
            </div>
          )}
        </div>
      </LeaveGuard>
      {refusedFields && (
        <Suspense>
          <UserDataFormModal
            isModalOpen
            purpose="reimbursement"
            onClose={forgetRefusal}
            mangopayParamError={refusedFields}
          />
        </Suspense>
      )}
    </>
  );
};
