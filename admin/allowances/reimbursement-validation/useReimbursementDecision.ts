/*
 * Sends an approval or a rejection and tells the screen how it ended. Each goes through attempt to
 * its mutation; an answer with a request leads to succeed, and an exception leads to fail. Because
 * a decision can be stored although its answer is lost, fail reads the request again before it
 * reports an error. Once either has finished, refreshAfterDecision brings lists and amounts up to
 * date.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import type { SubventionReimbursementDetailFragment } from "../reimbursement-requests-review-page/ReimbursementRequestsReviewPage.generated";
import { hasGroup } from "../reimbursement-requests-review-page/reimbursementStatusGroups";
import { refreshAfterDecision } from "./refreshAfterDecision";
import {
  useCompanyReimbursementValidationApproveMutation,
  useCompanyReimbursementValidationRejectMutation,
} from "./ReimbursementValidation.generated";

/**
 * Reads the request again and gives its current state, or nothing when there is none.
 */
export type ReadAgain = () => Promise<SubventionReimbursementDetailFragment | null | undefined>;

interface Decision {
  reimbursement: SubventionReimbursementDetailFragment;
  onDecided: (reimbursement: SubventionReimbursementDetailFragment) => void;
  onFailed: ReadAgain;
}

/** Sends the decision. Whatever goes wrong, the screen then asks how the request really stands. */
export const useReimbursementDecision = ({ reimbursement, onDecided, onFailed }: Decision) => {
  const { t } = useTranslation(["translation", "errors"]);
  const client = useApolloClient();
  const attempt = useAttempt();
  const [sendApproval, { loading: isApproving }] =
    useCompanyReimbursementValidationApproveMutation();
  const [sendRejection, { loading: isRejecting }] =
    useCompanyReimbursementValidationRejectMutation();
  // The approval sends these amounts along, so it settles the figures shown on screen and not just
  // the status.
  const { id, totalAmount, reimbursementAmount } = reimbursement;

  const succeed = (
    decided: SubventionReimbursementDetailFragment | undefined,
    text: "approveDone" | "rejectDone",
  ) => {
    // When approve or reject calls this, the throw lands in their catch, so an answer without a
    // request is looked into by fail like a lost one.
    if (!decided) throw new Error("The answer holds no request");
    toast.success(t(`companyReimbursementValidation.${text}`));
    onDecided(decided);
  };
  // If the connection drops after an approval was stored, the error holds no GraphQL errors and
  // the request read again is APPROVED, which is in VALIDATED: the decision counts as a success.
  // Had the server refused, its GraphQL error would be shown even if the request now has the
  // wanted status.
  const fail = async (error: unknown, wanted: "REJECTED" | "VALIDATED") => {
    // Comes before any message, since the current status decides whether this is a failure at all.
    const current = await onFailed();
    // The answer alone was lost.
    if (!graphqlErrorsOf(error).length && current && hasGroup([current.status], wanted))
      return succeed(current, wanted === "VALIDATED" ? "approveDone" : "rejectDone");
    // Gives back a function and shows nothing yet, so that only the entry matching the error makes
    // a toast.
    const say = (text: string) => () => toast.error(t(`companyReimbursementValidation.${text}`));
    matchApiError(error, {
      "company/wallet-not-provisionned": say("missingMoney"),
      "subvention-reimbursement-request/already-processed": say("alreadyProcessed"),
      "subvention/total-budget-exceeded": say("nothingLeft"),
      default: () => toast.error(t("errors:default")),
    });
    return undefined;
  };

  const approve = async (comment: string) => {
    try {
      const { data } = await sendApproval({
        variables: {
          id,
          input: {
            totalAmount,
            reimbursementAmount,
            ...(comment && { approvedComment: comment }),
          },
        },
      });
      succeed(
        data?.subventionReimbursementRequestApprove?.subventionReimbursementRequest,
        "approveDone",
      );
    } catch (error) {
      await fail(error, "VALIDATED");
    }
    // Runs after a handled failure too, as the request may have been decided elsewhere and the
    // lists be out of date.
    refreshAfterDecision(client);
  };

  const reject = async (rejectedReason: string) => {
    try {
      // The reason is sent even when empty, unlike the approval's comment, which is left out then.
      const { data } = await sendRejection({ variables: { id, input: { rejectedReason } } });
      succeed(
        data?.subventionReimbursementRequestReject?.subventionReimbursementRequest,
        "rejectDone",
      );
    } catch (error) {
      await fail(error, "REJECTED");
    }
    refreshAfterDecision(client);
  };

  return {
    // Callers get the versions wrapped in attempt; the bare functions stay inside the hook.
    approve: (comment: string) => attempt(() => approve(comment)),
    reject: (rejectedReason: string) => attempt(() => reject(rejectedReason)),
    isApproving,
    isRejecting,
  };
};
