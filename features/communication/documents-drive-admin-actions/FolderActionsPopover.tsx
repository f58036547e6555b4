/*
 * Turns a list of labelled drive actions into a menu for one folder, with the child element as its
 * trigger. Selecting an item puts the action in the drive action context.
 */
import { ActionsMenu, type ActionsMenuProps } from "../../../ui/overlays/ActionsMenu";
import { useDriveAction, type DriveAction } from "./DriveActionContext";

interface FolderActionsPopoverProps {
  folderId: string;
  popoverAlign: "start" | "end";
  popoverItems: readonly { label: string; action: DriveAction }[];
  /** The button that opens it. */
  children: ActionsMenuProps["trigger"];
}

export const FolderActionsPopover = ({
  folderId,
  popoverAlign,
  popoverItems,
  children,
}: FolderActionsPopoverProps) => {
  const { openAction } = useDriveAction();
  return (
    <ActionsMenu
      trigger={children}
      align={popoverAlign}
      items={popoverItems.map(({ label, action }) => ({
        label,
        // The folder id goes along because the folder may be a line in the list and not the page's
        // own.
        onSelect: () => openAction({ actionModalOpen: action, folderActionId: folderId }),
        destructive: action === "FOLDER_DELETE",
      }))}
    />
  );
};
