/*
 * Writes the French mails about an event and plans those that wait for a date. The mails about
 * places and cancellations look up each person by id and go out through `send`, which adds the
 * greeting and the link to the event. Planned mails are set up once at publication but read the
 * event and its audience again when their time comes. A change made in between therefore counts.
 */
import type { Context } from "../context";
import type { UserRecord } from "../people/records";
import { audienceOf, isActive } from "./invited";
import type { GatheringRecord, GatheringSessionRecord, RegistrationRecord } from "./records";
import { sessionsInfo } from "./status";

type Post = Pick<Context, "db" | "now" | "outbox">;

/**
 * The time zone is fixed so that a session's hour reads the same whatever zone the server runs in.
 */
const day = new Intl.DateTimeFormat("fr", {
  dateStyle: "full",
  timeStyle: "short",
  timeZone: "Europe/Paris",
});

const send = (
  { outbox }: Pick<Post, "outbox">,
  user: UserRecord,
  { id }: GatheringRecord,
  subject: string,
  text: string,
) =>
  outbox.send({
    to: user.email,
    subject,
    text: `Bonjour ${user.firstName}, ${text}`,
    link: { path: `/gathering/${id}`, label: "Voir l’évènement" },
  });

export const mailConfirmation = (
  post: Post,
  gathering: GatheringRecord,
  session: GatheringSessionRecord,
  { userId, tickets }: RegistrationRecord,
): void => {
  const user = post.db.users.get(userId);
  if (!user) return;
  const places =
    tickets.length === 1 ? "une place est réservée" : `${tickets.length} places sont réservées`;
  send(
    post,
    user,
    gathering,
    `C’est noté : ${gathering.name}`,
    `${places} à votre nom pour « ${session.name} », le ${day.format(new Date(session.sessionStart))}.`,
  );
};

/** Tells each person once that places were taken back, and about the money of paid ones. */
export const mailCancellation = (
  post: Post,
  gathering: GatheringRecord,
  { userIds, what, isPaid = false }: { userIds: string[]; what: string; isPaid?: boolean },
): void => {
  // The leading space matters, because this sentence is glued straight onto `what`.
  const refund = isPaid ? " Votre administrateur s’occupe du remboursement des places payées." : "";
  // `cancelEvent` passes participants and invited people in one list, so a person can appear in it
  // twice; the set leaves one mail for each id. An id without a user is skipped.
  for (const userId of new Set(userIds)) {
    const user = post.db.users.get(userId);
    if (user) send(post, user, gathering, `Annulation : ${gathering.name}`, `${what}${refund}`);
  }
};

/** Everybody invited, as the audience is now. */
export const invitedTo = (post: Post, gathering: GatheringRecord): UserRecord[] => {
  // The test is built once and then applied to every user, so the sets or the query filter behind
  // it are not rebuilt for each person.
  const isChosen = audienceOf(post, gathering, gathering.access);
  return post.db.users.where((one) => isActive(post, one) && isChosen(one));
};

const mailInvited = (post: Post, id: string, subject: string, text: string) => {
  // The callback holds the id rather than the record. An event that was cancelled or deleted since
  // it was published sends nothing.
  const gathering = post.db.gatherings.get(id);
  if (!gathering?.publishedAt || gathering.cancelledAt || gathering.deletedAt) return;
  for (const user of invitedTo(post, gathering))
    send(post, user, gathering, `${subject} : ${gathering.name}`, text);
};

const threeDays = 72 * 60 * 60 * 1000;

/** A reminder would follow the opening at once, or even come before it. */
const isTooShortForReminder = (post: Post, gathering: GatheringRecord): boolean => {
  // An opening on Monday at 9:00 and an end on Thursday at 9:00 are exactly 72 hours apart, which
  // is long enough; one minute less is too short. Without a start or an end there is no reminder
  // either.
  const { minRegistrationStart: start, maxRegistrationEnd: end } = sessionsInfo(post, gathering);
  return !start || !end || Date.parse(end) - Date.parse(start) < threeDays;
};

/** The mails that were asked for when the event was made. */
export const planMails = (
  context: Post & Pick<Context, "at">,
  gathering: GatheringRecord,
): void => {
  const { id, onPublish } = gathering;
  const { registrationStartMail, registrationEndMail } = onPublish;
  if (registrationStartMail)
    context.at(new Date(registrationStartMail), () =>
      mailInvited(
        context,
        id,
        "Les inscriptions ouvrent",
        "c’est le moment de prendre vos places.",
      ),
    );
  // The length is judged here, at planning, so sessions changed later don't bring back or remove
  // the reminder.
  if (registrationEndMail && !isTooShortForReminder(context, gathering))
    context.at(new Date(registrationEndMail), () =>
      mailInvited(context, id, "Dernières places", "les inscriptions ferment bientôt."),
    );
};
