/*
 * Turns an error from the API into a toast with a fitting text. The table pairs each error code
 * with the last part of a translation key, and showSessionError makes one handler per entry for
 * matchApiError to choose from, plus a default one.
 */
import i18next from "i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";

/**
 * A further code needs a line here and a text of that name under the view's errors.
 */
const texts = {
  "gathering-session/forbidden-update": "cancelled",
  "gathering-session/invalid-max-ticket-count": "invalidMaxTicketCount",
  "gathering-session-price/cannot-decrease-user-max-ticket-count":
    "cannotDecreaseUserMaxTicketCount",
  "gathering-session-price/cannot-remove-target": "cannotRemoveTarget",
  "gathering-session-price/cannot-restrain-contracts": "cannotRestrainContracts",
  "gathering-session-price/cannot-restrain-max-seniority": "cannotRestrainMaxSeniority",
  "gathering-session-price/cannot-restrain-min-seniority": "cannotRestrainMinSeniority",
  "gathering-session-price/cannot-restrain-children-max-age": "cannotRestrainChildrenMaxAge",
  "gathering-session-price/cannot-restrain-children-min-age": "cannotRestrainChildrenMinAge",
  "gathering-session-price/price-change": "priceChange",
  willCancelRegistrations: "willCancelRegistrations",
};

/**
 * Returns a function, so building the handlers shows nothing, and the text is looked up only when
 * one of them runs.
 */
const show = (name: string) => () =>
  toast.error(i18next.t(`gathering:views.adminEventUpdateSessionsView.errors.${name}`));

/** Says why a session could not be changed. */
export const showSessionError = (error: unknown) =>
  matchApiError(error, {
    ...Object.fromEntries(Object.entries(texts).map(([code, name]) => [code, show(name)])),
    default: show("default"),
  });
