/*
 * Tells how far off the next registration date is, as picked by countdown, and renders nothing
 * when there is none.
 */
import { formatFromNow } from "../../../core/dates/dates";
import { useNow } from "../../../core/timing/useNow";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { countdown } from "./sessionState";

interface SessionCountdownProps {
  session: Parameters<typeof countdown>[0];
  className?: string;
}

/** How long until registrations open or close. */
export const SessionCountdown = ({ session, className }: SessionCountdownProps) => {
  // The text returned is the last part of the translation key, and the date is turned into a
  // relative time for it.
  const next = countdown(session, useNow());
  if (!next) return null;
  return (
    <Text type="note" className={className}>
      <Translation
        i18nKey={`gathering:components.gatheringUserSessionBlock.${next.text}`}
        values={{ dateToNow: formatFromNow(next.date) }}
        components={{ 1: <strong /> }}
      />
    </Text>
  );
};
