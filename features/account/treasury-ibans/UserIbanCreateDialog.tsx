import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Dialog } from "../../../ui/overlays/Dialog";
import { UserIbanCreateForm } from "./UserIbanCreateForm";

interface UserIbanCreateDialogProps {
  opened: boolean;
  onOpenChange: (opened: boolean) => void;
}

export const UserIbanCreateDialog = ({ opened, onOpenChange }: UserIbanCreateDialogProps) => {
  const { t } = useTranslation("treasury", { keyPrefix: "components.userIbanCreateButton" });
  const [isSending, setIsSending] = useState(false);
  return (
    <Dialog
      title={t("title")}
      description={t("description")}
      opened={opened}
      persistent={isSending}
      onOpenChange={(next) => {
        if (!isSending) onOpenChange(next);
      }}
    >
      <UserIbanCreateForm onSending={setIsSending} onAdded={() => onOpenChange(false)} />
    </Dialog>
  );
};
