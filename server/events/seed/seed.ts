/*
 * Fills the database with the demo company's events, from the drafts to gatherings, sessions and
 * registrations. For each draft seedEvents stores the gathering, works out who is invited, then
 * stores its sessions one by one, puts in the demo employee's places and lets fill add colleagues
 * up to the wanted number. The users have to be there already. A single `now` is passed through
 * everything, so all dates agree, and ids come from stableId on fixed texts rather than from
 * chance. Registrations are written directly, without the checks of register.
 */
import { addCover } from "../../catalog/seed/pictures";
import { stableId } from "../../catalog/stableId";
import type { Database } from "../../database";
import { PdfPage } from "../../files/pdf";
import type { Uploads } from "../../files/uploads";
import { setHighlight } from "../../highlights/highlights";
import { demoCompanyId } from "../../people/companies";
import type { UserRecord } from "../../people/records";
import { createRandom, hashText } from "../../random";
import { audienceOf, isActive } from "../invited";
import { placesIn, ticketsOf } from "../places";
import { quotaOf, quotaTotal } from "../quotas";
import type {
  GatheringAccessRecord,
  GatheringRecord,
  GatheringSessionRecord,
  RegistrationRecord,
} from "../records";
import { describe } from "./describe";
import { eventDrafts, type EventDraft, type SessionDraft } from "./drafts";

const minute = 60 * 1000;
const hour = 60 * minute;
const day = 24 * hour;

/**
 * The 23-hour cycle writes midnight as 0 and not 24, which the arithmetic in momentAt needs.
 */
const parisHour = new Intl.DateTimeFormat("en-GB", {
  hour: "numeric",
  hourCycle: "h23",
  timeZone: "Europe/Paris",
});

const shortDay = new Intl.DateTimeFormat("fr", {
  day: "numeric",
  month: "long",
  timeZone: "Europe/Paris",
});

/** So many days from now, at an hour of the people there. */
const momentAt = (now: Date, days: number, at: number): Date => {
  // Noon UTC reads as 13 or 14 in Paris, which gives an offset of 1 or 2 hours. For 20 o'clock in
  // winter that is 12 + (20 - 12 - 1), so 19:00 UTC. Noon is well clear of the night hour at which
  // the clocks change.
  const noon = new Date(now.getTime() + days * day);
  noon.setUTCHours(12, 0, 0, 0);
  const offset = Number(parisHour.format(noon)) - 12;
  return new Date(noon.getTime() + (at - 12 - offset) * hour);
};

/**
 * Weekdays as getUTCDay counts them, from 0 for Sunday to 6 for Saturday.
 */
const fits = {
  saturday: (weekday: number) => weekday === 6,
  workday: (weekday: number) => weekday > 0 && weekday < 6,
};

const startOf = (
  now: Date,
  { inDays, on, hour: at }: Pick<SessionDraft, "hour" | "inDays" | "on">,
): Date => {
  const start = momentAt(now, inDays, at);
  // The weekday is read in UTC, which agrees with Paris for the daytime hours that the drafts use.
  const isFitting = on === undefined || fits[on](start.getUTCDay());
  // Tries the next day until one fits: 20 days ahead on a Thursday becomes 22, the Saturday. This
  // ends after six more days at most.
  return isFitting ? start : startOf(now, { inDays: inDays + 1, on, hour: at });
};

const accessOf = (db: Database, { key, access }: EventDraft): GatheringAccessRecord => {
  const record: GatheringAccessRecord = {
    __typename: "GatheringAccess",
    id: stableId(`access ${key}`),
    mode: "ALLOW_ALL",
    frozen: null,
    users: null,
    isExclusionMode: null,
    allowedUsersQueryFilter: null,
    guestIds: null,
  };
  // A rule instead of a list of people: whoever has been there for up to 12 * 30 = 360 days fits.
  if (access === "newcomers") {
    const upToAYear = {
      type: "interval",
      referenceDate: "now",
      lte: { unit: "day", value: 12 * 30 },
    };
    return {
      ...record,
      mode: "TARGETED",
      frozen: false,
      allowedUsersQueryFilter: {
        filterType: "operation",
        and: [{ filterType: "user", seniority: upToAYear }],
      },
    };
  }
  if (access !== "volunteers") return record;
  // The demo accounts are left out of the volunteers, although the draft gives the demo employee a
  // place at their dinner.
  const colleagues = db.users.where(
    ({ companyId, email, status }) =>
      companyId === demoCompanyId && status === "ACTIVATED" && !email.endsWith("@demo.example"),
  );
  // Takes the colleagues at positions 0, 12, 24 and so on, so 100 of them give 9 volunteers.
  return {
    ...record,
    mode: "MANUAL_SELECTION",
    users: colleagues.filter((_user, index) => index % 12 === 0).map(({ id }) => id),
    isExclusionMode: false,
  };
};

