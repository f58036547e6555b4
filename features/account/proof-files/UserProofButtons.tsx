/*
 * Offers the actions that a proof's status allows: none once approved, cancel alone while pending,
 * and cancel or delete next to saving otherwise. The first button calls `onCancel` whatever its
 * text, so the parent decides what it does.
 */
import { useTranslation } from "react-i18next";
import type { ProofFileStatus } from "../../../core/graphql/types.generated";
import { Button } from "../../../ui/controls/Button";
import { SubmitButton } from "../../../ui/forms/SubmitButton";

interface UserProofButtonsProps {
  status: ProofFileStatus;
  /**
   * Affects the submit button; the cancel or delete button takes no notice of it.
   */
  loading: boolean;
  /** Gives up a new proof, or asks whether to delete a saved one. */
  onCancel: (() => void) | undefined;
}

/** What can still be done with a proof. */
export const UserProofButtons = ({ status, loading, onCancel }: UserProofButtonsProps) => {
  const { t } = useTranslation("account", { keyPrefix: "components.UserProof" });
  if (status === "APPROVED") return null;
  // A rejected proof is already with the company, so its buttons speak of deleting and saving
  // changes.
  const isRejected = status === "REJECTED";
  // The submit button is last in the markup, but the reversed column puts it on top on narrow
  // screens.
  return (
    <div className="flex flex-col-reverse gap-3 md:col-span-2 md:flex-row md:justify-end">
      <Button
        variant="stroke"
        color={isRejected ? "danger" : "neutral"}
        iconLeft={isRejected ? "TrashOutline" : undefined}
        onClick={onCancel}
      >
        {t(isRejected ? "delete" : "cancel")}
      </Button>
      {status !== "PENDING" && (
        <SubmitButton loading={loading}>{t(isRejected ? "saveChanges" : "save")}</SubmitButton>
      )}
    </div>
  );
};
