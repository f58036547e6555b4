/*
 * Draws the one dialog that belongs to the current drive action. The context says what was chosen,
 * a local copy keeps the last choice on screen during closing, and a switch picks the dialog from
 * that copy. Closing resets the context; failures and finished deletions refresh the drive or move
 * away from a folder that no longer exists.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useIsHere } from "../../../core/navigation/useIsHere";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { Dialog } from "../../../ui/overlays/Dialog";
import { DocumentDeleteDialog } from "./DocumentDeleteDialog";
import { DocumentUpdateDialog } from "./DocumentUpdateDialog";
import { useDriveAction } from "./DriveActionContext";
import type { DriveActionPanelsProps } from "./DriveActionDialogs";
import { FolderDeleteDialog } from "./FolderDeleteDialog";
import { FolderDownloadDialog } from "./FolderDownloadDialog";
import { FolderUpdateDialog } from "./FolderUpdateDialog";
import { useRefreshDrive } from "./useRefreshDrive";

const DriveActionPanels = ({ opened, folderId: shownFolderId }: DriveActionPanelsProps) => {
  const { t } = useTranslation("translation");
  const navigate = useNavigate();
  const isHere = useIsHere();
  const refreshDrive = useRefreshDrive();
  const current = useDriveAction();
  const close = current.resetActionState;
  // What was open last stays drawn while it closes.
  const [shown, setShown] = useState(current);
  // Set during render, so React draws again at once with the new action. The copy is left alone
  // when opened is false, or the reset would empty the dialog before it has closed.
  if (opened && shown !== current) setShown(current);
  // An action without a folder id, such as one from a document's menu, falls back to the page's
  // folder.
  const { actionModalOpen, folderActionId: folderId = shownFolderId, documentActionId } = shown;

  // On the page of folder A, deleting its child B only refreshes the list. Deleting A itself leads
  // to its parent, and replace keeps the deleted folder's page out of the history.
  const leaveDeleted = (parentId: string) => {
    if (folderId !== shownFolderId || !isHere()) return refreshDrive();
    toast.success(t("companyDrive.admin.content.type.folder.actions.errors.delete.redirect"));
    return void navigate({
      to: "/admin/relation/documents/$folderId",
      params: { folderId: parentId },
      replace: true,
    });
  };

  // Shared by both delete dialogs.
  const dialog = { opened, onActionCancel: close, onFailure: refreshDrive };

  switch (actionModalOpen) {
    case "FOLDER_UPDATE":
      return (
        <Dialog
          opened={opened}
          onOpenChange={close}
          title={t("companyDrive.admin.modal.folderUpdate.title")}
        >
          <FolderUpdateDialog folderId={folderId} onFolderUpdated={close} />
        </Dialog>
      );
    case "FOLDER_DELETE":
      return <FolderDeleteDialog {...dialog} folderId={folderId} onFolderDeleted={leaveDeleted} />;
    case "FOLDER_DOWNLOAD":
      return <FolderDownloadDialog {...{ opened, folderId }} onActionEnd={close} />;
    case "DOCUMENT_UPDATE":
      return (
        <Dialog
          opened={opened}
          onOpenChange={close}
          title={t("companyDrive.admin.modal.documentUpdate.title")}
        >
          {documentActionId && (
            <DocumentUpdateDialog documentId={documentActionId} onDocumentUpdated={close} />
          )}
        </Dialog>
      );
    case "DOCUMENT_DELETE":
      return (
        <DocumentDeleteDialog
          {...dialog}
          documentId={documentActionId ?? ""}
          onDocumentDeleted={refreshDrive}
        />
      );
    // Reached only until a first action is shown, as the copy keeps its last one after a reset.
    case undefined:
      return null;
  }
};

/**
 * The lazy import in DriveActionDialogs needs a default export.
 */
export default DriveActionPanels;
