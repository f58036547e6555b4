/*
 * Reads one event and picks the view for the state of the query. The order of the checks matters:
 * data comes first, so an event already on screen stays while it is read again or when that fails.
 */
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useGatheringEventIdViewQuery } from "./EmployeeEventPage.generated";
import { EventError } from "./EventError";
import { EventNotFound, type EventsPath } from "./EventNotFound";
import { GatheringEventIdView } from "./GatheringEventIdView";

interface EventPageProps {
  gatheringId: string;
  backTo: EventsPath;
}

/** An event that is known already shows at once, and is read anew: places go fast. */
export const EventPage = ({ gatheringId, backTo }: EventPageProps) => {
  const { data, loading, error, refetch } = useGatheringEventIdViewQuery({
    variables: { gatheringId },
    fetchPolicy: "cache-and-network",
    nextFetchPolicy: "cache-first",
  });
  // The key mounts the view anew for another event.
  if (data?.gathering) return <GatheringEventIdView key={gatheringId} gathering={data.gathering} />;
  if (loading) return <PageLoader />;
  if (!error) return <EventNotFound backTo={backTo} />;
  // Errors from GraphQL go to EventError; others, such as a lost connection, offer a retry.
  return graphqlErrorsOf(error).length > 0 ? (
    <EventError error={error} backTo={backTo} />
  ) : (
    <QueryError as="h1" onRetry={() => refetch()} className="m-auto" />
  );
};
