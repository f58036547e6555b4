/*
 * Runs authenticatedLayoutGuard before the nested routes go on, with WindowLoader shown while they
 * wait.
 */
import { createFileRoute, lazyRouteComponent } from "@tanstack/react-router";
import * as z from "zod/mini";
import { authenticatedLayoutGuard } from "../../shell/guards/authenticatedLayoutGuard";
import { WindowLoader } from "../../ui/feedback/WindowLoader";

/**
 * A redirect that is not a string becomes undefined, so a malformed address still opens instead of
 * failing its validation.
 */
export const Route = createFileRoute("/_authenticated-layout")({
  validateSearch: z.object({ redirect: z.catch(z.optional(z.string()), undefined) }),
  beforeLoad: authenticatedLayoutGuard,
  pendingComponent: WindowLoader,
  // Its header and menus are nothing to a visitor who signs in.
  component: lazyRouteComponent(
    () => import("../../shell/layout/AuthenticatedLayout"),
    "AuthenticatedLayout",
  ),
});
