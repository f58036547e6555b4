/*
 * Creates, updates and deletes an employee's proof files through GraphQL mutations. These three
 * run through one wrapper, which turns a thrown error into a toast and a false result, and
 * otherwise calls readAgain before it answers true. Creating takes two requests, one that stores
 * the proof and one that submits it, and a ref remembers a proof that got through the first alone.
 * The ref has to outlive a failed try, or a second press would create the same proof twice.
 */
import { useApolloClient } from "@apollo/client/react";
import { useRef } from "react";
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
  const unsent = useRef<{ id: string; content: string }>(undefined);

  const attempt = async (action: () => Promise<unknown>) => {
    try {
      await action();
    } catch {
      toast.error(t("error"));
      return false;
    }
    // Stands outside the try on purpose: if it rejects, the caller gets the rejection, and no
    // toast claims that a change failed which was in fact saved.
    await readAgain(client, "UserAccountProofsView");
    return true;
  };

  const send = async (values: ProofFormValues) => {
    if (!companyId) throw new Error("The company isn't known yet");
    const input = toProofInput(values, kinds);
    const content = snapshotOf(input);
    // With no unsent proof, one is created and then submitted. With an unsent one of the same
    // content, only the submission is repeated. With one whose content differs, updateProof takes
    // the place of both steps.
    if (unsent.current && unsent.current.content !== content) {
      // An update sends for review by itself.
      const { id: proofFileId } = unsent.current;
      await updateProof({ variables: { input: { ...input, proofFileId } } });
    } else {
      if (!unsent.current) {
        const { data } = await createProof({ variables: { input: { ...input, companyId } } });
        const id = data?.proofFileCreate?.proofFile.id;
        if (!id) throw new Error("No proof came back");
        // Must be set before the submission starts, so that the id is still known if that fails.
        unsent.current = { id, content };
      }
      const { data } = await submitProof({ variables: { proofFileId: unsent.current.id } });
      // A mutation can resolve without the expected payload. Throwing makes the wrapper report
      // that as a failure too.
      if (!data?.proofFileSubmit) throw new Error("The proof was not sent");
    }
    // Reached only when nothing threw. After a failed update the old content stays, so the same
    // values lead to an update again.
    unsent.current = undefined;
  };

  return {
    isBusy: [creation, submission, change, deletion].some(({ loading }) => loading),
    create: (values: ProofFormValues) => attempt(() => send(values)),
    /** Gives up the form of a new proof; what exists of it is in the list. */
    giveUp: () => {
      const wasCreated = unsent.current;
      unsent.current = undefined;
      // Nothing waits for this, so the form can close at once.
      if (wasCreated) void readAgain(client, "UserAccountProofsView");
    },
    update: async (proofFileId: string, values: ProofFormValues) => {
      const input = { ...toProofInput(values, kinds), proofFileId };
      if (await attempt(() => updateProof({ variables: { input } }))) toast.success(t("updated"));
    },
    remove: (proofFileId: string) => attempt(() => deleteProof({ variables: { proofFileId } })),
  };
};
