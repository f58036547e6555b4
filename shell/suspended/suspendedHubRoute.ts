/*
 * Loads the hub's viewer data by handing loadViewer the context and a promise of the query
 * document, imported only when this runs.
 */
import { loadViewer } from "../guards/loadViewer";
import type { RouterContext } from "../../frame/session/routerContext";

export const suspendedHubRoute = ({ context }: { context: RouterContext }) =>
  loadViewer(
    context,
    import("../../features/account/suspended-account-hub/SuspendedAccountHub.generated").then(
      (documents) => documents.SuspendedHubRouteDocument,
    ),
  );
