import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { readAgain } from "../reviewed-records/readAgain";
import { snapshotOf } from "../reviewed-records/snapshotOf";
import {
  useUserProofsCreateProofFileMutation,
  useUserProofsDeleteProofFileMutation,
  useUserProofsSubmitProofFileMutation,
  useUserProofsUpdateProofFileMutation,
  type CompanyUserProofFragment,
} from "./ProofFiles.generated";
import { toProofInput, type ProofFormValues } from "./proofForm";

type Kinds = readonly CompanyUserProofFragment[];

/** What employees do with their proofs. Each answers whether it succeeded, and tells of a failure. */
export const useProofActions = (companyId: string | undefined, kinds: Kinds) => {
  const { t } = useTranslation("account", { keyPrefix: "views.UserAccountProofsView" });
  const client = useApolloClient();
  const [createProof, creation] = useUserProofsCreateProofFileMutation();
  const [submitProof, submission] = useUserProofsSubmitProofFileMutation();
  const [updateProof, change] = useUserProofsUpdateProofFileMutation();
  const [deleteProof, deletion] = useUserProofsDeleteProofFileMutation();
  // Created, but not sent for review: the next try goes on from there.
  const [unsent, setUnsent] = useState<{ id: string; content: string }>();

  const attempt = async (action: () => Promise<unknown>) => {
    try {
      await action();
    } catch {
      toast.error(t("error"));
      return false;
    }
    await readAgain(client, "UserAccountProofsView");
    return true;
  };

  const send = async (values: ProofFormValues) => {
    if (!companyId) throw new Error("The company isn't known yet");
    const input = toProofInput(values, kinds);
    const content = snapshotOf(input);
    if (unsent && unsent.content !== content) {
      // An update sends for review by itself.
      await updateProof({ variables: { input: { ...input, proofFileId: unsent.id } } });
      return;
    }
    let proofFileId = unsent?.id;
    if (!proofFileId) {
      const { data } = await createProof({ variables: { input: { ...input, companyId } } });
      proofFileId = data?.proofFileCreate?.proofFile.id;
      if (!proofFileId) throw new Error("No proof came back");
      setUnsent({ id: proofFileId, content });
    }
    const { data } = await submitProof({ variables: { proofFileId } });
    if (!data?.proofFileSubmit) throw new Error("The proof was not sent");
  };

  return {
    isBusy: [creation, submission, change, deletion].some(({ loading }) => loading),
    /** Stands in the form of a new proof, and so not in the list yet. */
    unsentId: unsent?.id,
    create: async (values: ProofFormValues) => {
      const isSent = await attempt(() => send(values));
      if (isSent) setUnsent(undefined);
      return isSent;
    },
    /** Leaves the form of a new proof; what exists of it is in the list from then on. */
    giveUp: () => {
      setUnsent(undefined);
      if (unsent) void readAgain(client, "UserAccountProofsView");
    },
    update: async (proofFileId: string, values: ProofFormValues) => {
      const input = { ...toProofInput(values, kinds), proofFileId };
      if (await attempt(() => updateProof({ variables: { input } }))) toast.success(t("updated"));
    },
    remove: (proofFileId: string) => attempt(() => deleteProof({ variables: { proofFileId } })),
  };
};
