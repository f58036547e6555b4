/*
 * Builds the menu of one row in an editable list of contacts. It holds no state and changes
 * nothing itself: each choice calls back to the row, which knows the contact.
 */
import { useTranslation } from "react-i18next";
import { IconButton } from "../../../ui/controls/IconButton";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";

interface ContactContextMenuProps {
  /** Tells one row's button from another's for those who don't see the rows. */
  name: string;
  /** The row's place in the list, from 0. */
  index: number;
  onClickUp: () => void;
  onClickEdit: () => void;
  onClickDelete: () => void;
}

export const ContactContextMenu = ({
  name,
  index,
  onClickUp,
  onClickEdit,
  onClickDelete,
}: ContactContextMenuProps) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.ContactContextMenu" });
  // The row at index 0 has nothing above it, so its menu leaves out the move up; the row at index
  // 1 is the first to offer it. The const assertion keeps the icon a literal name inside the
  // spread.
  return (
    <ActionsMenu
      trigger={<IconButton icon="EllipsisVerticalOutline" label={t("label", { name })} />}
      items={[
        ...(index > 0
          ? [{ label: t("pushUp"), icon: "ArrowUpOutline", onSelect: onClickUp } as const]
          : []),
        { label: t("edit"), icon: "EditOutline", onSelect: onClickEdit },
        { label: t("delete"), icon: "TrashOutline", onSelect: onClickDelete, destructive: true },
      ]}
    />
  );
};