const createSession = (
  { key }: EventDraft,
  draft: SessionDraft,
  index: number,
  now: Date,
): GatheringSessionRecord => {
  const id = stableId(`session ${key} ${index}`);
  // Worked out once, since the name, the end and the close of registrations depend on the day
  // finally chosen. The opening is counted from today instead and does not move with it.
  const start = startOf(now, draft);
  const iso = (moment: Date) => moment.toISOString();
  return {
    __typename: "GatheringSession",
    id,
    gatheringId: stableId(`event ${key}`),
    name: draft.on === "workday" ? `${draft.name}, ${shortDay.format(start)}` : draft.name,
    address: null,
    customLocation: draft.place,
    sessionStart: iso(start),
    sessionEnd: iso(new Date(start.getTime() + draft.hours * hour)),
    registrationStart: iso(momentAt(now, draft.opens ?? -12, 9)),
    registrationEnd: iso(new Date(start.getTime() - (draft.closes ?? 1) * day)),
    maxTicketCount: draft.max ?? null,
    cancelledAt: draft.isCancelled ? iso(momentAt(now, -2, 16)) : null,
    deletedAt: null,
    prices: draft.prices.map((price) => ({
      __typename: "GatheringSessionPrice",
      id: stableId(`price ${id} ${price.name}`),
      price: 0,
      maxTicketCount: null,
      targets: ["USER"],
      userMaxTicketCount: null,
      userProperties: null,
      childrenProperties: null,
      ...price,
    })),
    registrations: [],
  };
};

/**
 * Adds one registration with a ticket per price id, so a price repeated twice means two places.
 * Limits are not checked here; the caller has to keep to them.
 */
const addPlaces = (
  session: GatheringSessionRecord,
  userId: string,
  priceIds: string[],
  at: Date,
  status: RegistrationRecord["status"] = "ACCEPTED",
) => {
  // Derived from the session and the user, so a second call for the same pair would repeat the id.
  const id = stableId(`registration ${session.id} ${userId}`);
  session.registrations.push({
    __typename: "GatheringSessionRegistration",
    id,
    userId,
    status,
    updatedAt: at.toISOString(),
    tickets: priceIds.map((priceId, index) => ({
      __typename: "GatheringSessionTicket",
      id: `${id}-${index}`,
      priceId,
    })),
  });
};

/** Colleagues come with those whom the prices allow, until as many places are taken. */
const fill = (
  db: Database,
  session: GatheringSessionRecord,
  guests: UserRecord[],
  taken: number,
  now: Date,
) => {
  // Seeded with the session's id, so that sessions get different guests and the draw can be
  // repeated. One number per guest is drawn before sorting, because a comparison that drew anew
  // would contradict itself.
  const random = createRandom(hashText(session.id));
  const order = new Map(guests.map((guest) => [guest, random.next()]));
  for (const guest of guests.toSorted((a, b) => (order.get(a) ?? 0) - (order.get(b) ?? 0))) {
    // Counted again for every guest, as the one before may have added places. If the guests run
    // out first, the session stays below `taken`.
    const left = taken - placesIn(session, now);
    if (left <= 0) return;
    const wanted = session.prices.flatMap((price) => {
      const quota = quotaTotal(quotaOf({ db, now: () => now }, guest, session, price));
      const sold = ticketsOf(session.registrations, price.id).length;
      // With 30 places at a price and 29 sold, a guest with a quota of 2 gets 1. Without a maximum
      // the quota alone decides.
      const most = Math.min(quota, (price.maxTicketCount ?? Infinity) - sold);
      return Array.from({ length: Math.max(most, 0) }, () => price.id);
    });
    const open = Date.parse(session.registrationStart);
    // The registration is dated after the opening, and before both the close and two hours ago. If
    // that leaves no span, the factor of 0 puts it at the opening itself.
    const until = Math.min(Date.parse(session.registrationEnd), now.getTime() - 2 * hour);
    const at = new Date(open + random.next() * Math.max(until - open, 0));
    // Cutting to `left` makes the last guest land exactly on the number: four wanted with three
    // left adds three.
    if (wanted.length > 0) addPlaces(session, guest.id, wanted.slice(0, left), at);
  }
};

