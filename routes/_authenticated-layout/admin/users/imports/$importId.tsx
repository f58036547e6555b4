/*
 * Runs the import guard before the recap opens and shows a loader while it is pending.
 */
import { createFileRoute } from "@tanstack/react-router";
import { PageLoader } from "../../../../../ui/feedback/PageLoader";

export const Route = createFileRoute("/_authenticated-layout/admin/users/imports/$importId")({
  beforeLoad: async (input) => {
    // Imported on demand, so the guard's code stays out of the route tree's own chunk.
    const { importGuard } = await import("../../../../../admin/users/import-records/importGuard");
    return importGuard(input);
  },
  pendingComponent: PageLoader,
});
