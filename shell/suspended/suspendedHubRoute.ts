import { loadViewer } from "../guards/loadViewer";
import type { RouterContext } from "../start/routerContext";

export const suspendedHubRoute = ({ context }: { context: RouterContext }) =>
  loadViewer(
    context,
    import("../../features/allowances/suspended-account-hub/SuspendedAccountHub.generated").then(
      (documents) => documents.SuspendedHubRouteDocument,
    ),
  );
