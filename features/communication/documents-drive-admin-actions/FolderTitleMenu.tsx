/*
 * Shows a folder's name as a button that opens the folder's actions. FolderTitle renders it for
 * administrators in place of the plain name, and the chosen action is named by a constant such as
 * FOLDER_UPDATE.
 */
import { useTranslation } from "react-i18next";
import { KitIcon } from "../../../ui/icons/KitIcon";
import type { CompanyFolderLineFragment } from "../documents-drive-data/DocumentsDriveData.generated";
import { FolderActionsPopover } from "./FolderActionsPopover";

/** The title itself opens the menu. The drive can't be deleted: it is above all folders. */
export const FolderTitleMenu = ({ folder }: { folder: CompanyFolderLineFragment }) => {
  const { t } = useTranslation("translation");
  // Delete is spread in when the folder has a parent, so the query behind the fragment must keep
  // asking for it: without that field the item would vanish everywhere. The "as const" keeps the
  // action a literal type inside the conditional array, where it would widen to string.
  return (
    <FolderActionsPopover
      folderId={folder.id}
      popoverAlign="start"
      popoverItems={[
        { label: t("companyDrive.admin.title.actions.update"), action: "FOLDER_UPDATE" },
        { label: t("companyDrive.admin.title.actions.download"), action: "FOLDER_DOWNLOAD" },
        ...(folder.parent
          ? [
              {
                label: t("companyDrive.admin.title.actions.delete"),
                action: "FOLDER_DELETE" as const,
              },
            ]
          : []),
      ]}
    >
      <button type="button" className="flex max-w-full items-center gap-2 text-left">
        <span className="truncate">{folder.name}</span>
        <KitIcon name="ChevronDownOutline" size={20} className="shrink-0 text-neutral-medium" />
      </button>
    </FolderActionsPopover>
  );
};