/**
 * Gives a list of one id or none, which fits attachmentIds as it is.
 */
const addProgramme = (uploads: Uploads, { key, name, programme }: EventDraft, createdAt: string) =>
  programme
    ? [
        uploads.keep(
          {
            id: stableId(`programme ${key}`),
            originalName: programme,
            mimetype: "application/pdf",
            type: "GATHERING_ATTACHMENT",
            createdAt,
            companyId: demoCompanyId,
          },
          new PdfPage()
            .text(48, 70, name, { size: 18, bold: true })
            .text(
              48,
              100,
              "Le détail des horaires et l’accès se trouvent sur la page de l’évènement.",
            )
            .toBytes(programme),
        ).id,
      ]
    : [];

/** About a dozen events of the demo company: past, under way and to come. */
export const seedEvents = (db: Database, now: Date, uploads: Uploads): void => {
  const employee = db.users.find(({ email }) => email === "employee@demo.example");
  if (!employee) throw new Error("The demo accounts come first");
  // The small context that audienceOf and isActive need, with the clock held still.
  const moment = { db, now: () => now };

  for (const draft of eventDrafts) {
    const { key, name, cover } = draft;
    // Earlier than the earliest opening among the drafts, which is 70 days ago. It also serves as
    // the date of publication.
    const createdAt = momentAt(now, -75, 10).toISOString();
    const gathering: GatheringRecord = db.gatherings.insert({
      __typename: "Gathering",
      id: stableId(`event ${key}`),
      hostId: demoCompanyId,
      name,
      coverId: addCover(db, createdAt, `event ${key}`, cover, "GATHERING_COVER"),
      descriptionDelta: describe(draft.description),
      attachmentIds: addProgramme(uploads, draft, createdAt),
      mandatoriesContactInformations: draft.mandatoriesContactInformations ?? "NONE",
      maxTicketCount: draft.maxTicketCount ?? null,
      maxSessionPerUserCount: draft.maxSessionPerUserCount ?? null,
      access: accessOf(db, draft),
      createdAt,
      publishedAt: createdAt,
      cancelledAt: draft.isCancelled ? momentAt(now, -1, 11).toISOString() : null,
      deletedAt: null,
      onPublish: { isHighlighted: false, registrationStartMail: null, registrationEndMail: null },
    });
    if (draft.isHighlighted)
      setHighlight(db, demoCompanyId, { targetId: gathering.id, targetType: "GATHERING" });

    const isChosen = audienceOf(moment, gathering, gathering.access);
    // Without the demo accounts, so fill cannot register the employee a second time beside the
    // places from `mine`.
    const guests = db.users.where(
      (user) =>
        user.companyId === demoCompanyId &&
        user.status === "ACTIVATED" &&
        !user.email.endsWith("@demo.example") &&
        isActive(moment, user) &&
        isChosen(user),
    );
    for (const [index, sessionDraft] of draft.sessions.entries()) {
      // Stored before it has registrations; these are then pushed onto the record that insert
      // gives back.
      const session = db.gatheringSessions.insert(createSession(draft, sessionDraft, index, now));
      const mine = sessionDraft.mine ?? [];
      // A single waiting time makes the whole registration PENDING, since all of `mine` goes into
      // one.
      const waiting = mine.find(({ minutes }) => minutes !== undefined)?.minutes;
      const own = mine.flatMap(({ price, count }) => {
        const found = session.prices.find((one) => one.name === price);
        if (!found) throw new Error(`no price ${price}`);
        return Array.from({ length: count }, () => found.id);
      });
      // Has to happen before fill, which counts these places. For the second theatre evening the
      // entry is dated 14 minutes ago; without `minutes` it is three days old and accepted.
      if (own.length > 0)
        addPlaces(
          session,
          employee.id,
          own,
          new Date(now.getTime() - (waiting === undefined ? 3 * day : waiting * minute)),
          waiting === undefined ? "ACCEPTED" : "PENDING",
        );
      // `taken` means colleagues alone, so the employee's places are added to the goal: for the
      // bowling 44 + 1 = 45, of which one is there already.
      fill(db, session, guests, sessionDraft.taken + own.length, now);
    }
  }
};
