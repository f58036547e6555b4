/*
 * Shows how many tickets of an event are taken and, where the event has a capacity, the maximum
 * and the share as a percentage with a ring. The capacity comes from eventCapacity, and the
 * percentage is worked out from it here. A limit of sessions for each person gets a line of its
 * own.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Card } from "../../../ui/controls/Card";
import { RadialProgress } from "../../../ui/controls/RadialProgress";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { eventCapacity } from "../event-records/eventCapacity";
import type { GatheringAdminTotalParticipationsGatheringFragment } from "./AdminEventDetail.generated";

interface GatheringAdminTotalParticipationsProps {
  gathering: GatheringAdminTotalParticipationsGatheringFragment;
  className?: string;
}

/**
 * Translation is given the full key with its namespace, while t below adds the same path as its
 * prefix; the two have to be changed together.
 */
const texts = "gathering:components.gatheringAdminTotalParticipations";

/** How many places of the event are taken, and how full that makes it. */
export const GatheringAdminTotalParticipations = ({
  gathering,
  className,
}: GatheringAdminTotalParticipationsProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminTotalParticipations",
  });
  // A limit of null or 0 shows no line: the ternary below gives null, where a bare && would print
  // the 0.
  const { currentTicketCount: count, maxSessionPerUserCount: maxSessions } = gathering;
  const max = eventCapacity(gathering);
  // With 45 tickets of 60 this is 75, for the text and the ring alike. An undefined capacity stays
  // undefined and hides both. Rounding can give 0 though somebody takes part: 1 of 300 is 0.33 and
  // becomes 0, so the colour below goes by count and not by this number.
  const percent = max && Math.round((count / max) * 100);

  return (
    <Card className={cn("flex items-center justify-between gap-4", className)}>
      <div className="flex min-w-0 flex-col gap-1">
        <Text type="caption" className="text-neutral-medium">
          {t("title")}
        </Text>
        <p className="tabular-nums">
          <Text type="heading-1" as="span">
            {t("currentTicketCount", { count })}
          </Text>
          {max && (
            <Text as="span" className="text-neutral-medium">
              {t("participationsMax", { count: max })}
            </Text>
          )}
        </p>
        {maxSessions ? (
          <Text type="caption" className="text-neutral-dark">
            <Translation i18nKey={`${texts}.maxSessionPerUserCount`} count={maxSessions} />
          </Text>
        ) : null}
      </div>
      {percent !== undefined && (
        <div className="flex shrink-0 items-center gap-2">
          <Text
            type="subtitle"
            className={cn(
              "font-semibold tabular-nums",
              count > 0 ? "text-primary-dark" : "text-neutral-medium",
            )}
          >
            <Translation
              i18nKey={`${texts}.participationsPercent`}
              count={percent}
              components={{ 1: <strong className="text-large" /> }}
            />
          </Text>
          <RadialProgress value={percent} className="size-14" />
        </div>
      )}
    </Card>
  );
};
