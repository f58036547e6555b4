/*
 * Changes the running backend as one request asks, then answers with the backend's current time. A
 * request may carry several wishes, which are applied in the order of the code; a refusal ends it
 * there, and what was applied before stays. A wish left out changes nothing, while null is a value
 * of its own for the clock, maintenance and the waiting room.
 */
import { Hono } from "hono";
import type { Backend } from "../backend";
import { controlRequest } from "../controls";
import { domains } from "../domains";
import { ApiError } from "../errors";
import { readJson } from "../readJson";
import { cancelOrder } from "../shopping/orders";
import { shopOf } from "../shopping/shop";
import { receiveTransfer } from "../wallet/company/payIns";
import { refuse } from "./errors";

/** Faults, delays and dates on request, for tests and for people trying the application. */
export const control = (backend: Backend) =>
  new Hono().post("/control", async (c) => {
    const input = controlRequest.safeParse(await readJson(c));
    if (!input.success)
      return refuse(
        c,
        400,
        "validation-error",
        input.error.issues.map(({ path }) => path.join(".")).join(", "),
      );

    const { reset, now, cancelOrder: orderId, decide, fail, delay } = input.data;
    const { maintenance, transfer, waitingRoom } = input.data;
    // First of all, and the clock, controls, data and outbox are taken from the backend only
    // afterwards, so the other wishes in the request apply to what the reset left.
    if (reset) backend.reset();
    const { clock, controls } = backend;
    if (now !== undefined) clock.moveTo(now === null ? null : new Date(now));
    if (orderId !== undefined) {
      const order = backend.db.orders.get(orderId);
      if (!order) return refuse(c, 404, "order/not-found");
      cancelOrder(shopOf(backend), order);
    }
    const { db, outbox } = backend;
    const desk = { db, outbox, now: clock.now, later: clock.later };
    if (transfer && !receiveTransfer(desk, transfer))
      return refuse(c, 404, "transfer/not-found", "No company's wallet has this account");
    if (decide) {
      const { id, ...decision } = decide;
      try {
        // Domains are asked in turn until one accepts the id; those without a decide are passed
        // over.
        if (!domains.some((domain) => domain.decide?.(desk, id, decision)))
          return refuse(c, 404, "decision/not-found", `Nothing to decide has the id ${id}`);
      } catch (error) {
        // A decision that a domain refuses becomes a 409 with the domain's own code; any other
        // error goes on up.
        if (!(error instanceof ApiError)) throw error;
        return refuse(c, 409, error.code, error.message);
      }
    }
    if (fail) controls.addFailure(fail);
    if (delay) controls.setDelay(delay.operation, delay.ms);
    // Compared with undefined, since null has to get through to end maintenance.
    if (maintenance !== undefined) controls.maintenance = maintenance;
    if (waitingRoom !== undefined) controls.waitingRoom = waitingRoom;
    return c.json({ now: clock.now().toISOString() });
  });
