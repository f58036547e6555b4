/*
 * Joins the two halves of the cart: the session with its ticket selector, and the summary that
 * places the order. useTicketChoice holds the chosen numbers, and its tickets feed the selector,
 * the summary and useRegistration alike, so the three work from one state. Once useRegistration
 * reports an order, the selector is locked.
 */
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { formatIsoDate } from "../../../core/dates/dates";
import { GatheringCartCta } from "./GatheringCartCta";
import { GatheringCartLayout } from "./GatheringCartLayout";
import { GatheringCartSession } from "./GatheringCartSession";
import { GatheringCartTicketSelector } from "./GatheringCartTicketSelector";
import type {
  GatheringCartCtaFragment,
  GatheringSessionCartCtaFragment,
} from "./TicketSelection.generated";
import { useRegistration } from "./useRegistration";
import { useTicketChoice } from "./useTicketChoice";

interface GatheringCartProps {
  gathering: GatheringCartCtaFragment;
  session: GatheringSessionCartCtaFragment;
}

/** A session with its tickets, and the order that is made of them. */
export const GatheringCart = ({ gathering, session }: GatheringCartProps) => {
  // Must come before useRegistration, which takes these tickets as what is to be ordered.
  const { tickets, choose } = useTicketChoice(session);
  const registration = useRegistration({ gathering, session, tickets });
  // A session without a maximum is reported with a quota of 0, so 0 in the tracking data can mean
  // no limit.
  useTrackOnMount("u_gathering_details-session-page_view", {
    event_id: gathering.id,
    event_name: gathering.name,
    session_id: session.id,
    session_name: session.name,
    session_participations_number: session.currentTicketCount,
    session_participation_quota: session.maxTicketCount ?? 0,
    session_start_date: formatIsoDate(session.sessionStart),
    session_end_date: formatIsoDate(session.sessionEnd),
    session_registration_start_date: formatIsoDate(session.registrationStart),
    session_registration_end_date: formatIsoDate(session.registrationEnd),
  });
  // The inert wrapper takes the selector out of reach of pointer and keyboard once there is an
  // order. Spreading registration hands register and ordered to the summary, whose props are typed
  // after the hook's result.
  return (
    <GatheringCartLayout
      gatheringId={gathering.id}
      main={
        <>
          <GatheringCartSession session={session} gathering={gathering} img={gathering.coverURL} />
          {/* What is being ordered can't be changed any more. */}
          <div inert={Boolean(registration.ordered)}>
            <GatheringCartTicketSelector tickets={tickets} onChange={choose} />
          </div>
        </>
      }
      aside={
        <GatheringCartCta
          tickets={tickets}
          session={session}
          gathering={gathering}
          {...registration}
        />
      }
    />
  );
};
