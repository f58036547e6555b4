import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import type { GatheringCreateInput } from "../../../core/graphql/types.generated";
import { sessionToCreateInput } from "../session-form/sessionToCreateInput";
import type { GatheringEditFormValues } from "./gatheringEditFormValues";
import type { GatheringService } from "./useGatheringService";

type Steps = Pick<
  GatheringService,
  "createAccess" | "createGathering" | "createSessions" | "deleteGathering" | "publishGathering"
>;

/** Takes away what a try has left on the server. */
export type CleanUp = (steps: Steps) => Promise<unknown>;

/**
 * Creates an event with all that belongs to it. What goes wrong half-way leaves no event behind: one
 * that can't be deleted then is kept in `leftBehind`, and goes with the next try.
 */
export const createAndPublish = async (
  steps: Steps,
  { informations, access, sessions, communication }: GatheringEditFormValues,
  leftBehind: Set<CleanUp>,
  isWanted: () => boolean,
) => {
  /** Tells whether it is gone. */
  const clean = (cleanUp: CleanUp) =>
    cleanUp(steps).then(
      () => {
        leftBehind.delete(cleanUp);
        return true;
      },
      () => {
        leftBehind.add(cleanUp);
        return false;
      },
    );
  const undo = (id: string) => clean(({ deleteGathering }) => deleteGathering(id));
  await Promise.all([...leftBehind].map(clean));
  const input: GatheringCreateInput = {
    name: informations.name,
    coverId: informations.cover.id,
    descriptionDelta: informations.description,
    attachmentIds: informations.attachments?.map(({ id }) => id),
    maxTicketCount: informations.maxTicketCount,
    maxSessionPerUserCount: sessions.maxSessionPerUserCount,
    mandatoriesContactInformations: informations.needContactInformation
      ? "PHONE_CONTACT_EMAIL"
      : "NONE",
    highlighted: communication.highlighted,
    registrationStartMail: communication.registrationStartMail ?? null,
    registrationEndMail: communication.registrationEndMail ?? null,
  };
  const gathering = await steps.createGathering(input).catch((error: unknown) => {
    // Only the answer may have been lost: asked for once more, the event tells its id.
    let id: string | undefined;
    if (!graphqlErrorsOf(error).length)
      leftBehind.add(async ({ createGathering, deleteGathering }) => {
        id ??= (await createGathering(input))?.id;
        if (id) await deleteGathering(id);
      });
    throw error;
  });
  if (!gathering) return undefined;

  try {
    await steps.createSessions(gathering.id, sessions.sessions.map(sessionToCreateInput), true);
    await steps.createAccess(gathering.id, access);
    const published = isWanted() ? await steps.publishGathering(gathering.id) : undefined;
    const isGone = (!published || !isWanted()) && (await undo(gathering.id));
    // Should it be there all the same, one must hear of it.
    return isGone ? undefined : published;
  } catch (error) {
    await undo(gathering.id);
    throw error;
  }
};
