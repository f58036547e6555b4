/*
 * Keeps signed-out visitors from the suspended routes and loads the viewer whom their layout
 * shows.
 */
import { redirect } from "@tanstack/react-router";
import { requireAnswer } from "../../frame/errors/ConnectionError";
import { inOwnLanguage } from "../session/inOwnLanguage";
import type { RouterContext } from "../../frame/session/routerContext";

interface GuardInput {
  context: RouterContext;
}

/** Anyone signed in may open these screens: they show only what is the person's own. */
export const suspendedLayoutGuard = ({ context }: GuardInput) => {
  // Comes before the viewer check: a context built without an answer has no viewer either, and
  // would otherwise lead to the login.
  requireAnswer(context);
  if (!context.viewer) throw redirect({ to: "/auth/login" });
  return inOwnLanguage(context.viewer, {});
};

export const suspendedLayoutLoader = async ({ context }: GuardInput) => {
  const { SuspendedRouteDocument } = await import("./SuspendedRoute.generated");
  const { data } = await context.graphqlClient.query({ query: SuspendedRouteDocument });
  // The session may have ended since the guard ran, so the query's own viewer decides here.
  if (!data?.viewer) throw redirect({ to: "/auth/login" });
  return { viewer: data.viewer };
};
