import { useApolloClient } from "@apollo/client/react";
import { useState, type Dispatch } from "react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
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
import { useReimbursementCreateMutation } from "./ReimbursementRequestFunnel.generated";

const failureToast = "reimbursement-create";

/** Sends the request as the steps have gathered it; on failure all of it stays. */
export const useSendReimbursement = (
  { advantage, form, files }: ReimbursementFunnelState,
  dispatch: Dispatch<ReimbursementFunnelAction>,
) => {
  const { t } = useTranslation(["errors", "translation"]);
  const client = useApolloClient();
  const { id: userId } = useAuthenticatedUser();
  const [create, { loading }] = useReimbursementCreateMutation();
  /** What the payment provider refuses about the person, by its own names. */
  const [refusedFields, setRefusedFields] = useState<string[]>();
  const isShown = useIsShown();

  const send = async () => {
    const input = {
      customMerchant: form.trader,
      invoiceDate: form.invoiceDate ?? new Date(),
      reimbursementAmount: form.refundAmount ?? 0,
      totalAmount: form.totalAmount ?? 0,
      proofIds: files.map(({ id }) => id),
      subventions: [{ id: advantage?.node.id ?? "" }],
      description: form.description,
    };
    try {
      await create({ variables: { userId, input } });
    } catch (error) {
      matchApiError(error, {
        [mangopayParamErrorCode]: () => setRefusedFields(getMangopayParamErrorFields(error)),
        default: () => toast.error(t("default"), { id: failureToast }),
      });
      return;
    }
    toast.dismiss(failureToast);
    refreshReimbursements(client);
    if (isShown()) dispatch({ type: "GO_SUCCES" });
    else toast.success(t("translation:RefundSuccessStep.title"));
  };

  return { send, loading, refusedFields, forgetRefusal: () => setRefusedFields(undefined) };
};
