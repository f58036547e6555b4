/*
 * Tells a client whether it may enter or has to wait, as the controls say at that moment. While
 * the door is closed, each person keeps the time of their first request as the time of joining.
 */
import { Hono } from "hono";
import type { Backend } from "../backend";

const metrics = { position: 42, waitTime: 3, refreshIntervalInSeconds: 10 };

/** Lets everyone through, unless people trying the application have closed the door. */
export const waitingRoom = (backend: Backend) => {
  const joined = new Map<string, string>();
  return new Hono().post("/", async (c) => {
    const body: unknown = await c.req.json().catch(() => null);
    // An unreadable body or a missing id counts as the empty id.
    const userId = typeof body === "object" && body && "userId" in body ? String(body.userId) : "";
    const now = backend.clock.now().toISOString();
    const room = backend.controls.waitingRoom;
    if (!room) {
      joined.delete(userId);
      return c.json({ status: "active", userId, joinedAt: now, lastSeenAt: now, metrics: {} });
    }
    const joinedAt = joined.get(userId) ?? now;
    joined.set(userId, joinedAt);
    // The room's own fields replace those above, and metrics are merged one by one: a room with
    // only position 7 keeps a waitTime of 3.
    return c.json({
      status: "waiting",
      userId,
      joinedAt,
      lastSeenAt: now,
      ...room,
      metrics: { ...metrics, ...room.metrics },
    });
  });
};
