/*
 * Maps the GraphQL mutations about events to the functions that do the work. In the administration
 * group, `hostedEvent` or `hostedSession` finds the target before anything changes; creation has
 * no event yet and takes the company's id instead. The participation group works for the people
 * who come, and looks up sessions with `seenSession` where it needs one. The resolvers themselves
 * mostly unpack arguments and shape the answer, apart from the confirmation mail, the writing of
 * prices and the rule on who may cancel a registration.
 */
import type {
  GatheringAccessCreateInput,
  GatheringAccessUpdateInput,
  GatheringCreateInput,
  GatheringSessionCreateInput,
  GatheringSessionPriceCreateInput,
  GatheringSessionUpdateInput,
  GatheringUpdateInput,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError } from "../errors";
import type { Resolvers } from "../resolvers";
import { createAccess, removeInvited, updateAccess } from "./access";
import {
  cancelEvent,
  createEvent,
  deleteEvent,
  publishEvent,
  softDeleteEvent,
  updateEvent,
} from "./manage";
import { mailConfirmation } from "./mails";
import { checkoutUrl } from "./payment";
import { heldRegistrations, priceOf } from "./places";
import { writePrice } from "./prices";
import { eventOf, hostedEvent, hostedSession, isHost, seenSession, viewerOf } from "./read";
import type { GatheringRecord } from "./records";
import { register, type RegistrationInput } from "./register";
import {
  cancelSession,
  createSessions,
  deleteSession,
  stopRegistrations,
  updateSession,
} from "./sessions";
import { cancelRegistrations, withdraw } from "./withdraw";

interface OfEvent {
  gatheringId: string;
}
interface OfSession {
  gatheringSessionId: string;
}
/**
 * `dryRun` may be absent or null, and the resolvers that use it turn both into false, so a change
 * is real unless the caller asks otherwise.
 */
interface With<Input> {
  input: Input;
  dryRun?: boolean | null;
}

/** An administrator's change of one event, which answers the event. */
const change =
  (run: (context: Context, gathering: GatheringRecord) => GatheringRecord) =>
  (_source: unknown, { gatheringId }: OfEvent, context: Context) => ({
    gathering: run(context, hostedEvent(context, gatheringId)),
  });

/**
 * Works like `change`, but for a session, and it passes on whatever `run` returns without wrapping
 * it. A function given to it must therefore already answer in the shape of its mutation.
 */
const session =
  <Answer>(run: (context: Context, found: ReturnType<typeof hostedSession>) => Answer) =>
  (_source: unknown, { gatheringSessionId }: OfSession, context: Context) =>
    run(context, hostedSession(context, gatheringSessionId));

const administration: Resolvers[string] = {
  gatheringCreate: (
    _source,
    { companyId, input }: With<GatheringCreateInput> & { companyId: string },
    context,
  ) => ({ gathering: createEvent(context, companyId, input) }),
  gatheringUpdate: (
    _source,
    { gatheringId, input }: OfEvent & With<GatheringUpdateInput>,
    context,
  ) => ({ gathering: updateEvent(context, hostedEvent(context, gatheringId), input) }),
  gatheringPublish: change(publishEvent),
  gatheringCancel: change(cancelEvent),
  gatheringDelete: change(deleteEvent),
  gatheringSoftDelete: change(softDeleteEvent),

  gatheringAccessCreate: (
    _source,
    { gatheringId, input }: OfEvent & With<GatheringAccessCreateInput>,
    context,
  ) => createAccess(context, hostedEvent(context, gatheringId), input),
  gatheringAccessUpdate: (
    _source,
    { gatheringId, input, dryRun }: OfEvent & With<GatheringAccessUpdateInput>,
    context,
  ) => updateAccess(context, hostedEvent(context, gatheringId), input, dryRun ?? false),
  gatheringAccessRemoveManuallyInvited: (
    _source,
    { gatheringId, userIdsToRemove }: OfEvent & { userIdsToRemove: string[] },
    context,
  ) => removeInvited(context, hostedEvent(context, gatheringId), userIdsToRemove),
  // No session is named here, so the request covers the event as a whole;
  // `gatheringSessionRegistrationCancel` names one session for the same function.
  gatheringRegistrationCancel: (
    _source,
    { gatheringId, registeredUserId }: OfEvent & { registeredUserId: string },
    context,
  ) => ({
    cancelledRegistrations: cancelRegistrations(context, hostedEvent(context, gatheringId), {
      userIds: [registeredUserId],
    }),
  }),

  gatheringSessionsCreate: (
    _source,
    { gatheringId, inputs }: OfEvent & { inputs: GatheringSessionCreateInput[] },
    context,
  ) => ({
    gatheringSessions: createSessions(context, hostedEvent(context, gatheringId), inputs),
  }),
  gatheringSessionUpdate: (
    _source,
    { gatheringSessionId, input, dryRun }: OfSession & With<GatheringSessionUpdateInput>,
    context,
  ) => updateSession(context, hostedSession(context, gatheringSessionId), input, dryRun ?? false),
  gatheringSessionPricesCreate: (
    _source,
    { gatheringSessionId, inputs }: OfSession & { inputs: GatheringSessionPriceCreateInput[] },
    context,
  ) => {
    const found = hostedSession(context, gatheringSessionId);
    // The `id` sent by the client is dropped, so it doesn't reach `writePrice`. The whole list is
    // written before the first price is added: if the third of three inputs throws, `found.prices`
    // has gained none of them.
    const prices = inputs.map(({ id: _id, ...input }) => writePrice(context, found, input));
    // Adds to the prices the session already has, while the answer holds just the new ones.
    found.prices.push(...prices);
    return { gatheringSessionPrices: prices };
  },
  gatheringSessionCancel: session(cancelSession),
  gatheringSessionDelete: session(deleteSession),
  gatheringSessionRegistrationStop: session(stopRegistrations),
};

