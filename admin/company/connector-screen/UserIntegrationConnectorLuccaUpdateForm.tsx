/*
 * Connects the Lucca credentials form to the mutation that updates an existing connector. Of the
 * stored credentials, the domain alone is handed to the form. The remaining props, such as the
 * close callback, pass straight through.
 */
import { LuccaForm } from "../connector-forms/LuccaForm";
import type { LuccaValues } from "../connector-forms/credentialsSchemas";
import {
  useUserIntegrationConnectorLuccaUpdateFormConnectorUpdateMutation,
  type UserIntegrationConnectorLuccaUpdateFormConnectorCredentialsFragment,
} from "./ConnectorScreen.generated";
import type { ConnectorUpdateFormProps } from "./connectorUpdateFormProps";

export const UserIntegrationConnectorLuccaUpdateForm = ({
  companyId,
  connectorId,
  defaultValues: { domain },
  ...props
}: ConnectorUpdateFormProps<UserIntegrationConnectorLuccaUpdateFormConnectorCredentialsFragment>) => {
  const [update] = useUserIntegrationConnectorLuccaUpdateFormConnectorUpdateMutation();
  const save = async (input: LuccaValues) => {
    const { data } = await update({ variables: { companyId, connectorId, input } });
    // Throwing rejects the promise of save, which is how the form can learn of a refusal that came
    // without an error.
    if (!data?.userIntegrationConnectorLuccaUpdate) throw new Error("The update failed");
  };
  return <LuccaForm kind="update" domain={domain} save={save} {...props} />;
};
