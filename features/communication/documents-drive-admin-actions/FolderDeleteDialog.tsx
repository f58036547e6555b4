/*
 * Confirms and deletes a folder, telling how much it holds. The count comes from the folder's view
 * query, and before deleting, the same content is read again and compared with what was shown.
 * After success the parent folder's id goes to the caller, which needs it to leave the page of a
 * deleted folder.
 */
import { useTranslation } from "react-i18next";
import { ensureAsShown, readStored } from "../../../core/graphql/asShown";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import {
  FolderViewDocument,
  useFolderViewQuery,
  type FolderViewQuery,
} from "../documents-drive-data/DocumentsDriveData.generated";
import { useCompanyFolderDeleteMutation } from "./DocumentsDriveAdminActions.generated";

/**
 * Adds the totals and not the loaded lines: 2 folders and 5 documents give 7. It serves both the
 * text and the comparison, so the two agree on what counts.
 */
const countContent = ({
  companyFoldersPagination: folders,
  companyDocumentsPagination: documents,
}: NonNullable<FolderViewQuery["companyFolder"]>) => folders.totalCount + documents.totalCount;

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
  // What its page has shown of it, if it was open.
  const { data, client } = useFolderViewQuery({
    variables: { companyFolderId: folderId },
    skip: !opened,
  });
  // Undefined until the query has an answer. The description then keeps an empty line, so the
  // dialog doesn't jump when the count arrives.
  const shown = data?.companyFolder;

  // The comparison needs a shown state, so it is skipped when none has loaded. If it rejects, the
  // deletion isn't sent.
  const remove = async () => {
    if (shown)
      await ensureAsShown({
        id: folderId,
        shown,
        read: async () => {
          const now = await readStored(client, {
            query: FolderViewDocument,
            variables: { companyFolderId: folderId },
          });
          return now?.companyFolder;
        },
        terms: countContent,
        text: t("changed"),
      });
    return deleteFolder({ variables: { companyFolderId: folderId } });
  };
  // A failed comparison and a failed deletion both end in onFailure, and the error is thrown again
  // for the alert dialog.
  const confirm = async () => {
    const { data: answer } = await remove().catch((error: unknown) => {
      onFailure();
      throw error;
    });
    const parent = answer?.companyFolderDelete?.companyFolder.parent;
    if (!parent) throw new Error("The folder was not deleted");
    onFolderDeleted(parent.id);
  };
  return (
    <AlertDialog
      opened={opened}
      onOpenChange={onActionCancel}
      title={t("title")}
      description={
        <>
          {t("description")}
          <span className="block min-h-[1lh]">
            {shown && t("content", { count: countContent(shown) })}
          </span>
        </>
      }
      cancelText={t("button.cancel.label")}
      confirmText={t("button.delete.label")}
      destructive
      onConfirm={confirm}
    />
  );
};
