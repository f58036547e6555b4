/*
 * Shows one session as a picture with two tags, its date and the person's places, above a link to
 * the event. The session's dates are compared with useNow to word the first tag, and unpaidPlaces
 * decides what stands in the second. A placeholder of the same shape hangs on the component for
 * lists that are still loading.
 */
import { useTranslation } from "react-i18next";
import { isSameDay } from "../../../core/dates/dates";
import { useNow } from "../../../core/timing/useNow";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";
import { FallbackImage } from "../../../ui/pictures/FallbackImage";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { EventCardLink } from "../event-records/EventCardLink";
import { GatheringPendingPaymentRegistrationChip } from "../pending-payment-chip/GatheringPendingPaymentRegistrationChip";
import { unpaidPlaces } from "../pending-payment-chip/unpaidPlaces";
import type { GatheringSessionParticipationsCardFragment } from "./SessionParticipationsList.generated";

interface GatheringSessionParticipationsCardProps {
  session: GatheringSessionParticipationsCardFragment;
  className?: string;
}

/**
 * Shared by the picture and its placeholder, so that the card keeps its height when the session
 * arrives.
 */
const picture = "h-[164px] w-full rounded-xl";
const white = "bg-white text-neutral-darkest";

/** A session in which the person holds places. */
export const GatheringSessionParticipationsCard = ({
  session,
  className,
}: GatheringSessionParticipationsCardProps) => {
  const now = useNow();
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringSessionParticipationsCard",
  });
  const { name, gathering, sessionStart, sessionEnd, viewerTicketCount } = session;
  // While a payment is pending, the chip shows the unpaid count in place of viewerTicketCount, and
  // takes its start from the pending registration's updatedAt.
  const { pending, count: unpaidCount } = unpaidPlaces(session.viewerRegistrations);
  // The end is checked first: a session from 9:00 to 11:00 reads as terminated at 15:00, not as
  // today. One that began yesterday and still runs shows the date of its start, since the day is
  // compared with the start alone.
  const date = () => {
    if (sessionEnd < now) return t("terminated");
    return isSameDay(sessionStart, now) ? t("today") : t("date", { date: sessionStart });
  };

  return (
    <article className={cn("relative flex min-w-0 flex-col gap-2", className)}>
      <div className="relative">
        <FallbackImage src={gathering.coverURL} className={cn(picture, "bg-neutral-lighter")} />
        <div className="absolute inset-0 rounded-xl bg-linear-to-b from-transparent from-35% to-neutral-darkest/75" />
        <div className="absolute inset-x-2 bottom-2 flex flex-wrap items-center justify-between gap-1">
          <Tag color="black" iconLeft="CalendarV2Outline" className={white}>
            <span className="inline-block first-letter:uppercase">{date()}</span>
          </Tag>
          {pending ? (
            // Above the card's link, so that a touch explains it.
            <div className="relative z-1">
              <GatheringPendingPaymentRegistrationChip
                chipProps={{ label: `x${unpaidCount}`, iconLeft: "TicketOutline" }}
                pendingPaymentStart={pending.updatedAt}
              />
            </div>
          ) : (
            <Tag color="black" iconLeft="TicketOutline" className={white}>
              {`x${viewerTicketCount}`}
            </Tag>
          )}
        </div>
      </div>
      <div className="min-w-0 px-1">
        <Text type="heading-4" as="h3" className="truncate">
          <EventCardLink gatheringId={gathering.id}>{name}</EventCardLink>
        </Text>
        <Text type="caption" className="truncate text-neutral-dark">
          <Translation
            i18nKey="gathering:components.gatheringSessionParticipationsCard.subTitle"
            values={{ name: gathering.name }}
          />
        </Text>
      </div>
    </article>
  );
};

// Uses the same gaps and text types as the card, with bars of 70 and 50 for title and subtitle, so
// it has to follow when the card's layout changes.
GatheringSessionParticipationsCard.Skeleton = ({ className }: { className?: string }) => (
  <div className={cn("flex flex-col gap-2", className)}>
    <Skeleton className={picture} />
    <div className="px-1">
      <Skeleton.Typography type="heading-4" rows={[70]} />
      <Skeleton.Typography type="caption" rows={[50]} />
    </div>
  </div>
);
