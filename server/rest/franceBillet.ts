/*
 * Gives the address of the ticket shop to a signed-in person who is not suspended and whose
 * company has the feature enabled.
 */
import { Hono } from "hono";
import type { Backend } from "../backend";
import { contextOf } from "../request";
import { refuse } from "./errors";

/** Where a person enters the ticketing partner's shop. */
export const franceBillet = (backend: Backend) =>
  new Hono().get("/redirect", (c) => {
    const { viewer, isSuspended, company, origin } = contextOf(backend, c);
    if (!viewer || isSuspended) return refuse(c, 401, "unauthenticated");
    // Having no company ends here too, as a missing one counts as not enabled.
    if (!company?.featureConfig.franceBillet.isEnabled) return refuse(c, 403, "unauthorized");
    return c.text(`${origin}/dev/outside/show-tickets`);
  });
