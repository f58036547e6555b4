/*
 * Shows one count of a synchronisation above its caption, with a tooltip that names the provider.
 * The type picks the texts for both through one map. The number appears only in the COMPLETED
 * state; any other status, a failure included, shows two dots.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { Text } from "../../../ui/text/Text";
import { integrationProviderLogos } from "../integrations-screen/integrationProviderLogos";
import type { UserIntegrationConnectorSynchronisationStatSynchronisationFragment } from "./SynchronisationHistory.generated";

/**
 * Maps each type to the last part of its translation key, used under both "tooltips" and "status".
 * The values have to match the translation files letter for letter, "desactivated" included.
 */
const names = {
  created: "created",
  deleted: "desactivated",
  updated: "updated",
  skipped: "skipped",
};

interface UserIntegrationConnectorSynchronisationStatProps {
  synchronisation: UserIntegrationConnectorSynchronisationStatSynchronisationFragment;
  type: keyof typeof names;
  value: number;
  providerName: string;
}

/** How many people a synchronisation has dealt with in one way; known once it has ended. */
export const UserIntegrationConnectorSynchronisationStat = ({
  synchronisation,
  type,
  value,
  providerName,
}: UserIntegrationConnectorSynchronisationStatProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationConnectorSynchronisationHistoryTableContent",
  });
  // A provider without an entry leaves displayName undefined, and the tooltip is then translated
  // without a name.
  const { displayName } = integrationProviderLogos(providerName) ?? {};
  return (
    <Tooltip
      placement="bottom"
      label={t(`tooltips.${names[type]}`, { providerName: displayName })}
      className="min-w-0 md:w-24"
    >
      <span className={cn("flex flex-col md:text-right", value === 0 && "text-neutral-medium")}>
        <Text as="span" bold className="truncate">
          {synchronisation.status === "COMPLETED" ? value : ".."}
        </Text>
        <Text as="span" type="caption" className="truncate">
          {t(`status.${names[type]}`)}
        </Text>
      </span>
    </Tooltip>
  );
};
