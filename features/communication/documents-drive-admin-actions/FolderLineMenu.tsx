/*
 * Lists the download, update and delete actions of one folder line, opened by an icon button that
 * is labelled with the folder's name.
 */
import { useTranslation } from "react-i18next";
import { IconButton } from "../../../ui/controls/IconButton";
import { FolderActionsPopover } from "./FolderActionsPopover";

/**
 * Needs a DriveActionProvider above it: the default context has an openAction that does nothing,
 * so without the provider selecting an item would have no effect.
 */
export const FolderLineMenu = ({ folder }: { folder: { id: string; name: string } }) => {
  const { t } = useTranslation("translation");
  return (
    <FolderActionsPopover
      folderId={folder.id}
      popoverAlign="end"
      popoverItems={[
        {
          label: t("companyDrive.admin.content.type.folder.actions.download"),
          action: "FOLDER_DOWNLOAD",
        },
        {
          label: t("companyDrive.admin.content.type.folder.actions.update"),
          action: "FOLDER_UPDATE",
        },
        {
          label: t("companyDrive.admin.content.type.folder.actions.delete"),
          action: "FOLDER_DELETE",
        },
      ]}
    >
      <IconButton
        size="small"
        icon="EllipsisVerticalOutline"
        label={t("companyDrive.admin.content.actions", { name: folder.name })}
      />
    </FolderActionsPopover>
  );
};
