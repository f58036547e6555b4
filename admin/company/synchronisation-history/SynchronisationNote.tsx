/*
 * Renders one line for a synchronisation: an icon with its colour, taken from the status, and a
 * text. The text is chosen in order: a failure code first, then the note that belongs to the
 * status, and last the number of profiles.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import type { UserIntegrationConnectorSynchronisationHistoryListCardSynchronisationFragment } from "./SynchronisationHistory.generated";
import { knownFailures, synchronisationLook } from "./synchronisationLooks";

interface SynchronisationNoteProps {
  synchronisation: UserIntegrationConnectorSynchronisationHistoryListCardSynchronisationFragment;
  providerName: string;
}

/** How a synchronisation stands, or why it failed. */
export const SynchronisationNote = ({
  synchronisation: { status, failureCode, profileUsersPagination },
  providerName,
}: SynchronisationNoteProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationConnectorSynchronisationHistoryTableContent",
  });
  const { icon, color, note } = synchronisationLook(status);
  const text = () => {
    // A code without a text of its own gives an empty string, so the icon stands alone instead of
    // a raw translation key.
    if (failureCode !== null)
      return knownFailures.has(failureCode) ? t(`errors.${failureCode}`, { providerName }) : "";
    // With no failure and no note, a total of 12 is passed as the count of the treatment text.
    return note
      ? t(`errors.${note}`)
      : t("treatment", { count: profileUsersPagination.totalCount });
  };
  return (
    <span className="flex items-center gap-2">
      <span
        className={cn("grid size-6 shrink-0 place-items-center rounded bg-neutral-lightest", color)}
      >
        <KitIcon name={icon} />
      </span>
      <Text as="span" className={cn(failureCode === null && color)}>
        {text()}
      </Text>
    </span>
  );
};
