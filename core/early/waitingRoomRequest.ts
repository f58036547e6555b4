import { holdsSecret, withoutSecrets } from "../links/secrets";

/** The first value of each name in the page's address; tokens and codes are nobody else's. */
const queryParameters = () =>
  Object.fromEntries(
    [...new URLSearchParams(window.location.search)]
      .filter((parameter) => !holdsSecret(parameter.join("=")))
      .toReversed(),
  );

/** Asks whether this device may come in. */
export const waitingRoomRequest = (userId: string): RequestInit => ({
  method: "POST",
  headers: { Accept: "application/json" },
  body: JSON.stringify({
    userId,
    http: { queryParameters: queryParameters(), referrer: withoutSecrets(document.referrer) },
  }),
});
