import { LuccaForm } from "../connector-forms/LuccaForm";
import type { LuccaValues } from "../connector-forms/credentialsSchemas";
import { useUserIntegrationConnectorLuccaCreateFormConnectorCreateMutation } from "./ConnectorCreationPage.generated";
import type { ConnectorCreateFormProps } from "./connectorCreateFormProps";

export const UserIntegrationConnectorLuccaCreateForm = ({
  companyId,
  onSuccess,
  ...props
}: ConnectorCreateFormProps) => {
  const [create] = useUserIntegrationConnectorLuccaCreateFormConnectorCreateMutation();
  const save = async (input: LuccaValues) => {
    const { data } = await create({ variables: { companyId, input } });
    const id = data?.userIntegrationConnectorLuccaAdd?.connector.id;
    if (!id) throw new Error("Connector id retrieval failed");
    onSuccess(id);
  };
  return <LuccaForm kind="create" save={save} {...props} />;
};
