import * as z from "zod/mini";
import { holdsSecret, withoutSecrets } from "../../core/links/secrets";
import { getDeviceId } from "../../core/platform/device";
import { env } from "../../core/settings/env";

const answer = z.looseObject({
  status: z.string(),
  userId: z.optional(z.string()),
  joinedAt: z.optional(z.string()),
  lastSeenAt: z.optional(z.string()),
  metrics: z.optional(
    z.looseObject({
      position: z.optional(z.number()),
      waitTime: z.optional(z.number()),
      refreshIntervalInSeconds: z.optional(z.number()),
    }),
  ),
});
export type WaitingRoomStatus = z.infer<typeof answer>;

/** The first value of each name in the page's address; tokens and codes are nobody else's. */
const queryParameters = () =>
  Object.fromEntries(
    [...new URLSearchParams(window.location.search)]
      .filter((parameter) => !holdsSecret(parameter.join("=")))
      .toReversed(),
  );

/** Whether this device may come in. Nobody is kept out by a failure: then there is no answer. */
export const askWaitingRoom = async (): Promise<WaitingRoomStatus | undefined> => {
  try {
    const userId = await getDeviceId();
    const http = {
      queryParameters: queryParameters(),
      referrer: withoutSecrets(document.referrer),
    };
    const response = await fetch(env.APP_WAITING_ROOM_URL, {
      method: "POST",
      headers: { Accept: "application/json" },
      body: JSON.stringify({ userId, http }),
    });
    if (response.ok) return answer.parse(await response.json());
    console.error("Failed to refresh waiting room:", response);
  } catch (error) {
    console.error("Failed to refresh waiting room:", error);
  }
  return undefined;
};
