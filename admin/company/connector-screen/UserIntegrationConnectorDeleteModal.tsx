/*
 * Asks for confirmation and then deletes a connector. Confirming sends the mutation, checks its
 * answer, drops the cached connectors and leaves for the list of integrations. The order matters:
 * a failure throws before the cache or the route is touched, so the user is still on the
 * connector's screen.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { Alert } from "../../../ui/feedback/Alert";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { forgetConnectors } from "../connector-forms/forgetConnectors";
import { integrationProviderLogos } from "../integrations-screen/integrationProviderLogos";
import {
  useIntegrationsModalDeleteMutation,
  type UserIntegrationConnectorHeaderConnectorFragment,
} from "./ConnectorScreen.generated";

interface UserIntegrationConnectorDeleteModalProps {
  connector: UserIntegrationConnectorHeaderConnectorFragment;
  companyId: string;
  isOpen: boolean;
  onClose: () => void;
}

export const UserIntegrationConnectorDeleteModal = ({
  connector: { id, providerName },
  companyId,
  isOpen,
  onClose,
}: UserIntegrationConnectorDeleteModalProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationConnectorDeleteModal",
  });
  const client = useApolloClient();
  const navigate = useNavigate();
  const [deleteConnector] = useIntegrationsModalDeleteMutation();
  // The name is undefined when the lookup finds no entry for the provider.
  const names = { providerName: integrationProviderLogos(providerName)?.displayName };

  // The dialog shows a failure and stays open.
  const confirm = async () => {
    const { data } = await deleteConnector({ variables: { connectorId: id, companyId } });
    // An answer without an error can still lack a positive result, so this counts as a failure
    // too.
    if (!data?.userIntegrationConnectorDelete) throw new Error("The connector is still there");
    void forgetConnectors(client);
    // Replacing the history entry keeps the back button from returning to a connector that is
    // gone.
    void navigate({ to: "/admin/company/integrations", replace: true });
  };

  return (
    <AlertDialog
      opened={isOpen}
      onOpenChange={onClose}
      title={t("title", names)}
      description={t("description", names)}
      cancelText={t("buttons.cancel")}
      confirmText={t("buttons.submit")}
      destructive
      onConfirm={confirm}
    >
      <Alert color="warning">{t("chip")}</Alert>
    </AlertDialog>
  );
};
