import { useTranslation } from "react-i18next";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { useCompanyFolderDeleteMutation } from "./DocumentsDriveAdminActions.generated";

interface FolderDeleteDialogProps {
  opened: boolean;
  folderId: string;
  onActionCancel: () => void;
  /** Somebody else may have deleted it: the list must tell. */
  onFailure: () => void;
  onFolderDeleted: (parentId: string) => void;
}

export const FolderDeleteDialog = ({
  opened,
  folderId,
  onActionCancel,
  onFailure,
  onFolderDeleted,
}: FolderDeleteDialogProps) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "companyDrive.admin.modal.folderDelete",
  });
  const [deleteFolder] = useCompanyFolderDeleteMutation();

  const confirm = async () => {
    const { data } = await deleteFolder({ variables: { companyFolderId: folderId } }).catch(
      (error: unknown) => {
        onFailure();
        throw error;
      },
    );
    const parent = data?.companyFolderDelete?.companyFolder.parent;
    if (!parent) throw new Error("The folder was not deleted");
    onFolderDeleted(parent.id);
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
