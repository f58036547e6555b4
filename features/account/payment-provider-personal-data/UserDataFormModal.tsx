import { useTranslation } from "react-i18next";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Dialog } from "../../../ui/overlays/Dialog";
import { useUserDataFormModalDefaultsQuery } from "./PaymentProviderPersonalData.generated";
import { UserDataForm, type UserDataPurpose } from "./UserDataForm";

interface UserDataFormModalProps {
  isModalOpen: boolean;
  onClose: () => void;
  /** Runs after a successful save, once the dialog was asked to close. */
  onSuccess?: () => void;
  /** What the payment provider refused, by its own names. */
  mangopayParamError?: readonly string[] | undefined;
  /** What the data is needed for. */
  purpose?: UserDataPurpose;
}

/** Asks only for what the payment provider lacks or refuses. */
const UserDataFormModal = ({
  isModalOpen,
  onClose,
  onSuccess,
  mangopayParamError,
  purpose,
}: UserDataFormModalProps) => {
  const { t } = useTranslation("core", { keyPrefix: "components.UserDataFormModal" });
  const { data, loading, refetch } = useUserDataFormModalDefaultsQuery();

  const content = () => {
    if (loading) return <PageLoader />;
    if (!data?.viewer) return <QueryError size="small" onRetry={() => refetch()} />;
    return (
      <UserDataForm
        // What the provider refuses now is another question than before.
        key={mangopayParamError?.join()}
        viewer={data.viewer}
        refusedNames={mangopayParamError}
        purpose={purpose}
        onCancel={onClose}
        onSaved={() => {
          onClose();
          onSuccess?.();
        }}
      />
    );
  };
  return (
    <Dialog
      opened={isModalOpen}
      onOpenChange={onClose}
      title={t("title")}
      description={t("title")}
      descriptionHidden
    >
      {content()}
    </Dialog>
  );
};

export default UserDataFormModal;
