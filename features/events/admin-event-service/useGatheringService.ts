/*
 * Wraps the mutations on events, sessions, prices, access and registrations, and after some of
 * them brings cached pages and lists up to date. createService builds the methods around one
 * client, company and tracker; useGatheringService keeps that object between renders and adds
 * whether paid events are enabled. The methods don't catch a failed mutation, so it rejects to the
 * caller. The steps for creating an event also serve createAndPublish, which runs them in order
 * and shares a set of pending clean-ups between tries.
 */
import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useMemo } from "react";
import { useTracking } from "../../../core/analytics/useTracking";
import { formatIsoDate } from "../../../core/dates/dates";
import { refetchedShown } from "../../../core/graphql/refetchShown";
import { refreshList } from "../../../core/graphql/refreshList";
import type {
  GatheringCreateInput,
  GatheringSessionCreateInput,
  GatheringSessionPriceCreateInput,
  GatheringSessionUpdateInput,
  GatheringUpdateInput,
} from "../../../core/graphql/types.generated";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { AdminDashboardGatheringIdRouteDocument } from "../admin-event-detail/AdminEventDetail.generated";
import { GatheringEventIdViewDocument } from "../employee-event-page/EmployeeEventPage.generated";
import { cohortToGatheringAccess } from "../event-access-filter/cohortToGatheringAccess";
import { GatheringUserDeleteTicketDocument } from "../session-registration-block/SessionRegistrationBlock.generated";
import {
  GatheringAccessCreateDocument,
  GatheringAccessRemoveManuallyInvitedDocument,
  GatheringAccessUpdateDocument,
  GatheringCreateDocument,
  GatheringDeleteDocument,
  GatheringPublishDocument,
  GatheringRegistrationCancelDocument,
  GatheringSessionPricesCreateDocument,
  GatheringSessionsCreateDocument,
  GatheringSessionUpdateDocument,
  GatheringUpdateDocument,
} from "./AdminEventService.generated";
import { createAndPublish, type CleanUp } from "./createAndPublish";
import type { GatheringAccessFormValues, GatheringEditFormValues } from "./gatheringEditFormValues";

/**
 * The event as administrators see it and as employees see it. Both queries take the same
 * gatheringId, which lets readAnew treat them alike.
 */
const eventPages = [AdminDashboardGatheringIdRouteDocument, GatheringEventIdViewDocument] as const;

/** The change itself has succeeded: a page that can't be read anew is forgotten, and asks later. */
const readAnew = async (
  { client, gatheringId }: { client: ApolloClient; gatheringId: string },
  queries: readonly (typeof eventPages)[number][],
) => {
  // allSettled never rejects, so a failed read can't make a change that has succeeded look like a
  // failure.
  const answers = await Promise.allSettled(
    queries.map((query) =>
      client.query<unknown, { gatheringId: string }>({
        query,
        variables: { gatheringId },
        fetchPolicy: "network-only",
      }),
    ),
  );
  // One failed read is enough: the event leaves the cache, so that its old state isn't taken for
  // the new one.
  if (answers.some(({ status }) => status === "rejected"))
    client.cache.evict({ id: `Gathering:${gatheringId}` });
};

