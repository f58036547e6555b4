/*
 * Creates, changes, publishes, cancels and removes events. An event begins without access or
 * publication date; `publishEvent` asks for an access and at least one session before it sets the
 * date and plans the mails. From then on `statusOf` decides what is allowed: a coming or running
 * event can be cancelled, and a cancelled or completed one can be taken out of the history.
 * Changes are made on the stored record itself, and each check comes before the first write, so a
 * refused call leaves the event as it was.
 */
import { randomUUID } from "node:crypto";
import type {
  GatheringCreateInput,
  GatheringUpdateInput,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { addHighlight } from "../highlights/highlights";
import { reaches } from "../access/reach";
import { invitedTo, mailCancellation, planMails } from "./mails";
import { heldRegistrations, paidPlacesIn, placesAt, sessionsOf } from "./places";
import { checkNotCancelled } from "./read";
import type { GatheringRecord } from "./records";
import { statusOf } from "./status";

/**
 * Null, undefined and an empty string give null. Text that is no date makes `toISOString` throw.
 */
const iso = (moment: Date | string | null | undefined) =>
  moment ? new Date(moment).toISOString() : null;

/** Pictures and files of the company, or the platform's own. */
const checkFiles = (
  context: Context,
  { coverId, attachmentIds }: Pick<GatheringUpdateInput, "attachmentIds" | "coverId">,
) => {
  const { db } = context;
  // An unknown id finds no file and gives undefined, which counts as a refusal below. A file whose
  // `companyId` is null passes for every company.
  const isOurs = (fileId: string | undefined) => {
    const file = db.files.get(fileId);
    return file && (file.companyId === null || reaches(context, file.companyId));
  };
  // A cover is the id of a picture, which leads to its file, while attachments are ids of files
  // already. A missing list counts as empty and passes.
  if (coverId && !isOurs(db.pictures.get(coverId)?.fileId)) throw new ApiError("picture/not-found");
  if (!(attachmentIds ?? []).every(isOurs)) throw new ApiError("file/not-found");
};

const checkName = (name: string) => {
  if (!name.trim()) throw validationError({ name: "isNotEmpty" });
};

export const createEvent = (
  context: Context,
  hostId: string,
  input: GatheringCreateInput,
): GatheringRecord => {
  // An unknown company gives undefined here and is refused with the same error as one whose events
  // are switched off.
  if (!context.db.companies.get(hostId)?.featureConfig.gathering.isEnabled)
    throw new ApiError("gathering/disabled", "The company has no events");
  checkName(input.name);
  checkFiles(context, input);
  // A limit of 0 is stored as null, just like one that was not given. The dates for mails are
  // merely kept here; they take effect when the event is published.
  return context.db.gatherings.insert({
    __typename: "Gathering",
    id: randomUUID(),
    hostId,
    name: input.name,
    coverId: input.coverId,
    descriptionDelta: input.descriptionDelta,
    attachmentIds: input.attachmentIds ?? [],
    mandatoriesContactInformations: input.mandatoriesContactInformations ?? "NONE",
    maxTicketCount: input.maxTicketCount || null,
    maxSessionPerUserCount: input.maxSessionPerUserCount || null,
    access: null,
    createdAt: context.now().toISOString(),
    publishedAt: null,
    cancelledAt: null,
    deletedAt: null,
    onPublish: {
      isHighlighted: input.highlighted ?? false,
      registrationStartMail: iso(input.registrationStartMail),
      registrationEndMail: iso(input.registrationEndMail),
    },
  });
};

export const updateEvent = (
  context: Context,
  gathering: GatheringRecord,
  input: GatheringUpdateInput,
): GatheringRecord => {
  checkNotCancelled(gathering);
  if (input.name != null) checkName(input.name);
  checkFiles(context, input);
  const { maxTicketCount, maxSessionPerUserCount } = input;
  // The number of places taken bears on both limits. With 12 taken, a ticket limit of 12 passes
  // and 11 is refused. Once anybody holds a place, the sessions per person can't go from 3 to 2,
  // nor from no limit to any number, since no limit counts as `Infinity`.
  const taken = placesAt(context, gathering);
  if (maxTicketCount && maxTicketCount < taken)
    throw new ApiError("gathering/invalid-max-ticket-count", "More places are taken");
  // People have chosen among the sessions that they were allowed.
  if (
    maxSessionPerUserCount &&
    taken > 0 &&
    maxSessionPerUserCount < (gathering.maxSessionPerUserCount ?? Infinity)
  )
    throw validationError({ maxSessionPerUserCount: "min" });
  // For the first fields null and undefined both keep the old value, though an empty attachment
  // list does replace it. For the two limits undefined keeps the old value, while null or 0
  // removes the limit.
  return Object.assign(gathering, {
    name: input.name ?? gathering.name,
    coverId: input.coverId ?? gathering.coverId,
    descriptionDelta: input.descriptionDelta ?? gathering.descriptionDelta,
    attachmentIds: input.attachmentIds ?? gathering.attachmentIds,
    mandatoriesContactInformations:
      input.mandatoriesContactInformations ?? gathering.mandatoriesContactInformations,
    maxTicketCount:
      maxTicketCount === undefined ? gathering.maxTicketCount : maxTicketCount || null,
    maxSessionPerUserCount:
      maxSessionPerUserCount === undefined
        ? gathering.maxSessionPerUserCount
        : maxSessionPerUserCount || null,
  });
};

export const publishEvent = (context: Context, gathering: GatheringRecord): GatheringRecord => {
  // Publishing again returns here, so the highlight is not added twice and the mails are not
  // planned twice.
  if (gathering.publishedAt) return gathering;
  if (!gathering.access)
    throw new ApiError("gathering/invalid-gathering-access", "Nobody may see the event");
  if (sessionsOf(context, gathering).length === 0)
    throw new ApiError("gathering/no-session", "The event has no session");
  // Set before the mails are planned, because `mailInvited` sends nothing for an event without
  // this date.
  gathering.publishedAt = context.now().toISOString();
  if (gathering.onPublish.isHighlighted)
    addHighlight(context, gathering.hostId, { targetId: gathering.id, targetType: "GATHERING" });
  planMails(context, gathering);
  return gathering;
};

export const cancelEvent = (context: Context, gathering: GatheringRecord): GatheringRecord => {
  if (!["IN_PROGRESS", "UPCOMING"].includes(statusOf(context, gathering)))
    throw new ApiError("gathering/forbidden-update", "The event is not to come");
  const sessions = sessionsOf(context, gathering);
  // The same moment serves for the paid places, the held ones and `cancelledAt`, so a place can't
  // count in one check and have lapsed by the next.
  const now = context.now();
  if (sessions.some((session) => paidPlacesIn(session, now) > 0))
    throw new ApiError("gathering/paid-tickets", "Paid places must be taken back first");
  const participants = sessions.flatMap((session) => heldRegistrations(session, now));
  // Before publication nobody has been invited publicly, so just those who hold places are told.
  // After it both groups are, which includes people who hold a place but have since left the
  // audience.
  const invited = gathering.publishedAt ? invitedTo(context, gathering) : [];
  mailCancellation(context, gathering, {
    userIds: [...participants.map(({ userId }) => userId), ...invited.map(({ id }) => id)],
    what: "l’évènement n’aura pas lieu.",
  });
  gathering.cancelledAt = now.toISOString();
  return gathering;
};

/** Undoes a creation that went wrong half-way. What people have joined is cancelled, not deleted. */
export const deleteEvent = (context: Context, gathering: GatheringRecord): GatheringRecord => {
  if (placesAt(context, gathering) > 0)
    throw new ApiError("gathering/has-registrations", "People hold places");
  // The sessions go before their event, so that none is left pointing to an event that is gone.
  for (const { id } of context.db.gatheringSessions.where(
    ({ gatheringId }) => gatheringId === gathering.id,
  ))
    context.db.gatheringSessions.remove(id);
  context.db.gatherings.remove(gathering.id);
  return gathering;
};

/** Takes what is over out of the history. */
export const softDeleteEvent = (context: Context, gathering: GatheringRecord): GatheringRecord => {
  if (!["CANCELLED", "COMPLETED"].includes(statusOf(context, gathering)))
    throw new ApiError("gathering/forbidden-update", "The event is not over");
  // This sets a date and nothing else: the record and its sessions stay in the database, unlike
  // with `deleteEvent`.
  gathering.deletedAt = context.now().toISOString();
  return gathering;
};
