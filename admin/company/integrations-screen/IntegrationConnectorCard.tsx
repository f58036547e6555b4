/*
 * Shows a connected HR provider as a card that links to its connector's page. The provider's name
 * is looked up for a logo and a display name, and the newest synchronisation given decides the
 * rest: with one there is a chip and its age, without one a greyed text says so.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { formatFromNow } from "../../../core/dates/dates";
import { capitalize } from "../../../core/texts/capitalize";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import { IntegrationCardContent } from "./IntegrationCardContent";
import { integrationCardClass } from "./integrationCardClass";
import { integrationProviderLogos } from "./integrationProviderLogos";
import type { IntegrationConnectorCardFragment } from "./IntegrationsScreen.generated";

interface IntegrationConnectorCardProps {
  connector: IntegrationConnectorCardFragment;
  className?: string;
}

export const IntegrationConnectorCard = ({
  connector: { id, providerName, lastSynchronisation },
  className,
}: IntegrationConnectorCardProps) => {
  const { t } = useTranslation("userIntegration", { keyPrefix: "integrationConnectorCard" });
  // An unknown provider gives undefined, which the empty object makes safe to destructure. LUCCA
  // becomes Lucca with its logo, while an unlisted name is shown as it came, without a logo.
  const { logo, displayName = providerName } = integrationProviderLogos(providerName) ?? {};
  // Takes the first edge as the latest synchronisation, so it relies on the query to deliver that
  // one first. With no edges it is undefined, which also leaves out the chip.
  const last = lastSynchronisation.edges[0]?.node;
  return (
    <Link
      to="/admin/integrations/$connectorId"
      params={{ connectorId: id }}
      className={cn(integrationCardClass, className)}
    >
      <IntegrationCardContent
        logo={logo}
        logoDescription={`${providerName} logo`}
        title={displayName}
        chip={
          last && (
            <Tag color="success" variant="plain">
              {t("chip")}
            </Tag>
          )
        }
      >
        {t("description", { providerName: displayName })}
      </IntegrationCardContent>
      <span className="flex shrink-0 flex-col gap-1 rounded-lg bg-neutral-lightest px-5 py-4 lg:w-60">
        <Text as="span" type="caption" className="text-neutral-dark">
          {t("title")}
        </Text>
        <Text as="span" type="heading-4" bold className={cn(!last && "text-neutral-medium")}>
          {last ? capitalize(formatFromNow(last.createdAt, true)) : t("titleNoSynchronisation")}
        </Text>
      </span>
    </Link>
  );
};