const createService = (
  client: ApolloClient,
  companyId: string,
  track: ReturnType<typeof useTracking>["track"],
) => {
  const refreshEventPage = () => refetchedShown(client, ["AdminDashboardGatheringIdRoute"]);

  // Kept apart from the other methods because createAndPublish gets them as an argument. They are
  // spread into the service as well, so screens can call them singly.
  const steps = {
    createGathering: async (input: GatheringCreateInput) => {
      const { data } = await client.mutate({
        mutation: GatheringCreateDocument,
        variables: { companyId, input },
      });
      // An answer without a payload gives undefined instead of throwing; createAndPublish then
      // stops before it creates sessions.
      return data?.gatheringCreate?.gathering;
    },
    deleteGathering: async (gatheringId: string) => {
      const { data } = await client.mutate({
        mutation: GatheringDeleteDocument,
        variables: { gatheringId },
      });
      // The event goes out of the cache before the list is refreshed, and only once the mutation
      // has succeeded.
      client.cache.evict({ id: `Gathering:${gatheringId}` });
      // A list that was read meanwhile may show it.
      await refreshList(client, "gatheringPagination");
      return data?.gatheringDelete?.gathering;
    },
    // Whatever rejects in here, createAndPublish takes for a failed publication, and then deletes
    // the event.
    publishGathering: async (gatheringId: string) => {
      const { data } = await client.mutate({
        mutation: GatheringPublishDocument,
        variables: { gatheringId },
      });
      // Lists of events that were read before would miss it.
      await refreshList(client, "gatheringPagination");
      return data?.gatheringPublish?.gathering;
    },
    createAccess: async (gatheringId: string, { cohort, frozen }: GatheringAccessFormValues) => {
      const input = { ...cohortToGatheringAccess(cohort), frozen };
      const { data } = await client.mutate({
        mutation: GatheringAccessCreateDocument,
        variables: { gatheringId, input },
      });
      return data?.gatheringAccessCreate?.gatheringAccess;
    },
    // Takes one session or several. createAndPublish passes true for skipRefetch, as the event
    // isn't published at that point; other callers get both event pages read anew before the
    // promise settles.
    createSessions: async (
      gatheringId: string,
      inputs: GatheringSessionCreateInput | GatheringSessionCreateInput[],
      skipRefetch = false,
    ) => {
      const { data } = await client.mutate({
        mutation: GatheringSessionsCreateDocument,
        variables: { gatheringId, inputs },
      });
      if (!skipRefetch) await readAnew({ client, gatheringId }, eventPages);
      return data?.gatheringSessionsCreate?.gatheringSessions;
    },
  };

  // Lives as long as the service, so an event that couldn't be deleted in one try is still known
  // in the next.
  const leftBehind = new Set<CleanUp>();

  return {
    ...steps,
    // The name inside the arrow function means the imported function, not this property, so this
    // doesn't call itself.
    createAndPublish: (values: GatheringEditFormValues, isWanted: () => boolean) =>
      createAndPublish(steps, values, leftBehind, isWanted),
    // Reads no page or list anew, and neither do updateSession and createPrices: a screen that
    // needs more than the mutation's answer has to ask for it.
    updateGathering: async (gatheringId: string, input: GatheringUpdateInput) => {
      const { data } = await client.mutate({
        mutation: GatheringUpdateDocument,
        variables: { gatheringId, input },
      });
      return data?.gatheringUpdate?.gathering;
    },
    /** What is left out stays. A dry run only tells how many people the change would leave out. */
    updateAccess: async (
      gatheringId: string,
      { cohort, frozen, storedFilter }: GatheringAccessFormValues,
      dryRun: boolean,
    ) => {
      // Spread after the cohort's fields, a stored filter overrides the one worked out from the
      // cohort. When storedFilter is null or undefined, the spread adds nothing and the cohort's
      // own fields stand.
      const untouched = storedFilter && { allowedUsersQueryFilter: storedFilter };
      const input = { ...cohortToGatheringAccess(cohort), ...untouched, frozen };
      const { data } = await client.mutate({
        mutation: GatheringAccessUpdateDocument,
        variables: { gatheringId, input, dryRun },
      });
      await readAnew({ client, gatheringId }, [AdminDashboardGatheringIdRouteDocument]);
      return data?.gatheringAccessUpdate;
    },
    // The server is told by dryRun whether to carry the change out; the answer is handed back
    // whole in both cases.
    updateSession: async (
      gatheringSessionId: string,
      input: GatheringSessionUpdateInput,
      dryRun: boolean,
    ) => {
      const { data } = await client.mutate({
        mutation: GatheringSessionUpdateDocument,
        variables: { gatheringSessionId, input, dryRun },
      });
      return data?.gatheringSessionUpdate;
    },
    createPrices: async (
      gatheringSessionId: string,
      inputs: GatheringSessionPriceCreateInput | GatheringSessionPriceCreateInput[],
    ) => {
      const { data } = await client.mutate({
        mutation: GatheringSessionPricesCreateDocument,
        variables: { gatheringSessionId, inputs },
      });
      return data?.gatheringSessionPricesCreate?.gatheringSessionPrices;
    },
    removeManuallyInvitedUsers: async (gatheringId: string, userIdsToRemove: string[]) => {
      const { data } = await client.mutate({
        mutation: GatheringAccessRemoveManuallyInvitedDocument,
        variables: { gatheringId, userIdsToRemove },
      });
      // Awaited before the return, so the caller gets the cancelled registrations after the
      // refresh of the event's page has ended.
      await refreshEventPage();
      return data?.gatheringAccessRemoveManuallyInvited?.cancelledRegistrations;
    },
    /** All places of a person at the event. */
    cancelRegistrations: async (gatheringId: string, registeredUserId: string) => {
      const { data } = await client.mutate({
        mutation: GatheringRegistrationCancelDocument,
        variables: { gatheringId, registeredUserId },
      });
      await refreshEventPage();
      return data?.gatheringRegistrationCancel?.cancelledRegistrations;
    },
    /** Some places of a person at one price of a session. */
    cancelRegistration: async (
      gatheringSessionId: string,
      priceId: string,
      quantity: number,
      userId: string,
    ) => {
      // The mutation takes a list; one entry is sent, for one person and one price, with quantity
      // as the number of places.
      const { data } = await client.mutate({
        mutation: GatheringUserDeleteTicketDocument,
        variables: { gatheringSessionId, input: [{ priceId, quantity, userId }] },
      });
      await refreshEventPage();
      const answer = data?.gatheringSessionTicketDelete;
      // Without an answer nothing is tracked. The names and ids come from the answer, so the
      // caller needn't know the event.
      if (answer) {
        const { id, name, sessionEnd, gathering } = answer.gatheringSession;
        track("a_gathering_session-participation_withdraw", {
          event_id: gathering.id,
          session_id: id,
          session_end_date: formatIsoDate(sessionEnd),
          session_name: name,
          event_name: gathering.name,
        });
      }
      return answer;
    },
  };
};

export type GatheringService = ReturnType<typeof createService>;

/** All that administrators change about an event. Failures reach the screen, which tells of them. */
export const useGatheringService = () => {
  const client = useApolloClient();
  const { track } = useTracking();
  const { id, featureConfig } = useSelectedCompany();
  // A new client, company or track function makes a new service with an empty leftBehind, so these
  // have to stay the same between tries for a pending clean-up to be remembered.
  const service = useMemo(() => createService(client, id, track), [client, id, track]);
  // Missing configuration counts as not enabled.
  const isPaidGatheringEnabled = featureConfig?.gathering?.isPaidGatheringEnabled ?? false;
  // This object is new on each render, but its methods stay the same as long as the service does;
  // an effect should depend on a method, not on the whole.
  return { ...service, isPaidGatheringEnabled };
};
