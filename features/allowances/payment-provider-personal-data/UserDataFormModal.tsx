import { useSuspenseQuery } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { Dialog } from "../../../ui/overlays/Dialog";
import { UserDataFormModalDefaultsDocument } from "./PaymentProviderPersonalData.generated";
import { UserDataForm } from "./UserDataForm";

interface UserDataFormModalProps {
  isModalOpen: boolean;
  onClose: () => void;
  /** Runs after a successful save, once the dialog was asked to close. */
  onSuccess?: () => void;
  /** What the payment provider refused, by its own names. */
  mangopayParamError?: readonly string[] | undefined;
}

/** Asks only for what the payment provider lacks or refuses. Suspends until the viewer is known. */
const UserDataFormModal = ({
  isModalOpen,
  onClose,
  onSuccess,
  mangopayParamError,
}: UserDataFormModalProps) => {
  const { t } = useTranslation("core", { keyPrefix: "components.UserDataFormModal" });
  const { data } = useSuspenseQuery(UserDataFormModalDefaultsDocument);
  return (
    <Dialog
      opened={isModalOpen}
      onOpenChange={onClose}
      title={t("title")}
      description={t("title")}
      descriptionHidden
    >
      {data.viewer && (
        <UserDataForm
          // What the provider refuses now is another question than before.
          key={mangopayParamError?.join()}
          viewer={data.viewer}
          refusedNames={mangopayParamError}
          onCancel={onClose}
          onSaved={() => {
            onClose();
            onSuccess?.();
          }}
        />
      )}
    </Dialog>
  );
};

export default UserDataFormModal;
