import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { LuccaForm } from "../connector-forms/LuccaForm";
import type { LuccaValues } from "../connector-forms/credentialsSchemas";
import { useUserIntegrationConnectorLuccaUpdateFormConnectorUpdateMutation } from "../connector-screen/ConnectorScreen.generated";
import { useUserIntegrationConnectorLuccaCreateFormConnectorCreateMutation } from "./ConnectorCreationPage.generated";
import type { ConnectorCreateFormProps } from "./connectorCreateFormProps";

export const UserIntegrationConnectorLuccaCreateForm = ({
  companyId,
  onSuccess,
  ...props
}: ConnectorCreateFormProps) => {
  const [create] = useUserIntegrationConnectorLuccaCreateFormConnectorCreateMutation();
  const [update] = useUserIntegrationConnectorLuccaUpdateFormConnectorUpdateMutation();
  const draft = useDraftOnce(
    async (input: LuccaValues) => {
      const { data } = await create({ variables: { companyId, input } });
      const id = data?.userIntegrationConnectorLuccaAdd?.connector.id;
      if (!id) throw new Error("Connector id retrieval failed");
      return id;
    },
    async (connectorId, input) => {
      const { data } = await update({ variables: { companyId, connectorId, input } });
      if (!data?.userIntegrationConnectorLuccaUpdate) throw new Error("The update failed");
    },
  );
  const save = async (input: LuccaValues) => {
    onSuccess(await draft.store(input));
    // It leads to the connector's page.
    return false;
  };
  return <LuccaForm kind="create" save={save} {...props} />;
};
