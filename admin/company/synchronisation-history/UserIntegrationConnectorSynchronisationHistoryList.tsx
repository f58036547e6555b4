/*
 * Sets a translated heading above the synchronisation history and passes its own props on to the
 * content unchanged, so whatever the content needs is required from the caller here too.
 */
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import {
  UserIntegrationConnectorSynchronisationHistoryListContent,
  type SynchronisationHistoryProps,
} from "./UserIntegrationConnectorSynchronisationHistoryListContent";

export const UserIntegrationConnectorSynchronisationHistoryList = (
  props: SynchronisationHistoryProps,
) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationConnectorSynchronisationHistoryTableFilters",
  });
  // The heading is an h2, one level above the h3 in each history card.
  return (
    <section className="flex flex-col gap-4">
      <Text type="heading-3" as="h2">
        {t("title")}
      </Text>
      <UserIntegrationConnectorSynchronisationHistoryListContent {...props} />
    </section>
  );
};
