/*
 * Loads the viewer for the account's index page, with PageLoader shown during a long wait.
 */
import { createFileRoute } from "@tanstack/react-router";
import { loadViewer } from "../../../shell/guards/loadViewer";
import { PageLoader } from "../../../ui/feedback/PageLoader";

export const Route = createFileRoute("/_authenticated-layout/account/")({
  // The document is passed as a promise, so its code is already being fetched when loadViewer
  // starts.
  loader: ({ context }) =>
    loadViewer(
      context,
      import("../../../features/account/account-layout/AccountLayout.generated").then(
        (documents) => documents.AccountInfoRouteDocument,
      ),
    ),
  pendingComponent: PageLoader,
});