const participation: Resolvers[string] = {
  gatheringSessionRegistrationCreate: (
    _source,
    { gatheringSessionId, input }: OfSession & With<RegistrationInput>,
    context,
  ) => {
    // Registering comes first, so a refusal throws before the session is read or a mail is sent.
    const sessionRegistration = register(context, gatheringSessionId, input);
    const found = seenSession(context, gatheringSessionId);
    // A registration with another status, such as one that waits for payment, gets no confirmation
    // from here.
    if (sessionRegistration.status === "ACCEPTED")
      mailConfirmation(context, eventOf(context, found), found, sessionRegistration);
    return { sessionRegistration };
  },
  gatheringSessionRegistrationCheckout: (
    _source,
    { sessionRegistrationId }: { sessionRegistrationId: string },
    context,
  ) => ({ checkoutSessionUrl: checkoutUrl(context, sessionRegistrationId) }),
  // The input's type is taken from the third parameter of `withdraw`, so the two can't drift
  // apart.
  gatheringSessionTicketDelete: (
    _source,
    { gatheringSessionId, input }: OfSession & With<Parameters<typeof withdraw>[2]>,
    context,
  ) => ({ gatheringSession: withdraw(context, gatheringSessionId, input) }),
  gatheringSessionRegistrationCancel: (
    _source,
    { gatheringSessionId, registeredUserId }: OfSession & { registeredUserId: string },
    context,
  ) => {
    // The session is looked up as one the viewer may see, not as one they host, because
    // participants come here too. The check below then tells the two apart.
    const found = seenSession(context, gatheringSessionId);
    const gathering = eventOf(context, found);
    if (!isHost(context, gathering)) {
      // A host skips this block. Anybody else may cancel just their own registration, and just
      // while none of their held tickets in this session has a price. Tickets at 0 and 15 count as
      // paid because of the second; a lone ticket at 0, or one whose price is not found, does not.
      const own = heldRegistrations(found, context.now(), viewerOf(context).id);
      const isPaid = own.some(({ tickets }) =>
        tickets.some(({ priceId }) => priceOf(found, priceId)?.price),
      );
      // Asking for another person's registration is refused even when the viewer holds nothing
      // here, since `isPaid` is then false but the ids differ.
      if (isPaid || registeredUserId !== viewerOf(context).id)
        throw new ApiError("gathering-session/forbidden-update", "For an administrator to do");
    }
    // The session is passed along so that the person's places in the event's other sessions are
    // left alone.
    return {
      cancelledRegistrations: cancelRegistrations(context, gathering, {
        userIds: [registeredUserId],
        sessions: [found],
      }),
    };
  },
};

/**
 * With this spread, a name found in both groups would take its resolver from `participation`.
 */
export const eventMutations: Resolvers = { Mutation: { ...administration, ...participation } };
