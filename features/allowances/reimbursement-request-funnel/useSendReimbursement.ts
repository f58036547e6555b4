/*
 * Sends the gathered request and takes care that a lost answer doesn't lead to a second request
 * for the same invoice. `send` builds the input, `sendOnce` first looks for an earlier try and
 * only then creates, and the outcome becomes a step, a drawer or a toast, depending on whether the
 * funnel is still shown. The memory of a lost try is shared by all uses of the hook and outlives
 * them, until a sending succeeds.
 */
import { useApolloClient } from "@apollo/client/react";
import { useRef, useState, type Dispatch } from "react";
import { useTranslation } from "react-i18next";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { matchApiError } from "../../../core/errors/matchApiError";
import type { SubventionReimbursementRequestCreateInput } from "../../../core/graphql/types.generated";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { useIsShown } from "../../../core/timing/useIsShown";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import {
  getMangopayParamErrorFields,
  mangopayParamErrorCode,
} from "../../account/payment-provider-personal-data/getMangopayParamErrorFields";
import { refreshReimbursements } from "../reimbursement-detail/refreshReimbursements";
import type {
  ReimbursementFunnelAction,
  ReimbursementFunnelState,
} from "./reimbursementFunnelReducer";
import {
  SentReimbursementsDocument,
  useReimbursementCreateMutation,
} from "./ReimbursementRequestFunnel.generated";

/**
 * One id for all failures, so a new one replaces the last and a success can dismiss it.
 */
const failureToast = "reimbursement-create";

type Request = SubventionReimbursementRequestCreateInput;

/** Sent, but nobody knows whether it arrived. Who closed the drawer since may begin it anew. */
let lost: Request | undefined;

/**
 * Dates are compared as numbers, because two Date objects of the same moment are not equal by
 * `===`.
 */
const isSameInvoice = (one: Request, other: Request) =>
  one.totalAmount === other.totalAmount && Number(one.invoiceDate) === Number(other.invoiceDate);

/** Sends the request as the steps have gathered it; on failure all of it stays. */
export const useSendReimbursement = (
  { advantage, form, files }: ReimbursementFunnelState,
  dispatch: Dispatch<ReimbursementFunnelAction>,
) => {
  const { t } = useTranslation(["errors", "translation"]);
  const client = useApolloClient();
  const { id: userId } = useAuthenticatedUser();
  const navigate = useNavigate();
  const [create] = useReimbursementCreateMutation();
  const [loading, setIsSending] = useState(false);
  // Tells a try lost in this funnel from one lost before it was opened: the first is looked up
  // whatever has been edited since, the other only for the same invoice.
  const wasLostHere = useRef(false);
  /** What the payment provider refuses about the person, by its own names. */
  const [refusedFields, setRefusedFields] = useState<string[]>();
  const isShown = useIsShown();

  const showRequest = (reimbursementId: string) =>
    void navigate({
      to: ".",
      search: { reimbursementId, drawerName: "reimbursementDetail" },
      replace: true,
      resetScroll: false,
      ignoreBlocker: true,
    });

  /** The request that holds one of these invoices by now. */
  const findSent = async (proofIds: readonly string[]) => {
    // Past the cache, which can't know of a request whose answer never came.
    const query = SentReimbursementsDocument;
    const { data } = await client.query({ query, fetchPolicy: "no-cache" });
    return data?.subventionReimbursementRequestPagination.nodes.find(({ proofs }) =>
      proofs?.nodes.some(({ id }) => proofIds.includes(id)),
    );
  };

  /** Gives the request of an earlier try, if there is one: what was corrected since isn't in it. */
  const sendOnce = async (input: Request) => {
    const tried = lost && (wasLostHere.current || isSameInvoice(lost, input)) ? lost : undefined;
    // If this lookup fails, the error leaves `sendOnce` before anything is created: as long as the
    // earlier try is in doubt, no second one goes out.
    const earlier = tried && (await findSent(tried.proofIds));
    // An unchanged input counts as a plain success. If, say, the description was edited after the
    // lost try, the earlier request is returned, so that the employee gets to see what was really
    // sent.
    if (earlier) return JSON.stringify(tried) === JSON.stringify(input) ? undefined : earlier;
    try {
      await create({ variables: { userId, input } });
    } catch (error) {
      // GraphQL errors are an answer: the server has refused, so nothing is lost. Anything else,
      // such as a broken connection, leaves it open.
      if (graphqlErrorsOf(error).length) throw error;
      lost = input;
      wasLostHere.current = true;
      // Looks at once whether the request got through after all. If that fails too, the first
      // error is thrown and `lost` stays for the next try.
      if (!(await findSent(input.proofIds).catch(() => undefined))) throw error;
    }
    return undefined;
  };

  const send = async () => {
    setIsSending(true);
    try {
      const earlier = await sendOnce({
        customMerchant: form.trader,
        invoiceDate: form.invoiceDate ?? new Date(),
        reimbursementAmount: form.refundAmount ?? 0,
        totalAmount: form.totalAmount ?? 0,
        proofIds: files.map(({ id }) => id),
        subventions: [{ id: advantage?.node.id ?? "" }],
        description: form.description,
      });
      lost = undefined;
      toast.dismiss(failureToast);
      refreshReimbursements(client);
      // Whoever has left the funnel by now only gets a toast, and no step or drawer opens.
      if (earlier) {
        toast.info(t("translation:RefundFileStep.sentBefore"));
        if (isShown()) showRequest(earlier.id);
      } else if (isShown()) dispatch({ type: "GO_SUCCES" });
      else toast.success(t("translation:RefundSuccessStep.title"));
    } catch (error) {
      const show = (key: string) => () => toast.error(t(key), { id: failureToast });
      // Refused personal data go into the state for the caller to show; the other failures become
      // toasts.
      matchApiError(error, {
        [mangopayParamErrorCode]: () => setRefusedFields(getMangopayParamErrorFields(error)),
        // Midnight has passed, or another tab was faster.
        "subvention/expired": show("api.subvention/expired"),
        "subvention/reimbursement-requests-exceeded": show(
          "api.subvention/reimbursement-requests-exceeded",
        ),
        default: show("default"),
      });
    }
    setIsSending(false);
  };

  return { send, loading, refusedFields, forgetRefusal: () => setRefusedFields(undefined) };
};
