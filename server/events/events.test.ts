/*
 * Drives a whole app through its GraphQL operations and HTTP routes, and checks what events do
 * with places, audiences, payments, cancellations and mails. Each test starts with a new app and
 * two visitors, an employee and an administrator, so that nothing published in one test reaches
 * the next. Tests that need an event of their own call `publish`, book with `take` and read the
 * outcome with `see`. `answer` throws on an error and `refusal` returns it, so a test says which
 * of the two it expects. Mails are read from the outbox, and the clock is moved through
 * `/dev/control`.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { createApp } from "../app";
import { stableId } from "../catalog/stableId";
import { operation } from "../testingOperations";
import { post, visit } from "../testing";

type Visitor = Awaited<ReturnType<typeof visit>>;
let app: ReturnType<typeof createApp>;
let camille: Visitor;
let nadia: Visitor;

// The app comes first, because both visitors are bound to the one they are made with.
beforeEach(async () => {
  app = createApp();
  [camille, nadia] = [await visit(app, "employee"), await visit(app, "admin")];
});

/**
 * The id follows from the key alone, so a test can name a seeded event such as `talk` without
 * looking it up.
 */
const event = (key: string) => stableId(`event ${key}`);
const day = 24 * 60 * 60 * 1000;
/**
 * Takes fractions and negative numbers too: 1.9 is 45 hours and 36 minutes from now, and -1 is
 * yesterday.
 */
const inDays = (days: number) => new Date(Date.now() + days * day).toISOString();
const moveClock = (now: string) => post(app, "/dev/control", { now });

/* oxlint-disable typescript/no-explicit-any -- answers are read as deep as a test needs */
const answer = async (who: Visitor, name: string, variables: object): Promise<any> => {
  // The codes become the message of the thrown error, so a failing test shows what was refused.
  // Only the first root field of the data is returned.
  const { data, errors } = await who.ask(operation(name), variables);
  if (errors) throw new Error(errors.map(({ extensions }) => extensions.code).join());
  return Object.values(data ?? {})[0];
};
/**
 * Undefined when the operation succeeds, which lets a test prove with `toBeUndefined` that
 * something was accepted.
 */
const refusal = async (who: Visitor, name: string, variables: object) =>
  (await who.ask(operation(name), variables)).errors?.map(({ extensions }) => extensions)[0];

/**
 * This operation serves here only because its answer carries the viewer's id.
 */
const viewerOf = async (who: Visitor): Promise<string> =>
  (await answer(who, "GatheringContactModal", {})).id;
const see = (who: Visitor, gatheringId: string) =>
  answer(who, "GatheringEventIdView", { gatheringId });

/**
 * Has no amount; tests of paid places add `price: 1500`. The limit of three for each person
 * applies wherever a test sets no tighter one.
 */
const price = { name: "Adult", targets: ["USER"], userMaxTicketCount: 3 };
/**
 * These dates are worked out once, when the file loads. Registrations have been open since
 * yesterday and close on day 9, a day before the session starts.
 */
const session = {
  name: "Only one",
  customLocation: "Here",
  sessionStart: inDays(10),
  sessionEnd: inDays(11),
  registrationStart: inDays(-1),
  registrationEnd: inDays(9),
  prices: [price],
};

/** An event of the administrator's, as the wizard makes it. */
const publish = async (sessions: object[], input = {}, access: object = { mode: "ALLOW_ALL" }) => {
  // The calls build on each other: the first gives the id that sessions, access and publishing
  // need. `input` is spread last, so a test can replace a default as well as add a field.
  const { gathering } = await answer(nadia, "GatheringCreate", {
    companyId: "company-lumen",
    input: {
      name: "Trial",
      coverId: await coverId(),
      descriptionDelta: { ops: [{ insert: "Hello <b>\n" }] },
      ...input,
    },
  });
  const gatheringId = gathering.id;
  // The created sessions are returned because `take` needs their ids and those of their prices.
  const created = await answer(nadia, "GatheringSessionsCreate", { gatheringId, inputs: sessions });
  await answer(nadia, "GatheringAccessCreate", { gatheringId, input: access });
  await answer(nadia, "GatheringPublish", { gatheringId });
  return { gatheringId, sessions: created.gatheringSessions };
};
/**
 * Any stock picture will do as a cover, so the first one is taken.
 */
