/*
 * Opens the dialog for changing a connector's credentials, with the form that suits its provider.
 * The kind of stored credentials decides both the dialog's type and the form. The open state
 * belongs to the parent, and the forms close the dialog through it.
 */
import { links } from "../../../core/settings/links";
import { CredentialsDialog } from "../connector-forms/CredentialsDialog";
import type { UserIntegrationConnectorUpdateModalConnectorFragment } from "./ConnectorScreen.generated";
import { UserIntegrationConnectorLuccaUpdateForm } from "./UserIntegrationConnectorLuccaUpdateForm";
import { UserIntegrationConnectorSalesforceQmxUpdateForm } from "./UserIntegrationConnectorSalesforceQmxUpdateForm";

interface UserIntegrationConnectorUpdateModalProps {
  connector: UserIntegrationConnectorUpdateModalConnectorFragment;
  companyId: string;
  isOpen: boolean;
  onOpenChange: (isOpen: boolean) => void;
}

export const UserIntegrationConnectorUpdateModal = ({
  connector: { id, credentials },
  companyId,
  ...dialog
}: UserIntegrationConnectorUpdateModalProps) => {
  // Shared by both forms; their onClose is translated into the dialog's onOpenChange(false).
  const form = { companyId, connectorId: id, onClose: () => dialog.onOpenChange(false) };
  // Anything that isn't Lucca is treated as Salesforce, so a third provider needs its own case
  // here.
  const isLucca = credentials.__typename === "UserIntegrationLuccaCredentials";
  return (
    <CredentialsDialog
      type={isLucca ? "LUCCA" : "SALESFORCE_QMX"}
      helpUrl={links.APP_HELP_HR_API_KEY_EN_URL}
      {...dialog}
    >
      {isLucca ? (
        <UserIntegrationConnectorLuccaUpdateForm defaultValues={credentials} {...form} />
      ) : (
        <UserIntegrationConnectorSalesforceQmxUpdateForm defaultValues={credentials} {...form} />
      )}
    </CredentialsDialog>
  );
};
