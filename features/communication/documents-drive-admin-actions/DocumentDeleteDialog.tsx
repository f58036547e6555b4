/*
 * Asks for confirmation and then deletes one document. The parent owns the open state and learns
 * of the outcome through separate callbacks for success and failure.
 */
import { useTranslation } from "react-i18next";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { useCompanyDocumentDeleteMutation } from "./DocumentsDriveAdminActions.generated";

interface DocumentDeleteDialogProps {
  opened: boolean;
  documentId: string;
  onActionCancel: () => void;
  /** Somebody else may have deleted it: the list must tell. */
  onFailure: () => void;
  onDocumentDeleted: () => void;
}

export const DocumentDeleteDialog = ({
  opened,
  documentId,
  onActionCancel,
  onFailure,
  onDocumentDeleted,
}: DocumentDeleteDialogProps) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "companyDrive.admin.modal.documentDelete",
  });
  const [deleteDocument] = useCompanyDocumentDeleteMutation();

  // Reports a failure to the parent first and then throws it again, so that the alert dialog sees
  // its confirmation reject. The rethrow also keeps onDocumentDeleted from running after a failed
  // deletion.
  const confirm = async () => {
    await deleteDocument({ variables: { companyDocumentId: documentId } }).catch(
      (error: unknown) => {
        onFailure();
        throw error;
      },
    );
    onDocumentDeleted();
  };
  return (
    <AlertDialog
      opened={opened}
      onOpenChange={onActionCancel}
      title={t("title")}
      description={t("description")}
      cancelText={t("button.cancel.label")}
      confirmText={t("button.delete.label")}
      destructive
      onConfirm={confirm}
    />
  );
};
