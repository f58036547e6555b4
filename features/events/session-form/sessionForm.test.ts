/*
 * Runs the session and ticket schemas, the date locks and the conversions to and from the API
 * against the real English and French texts. The clock stands at 1 March 2025, 15:00 local time,
 * and the session's dates are laid out around it. The tables put a few changes over a valid
 * session or a sold ticket and match the joined messages. The sold ticket comes out of
 * priceFromRecord, so the lock tests lean on that conversion too.
 */
import i18next from "i18next";
import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import cohort from "../../../public/locales/en/cohort.json";
import gathering from "../../../public/locales/en/gathering.json";
import french from "../../../public/locales/fr/gathering.json";
import { registerFormatters } from "../../../core/i18n/formatters";
import { toSessionUpdate } from "../admin-sessions-update-view/toSessionUpdate";
import { chosenSessionName } from "./chosenSessionName";
import { formatSessionPricesTarget } from "./formatSessionPricesTarget";
import type {
  GatheringSessionFormValues,
  GatheringSessionPriceValue,
} from "./gatheringSessionFormValues";
import { gatheringSessionPriceSchema } from "./gatheringSessionPriceSchema";
import { gatheringSessionSchema } from "./gatheringSessionSchema";
import { priceFromRecord, type StoredPrice } from "./priceFromRecord";
import { priceToInput } from "./priceToInput";
import { sessionDateLocks } from "./sessionDateLocks";

// The patterns below match real wording, so the texts must be loaded before a schema reports
// anything. With escaping on, i18next would turn the slashes of 03/05/25 into HTML entities.
beforeAll(async () => {
  await i18next.init({
    lng: "en",
    resources: { en: { cohort, gathering }, fr: { gathering: french } },
    interpolation: { escapeValue: false },
  });
  registerFormatters();
});
beforeEach(() => void vi.useFakeTimers({ now: new Date(2025, 2, 1, 15) }));
// A test below switches to French; without the way back, later patterns such as /Unable to remove/
// would meet French messages.
afterEach(async () => {
  vi.useRealTimers();
  await i18next.changeLanguage("en");
});

/**
 * Without the m flag this matches the empty string alone, so a single issue fails the row.
 */
const fine = /^$/;
/**
 * Months count from 0, so 2 is March. A day below 1 falls back into February: on(0) is the 28th
 * and on(-9) the 19th.
 */
const on = (day: number, hour = 9, minutes = 0) => new Date(2025, 2, day, hour, minutes);
const price: GatheringSessionPriceValue = { name: "Adult", targets: { PARTNER: true } };
/**
 * Valid as it stands. Registrations close on the 10th at 9:00, after the start on the 5th but
 * before the end at 18:00. The blank name makes the schema fill one in.
 */
const session: GatheringSessionFormValues = {
  name: " ",
  address: "Here",
  registrationStart: on(2),
  registrationEnd: on(10),
  sessionStart: on(5, 18, 30),
  sessionEnd: on(10, 18),
  prices: [price],
};
/**
 * Gives one line per issue, its path before the colon, and "" when the parse succeeded.
 */
const errors = (result: { error?: { issues: { path: PropertyKey[]; message: string }[] } }) =>
  result.error?.issues.map(({ path, message }) => `${path.join(".")}: ${message}`).join("\n") ?? "";

// The start of registrations may lie earlier on the present day: midnight passes although it is
// 15:00. Their end may not: 14:00 is refused.
test.each<[string, Partial<GatheringSessionFormValues>, RegExp]>([
  ["registrations that go on after the start", {}, fine],
  ["registrations from today on", { registrationStart: on(1, 0) }, fine],
  [
    "registrations that end today, in the past",
    { registrationStart: on(1), registrationEnd: on(1, 14) },
    /^registrationEnd: .*today/,
  ],
  ["registrations of no length", { registrationStart: on(3), registrationEnd: on(3) }, fine],
  [
    "a session of no length",
    { registrationEnd: on(4), sessionEnd: on(5, 18, 30) },
    /^sessionEnd: .*earlier than or equal/,
  ],
  ["registrations after the end", { registrationEnd: on(11) }, /^registrationEnd: .*session end/],
  ["registrations from after the start", { registrationStart: on(6) }, /^registrationStart/],
  ["a long name", { name: "n".repeat(51) }, /^name: .*50 characters/],
  ["no place", { address: "  " }, /^address: Address is required/],
  ["no ticket", { prices: [] }, /^prices: You must add/],
])("a session with %s", (_what, changes, error) => {
  const found = errors(gatheringSessionSchema().safeParse({ ...session, ...changes }));
  expect(found).toMatch(error);
});

test.each([
  ["en", "Session of 03/05/25 6:30 PM", "Session of 03/06/25 9:00 AM"],
  ["fr", "Session du 05/03/25 à 18:30", "Session du 06/03/25 à 09:00"],
])(
  "a session without a name is called by its day, wherever it moves: %s",
  async (lng, name, moved) => {
    const change = { sessionStart: on(6) };
    // The name is the one that the unchanged start, 5 March at 18:30, would give, so it counts as
    // not chosen. The French one must be recognised while English is still the language.
    const stored = { name, sessionStart: session.sessionStart, prices: [] };
    // Whoever moves it may read another language.
    expect(chosenSessionName(stored)).toBe("");
    await i18next.changeLanguage(lng);
    expect(gatheringSessionSchema().parse(session).name).toBe(name);
    const values = gatheringSessionSchema().parse({ ...session, ...change });
    // The stored name was made from the old date, so the update carries a new one beside the
    // changed start.
    expect(toSessionUpdate(values, change, stored)).toEqual({ ...change, name: moved });
    // A name that somebody chose stays: the update holds the new start and no name.
    expect(toSessionUpdate(values, change, { ...stored, name: "Gala" })).toEqual(change);
  },
);

