/*
 * Turns the error codes of a refused registration into text keys and hands them to tell, which
 * decides how to show them. The table given to matchApiError has one handler for each known code
 * and a default for the rest.
 */
import { matchApiError } from "../../../core/errors/matchApiError";

interface Refusal {
  /** The text that tells it. */
  key: string;
  /** How many places could still be taken. */
  count?: number;
}

/**
 * Codes whose error may carry the number of places left. Each text key also needs a twin ending in
 * NoTicketLeft.
 */
const limits = {
  "gathering/not-enough-ticket": "notEnoughGatheringTicket",
  "gathering-session/not-enough-ticket": "notEnoughSessionTicket",
  "gathering-session-price/not-enough-ticket": "notEnoughSessionPriceTicket",
};

/** Tells why a registration was refused, once for each error of the answer. */
export const matchRegistrationError = (error: unknown, tell: (refusal: Refusal) => void) => {
  // Makes a handler for a code whose text needs no number.
  const as = (key: string) => () => tell({ key });
  matchApiError(error, {
    "gathering-session/cannot-register-to-cancelled-event": as("cannotRegisterToCancelledEvent"),
    "gathering-session/cannot-register-to-cancelled-session": as(
      "cannotRegisterToCancelledSession",
    ),
    "gathering-session/cannot-register-outside-period": as("cannotRegisterOutsidePeriod"),
    "gathering/quota-exceedance": as("notEnoughGatheringTicketNoTicketLeft"),
    ...Object.fromEntries(
      Object.entries(limits).map(([code, key]) => [
        code,
        (details: { nbTicketLeft?: unknown } = {}) => {
          // A missing number becomes 0 and an unreadable one NaN. Neither is above 0, so both take
          // the NoTicketLeft text: 3 gives the key with count 3, 0 gives the twin without a count.
          const count = Number(details.nbTicketLeft ?? 0);
          tell(count > 0 ? { key, count } : { key: `${key}NoTicketLeft` });
        },
      ]),
    ),
    default: as("default"),
  });
};
