/*
 * Starts a synchronisation by hand and then brings the screen up to date. A click sends the
 * mutation, reports an error if there is one, and in both cases refetches the connector and its
 * history. The button spins until that refetch is over, not just until the mutation is answered.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../../core/errors/showApiError";
import { refetchedShown } from "../../../core/graphql/refetchShown";
import { Button } from "../../../ui/controls/Button";
import {
  useUserIntegrationConnectorSynchronisationTriggerMutation,
  type UserIntegrationConnectorSynchronisationTriggerConnectorFragment,
} from "./ConnectorScreen.generated";
import { useState } from "react";

interface UserIntegrationConnectorSynchronisationTriggerProps {
  connector: UserIntegrationConnectorSynchronisationTriggerConnectorFragment;
  companyId: string;
  /**
   * Set by the parent from the known state of the connector, whereas isBusy covers this button's
   * own request.
   */
  disabled: boolean;
  className?: string;
}

export const UserIntegrationConnectorSynchronisationTrigger = ({
  connector,
  companyId,
  disabled,
  className,
}: UserIntegrationConnectorSynchronisationTriggerProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationConnectorSynchronisationTrigger",
  });
  const client = useApolloClient();
  const [isBusy, setIsBusy] = useState(false);
  const [synchronise] = useUserIntegrationConnectorSynchronisationTriggerMutation();

  const start = async () => {
    setIsBusy(true);
    try {
      await synchronise({ variables: { companyId, connectorId: connector.id } });
    } catch (error) {
      // The error stops here, so the refetch below still runs.
      showApiError(error);
    }
    // Also after a failure: one that somebody else has started may be under way.
    await refetchedShown(client, [
      "IntegrationsConnectorView",
      "UserIntegrationConnectorSynchronisationHistoryListContent",
    ]);
    // Cleared last: by then the refetch has finished, and the parent can have disabled the button
    // for a running synchronisation.
    setIsBusy(false);
  };

  return (
    <Button
      iconRight="sync"
      loading={isBusy}
      disabled={disabled}
      onClick={() => void start()}
      className={className}
    >
      {t("button")}
    </Button>
  );
};
