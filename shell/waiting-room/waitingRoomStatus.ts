/*
 * Sends the device id to the waiting room service and checks the JSON that comes back. The
 * exported type is derived from the schema, so the two can't drift apart.
 */
import * as z from "zod/mini";
import { fetchEarly } from "../../core/early/answers";
import { waitingRoomRequest } from "../../core/early/waitingRoomRequest";
import { getDeviceId } from "../../core/platform/device";
import { env } from "../../core/settings/env";

/**
 * Only status is required. The loose objects let unknown fields through, and nullish takes null as
 * well as a missing field.
 */
const answer = z.looseObject({
  status: z.string(),
  userId: z.nullish(z.string()),
  joinedAt: z.nullish(z.string()),
  lastSeenAt: z.nullish(z.string()),
  metrics: z.nullish(
    z.looseObject({
      position: z.nullish(z.number()),
      waitTime: z.nullish(z.number()),
      refreshIntervalInSeconds: z.nullish(z.number()),
    }),
  ),
});
export type WaitingRoomStatus = z.infer<typeof answer>;

/** Whether this device may come in. Nobody is kept out by a failure: then there is no answer. */
export const askWaitingRoom = async (): Promise<WaitingRoomStatus | undefined> => {
  try {
    // Stands inside the try, so that a failure to get the device id also ends in undefined.
    const request = waitingRoomRequest(await getDeviceId());
    const response = await fetchEarly("waiting room", env.APP_WAITING_ROOM_URL, request);
    // An answer of another shape makes parse throw, and the catch below treats it like a failed
    // request.
    if (response.ok) return answer.parse(await response.json());
    console.error("Failed to refresh waiting room:", response);
  } catch (error) {
    console.error("Failed to refresh waiting room:", error);
  }
  return undefined;
};
