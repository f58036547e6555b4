/*
 * Lays out one synchronisation of a connector as a row: its date and state, four profile counts,
 * and a link to its details. Everything comes from the fragment and the connector passed in,
 * without a query here. The whole synchronisation also goes to the note and to each count, which
 * take what they need from it.
 */
import { useTranslation } from "react-i18next";
import type { UserIntegrationConnectorProvider } from "../../../core/graphql/types.generated";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Text } from "../../../ui/text/Text";
import type { UserIntegrationConnectorSynchronisationHistoryListCardSynchronisationFragment } from "./SynchronisationHistory.generated";
import { SynchronisationNote } from "./SynchronisationNote";
import { UserIntegrationConnectorSynchronisationStat } from "./UserIntegrationConnectorSynchronisationStat";

interface UserIntegrationConnectorSynchronisationHistoryListCardProps {
  /**
   * The provider's enum value is passed on as the name, without being translated here.
   */
  connector: { id: string; providerName: UserIntegrationConnectorProvider };
  synchronisation: UserIntegrationConnectorSynchronisationHistoryListCardSynchronisationFragment;
}

export const UserIntegrationConnectorSynchronisationHistoryListCard = ({
  connector: { id: connectorId, providerName },
  synchronisation,
}: UserIntegrationConnectorSynchronisationHistoryListCardProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationConnectorSynchronisationHistoryTableContent",
  });
  // This id is the synchronisation's; the connector's was renamed to connectorId above because the
  // link needs both.
  const { id, createdAt, deletedProfiles, createdProfiles, updatedProfiles, skippedProfiles } =
    synchronisation;
  // The order here is the order on screen. As const keeps each name a literal type and each entry
  // a pair; otherwise the destructuring below would yield a mix of strings and objects. An entry
  // of "created" with a totalCount of 3 becomes a stat of that type with the value 3.
  const counts = [
    ["deleted", deletedProfiles],
    ["created", createdProfiles],
    ["updated", updatedProfiles],
    ["skipped", skippedProfiles],
  ] as const;
  return (
    <div className="flex flex-col gap-4 py-5 lg:flex-row lg:items-center lg:gap-6">
      <div className="flex min-w-0 flex-1 flex-col gap-2">
        <Text type="heading-4" as="h3" bold className="first-letter:uppercase">
          {t("dateTitle", { createdAt })}
        </Text>
        <SynchronisationNote synchronisation={synchronisation} providerName={providerName} />
      </div>
      <div className="grid grid-cols-4 gap-3 md:flex">
        {counts.map(([type, { totalCount }]) => (
          <UserIntegrationConnectorSynchronisationStat
            key={type}
            synchronisation={synchronisation}
            type={type}
            value={totalCount}
            providerName={providerName}
          />
        ))}
      </div>
      <ButtonLink
        to="/admin/integrations/$connectorId/$synchronisationId"
        params={{ connectorId, synchronisationId: id }}
        variant="stroke"
        color="neutral"
      >
        {t("button")}
      </ButtonLink>
    </div>
  );
};