test("what has begun stays; closed registrations can open again until the session ends", () => {
  // Registrations ran from 19 to 27 February, and the session is still to come on 5 March.
  const running = { ...session, registrationStart: on(-9), registrationEnd: on(-1) };
  const locks = sessionDateLocks(running);
  expect(locks).toMatchObject({
    isRegistrationStartDisabled: true,
    isRegistrationEndDisabled: false,
    isSessionStartDisabled: false,
  });
  const check = (values: GatheringSessionFormValues) =>
    errors(gatheringSessionSchema(locks).safeParse(values));
  // The dot doesn't match a line break, so this also proves that there is no second issue: the
  // past start of registrations is locked and raises none.
  expect(check(running)).toMatch(/^registrationEnd.*$/);
  expect(check({ ...running, registrationEnd: on(4) })).toBe("");
  // With the session's end on 28 February as well, both ends are past and all four locks are on.
  expect(Object.values(sessionDateLocks({ ...running, sessionEnd: on(0) }))).not.toContain(false);
  expect(sessionDateLocks(undefined)).toEqual({});
});

/**
 * Holds the edge cases of the conversion: a price of 0, bounds that are null on one side, and
 * targets in another order than the one priceToInput writes.
 */
const stored: StoredPrice = {
  id: "p",
  name: "Adult",
  price: 0,
  maxTicketCount: 20,
  ticketsCount: 4,
  targets: ["CHILDREN", "USER"],
  userMaxTicketCount: 2,
  userProperties: { contract: ["CDI"], minSeniorityInMonths: null, maxSeniorityInMonths: 12 },
  childrenProperties: { minAge: 3, maxAge: null },
};
const sold = priceFromRecord(stored);

test("a stored ticket is read and written without a change", () => {
  expect(priceToInput(sold)).toEqual({
    id: "p",
    name: "Adult",
    maxTicketCount: 20,
    targets: ["USER", "CHILDREN"],
    userMaxTicketCount: 2,
    userProperties: stored.userProperties,
    childrenProperties: stored.childrenProperties,
  });
  // Null properties become the mode "ALL" without filters, so there are no criteria to write.
  const open = { ...stored, userProperties: null, childrenProperties: null };
  expect(priceToInput(priceFromRecord(open))).not.toHaveProperty("userProperties");
});

/**
 * The assertions hold because the stored ticket has the target USER and its userProperties aren't
 * null.
 */
const user = sold.targets.USER!;
const filters = user.selection!.filters!;
/**
 * Replaces a criterion whole and keeps the others: a new seniority of { lte: 24 } takes the place
 * of the old range, while the contract stays.
 */
const withFilters = (changes: object) => ({
  targets: {
    ...sold.targets,
    USER: { ...user, selection: { mode: "FILTER" as const, filters: { ...filters, ...changes } } },
  },
});

// Changes that let more people in pass, and those that would shut holders out fail. The cap is
// held to the stored 20, not to the 4 tickets sold, so 15 is refused.
test.each<[string, Partial<GatheringSessionPriceValue>, RegExp]>([
  ["as it was", {}, fine],
  ["more places", { maxTicketCount: 25 }, fine],
  ["fewer places", { maxTicketCount: 15 }, /greater than or equal to 20/],
  ["no cap any more", { maxTicketCount: null }, /greater than or equal to 20/],
  ["one more contract", withFilters({ contract: ["CDI", "CDD"] }), fine],
  ["another contract", withFilters({ contract: ["CDD"] }), /Unable to remove/],
  ["a later end of seniority", withFilters({ seniority: { lte: 24 } }), fine],
  ["a least seniority", withFilters({ seniority: { gte: 1, lte: 12 } }), /minimum seniority/],
  [
    "fewer places per person",
    { targets: { ...sold.targets, USER: { ...user, userMaxTicketCount: 1 } } },
    /greater than or equal to 2/,
  ],
])("a ticket that people have, with %s", (_what, changes, error) => {
  const found = errors(gatheringSessionPriceSchema(sold).safeParse({ ...sold, ...changes }));
  expect(found).toMatch(error);
});

// The targets replace those of the valid ticket, whose PARTNER would otherwise satisfy the first
// rule. A target that is false counts as not chosen.
test.each([
  [{ PARTNER: false }, /at least one type/],
  [{ USER: { userMaxTicketCount: 0 } }, /integer greater than 0/],
])("a ticket for %o is refused", (targets, error) => {
  const found = errors(gatheringSessionPriceSchema().safeParse({ ...price, targets }));
  expect(found).toMatch(error);
});

test("who may come is told in the tickets' order, once each", () => {
  // USER is in both tickets but is named once, at its first place. PARTNER comes last although its
  // own ticket lists it first, because the other ticket goes before.
  const partner: StoredPrice = { ...stored, targets: ["PARTNER", "USER"], userProperties: null };
  expect(formatSessionPricesTarget([{ ...stored, userProperties: null }, partner])).toBe(
    "Children (+), Users, Partner",
  );
});
