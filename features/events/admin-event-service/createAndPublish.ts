import { sessionToCreateInput } from "../session-form/sessionToCreateInput";
import type { GatheringEditFormValues } from "./gatheringEditFormValues";
import type { GatheringService } from "./useGatheringService";

type Steps = Pick<
  GatheringService,
  "createAccess" | "createGathering" | "createSessions" | "deleteGathering" | "publishGathering"
>;

/** Creates an event with all that belongs to it. What goes wrong half-way leaves no event behind. */
export const createAndPublish = async (
  steps: Steps,
  { informations, access, sessions, communication }: GatheringEditFormValues,
) => {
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

  const undo = () => steps.deleteGathering(gathering.id).catch(() => undefined);
  try {
    const [session] =
      (await steps.createSessions(
        gathering.id,
        sessions.sessions.map(sessionToCreateInput),
        true,
      )) ?? [];
    const lastDay = session?.gathering.sessionsInfo?.maxRegistrationEnd ?? undefined;
    await steps.createAccess(gathering.id, access, lastDay);
    const published = await steps.publishGathering(gathering.id);
    if (!published) await undo();
    return published;
  } catch (error) {
    await undo();
    throw error;
  }
};
