/*
 * Draws one event as a card with its picture, ticket banner, linked name, dates, time left and
 * number of tickets. The data comes from the gathering fragment; eventDatesText and timeLeft turn
 * parts of it into a text key with values, which t then puts into words. The Skeleton member draws
 * the same outline while data loads, so a change to the card's measures has to be made there as
 * well.
 */
import { useTranslation } from "react-i18next";
import { useNow } from "../../../core/timing/useNow";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { FallbackImage } from "../../../ui/pictures/FallbackImage";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { EventCardLink } from "../event-records/EventCardLink";
import { eventCapacity } from "../event-records/eventCapacity";
import { GatheringSessionTicketBanner } from "../pending-payment-chip/GatheringSessionTicketBanner";
import type { GatheringOpenRegistrationCardFragment } from "./EmployeeEventsDashboard.generated";
import { eventDatesText } from "./eventDatesText";
import { timeLeft } from "./timeLeft";

interface GatheringOpenRegistrationCardProps {
  /**
   * The sessions have to be included with their viewerRegistrations, as the banner is fed from
   * them and not from a count alone.
   */
  gathering: GatheringOpenRegistrationCardFragment;
  className?: string;
}

/**
 * Shared by the card and its skeleton, so that border, rounding and column layout agree. The full
 * height lets neighbours in a row end at the same line.
 */
const frame = "flex h-full flex-col overflow-hidden rounded-xl border border-neutral-lighter";

/** An event whose registrations are open. */
export const GatheringOpenRegistrationCard = ({
  gathering,
  className,
}: GatheringOpenRegistrationCardProps) => {
  const now = useNow();
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringOpenRegistrationCard",
  });
  const { name, coverURL, currentTicketCount: count, viewerTicketCount, sessionsInfo } = gathering;
  const maxTickets = eventCapacity(gathering);
  // Undefined when the event has no session or lacks its first start or last end; the line with
  // the calendar is then left out.
  const dates = eventDatesText(sessionsInfo);
  // Without a registration end this stays empty and the clock tag is not drawn. An end 26 hours
  // away gives daysLeft with 1, and one already past gives minutesLeft with 0, not a negative
  // number.
  const left = sessionsInfo.maxRegistrationEnd && timeLeft(sessionsInfo.maxRegistrationEnd, now);

  // The article is positioned so that the banner can hang from its top right corner. Registrations
  // of all sessions are flattened into one list for that single banner. The auto margins keep the
  // tags at the bottom whatever the length of the name, and the ticket tag on the right even when
  // no clock tag stands beside it. A falsy maxTickets picks the text without a limit.
  return (
    <article
      className={cn(frame, "relative bg-white transition-shadow hover:shadow-lg", className)}
    >
      <FallbackImage src={coverURL} className="h-[200px] shrink-0 bg-neutral-lighter" />
      <GatheringSessionTicketBanner
        participantsCount={viewerTicketCount}
        iconLeftName="TicketOutline"
        registrations={gathering.sessions.flatMap((session) => session.viewerRegistrations)}
        // Above the card's link: unpaid places lead to their payment.
        className="absolute top-4 right-0 z-1 max-w-full pl-3"
      />
      <div className="flex flex-1 flex-col gap-2 p-4">
        <Text type="heading-4" as="h3" className="line-clamp-2 text-pretty">
          <EventCardLink gatheringId={gathering.id}>{name}</EventCardLink>
        </Text>
        {dates && (
          <Text type="caption" className="flex gap-2 text-neutral-dark">
            <KitIcon name="CalendarV2Outline" className="mt-0.5 shrink-0" />
            <span className="first-letter:uppercase">{t(dates.text, dates.values)}</span>
          </Text>
        )}
        <div className="mt-auto flex items-center justify-between gap-2 pt-2">
          {left && (
            <Tag color="black" iconLeft="ClockOutline">
              {t(left.text, { count: left.count })}
            </Tag>
          )}
          <Tag color="black" iconLeft="UsersOutline" className="ml-auto">
            {maxTickets
              ? t("currentTicketCountLimit", { count, maxTickets })
              : t("currentTicketCountNoLimit", { count })}
          </Tag>
        </div>
      </div>
    </article>
  );
};

// The height is fixed because there is no text yet to give one; the 200px block matches the
// picture of the real card.
GatheringOpenRegistrationCard.Skeleton = ({ className }: { className?: string }) => (
  <div className={cn(frame, "h-[388px]", className)}>
    <Skeleton className="h-[200px] shrink-0 rounded-none" />
    <div className="flex flex-1 flex-col gap-2 p-4">
      <Skeleton.Typography type="heading-4" rows={[80]} />
      <Skeleton.Typography type="caption" rows={[60]} />
      <div className="mt-auto flex justify-between">
        <Skeleton className="h-6 w-24 rounded-full" />
        <Skeleton className="h-6 w-16 rounded-full" />
      </div>
    </div>
  </div>
);
