/*
 * Gives a function that stores the form's values, first by creating a session and afterwards by
 * updating that same one. The first function below yields the id of the new session; the second
 * takes such an id, reads the session as it is stored now and applies the difference to the
 * values.
 */
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { toSessionUpdate } from "../admin-sessions-update-view/toSessionUpdate";
import { useReadSession } from "../admin-sessions-update-view/useReadSession";
import { useSessionUpdate } from "../admin-sessions-update-view/useSessionUpdate";
import {
  useGatheringService,
  type GatheringService,
} from "../admin-event-service/useGatheringService";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";
import { sessionToCreateInput } from "../session-form/sessionToCreateInput";
import { knownTickets } from "./knownTickets";

type CreatedSession = NonNullable<Awaited<ReturnType<GatheringService["createSessions"]>>>[number];

/** Adds a session to a stored event, once, however often the person tries and corrects it. */
export const useCreateSession = (
  gatheringId: string,
  onCreated?: (session: CreatedSession) => void,
) => {
  const { createSessions } = useGatheringService();
  const { apply } = useSessionUpdate();
  const readSession = useReadSession(gatheringId);
  return useDraftOnce(
    async (values: GatheringSessionFormValues) => {
      // One session is sent, so the first of the answer is the one. No answer and an empty list
      // both end in the error, before onCreated is called and without an id to update later.
      const [session] = (await createSessions(gatheringId, sessionToCreateInput(values))) ?? [];
      if (!session) throw new Error("The session was not created");
      onCreated?.(session);
      return session.id;
    },
    async (id, values) => {
      const session = await readSession(id);
      // The form doesn't know the ids its tickets got when they were stored, so they are found by
      // name. A ticket that was renamed since finds none and goes on without an id.
      const prices = knownTickets(values.prices, session.prices);
      await apply(session, toSessionUpdate({ ...values, prices }, values, session));
    },
  ).store;
};
