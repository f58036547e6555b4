/*
 * Shows the proof files already present on the user in the route context, so the tab starts no
 * request here.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UserProofFilesView } from "../../../../../admin/users/proof-files-review-tab/UserProofFilesView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/$userId/proof-files")({
  component: ProofFilesScreen,
});

function ProofFilesScreen() {
  const { user } = Route.useRouteContext();
  return <UserProofFilesView proofFiles={user.proofFiles} />;
}
