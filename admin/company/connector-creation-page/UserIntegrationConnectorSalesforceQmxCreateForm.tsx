import { SalesforceForm } from "../connector-forms/SalesforceForm";
import type { SalesforceValues } from "../connector-forms/credentialsSchemas";
import { useUserIntegrationConnectorSalesforceQmxCreateFormConnectorCreateMutation } from "./ConnectorCreationPage.generated";
import type { ConnectorCreateFormProps } from "./connectorCreateFormProps";

export const UserIntegrationConnectorSalesforceQmxCreateForm = ({
  companyId,
  onSuccess,
  ...props
}: ConnectorCreateFormProps) => {
  const [create] = useUserIntegrationConnectorSalesforceQmxCreateFormConnectorCreateMutation();
  const save = async (input: SalesforceValues) => {
    const { data } = await create({ variables: { companyId, input } });
    const id = data?.userIntegrationConnectorSalesforceQmxAdd?.connector.id;
    if (!id) throw new Error("Connector id retrieval failed");
    onSuccess(id);
  };
  return <SalesforceForm kind="create" save={save} {...props} />;
};
