import { useApolloClient } from "@apollo/client/react";
import type { UserIntegrationConnectorProvider } from "../../../core/graphql/types.generated";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { links } from "../../../core/settings/links";
import { CredentialsDialog } from "../connector-forms/CredentialsDialog";
import { forgetConnectors } from "../connector-forms/forgetConnectors";
import { UserIntegrationConnectorLuccaCreateForm } from "./UserIntegrationConnectorLuccaCreateForm";
import { UserIntegrationConnectorSalesforceQmxCreateForm } from "./UserIntegrationConnectorSalesforceQmxCreateForm";

interface UserIntegrationConnectorCreateModalProps {
  type: UserIntegrationConnectorProvider;
  companyId: string;
  isOpen: boolean;
  onOpenChange: (isOpen: boolean) => void;
}

const forms = {
  LUCCA: UserIntegrationConnectorLuccaCreateForm,
  SALESFORCE_QMX: UserIntegrationConnectorSalesforceQmxCreateForm,
};

export const UserIntegrationConnectorCreateModal = ({
  type,
  companyId,
  ...dialog
}: UserIntegrationConnectorCreateModalProps) => {
  const navigate = useNavigate();
  const client = useApolloClient();
  const ProviderForm = forms[type];
  const show = (connectorId: string) => {
    void forgetConnectors(client);
    // Back leads past the page that has done its work.
    void navigate({
      to: "/admin/integrations/$connectorId",
      params: { connectorId },
      replace: true,
    });
  };
  return (
    <CredentialsDialog type={type} helpUrl={links.APP_HELP_HR_API_KEY_FR_URL} {...dialog}>
      <ProviderForm
        companyId={companyId}
        onClose={() => dialog.onOpenChange(false)}
        onSuccess={show}
      />
    </CredentialsDialog>
  );
};
