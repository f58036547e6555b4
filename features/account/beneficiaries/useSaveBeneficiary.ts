import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { toDate } from "../../../core/dates/dates";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import { readAgain } from "../reviewed-records/readAgain";
import {
  useCreateBeneficiaryMutation,
  useUpdateBeneficiaryMutation,
} from "./Beneficiaries.generated";
import type { BeneficiaryFormValues } from "./beneficiaryFormSchema";

interface Outcomes {
  onDuplicate: () => void;
  onSuccess: (() => void) | undefined;
}

/** Declares a beneficiary, or corrects the one with that id. */
export const useSaveBeneficiary = (
  beneficiaryId: string | undefined,
  { onDuplicate, onSuccess }: Outcomes,
) => {
  const { t } = useTranslation("account", { keyPrefix: "components.beneficiaryForm" });
  const { id: userId } = useAuthenticatedUser();
  const client = useApolloClient();
  const [create] = useCreateBeneficiaryMutation();
  const [update] = useUpdateBeneficiaryMutation();

  return async ({
    birthdate,
    proofIds,
    relationship,
    unionDate,
    ...names
  }: BeneficiaryFormValues) => {
    const union = relationship === "PARTNER" && unionDate ? toDate(unionDate) : null;
    const input = {
      ...names,
      birthDate: toDate(birthdate),
      proofIds: proofIds.map(({ id }) => id),
    };
    try {
      if (beneficiaryId)
        // Null, and not nothing, takes away a day that was there.
        await update({ variables: { beneficiaryId, input: { ...input, unionDate: union } } });
      else
        await create({
          variables: {
            userId,
            input: { ...input, relationship, ...(union && { unionDate: union }) },
          },
        });
    } catch (error) {
      const show = (name: string) => () => toast.error(t(`errors.${name}`));
      matchApiError(error, {
        "beneficiary/proofs-required": show("proofsRequired"),
        "beneficiary/concurrent-partner": show("concurrentPartner"),
        "beneficiary/duplicate-beneficiary": onDuplicate,
        default: show("default"),
      });
      return;
    }
    toast.success(t(beneficiaryId ? "success.updated" : "success.created"));
    await readAgain(client, "ViewerBeneficiaries");
    onSuccess?.();
  };
};
