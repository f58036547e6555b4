/*
 * Loads the user guard on demand and runs it before the profile tabs; what it returns joins their
 * route context.
 */
import { createFileRoute } from "@tanstack/react-router";
import { PageLoader } from "../../../../../ui/feedback/PageLoader";

export const Route = createFileRoute("/_authenticated-layout/admin/users/$userId")({
  beforeLoad: async (input) => {
    const { userGuard } = await import("../../../../../admin/users/user-detail-layout/userGuard");
    return userGuard(input);
  },
  pendingComponent: PageLoader,
});
