import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { SalesforceForm } from "../connector-forms/SalesforceForm";
import type { SalesforceValues } from "../connector-forms/credentialsSchemas";
import { useUserIntegrationConnectorSalesforceQmxUpdateFormConnectorUpdateMutation } from "../connector-screen/ConnectorScreen.generated";
import { useUserIntegrationConnectorSalesforceQmxCreateFormConnectorCreateMutation } from "./ConnectorCreationPage.generated";
import type { ConnectorCreateFormProps } from "./connectorCreateFormProps";

export const UserIntegrationConnectorSalesforceQmxCreateForm = ({
  companyId,
  onSuccess,
  ...props
}: ConnectorCreateFormProps) => {
  const [create] = useUserIntegrationConnectorSalesforceQmxCreateFormConnectorCreateMutation();
  const [update] = useUserIntegrationConnectorSalesforceQmxUpdateFormConnectorUpdateMutation();
  const draft = useDraftOnce(
    async (input: SalesforceValues) => {
      const { data } = await create({ variables: { companyId, input } });
      const id = data?.userIntegrationConnectorSalesforceQmxAdd?.connector.id;
      if (!id) throw new Error("Connector id retrieval failed");
      return id;
    },
    async (connectorId, input) => {
      const { data } = await update({ variables: { companyId, connectorId, input } });
      if (!data?.userIntegrationConnectorSalesforceQmxUpdate) throw new Error("The update failed");
    },
  );
  const save = async (input: SalesforceValues) => {
    onSuccess(await draft.store(input));
    // It leads to the connector's page.
    return false;
  };
  return <SalesforceForm kind="create" save={save} {...props} />;
};
