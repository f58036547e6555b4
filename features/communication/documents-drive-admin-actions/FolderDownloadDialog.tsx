/*
 * Asks for confirmation and then opens the export address of a folder in a new tab. The tab is not
 * waited for, so the dialog learns nothing of how the export ends.
 */
import { useTranslation } from "react-i18next";
import { openInNewTab } from "../../../core/links/openInNewTab";
import { env } from "../../../core/settings/env";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";

interface FolderDownloadDialogProps {
  opened: boolean;
  folderId: string;
  /** Called however it closes. */
  onActionEnd: () => void;
}

export const FolderDownloadDialog = ({
  opened,
  folderId,
  onActionEnd,
}: FolderDownloadDialogProps) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "companyDrive.admin.modal.folderDownload",
  });
  // The id is encoded to stay one path segment: "a/b" would become "a%2Fb".
  const path = `/company-drive/folder/${encodeURIComponent(folderId)}/export`;
  return (
    <AlertDialog
      opened={opened}
      onOpenChange={onActionEnd}
      title={t("title")}
      description={t("description")}
      cancelText={t("button.cancel.label")}
      confirmText={t("button.confirm.label")}
      onConfirm={() => void openInNewTab(`${env.APP_API_URL}${path}`)}
    />
  );
};
