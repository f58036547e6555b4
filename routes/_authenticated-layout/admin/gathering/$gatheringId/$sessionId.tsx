/*
 * Validates the session screen's search: tab may be absent, "overview" or "participants", and any
 * other value fails validation.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { PageLoader } from "../../../../../ui/feedback/PageLoader";

export const Route = createFileRoute(
  "/_authenticated-layout/admin/gathering/$gatheringId/$sessionId",
)({
  validateSearch: z.object({ tab: z.optional(z.enum(["overview", "participants"])) }),
  pendingComponent: PageLoader,
});
