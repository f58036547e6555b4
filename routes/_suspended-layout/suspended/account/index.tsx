/*
 * Loads the viewer for the account page of a suspended user, with a loader while pending.
 */
import { createFileRoute } from "@tanstack/react-router";
import { loadViewer } from "../../../../shell/guards/loadViewer";
import { PageLoader } from "../../../../ui/feedback/PageLoader";

export const Route = createFileRoute("/_suspended-layout/suspended/account/")({
  // The document goes in as a promise, so loadViewer is called at once and must await it itself.
  loader: ({ context }) =>
    loadViewer(
      context,
      import("../../../../features/account/suspended-account-hub/SuspendedAccountHub.generated").then(
        (documents) => documents.SuspendedAccountInfoRouteDocument,
      ),
    ),
  pendingComponent: PageLoader,
});
