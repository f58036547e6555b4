/*
 * Shows an HR provider that can be connected, as a card linking to the page that creates its
 * connector. It shares its layout and logo lookup with IntegrationConnectorCard, but has no chip
 * or synchronisation to show.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { capitalize } from "../../../core/texts/capitalize";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { IntegrationCardContent } from "./IntegrationCardContent";
import { integrationCardClass } from "./integrationCardClass";
import { integrationProviderLogos } from "./integrationProviderLogos";
import type { IntegrationProviderCardFragment } from "./IntegrationsScreen.generated";

interface IntegrationProviderCardProps {
  provider: IntegrationProviderCardFragment;
  className?: string;
}

export const IntegrationProviderCard = ({
  provider: { providerName },
  className,
}: IntegrationProviderCardProps) => {
  const { t } = useTranslation("userIntegration", { keyPrefix: "integrationProviderCard" });
  const provider = integrationProviderLogos(providerName);
  // A listed provider has its display name; any other gets its raw name through capitalize. This
  // name is for reading only: the link must carry the unchanged providerName, which identifies the
  // provider in the route.
  const name = provider?.displayName ?? capitalize(providerName);
  return (
    <Link
      to="/admin/integrations/create/$providerName"
      params={{ providerName }}
      className={cn(integrationCardClass, className)}
    >
      <IntegrationCardContent
        logo={provider?.logo}
        logoDescription={`${providerName} SIRH logo`}
        title={name}
      >
        {t("description", { providerName: name })}
      </IntegrationCardContent>
      <KitIcon name="ChevronRightOutline" className="shrink-0 text-neutral-medium max-lg:hidden" />
    </Link>
  );
};