const coverId = async () => {
  const { data } = await nadia.ask("{ pictureStockPagination { nodes { picture { id } } } }");
  return (data as any).pictureStockPagination.nodes[0].picture.id;
};

/**
 * Books for the visitor themselves, and at the session's first price, so a test of several prices
 * has to put the one it books first.
 */
const take = async (who: Visitor, { id, prices }: any, quantity = 1) => ({
  gatheringSessionId: id,
  userId: await viewerOf(who),
  tickets: [{ priceId: prices[0].id, quantity }],
});

test("of two people who want the last place one gets it, and the other is told", async () => {
  const { gatheringId, sessions } = await publish([{ ...session, maxTicketCount: 1 }]);
  // Both bookings are under way before either is awaited. The test leaves open who wins.
  const wishes = await Promise.all(
    [camille, nadia].map(async (who) =>
      who.ask(operation("GatheringCartCta"), await take(who, sessions[0])),
    ),
  );
  const refused = wishes.flatMap(({ errors }) => errors ?? []);
  // The array has to match in length too, so exactly one of the two was refused, with no place
  // left.
  expect(refused.map(({ extensions }) => extensions)).toMatchObject([
    { code: "gathering-session/not-enough-ticket", nbTicketLeft: 0 },
  ]);
  expect((await see(nadia, gatheringId)).currentTicketCount).toBe(1);
});

// Each row gives changes to the session, changes to the event, the quantity asked for, the
// expected code and the places left. Three tickets are within the price's limit for one person, so
// the first two rows meet the event's and the session's limits instead. In the second row the
// session's single place is the tighter limit, and it is the one reported.
test.each([
  ["more than the event's places", {}, { maxTicketCount: 2 }, 3, "gathering/not-enough-ticket", 2],
  [
    "more than the session's",
    { maxTicketCount: 1 },
    { maxTicketCount: 2 },
    3,
    "gathering-session/not-enough-ticket",
    1,
  ],
  [
    "more than the price's",
    { prices: [{ ...price, maxTicketCount: 1 }] },
    {},
    2,
    "gathering-session-price/not-enough-ticket",
    1,
  ],
  ["more than one may have", {}, {}, 4, "gathering-session-price/not-enough-ticket", 3],
  [
    "before the registrations open",
    { registrationStart: inDays(1) },
    {},
    1,
    "gathering-session/cannot-register-outside-period",
    undefined,
  ],
])("a registration is refused: %s", async (_what, of, input, quantity, code, nbTicketLeft) => {
  const { sessions } = await publish([{ ...session, ...of }], input);
  const refused = await refusal(
    camille,
    "GatheringCartCta",
    await take(camille, sessions[0], quantity),
  );
  // A refusal for the period has no count of places, so the key is left out of that row's
  // comparison.
  expect(refused).toMatchObject({ code, ...(nbTicketLeft !== undefined && { nbTicketLeft }) });
});

