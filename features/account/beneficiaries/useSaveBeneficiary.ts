import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { toDate } from "../../../core/dates/dates";
import { matchApiError } from "../../../core/errors/matchApiError";
import type { BeneficiaryCreateInput } from "../../../core/graphql/types.generated";
import { settleUnanswered } from "../../../core/graphql/settleUnanswered";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { toast } from "../../../core/notices/toasts";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import { onlyChanged } from "../../../ui/forms/onlyChanged";
import { readAgain } from "../reviewed-records/readAgain";
import { knownBeneficiaries } from "./knownBeneficiaries";
import {
  useCreateBeneficiaryMutation,
  useUpdateBeneficiaryMutation,
} from "./Beneficiaries.generated";
import type { BeneficiaryFormValues } from "./beneficiaryFormSchema";

type Declaration = Omit<BeneficiaryCreateInput, "unionDate"> & { unionDate: Date | null };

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

  const declare = async ({ unionDate, ...input }: Declaration) => {
    const { data } = await create({
      variables: { userId, input: { ...input, ...(unionDate && { unionDate }) } },
    });
    if (!data?.beneficiaryCreate) throw new Error("No beneficiary came back");
    return data.beneficiaryCreate.beneficiary.id;
  };
  const { store } = useDraftOnce<Declaration>(declare, async (id, declaration, held) => {
    const { relationship, ...input } = declaration;
    // A child's declaration can't become a partner's: the first is in the list, to be taken back.
    return relationship === held.relationship
      ? update({ variables: { beneficiaryId: id, input } })
      : declare(declaration);
  });

  return async (values: BeneficiaryFormValues, changed: Partial<BeneficiaryFormValues>) => {
    const { birthdate, proofIds, relationship, unionDate, ...names } = values;
    const input = {
      ...names,
      birthDate: toDate(birthdate),
      // Null, and not nothing, takes away a day that was there.
      unionDate: relationship === "PARTNER" && unionDate ? toDate(unionDate) : null,
      proofIds: proofIds.map(({ id }) => id),
    };
    try {
      if (beneficiaryId) {
        const correction = onlyChanged(input, {
          ...changed,
          ...("birthdate" in changed && { birthDate: birthdate }),
        });
        // Whoever was rejected may be handed in again as they are.
        await settleUnanswered(
          () => update({ variables: { beneficiaryId, input: correction ?? {} } }),
          () =>
            knownBeneficiaries(client)?.some(
              ({ id, status }) => id === beneficiaryId && status === "PENDING",
            ),
        );
      } else await store({ ...input, relationship });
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
