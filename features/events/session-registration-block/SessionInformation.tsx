/*
 * Lays out what a session says about itself: name with status chip, dates, place and the count of
 * places. Chip and count are components of their own that get their data from the session passed
 * in; this one picks the wording of the dates and the source of the place.
 */
import { useTranslation } from "react-i18next";
import { isSameDay } from "../../../core/dates/dates";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { GatheringSessionPlaces } from "./GatheringSessionPlaces";
import { GatheringUserSessionStatusChip } from "./GatheringUserSessionStatusChip";
import type { GatheringUserSessionBlockFragment } from "./SessionRegistrationBlock.generated";

interface SessionInformationProps {
  /**
   * Cancellation comes in beside it as a flag, because the session's own cancelledAt doesn't tell
   * whether the whole event was called off.
   */
  session: GatheringUserSessionBlockFragment;
  /** The session, or its whole event. */
  isCancelled: boolean;
}

/** Name, dates, place and, unless it is cancelled, places of a session. */
export const SessionInformation = ({ session, isCancelled }: SessionInformationProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringUserSessionBlock" });
  const { sessionStart: start, sessionEnd: end } = session;
  // An address from the session wins over the free text. The fallback also applies when there is
  // an address without a formatted form; with neither, the row is left out.
  const place = session.address?.formattedAddress ?? session.customLocation;
  // Both date texts receive start and end, so isSameDay only picks the wording: a session from 9
  // to 17 on one day takes the first, one that runs over midnight the second. The place is cut to
  // one line, with its full text in the title.
  return (
    <div className="flex min-w-0 flex-1 flex-col gap-1.5">
      <div className="mb-1 flex flex-wrap items-center gap-x-3 gap-y-1">
        <Text type="heading-4" as="h3" semibold className="line-clamp-2 wrap-anywhere">
          {session.name}
        </Text>
        <GatheringUserSessionStatusChip session={session} />
      </div>
      <Text type="caption" className="flex gap-2">
        <KitIcon name="CalendarV2Outline" className="mt-0.5 shrink-0" />
        <span className="first-letter:uppercase">
          {t(isSameDay(start, end) ? "sessionDateSameDay" : "sessionDateMultipleDays", {
            start,
            end,
          })}
        </span>
      </Text>
      {place && (
        <Text type="caption" className="flex gap-2">
          <KitIcon name="GeolocOutline" className="mt-0.5 shrink-0" />
          <span className="truncate" title={place}>
            {place}
          </span>
        </Text>
      )}
      {!isCancelled && (
        <GatheringSessionPlaces
          currentTicketCount={session.currentTicketCount}
          maxTicketCount={session.maxTicketCount}
          registrationEnd={session.registrationEnd}
        />
      )}
    </div>
  );
};
