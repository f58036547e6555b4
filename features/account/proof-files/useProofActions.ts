import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { errorText } from "../../../core/errors/errorText";
import { hasErrorCode } from "../../../core/errors/graphqlErrors";
import { settleUnanswered } from "../../../core/graphql/settleUnanswered";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { toast } from "../../../core/notices/toasts";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import { readAgain } from "../reviewed-records/readAgain";
import {
  UserAccountProofsViewDocument,
  useUserProofsCreateProofFileMutation,
  useUserProofsDeleteProofFileMutation,
  useUserProofsSubmitProofFileMutation,
  useUserProofsUpdateProofFileMutation,
  type CompanyUserProofFragment,
} from "./ProofFiles.generated";
import { toProofInput, type ProofFormValues } from "./proofForm";

type ProofInput = ReturnType<typeof toProofInput>;
type Kinds = readonly CompanyUserProofFragment[];

/** The proof isn't what the screen shows any more. */
const isLate = (error: unknown) =>
  hasErrorCode(error, "proof-file/already-processed") ||
  hasErrorCode(error, "proof-file/not-found");

/** What employees do with their proofs. Each answers whether it succeeded, and tells of a failure. */
export const useProofActions = (companyId: string | undefined, kinds: Kinds) => {
  const { t } = useTranslation("account", { keyPrefix: "views.UserAccountProofsView" });
  const client = useApolloClient();
  const { id: userId } = useAuthenticatedUser();
  const [createProof, creation] = useUserProofsCreateProofFileMutation();
  const [submitProof, submission] = useUserProofsSubmitProofFileMutation();
  const [updateProof, change] = useUserProofsUpdateProofFileMutation();
  const [deleteProof, deletion] = useUserProofsDeleteProofFileMutation();
  // Created, but not sent for review: the next try goes on from there.
  const [unsentId, setUnsentId] = useState<string>();
  const isSent = useRef(false);

  const attempt = async (action: () => Promise<unknown>) => {
    try {
      await action();
    } catch (error) {
      if (!isLate(error)) {
        toast.error(t("error"));
        return false;
      }
      toast.error(errorText(error));
      await readAgain(client, "UserAccountProofsView");
      // Another try would be late, too: the question that led here closes.
      return undefined;
    }
    await readAgain(client, "UserAccountProofsView");
    return true;
  };

  const known = () =>
    client.readQuery({ query: UserAccountProofsViewDocument, variables: { userId } })?.proofFiles;
  const sendForReview = (id: string, request: () => Promise<unknown>) =>
    settleUnanswered(request, () =>
      known()?.some((proof) => proof.id === id && proof.status === "PENDING"),
    );

  const { store, forget } = useDraftOnce(
    async (input: ProofInput) => {
      if (!companyId) throw new Error("The company isn't known yet");
      const { data } = await createProof({ variables: { input: { ...input, companyId } } });
      const id = data?.proofFileCreate?.proofFile.id;
      if (!id) throw new Error("No proof came back");
      setUnsentId(id);
      return id;
    },
    async (proofFileId, input) => {
      await sendForReview(proofFileId, () =>
        updateProof({ variables: { input: { ...input, proofFileId } } }),
      );
      // An update sends for review by itself.
      isSent.current = true;
    },
  );

  const send = async (values: ProofFormValues) => {
    isSent.current = false;
    const proofFileId = await store(toProofInput(values, kinds));
    if (isSent.current) return;
    await sendForReview(proofFileId, () => submitProof({ variables: { proofFileId } }));
  };

  const leave = () => {
    setUnsentId(undefined);
    forget();
  };

  return {
    isBusy: [creation, submission, change, deletion].some(({ loading }) => loading),
    /** Stands in the form of a new proof, and so not in the list yet. */
    unsentId,
    create: async (values: ProofFormValues) => {
      const isDone = await attempt(() => send(values));
      if (isDone) leave();
      return isDone;
    },
    /** Leaves the form of a new proof; what exists of it is in the list from then on. */
    giveUp: () => {
      leave();
      if (unsentId) void readAgain(client, "UserAccountProofsView");
    },
    update: async (proofFileId: string, values: ProofFormValues) => {
      const input = { ...toProofInput(values, kinds), proofFileId };
      const request = () => updateProof({ variables: { input } });
      if (await attempt(() => sendForReview(proofFileId, request))) toast.success(t("updated"));
    },
    remove: (proofFileId: string) =>
      attempt(() =>
        settleUnanswered(
          () => deleteProof({ variables: { proofFileId } }),
          () => known()?.every(({ id }) => id !== proofFileId),
        ),
      ),
  };
};
