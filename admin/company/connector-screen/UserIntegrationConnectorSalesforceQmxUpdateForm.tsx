/*
 * Connects the Salesforce credentials form to the mutation that updates an existing connector. The
 * form gets the stored credentials as one object, and the remaining props pass straight through.
 * Saving resolves when the server confirms the change.
 */
import { SalesforceForm } from "../connector-forms/SalesforceForm";
import type { SalesforceValues } from "../connector-forms/credentialsSchemas";
import {
  useUserIntegrationConnectorSalesforceQmxUpdateFormConnectorUpdateMutation,
  type UserIntegrationConnectorSalesforceQmxUpdateFormConnectorCredentialsFragment,
} from "./ConnectorScreen.generated";
import type { ConnectorUpdateFormProps } from "./connectorUpdateFormProps";

export const UserIntegrationConnectorSalesforceQmxUpdateForm = ({
  companyId,
  connectorId,
  defaultValues,
  ...props
}: ConnectorUpdateFormProps<UserIntegrationConnectorSalesforceQmxUpdateFormConnectorCredentialsFragment>) => {
  const [update] = useUserIntegrationConnectorSalesforceQmxUpdateFormConnectorUpdateMutation();
  const save = async (input: SalesforceValues) => {
    const { data } = await update({ variables: { companyId, connectorId, input } });
    // Data without a truthy result counts as a failure, so save rejects instead of looking like a
    // success.
    if (!data?.userIntegrationConnectorSalesforceQmxUpdate) throw new Error("The update failed");
  };
  return <SalesforceForm kind="update" stored={defaultValues} save={save} {...props} />;
};
