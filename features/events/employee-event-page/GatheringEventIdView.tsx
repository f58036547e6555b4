/*
 * Puts the event page together: the header, the state of the event, the person's own
 * participation, the description and the sessions. All of them draw on the same gathering. The one
 * link between siblings runs through a ref: a session clicked in the participation block is passed
 * by its id to the session list, which then acts on it.
 */
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { pageSides } from "../../../frame/layout/pageSides";
import { cn } from "../../../ui/cn";
import { Alert } from "../../../ui/feedback/Alert";
import {
  GatheringUserSessionBlockList,
  type SessionBlockListHandle,
} from "../event-session-list/GatheringUserSessionBlockList";
import { GatheringEventRegistredNotTargeted } from "../session-registration-block/GatheringEventRegistredNotTargeted";
import type { GatheringEventIdViewGatheringFragment } from "./EmployeeEventPage.generated";
import { GatheringEventHeader } from "./GatheringEventHeader";
import { GatheringUserActiveParticipation } from "./GatheringUserActiveParticipation";
import { GatheringUserDetailBlock } from "./GatheringUserDetailBlock";

interface GatheringEventIdViewProps {
  gathering: GatheringEventIdViewGatheringFragment;
}

/** One event as employees see it. */
export const GatheringEventIdView = ({ gathering }: GatheringEventIdViewProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.gatheringEventIdView" });
  // Null until the list has mounted, hence the optional call in the click handler.
  const list = useRef<SessionBlockListHandle>(null);
  const { id, name, status, maxTicketCount, viewerTicketCount } = gathering;
  // An event without a maximum is reported with a quota of 0.
  useTrackOnMount("u_gathering_event-details-page_view", {
    event_id: id,
    event_name: name,
    event_participations_quota: maxTicketCount ?? 0,
  });
  // In any other status the participation block stays hidden, even from people who hold tickets.
  const isActive = status === "UPCOMING" || status === "IN_PROGRESS";

  // The negative top margin pulls the white panel over the lower edge of the header, whose bottom
  // padding keeps the words clear of it. Change the two together.
  return (
    <div className="flex-1 bg-neutral-lightest">
      <title>{`${name} · Plenvo`}</title>
      <GatheringEventHeader gathering={gathering} />
      <div className={cn(pageSides, "relative -mt-8 max-md:px-0")}>
        <div className="flex max-w-180 min-w-0 flex-col gap-8 rounded-t-2xl bg-white px-4 pt-6 pb-10 md:mb-8 md:rounded-b-2xl md:px-8 md:pt-8">
          {status === "CANCELLED" && <Alert color="danger">{t("cancelledGathering")}</Alert>}
          {viewerTicketCount > 0 && isActive && (
            <>
              {gathering.viewerIsNotTargetedRegistered && <GatheringEventRegistredNotTargeted />}
              <GatheringUserActiveParticipation
                gathering={gathering}
                onSessionClicked={(sessionId) => list.current?.sessionActionTrigger(sessionId)}
              />
            </>
          )}
          <GatheringUserDetailBlock gathering={gathering} />
          <GatheringUserSessionBlockList ref={list} gathering={gathering} />
        </div>
      </div>
    </div>
  );
};
