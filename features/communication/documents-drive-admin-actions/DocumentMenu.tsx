/*
 * Shows the menu of one document line. Choosing an item only records the action and the document's
 * id in the drive action context; the dialog itself is drawn elsewhere, from that context.
 */
import { useTranslation } from "react-i18next";
import { IconButton } from "../../../ui/controls/IconButton";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";
import { useDriveAction, type DriveAction } from "./DriveActionContext";

export const DocumentMenu = ({ documentLine }: { documentLine: { id: string; name: string } }) => {
  const { t } = useTranslation("translation");
  const { openAction } = useDriveAction();
  // Builds a handler for each item: open("DOCUMENT_DELETE") does nothing until the item is
  // selected, and then passes the action together with this document's id.
  const open = (actionModalOpen: DriveAction) => () =>
    openAction({ actionModalOpen, documentActionId: documentLine.id });
  return (
    <ActionsMenu
      trigger={
        <IconButton
          size="small"
          icon="EllipsisVerticalOutline"
          label={t("companyDrive.admin.content.actions", { name: documentLine.name })}
        />
      }
      items={[
        {
          label: t("companyDrive.admin.content.type.document.actions.update"),
          onSelect: open("DOCUMENT_UPDATE"),
        },
        {
          label: t("companyDrive.admin.content.type.document.actions.delete"),
          onSelect: open("DOCUMENT_DELETE"),
          destructive: true,
        },
      ]}
    />
  );
};
