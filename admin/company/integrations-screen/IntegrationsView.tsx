/*
 * Loads the company's integrations and shows them in two sections: those already connected, then
 * the providers that can still be added. The first section appears only if there is a connector or
 * a Stripe account. The second is always there, with a text in place of the cards when no provider
 * is available.
 */
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { SectionHeader } from "../../../ui/text/SectionHeader";
import { Text } from "../../../ui/text/Text";
import { IntegrationConnectorCard } from "./IntegrationConnectorCard";
import { IntegrationProviderCard } from "./IntegrationProviderCard";
import { useIntegrationsViewQuery } from "./IntegrationsScreen.generated";
import { StripeConnectorCard } from "./StripeConnectorCard";

/** The HR software that the company's people come from, and what else could be connected. */
export const IntegrationsView = () => {
  const { t } = useTranslation("userIntegration", { keyPrefix: "integrationsView" });
  useTrackOnMount("a_company_integrations-page_view");
  // Shows cached integrations at once, if there are any, and still asks the server, so the page
  // can change shortly after it appears.
  const { data, error, refetch } = useIntegrationsViewQuery({ fetchPolicy: "cache-and-network" });
  const company = data?.viewer?.company;
  const integration = company?.featureConfig.userIntegration;
  // An error takes over the page only when there is no integration data to show; otherwise the
  // loader stands in. Past this line company is set as well, since integration was read from it.
  if (!integration) return error ? <QueryError onRetry={() => refetch()} /> : <PageLoader />;

  const connectors = integration.connectorsPagination.edges;
  // Keeps only providers that accept a new connector. One that accepts no more drops out of this
  // list, yet its existing connectors still show in the first section.
  const available = integration.providersConfig.filter(({ canAddConnector }) => canAddConnector);
  return (
    <>
      <SectionHeader title={t("title")} />
      {(connectors.length > 0 || company.hasStripeAccount) && (
        <section className="flex flex-col gap-4">
          <Text type="heading-4" as="h2">
            {t("activatedProvidersTitle")}
          </Text>
          {connectors.map(({ node }) => (
            <IntegrationConnectorCard key={node.id} connector={node} />
          ))}
          {company.hasStripeAccount && <StripeConnectorCard companyId={company.id} />}
        </section>
      )}
      <section className="flex flex-col gap-4">
        <Text type="heading-4" as="h2">
          {t("availableProvidersTitle")}
        </Text>
        {available.map((provider) => (
          <IntegrationProviderCard key={provider.id} provider={provider} />
        ))}
        {!available.length && (
          <Text className="text-neutral-dark">{t("errors.noAvailableProviderDescription")}</Text>
        )}
      </section>
    </>
  );
};
