/*
 * Puts the form for a new account into a dialog whose open state belongs to the caller. A
 * successful save closes it through the same onOpenChange that the dialog itself uses; a refused
 * one leaves it open.
 */
import { useTranslation } from "react-i18next";
import { Dialog } from "../../../ui/overlays/Dialog";
import { UserIbanCreateForm } from "./UserIbanCreateForm";

interface UserIbanCreateDialogProps {
  opened: boolean;
  onOpenChange: (opened: boolean) => void;
}

export const UserIbanCreateDialog = ({ opened, onOpenChange }: UserIbanCreateDialogProps) => {
  const { t } = useTranslation("treasury", { keyPrefix: "components.userIbanCreateButton" });
  return (
    <Dialog
      title={t("title")}
      description={t("description")}
      opened={opened}
      onOpenChange={onOpenChange}
    >
      <UserIbanCreateForm onAdded={() => onOpenChange(false)} />
    </Dialog>
  );
};
