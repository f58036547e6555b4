/*
 * Shows when the connector was last synchronised, when it will be next, and a button to start a
 * synchronisation now. The card fetches nothing: the caller passes the latest synchronisation and
 * tells whether one is running. Both dates are shown relative to now. The button component does
 * the actual work with the same connector and company.
 */
import { useTranslation } from "react-i18next";
import { formatFromNow } from "../../../core/dates/dates";
import { capitalize } from "../../../core/texts/capitalize";
import { cn } from "../../../ui/cn";
import { Card } from "../../../ui/controls/Card";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import type {
  UserIntegrationConnectorLastsynchronisationConnectorFragment,
  UserIntegrationConnectorLastsynchronisationSynchronisationFragment,
} from "./ConnectorScreen.generated";
import { UserIntegrationConnectorSynchronisationTrigger } from "./UserIntegrationConnectorSynchronisationTrigger";

interface UserIntegrationConnectorLastsynchronisationProps {
  connector: UserIntegrationConnectorLastsynchronisationConnectorFragment;
  companyId: string;
  /**
   * Undefined when there has been none: the heading then turns grey and says so instead of giving
   * a time.
   */
  lastSynchronisation:
    | UserIntegrationConnectorLastsynchronisationSynchronisationFragment
    | undefined;
  /**
   * Disables the button, so that a second synchronisation isn't started from here while one is
   * under way.
   */
  isRunning: boolean;
}

export const UserIntegrationConnectorLastsynchronisation = ({
  connector,
  companyId,
  lastSynchronisation: last,
  isRunning,
}: UserIntegrationConnectorLastsynchronisationProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationConnectorLastsynchronisation",
  });
  // The tag with the next date depends on that date alone, so it can appear before any
  // synchronisation has taken place.
  return (
    <Card className="flex flex-wrap items-center justify-between gap-4 shadow-sm">
      <div className="flex flex-col gap-1">
        <Text className="text-neutral-dark">{t("title")}</Text>
        <div className="flex flex-wrap items-center gap-3">
          <Text type="heading-3" as="h2" className={cn(!last && "text-neutral-medium")}>
            {last ? capitalize(formatFromNow(last.createdAt, true)) : t("titleNoSynchronisation")}
          </Text>
          {connector.nextSynchronisationDate && (
            <Tag color="success">{formatFromNow(connector.nextSynchronisationDate, true)}</Tag>
          )}
        </div>
      </div>
      <UserIntegrationConnectorSynchronisationTrigger
        connector={connector}
        companyId={companyId}
        disabled={isRunning}
        className="max-md:w-full"
      />
    </Card>
  );
};
