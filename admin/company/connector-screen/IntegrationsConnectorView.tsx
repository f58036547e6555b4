import { useTranslation } from "react-i18next";
import { Page } from "../../../frame/layout/Page";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { Tag } from "../../../ui/controls/Tag";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { integrationProviderLogos } from "../integrations-screen/integrationProviderLogos";
import { UserIntegrationConnectorSynchronisationHistoryList } from "../synchronisation-history/UserIntegrationConnectorSynchronisationHistoryList";
import { useIntegrationsConnectorViewQuery } from "./ConnectorScreen.generated";
import { usePollingWhileRunning } from "./usePollingWhileRunning";
import { UserIntegrationConnectorCredentialsButton } from "./UserIntegrationConnectorCredentialsButton";
import { UserIntegrationConnectorDeleteButton } from "./UserIntegrationConnectorDeleteButton";
import { UserIntegrationConnectorLastsynchronisation } from "./UserIntegrationConnectorLastsynchronisation";

const list = "/admin/company/integrations";

/** One connected HR software: its last synchronisation, its history and its credentials. */
export const IntegrationsConnectorView = ({ connectorId }: { connectorId: string }) => {
  const { t } = useTranslation("userIntegration", { keyPrefix: "userIntegrationConnectorHeader" });
  const { data, previousData, loading, error, refetch, ...polling } =
    useIntegrationsConnectorViewQuery({
      variables: { connectorId },
      fetchPolicy: "cache-and-network",
    });
  // What is known stays in sight when one of many questions fails.
  const company = (data ?? previousData)?.viewer?.company;
  const connector = company?.featureConfig.userIntegration?.connector;
  const last = connector?.lastSynchronisation.edges[0]?.node;
  const isRunning = usePollingWhileRunning(last?.status, polling);

  if (!company || !connector) {
    if (loading) return <PageLoader />;
    return (
      <>
        <MobileAppHeader backTo={list} />
        {error ? (
          <QueryError as="h1" onRetry={() => refetch()} />
        ) : (
          <Text type="heading-3" as="h1" className="m-auto py-12">
            {t("notFound")}
          </Text>
        )}
      </>
    );
  }

  const { providerName } = connector;
  const { displayName = providerName, largeLogo } = integrationProviderLogos(providerName) ?? {};
  return (
    <Page
      title={displayName}
      backTo={list}
      picture={<img src={largeLogo} alt={`${providerName} logo`} className="size-14" />}
      marks={
        <Tag color="success" variant="plain">
          {t("chip")}
        </Tag>
      }
      actions={
        <>
          <UserIntegrationConnectorCredentialsButton connector={connector} companyId={company.id} />
          <UserIntegrationConnectorDeleteButton connector={connector} companyId={company.id} />
        </>
      }
      introduction={
        <Text className="text-neutral-dark">{t("description", { providerName: displayName })}</Text>
      }
    >
      <UserIntegrationConnectorLastsynchronisation
        connector={connector}
        companyId={company.id}
        lastSynchronisation={last}
        isRunning={isRunning}
      />
      <UserIntegrationConnectorSynchronisationHistoryList
        connector={connector}
        isRunning={isRunning}
      />
    </Page>
  );
};
