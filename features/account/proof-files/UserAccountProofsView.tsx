/*
 * Shows an employee's proofs and lets them be added, corrected and deleted. Two queries feed it:
 * one for the proofs, one for the viewer with the company's kinds of proof and the beneficiaries;
 * both must have answered before anything is listed. `useProofActions` does the sending, while
 * local state holds whether a new proof is being written and which one is about to be deleted. The
 * hooks stand above the early returns, as React needs them to run in the same order on every
 * render.
 */
import { Navigate } from "@tanstack/react-router";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { RecordListHeader } from "../reviewed-records/RecordListHeader";
import { DeleteProofDialog } from "./DeleteProofDialog";
import {
  useUserAccountProofsViewCompanyUserProofQuery,
  useUserAccountProofsViewQuery,
  type UserProofFragment,
} from "./ProofFiles.generated";
import { UserProof } from "./UserProof";
import { useProofActions } from "./useProofActions";

/** An employee's papers, which administrators check. */
export const UserAccountProofsView = () => {
  const { t } = useTranslation("account", { keyPrefix: "views.UserAccountProofsView" });
  const { id: userId } = useAuthenticatedUser();
  // Administrators decide in the meantime, so what is known is read anew as well.
  const list = useUserAccountProofsViewQuery({
    variables: { userId },
    fetchPolicy: "cache-and-network",
  });
  const context = useUserAccountProofsViewCompanyUserProofQuery({
    fetchPolicy: "cache-and-network",
  });
  // Falls back to the previous answer while a new one is on its way, so the list and the forms in
  // it aren't taken off the page.
  const proofs = (list.data ?? list.previousData)?.proofFiles;
  const viewer = (context.data ?? context.previousData)?.viewer;
  const kinds = viewer?.company?.proofFileCompanyConfigs ?? [];
  // Called before the viewer is known, so the company's id can be undefined and the kinds empty at
  // first.
  const actions = useProofActions(viewer?.company?.id, kinds);
  const [isAdding, setIsAdding] = useState(false);
  // Kept apart from `isDeleting`: closing the dialog doesn't clear the proof, so its name doesn't
  // vanish from the text at that moment.
  const [toDelete, setToDelete] = useState<UserProofFragment>();
  const [isDeleting, setIsDeleting] = useState(false);

  // Redirects on an explicit false. While the query loads, or if there is no configuration, the
  // value is undefined or null and the page goes on.
  if (viewer?.company?.featureConfig.proofFilesConfig?.isEnabled === false)
    return <Navigate to="/account" replace ignoreBlocker />;
  const retry = () => Promise.all([list.refetch(), context.refetch()]);
  // Reached if either answer is lacking. It counts as an error once neither query is loading; with
  // earlier data at hand, a failed refresh of the list shows as a small notice above it instead.
  if (!proofs || !viewer)
    return list.loading || context.loading ? <PageLoader /> : <QueryError onRetry={retry} />;

  // What the form of a new proof and those of saved ones have in common; one action under way
  // marks them all as loading.
  const shared = {
    companyUserProofsConfigs: kinds,
    beneficiaries: viewer.beneficiariesPagination.nodes,
    loading: actions.isBusy,
  };
  const add = () => setIsAdding(true);
  // `isAdding` has to be tested too, or the first proof's form could never replace the empty
  // state.
  if (proofs.length === 0 && !isAdding)
    return (
      <EmptyState
        title={t("noResult.title")}
        message={t("noResult.description")}
        action={<Button onClick={add}>{t("add")}</Button>}
        className="py-8"
      />
    );

  // A new proof comes first, then the saved ones from newest to oldest, without the one whose id
  // is `actions.unsentId`. Rejected and created proofs can be edited; the others are shown
  // disabled.
  return (
    <div className="flex flex-col gap-4">
      <RecordListHeader
        title={t("title")}
        addText={t("add")}
        addingText={t("alreadyAdding")}
        isAdding={isAdding}
        onAdd={add}
      />
      {list.error && <QueryError size="small" onRetry={retry} />}
      {isAdding && (
        <UserProof
          {...shared}
          onCreate={async (values) => {
            // The form stays open with its input unless `create` resolves to something truthy.
            if (await actions.create(values)) setIsAdding(false);
          }}
          onClose={() => {
            // What `useProofActions` still holds of the new proof is given up along with the form.
            actions.giveUp();
            setIsAdding(false);
          }}
        />
      )}
      {proofs
        .filter(({ id }) => id !== actions.unsentId)
        .toSorted((a, b) => b.createdAt.getTime() - a.createdAt.getTime())
        .map((proof) => (
          <UserProof
            key={proof.id}
            {...shared}
            proofFile={proof}
            disabled={proof.status !== "REJECTED" && proof.status !== "CREATED"}
            onUpdate={(values) => actions.update(proof.id, values)}
            onDelete={() => {
              // Deleting starts with the choice of the proof and the opening of the dialog;
              // `remove` is called when the person confirms.
              setToDelete(proof);
              setIsDeleting(true);
            }}
          />
        ))}
      <DeleteProofDialog
        opened={isDeleting}
        name={toDelete?.name}
        onClose={() => setIsDeleting(false)}
        onConfirm={async () => !toDelete || actions.remove(toDelete.id)}
      />
    </div>
  );
};
