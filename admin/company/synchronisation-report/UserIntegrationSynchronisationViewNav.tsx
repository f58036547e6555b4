/*
 * Titles the report with the moment the synchronisation was created and tags it with its status.
 * The date goes to the translation unformatted, so its format is settled there.
 */
import { useTranslation } from "react-i18next";
import { Tag, type TagColor } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import type { UserIntegrationSynchronisationViewNavSynchronisationFragment } from "./SynchronisationReport.generated";

/**
 * Typed by the status, so each one needs a colour.
 */
const colors: Record<
  UserIntegrationSynchronisationViewNavSynchronisationFragment["status"],
  TagColor
> = { ACTIVE: "warning", COMPLETED: "success", FAILED: "danger", WAITING: "neutral" };

/** When the synchronisation was, and how it stands. */
export const UserIntegrationSynchronisationViewNav = ({
  synchronisation: { createdAt, status },
}: {
  synchronisation: UserIntegrationSynchronisationViewNavSynchronisationFragment;
}) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationSynchronisationViewNav",
  });
  // The label's key is the status in lower case: COMPLETED reads "status.completed".
  return (
    <div className="flex flex-wrap items-center gap-3">
      <Text type="heading-2" as="h2">
        {t("title", { createdAt })}
      </Text>
      <Tag color={colors[status]}>{t(`status.${status.toLowerCase()}`)}</Tag>
    </div>
  );
};