test("paid places wait an hour for their payment, then are free again", async () => {
  // Two places, both taken by one booking, so the session is full while the payment is open.
  const paid = { ...session, maxTicketCount: 2, prices: [{ ...price, price: 1500 }] };
  const { gatheringId, sessions } = await publish([paid]);
  const wish = await take(camille, sessions[0], 2);
  const { sessionRegistration } = await answer(camille, "GatheringCartCta", wish);
  const checkout = { sessionRegistrationId: sessionRegistration.id };
  const { checkoutSessionUrl } = await answer(camille, "GatheringCartCheckout", checkout);
  expect((await see(nadia, gatheringId)).currentTicketCount).toBe(2);
  // Somebody else's registration is answered as if it did not exist, even to an administrator.
  expect(await refusal(nadia, "GatheringCartCheckout", checkout)).toMatchObject({
    code: "gathering-session-registration/not-found",
  });

  // Keeps the address of the first checkout, to pay there after its time has run out.
  const pay = () =>
    app.request(checkoutSessionUrl, {
      method: "POST",
      body: new URLSearchParams({ answer: "pay" }),
    });
  // A minute past the hour, the two places are free again and the late payment is answered with
  // 409.
  await moveClock(new Date(Date.now() + 61 * 60 * 1000).toISOString());
  expect((await see(nadia, gatheringId)).currentTicketCount).toBe(0);
  expect((await pay()).status).toBe(409);

  // The same wish goes through once more, which it could not if the lapsed booking still filled
  // both places.
  const again = await answer(camille, "GatheringCartCta", wish);
  const next = await answer(camille, "GatheringCartCheckout", {
    sessionRegistrationId: again.sessionRegistration.id,
  });
  const address = next.checkoutSessionUrl;
  const request = { method: "POST", body: new URLSearchParams({ answer: "pay" }) };
  // The elements are awaited in order, so the second payment arrives after the first is done. It
  // leads to the same page, and the count of 2 below shows that nothing was booked twice.
  const paidAnswers = [await app.request(address, request), await app.request(address, request)];
  expect(paidAnswers.map(({ headers }) => headers.get("location"))).toEqual([
    `/gathering/${gatheringId}`,
    `/gathering/${gatheringId}`,
  ]);
  // Far beyond the hour that an unpaid booking has, so these places are held by their payment.
  await moveClock(new Date(Date.now() + 4 * 60 * 60 * 1000).toISOString());
  const [mine] = (await see(camille, gatheringId)).sessions;
  expect(mine).toMatchObject({
    viewerTicketCount: 2,
    viewerRegistrations: [{ status: "ACCEPTED" }],
  });

  // One of the two places. The employee may not give a paid one back, but the administrator may
  // take it, which leaves 1.
  const giveBack = {
    gatheringSessionId: mine.id,
    input: [{ priceId: mine.prices[0].id, quantity: 1, userId: wish.userId }],
  };
  expect(await refusal(camille, "GatheringUserDeleteTicket", giveBack)).toMatchObject({
    code: "gathering-session/paid-ticket",
  });
  await answer(nadia, "GatheringUserDeleteTicket", giveBack);
  expect((await see(camille, gatheringId)).viewerTicketCount).toBe(1);
});

test("a narrower audience is counted first, and those who leave it keep their places", async () => {
  const { gatheringId, sessions } = await publish([session]);
  await answer(camille, "GatheringCartCta", await take(camille, sessions[0]));
  // A list with only the administrator on it, so the employee, who holds a place, falls out of the
  // audience.
  const onlyNadia = {
    gatheringId,
    input: { mode: "MANUAL_SELECTION", users: [await viewerOf(nadia)], isExclusionMode: false },
  };
  // The dry run has to come first. Once the list is stored, the employee is no longer in the old
  // audience, and the same update would count 0 instead of 1.
  for (const dryRun of [true, false]) {
    const { removedUsersCount } = await answer(nadia, "GatheringAccessUpdate", {
      ...onlyNadia,
      dryRun,
    });
    expect(removedUsersCount).toBe(1);
    // The place stays in both rounds; only the real update marks its holder as no longer invited.
    expect(await see(camille, gatheringId)).toMatchObject({
      viewerTicketCount: 1,
      viewerIsNotTargetedRegistered: !dryRun,
    });
  }
  const { invitedUsers } = await answer(nadia, "GatheringAdminInvitedUsersTable", {
    gatheringId,
    skip: 0,
    take: 10,
  });
  // Sorted, so the test does not depend on the order of the table. The administrator is the one
  // invited, and the employee still appears because of the place.
  expect(invitedUsers.edges.map((edge: any) => edge.registrationStatus).toSorted()).toEqual([
    "INVITED",
    "REGISTERED_NOT_TARGETED",
  ]);
  // The employee is not on the list any more, so this call matters for the place it cancels. With
  // neither an invitation nor a place, the event can no longer be seen.
  await answer(nadia, "gatheringAccessRemoveManuallyInvited", {
    gatheringId,
    userIdsToRemove: [await viewerOf(camille)],
  });
  expect(await see(camille, gatheringId)).toBeNull();
});

