import type { Domain } from "../domain";
import { exportInvited } from "./exportInvited";
import { eventMutations } from "./mutations";
import { gatheringPayment } from "./payment";
import { eventResolvers } from "./resolvers";
import { seedEvents } from "./seed/seed";

/** Events, their sessions, tickets and registrations. */
export const events: Domain = {
  resolvers: [eventResolvers, eventMutations],
  // People of other companies of the group may be invited, so each resolver looks for itself.
  withoutOwner: ["gatheringId", "gatheringSessionId", "sessionRegistrationId"],
  rules: {
    Gathering: {
      default: "member",
      fields: { access: "admin", invitedUsers: "admin", participantsTickets: "admin" },
    },
  },
  routes: {
    "/gathering": exportInvited,
    "/gathering/payment": gatheringPayment,
  },
  seed: seedEvents,
};
