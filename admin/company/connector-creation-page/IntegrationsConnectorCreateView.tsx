import { useTranslation } from "react-i18next";
import type { UserIntegrationConnectorProvider } from "../../../core/graphql/types.generated";
import { Page } from "../../../frame/layout/Page";
import { Text } from "../../../ui/text/Text";
import { integrationProviderLogos } from "../integrations-screen/integrationProviderLogos";
import { UserIntegrationConnectorBody } from "./UserIntegrationConnectorBody";

interface IntegrationsConnectorCreateViewProps {
  providerName: UserIntegrationConnectorProvider;
  companyId: string;
}

/** Where a company connects one HR software. */
export const IntegrationsConnectorCreateView = ({
  providerName,
  companyId,
}: IntegrationsConnectorCreateViewProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationConnectorCreateHeader",
  });
  const { displayName = providerName, largeLogo } = integrationProviderLogos(providerName) ?? {};
  return (
    <Page
      title={displayName}
      backTo="/admin/company/integrations"
      picture={<img src={largeLogo} alt={`${providerName} logo`} className="size-14" />}
      introduction={
        <Text className="text-neutral-dark">{t("description", { providerName: displayName })}</Text>
      }
    >
      <UserIntegrationConnectorBody providerName={providerName} companyId={companyId} />
    </Page>
  );
};
