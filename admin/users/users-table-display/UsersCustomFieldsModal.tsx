/*
 * Shows a dialog with two tabs, one to choose the columns displayed and one to switch additional
 * fields on for the company. The open state belongs to the parent, the chosen tab to this
 * component.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Tabs } from "../../../ui/navigation/Tabs";
import { Dialog } from "../../../ui/overlays/Dialog";
import { AdditionalFieldsTab } from "./AdditionalFieldsTab";
import { TableDisplayTab } from "./TableDisplayTab";

interface UsersCustomFieldsModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/**
 * Has to be rendered within UsersTableDisplayContext, or the display tab throws when it reads its
 * columns.
 */
export const UsersCustomFieldsModal = ({ isOpen, onClose }: UsersCustomFieldsModalProps) => {
  const { t } = useTranslation(undefined, { keyPrefix: "users.usersCustomFieldsModal" });
  // Only the chosen tab is mounted, so the additional fields are queried once that tab is opened,
  // and its local state is dropped on leaving it.
  const [tab, setTab] = useState<"display" | "additional">("display");
  return (
    <Dialog
      opened={isOpen}
      onOpenChange={onClose}
      title={t("title")}
      description={t("description")}
      className="max-w-[600px]"
    >
      <Tabs
        options={[
          {
            label: t("tableDisplayTab"),
            icon: "EditOutline",
            selected: tab === "display",
            onClick: () => setTab("display"),
          },
          {
            label: t("additionalFieldsTab"),
            icon: "PlusOutline",
            selected: tab === "additional",
            onClick: () => setTab("additional"),
          },
        ]}
      />
      <div className="max-h-[50dvh] overflow-y-auto">
        {tab === "display" ? <TableDisplayTab /> : <AdditionalFieldsTab />}
      </div>
    </Dialog>
  );
};