test("taking a price out tells how many places go, then takes them", async () => {
  // Two prices, the first of which will be dropped. `take` books at the first, so the two tickets
  // below depend on it.
  const { gatheringId, sessions } = await publish([
    { ...session, prices: [price, { ...price, name: "Other" }] },
  ]);
  await answer(camille, "GatheringCartCta", await take(camille, sessions[0], 2));
  const [, other] = sessions[0].prices;
  // Leaves out the limit for each person, to see whether an update keeps what it does not mention.
  const kept = { name: price.name, targets: price.targets };
  // The update names only the second price by its id. A price whose id is absent is taken out, and
  // its tickets go with it.
  const update = {
    gatheringSessionId: sessions[0].id,
    input: { prices: [{ ...kept, id: other.id }] },
  };
  // The dry run announces two cancelled tickets, and the visitor still has both afterwards.
  const planned = await answer(nadia, "GatheringSessionUpdate", { ...update, dryRun: true });
  expect(planned.cancelledTicketsCount).toBe(2);
  expect((await see(camille, gatheringId)).viewerTicketCount).toBe(2);
  await answer(nadia, "GatheringSessionUpdate", { ...update, dryRun: false });
  const after = await answer(nadia, "GatheringAdminEventUpdateSessionUpdateView", { gatheringId });
  // The remaining price still has its limit of 3, although the update did not send one.
  expect(after.sessions[0]).toMatchObject({
    currentTicketCount: 0,
    prices: [{ id: other.id, userMaxTicketCount: 3 }],
  });
});

// Each row spoils one field of a valid session and expects the error under that field's name. In
// the first, the end on day 5 comes before the start on day 10.
test.each([
  ["that ends before it begins", { sessionEnd: inDays(5) }, { sessionEnd: expect.anything() }],
  ["without a price", { prices: [] }, { prices: expect.anything() }],
  ["with no places", { maxTicketCount: 0 }, { maxTicketCount: expect.anything() }],
])("a session is refused: one %s", async (_what, wrong, fields) => {
  const gatheringId = event("talk");
  // The first session is valid and the second is not. The event still has its single session
  // afterwards, so one wrong input keeps the whole batch from being stored.
  const inputs = [session, { ...session, ...wrong }];
  expect(await refusal(nadia, "GatheringSessionsCreate", { gatheringId, inputs })).toMatchObject({
    fields,
  });
  expect((await see(nadia, gatheringId)).sessions).toHaveLength(1);
});

test("a paid price that was sold may let in more people, not fewer", async () => {
  // The criteria are built from the employee's own contract, so that the employee may buy at this
  // price.
  const { data } = await camille.ask("{ viewer { companyMembership { contract } } }");
  const { contract } = (data as any).viewer.companyMembership;
  const criteria = { contract: [contract], maxSeniorityInMonths: 600 };
  const paid = { ...price, price: 1500, userProperties: criteria };
  const { sessions } = await publish([{ ...session, maxTicketCount: 5, prices: [paid] }]);
  await answer(camille, "GatheringCartCta", await take(camille, sessions[0], 2));
  // Each update is a dry run, so no case changes the price that the next one starts from.
  const update = (changes: object, input = {}) => ({
    gatheringSessionId: sessions[0].id,
    input: { prices: [{ ...paid, id: sessions[0].prices[0].id, ...changes }], ...input },
    dryRun: true,
  });
  const code = async (changes: object, input?: object) =>
    (await refusal(nadia, "GatheringSessionUpdate", update(changes, input)))?.code;
  // Adding a contract or dropping the criteria lets in more people, and both are accepted.
  expect(
    await code({ userProperties: { ...criteria, contract: [contract, "Other"] } }),
  ).toBeUndefined();
  expect(await code({ userProperties: null })).toBeUndefined();
  // A lower amount is refused as well: once tickets are sold, the price stays as it is.
  expect(await code({ price: 1000 })).toMatch("price-change");
  expect(await code({ targets: ["PARTNER"] })).toMatch("cannot-remove-target");
  expect(await code({ userProperties: { contract: ["Other"] } })).toMatch("restrain-contracts");
  // From 3 to 2 tickets for each person.
  expect(await code({ userMaxTicketCount: 2 })).toMatch("cannot-decrease");
  // Two tickets are sold, so the session cannot shrink from 5 places to 1.
  expect(await code({}, { maxTicketCount: 1 })).toBe("gathering-session/invalid-max-ticket-count");
});

