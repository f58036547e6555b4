/*
 * Shows the provider's logo and name beside a button that returns to the connector. It is hidden
 * on narrow screens.
 */
import { useTranslation } from "react-i18next";
import type { UserIntegrationConnectorProvider } from "../../../core/graphql/types.generated";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Text } from "../../../ui/text/Text";
import { integrationProviderLogos } from "../integrations-screen/integrationProviderLogos";

interface UserIntegrationSynchronisationViewHeaderProps {
  connectorId: string;
  providerName: UserIntegrationConnectorProvider;
}

/** Leads back to the connector that was synchronised. */
export const UserIntegrationSynchronisationViewHeader = ({
  connectorId,
  providerName,
}: UserIntegrationSynchronisationViewHeaderProps) => {
  // The button's label is the one from the "not found" screen, so a change to that text shows in
  // both places.
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationSynchronisationView.errors.notFound",
  });
  // Without an entry for the provider, or without a name in it, the raw provider value is shown;
  // the logo is then undefined if there is no entry.
  const { displayName = providerName, logo } = integrationProviderLogos(providerName) ?? {};
  // The image has an empty alt because the name stands right next to it.
  return (
    <div className="flex items-center gap-3 max-md:hidden">
      <ButtonLink
        to="/admin/integrations/$connectorId"
        params={{ connectorId }}
        variant="stroke"
        color="neutral"
        iconOnly="arrowLeft"
        aria-label={t("button", { providerName: displayName })}
      />
      <img src={logo} alt="" className="size-10" />
      <Text type="heading-3" as="p">
        {displayName}
      </Text>
    </div>
  );
};
