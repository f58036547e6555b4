import { sessionToCreateInput } from "../session-form/sessionToCreateInput";
import type { GatheringEditFormValues } from "./gatheringEditFormValues";
import type { GatheringService } from "./useGatheringService";

type Steps = Pick<
  GatheringService,
  "createAccess" | "createGathering" | "createSessions" | "deleteGathering" | "publishGathering"
>;

/**
 * Creates an event with all that belongs to it. What goes wrong half-way leaves no event behind: one
 * that can't be deleted then is kept in `leftBehind`, and goes with the next try.
 */
export const createAndPublish = async (
  steps: Steps,
  { informations, access, sessions, communication }: GatheringEditFormValues,
  leftBehind: Set<string>,
) => {
  const undo = (id: string) =>
    steps.deleteGathering(id).then(
      () => void leftBehind.delete(id),
      () => void leftBehind.add(id),
    );
  await Promise.all([...leftBehind].map(undo));
  const gathering = await steps.createGathering({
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
  });
  if (!gathering) return undefined;

  try {
    await steps.createSessions(gathering.id, sessions.sessions.map(sessionToCreateInput), true);
    await steps.createAccess(gathering.id, access);
    const published = await steps.publishGathering(gathering.id);
    if (!published) await undo(gathering.id);
    return published;
  } catch (error) {
    await undo(gathering.id);
    throw error;
  }
};