test("a cancelled event stays readable for its people, and takes nobody in", async () => {
  const { gatheringId, sessions } = await publish([session]);
  // The same wish is sent before and after the cancellation, so the second answer can only differ
  // because of it.
  const wish = await take(camille, sessions[0]);
  await answer(camille, "GatheringCartCta", wish);
  await answer(nadia, "CancelGathering", { gatheringId });
  expect((await see(camille, gatheringId)).status).toBe("CANCELLED");
  expect(await refusal(camille, "GatheringCartCta", wish)).toMatchObject({
    code: "gathering-session/cannot-register-to-cancelled-event",
  });
  // Even the administrator can add no session to a cancelled event.
  expect(
    await refusal(nadia, "GatheringSessionsCreate", { gatheringId, inputs: [session] }),
  ).toMatchObject({ code: "gathering/forbidden-update" });
  const outbox = await app.request("/dev/outbox?to=employee@demo.example");
  expect(await outbox.text()).toContain("Annulation : Trial");
});

test("whoever was invited hears that an event is cancelled", async () => {
  // Nobody books here. The employee is only invited, through the default access for all.
  const { gatheringId } = await publish([session]);
  await answer(nadia, "CancelGathering", { gatheringId });
  const outbox = await app.request("/dev/outbox?to=employee@demo.example");
  expect(await outbox.text()).toContain("Annulation : Trial");
});

test("a refund is promised, and a payment told of, only for places that were paid", async () => {
  const ticket = { ...session.prices[0], price: 1500 };
  const { gatheringId, sessions } = await publish([{ ...session, prices: [ticket] }]);
  // Read anew at each call, to follow the count from 2 to 1.
  const tickets = async () =>
    (
      await answer(nadia, "GatheringAdminParticipantsTicketsTable", {
        gatheringId,
        skip: 0,
        take: 10,
      })
    ).participantsTickets.edges;
  const wish = await take(camille, sessions[0]);
  const { sessionRegistration } = await answer(camille, "GatheringCartCta", wish);
  // Pays the first booking directly at its route. The second one, made below, stays unpaid, and
  // both count in the table.
  await app.request(`/api/gathering/payment/${sessionRegistration.id}`, {
    method: "POST",
    body: new URLSearchParams({ answer: "pay" }),
  });
  await answer(camille, "GatheringCartCta", wish);
  expect(await tickets()).toMatchObject([{ ticketCount: 2 }]);
  // The one that waits for its payment goes first.
  const registeredUserId = await viewerOf(camille);
  // Takes one of the two places, which leaves the paid one for the cancellation below.
  await answer(nadia, "GatheringUserDeleteTicket", {
    gatheringSessionId: wish.gatheringSessionId,
    input: [{ userId: registeredUserId, priceId: wish.tickets[0]?.priceId, quantity: 1 }],
  });
  expect(await tickets()).toMatchObject([{ ticketCount: 1 }]);
  await answer(nadia, "gatheringRegistrationCancel", { gatheringId, registeredUserId });
  const mails = await (await app.request("/dev/outbox?to=employee@demo.example")).text();
  // The paragraph ends right after this sentence, so the mail about the unpaid place says nothing
  // of a refund. The cancellation of the paid one does.
  expect(mails).toContain("a retiré 1 de vos places pour « Only one ».</p>");
  expect(mails).toContain(
    "votre participation à « Only one » a été annulée. Votre administrateur s’occupe du remboursement",
  );
});

test("only those who run an event change it or read its people", async () => {
  const gatheringId = event("talk");
  const stranger = await visit(app, "other-company");
  expect(await see(stranger, gatheringId)).toBeNull();
  // Being invited gives no right to cancel: the employee is refused just like someone from another
  // company.
  for (const who of [camille, stranger])
    expect(await refusal(who, "CancelGathering", { gatheringId })).toBeDefined();
  const people = { gatheringId, skip: 0, take: 10 };
  expect(await refusal(camille, "GatheringAdminInvitedUsersTable", people)).toBeDefined();
  const path = `/api/gathering/${gatheringId}/export/invited-users`;
  expect((await post(app, path, {}, camille.headers)).status).toBe(403);
  expect((await post(app, path, {}, nadia.headers)).status).toBe(200);
  // The mail may reach the outbox after the request has been answered, so the test asks until it
  // is there.
  await expect
    .poll(async () => (await app.request("/dev/outbox?to=admin@demo.example")).text())
    .toContain("Les invités de");
});

