import { useTranslation } from "react-i18next";
import { isSameDay } from "../../../core/dates/dates";
import { cn } from "../../../ui/cn";
import { IconButton } from "../../../ui/controls/IconButton";
import { coverOnLeave } from "../../../ui/coverOnLeave";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { FallbackImage } from "../../../ui/pictures/FallbackImage";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { EventCardLink } from "../event-records/EventCardLink";
import type { GatheringAdminCardGatheringFragment } from "./AdminEventCard.generated";
import { FeaturedChip } from "./FeaturedChip";
import { GatheringStatusChip } from "./GatheringStatusChip";
import { useSoftDelete } from "./useSoftDelete";

interface GatheringAdminCardProps {
  gathering: GatheringAdminCardGatheringFragment;
  className?: string;
}

const frame = "flex items-center gap-4 rounded-xl border border-neutral-lighter p-3 lg:gap-6";
const cover = "h-20 w-24 shrink-0 rounded-lg lg:h-24 lg:w-40";

/** One event in the administrators' lists: what it is, when, and how many come. */
export const GatheringAdminCard = ({ gathering, className }: GatheringAdminCardProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringAdminCard" });
  const { id, name, status, currentTicketCount: count, maxTicketCount, sessionsInfo } = gathering;
  const { minSessionStart: sessionStart, maxSessionEnd: sessionEnd } = sessionsInfo;
  const { softDelete, isDeleting } = useSoftDelete(gathering);

  return (
    <article
      ref={coverOnLeave}
      className={cn(
        frame,
        "relative bg-white transition-shadow hover:shadow-lg max-lg:items-start",
        className,
      )}
    >
      <FallbackImage src={gathering.coverURL} className={cn(cover, "bg-neutral-lighter")} />
      <div className="flex min-w-0 flex-1 flex-col gap-2 lg:flex-row lg:items-center lg:gap-6">
        <div className="flex min-w-0 flex-1 flex-col gap-2">
          <div className="flex min-w-0 flex-wrap items-center gap-x-3 gap-y-1 lg:flex-nowrap">
            <Text
              type="heading-4"
              as="h2"
              className="min-w-0 wrap-anywhere max-lg:line-clamp-2 max-lg:w-full lg:truncate"
            >
              <EventCardLink to="/admin/gathering/$gatheringId" gatheringId={id}>
                {name}
              </EventCardLink>
            </Text>
            <GatheringStatusChip status={status} size="medium" />
            <FeaturedChip gathering={gathering} />
          </div>
          {sessionStart && sessionEnd && (
            <Text type="caption" className="flex gap-2 text-neutral-dark">
              <KitIcon name="CalendarV2Outline" className="mt-0.5 shrink-0" />
              <span>
                <Translation
                  i18nKey={`gathering:components.gatheringAdminCard.date_${isSameDay(sessionStart, sessionEnd) ? "same_day" : "other_day"}`}
                  values={{ sessionStart, sessionEnd }}
                  components={{ 1: <strong /> }}
                />
              </span>
            </Text>
          )}
        </div>
        {typeof count === "number" && (
          <div className="flex shrink-0 items-center gap-2 self-start rounded-lg border border-neutral-lighter px-3 py-1.5 tabular-nums lg:self-center">
            <KitIcon name="UsersOutline" label={t("participations")} />
            <span>
              <strong>{count}</strong>
              {maxTicketCount !== null && `/${maxTicketCount}`}
            </span>
          </div>
        )}
      </div>
      {(status === "CANCELLED" || status === "COMPLETED") && (
        <IconButton
          icon="TrashOutline"
          color="danger"
          label={t("delete", { name })}
          loading={isDeleting}
          // Above the link that covers the card.
          className="relative shrink-0"
          onClick={() => void softDelete()}
        />
      )}
    </article>
  );
};

GatheringAdminCard.Skeleton = ({ className }: { className?: string }) => (
  <div className={cn(frame, className)}>
    <Skeleton className={cover} />
    <div className="flex flex-1 flex-col gap-2">
      <Skeleton.Typography type="heading-4" rows={[50]} />
      <Skeleton.Typography rows={[35]} />
    </div>
  </div>
);