test("the mail that opens registrations leaves on its day, to those invited then", async () => {
  await publish([session], { registrationStartMail: inDays(40) });
  const mails = async () => (await app.request("/dev/outbox?to=employee@demo.example")).text();
  // Checked before the clock moves, which shows that the mail waits for day 40 and is not sent on
  // publishing.
  expect(await mails()).not.toContain("Les inscriptions ouvrent");
  await moveClock(inDays(41));
  expect(await mails()).toContain("Les inscriptions ouvrent : Trial");
});

// Registrations opened on day -1, so an end on day 2 makes three days, and an end on day 1.9 makes
// 2.9. The reminder is set two days before the end, and only the longer period gets one.
test.each([
  ["three days", 2, true],
  ["less", 1.9, false],
])("registrations that last %s: the reminder", async (_length, end, isSent) => {
  const registrationEnd = inDays(end);
  await publish([{ ...session, registrationEnd }], { registrationEndMail: inDays(end - 2) });
  // Day 3 lies after the end in both rows, so a missing mail is not merely one that is still to
  // come.
  await moveClock(inDays(3));
  const mails = await (await app.request("/dev/outbox?to=employee@demo.example")).text();
  expect(mails.includes("Dernières places : Trial")).toBe(isSent);
});

test.each(["00:30", "17:30", "22:30", "23:30"])(
  "a backend that starts at %s has the same events behind it as at any other hour",
  async (time) => {
    // Only `Date` is replaced; real timers keep running, so whatever waits on them still finishes.
    vi.useFakeTimers({ now: new Date(`2027-01-04T${time}:00Z`), toFake: ["Date"] });
    try {
      // The app from `beforeEach` was made under the real clock, so a new one is needed that
      // starts at the chosen hour.
      app = createApp();
      const { gatheringSessionPagination: past } = await answer(
        await visit(app, "employee"),
        "GatheringDashboardViewUserSessions",
        { filter: { statuses: ["COMPLETED"] } },
      );
      expect(past.totalCount).toBe(3);
    } finally {
      // Runs after a failure too; otherwise the tests that follow would stay in 2027.
      vi.useRealTimers();
    }
  },
);

test("the screens' questions are answered", async () => {
  const pages = await answer(camille, "GatheringDashboardView", {
    filter: { statuses: ["UPCOMING", "IN_PROGRESS"], isRegistrationOpened: true },
    skip: 0,
    take: 3,
  });
  // As many as were asked for, so the seed has at least three events that are open for
  // registration.
  expect(pages.gatheringPagination.edges).toHaveLength(3);
  const mine = await answer(camille, "GatheringDashboardViewUserSessions", {
    filter: { statuses: ["COMPLETED"] },
  });
  // The same three as in the test of starting hours, here under the real clock.
  expect(mine.gatheringSessionPagination.totalCount).toBe(3);
  for (const name of ["GatheringAdminCurrentEventsView", "GatheringAdminHistoryEventsView"])
    expect(
      (await answer(nadia, name, {})).company.admin.gatheringPagination.totalCount,
    ).toBeGreaterThan(2);
  const gatheringId = event("family-day");
  for (const name of [
    "AdminDashboardGatheringIdRoute",
    "GatheringAdminEventUpdateInformationsView",
  ])
    expect(await answer(nadia, name, { gatheringId })).toMatchObject({ id: gatheringId });
  const tickets = await answer(nadia, "GatheringAdminParticipantsTicketsTable", {
    gatheringId,
    skip: 0,
    take: 10,
    sorter: [{ field: "updatedAt", direction: "DESC" }],
    filter: { registration: { registrationStatus: "REGISTERED" } },
  });
  // A full page, so at least ten tickets match the filter.
  expect(tickets.participantsTickets.edges).toHaveLength(10);
  const highlightableId = gatheringId;
  await answer(nadia, "UnHighlightGathering", { highlightableId });
  expect((await see(nadia, gatheringId)).isHighlighted).toBe(false);
});
