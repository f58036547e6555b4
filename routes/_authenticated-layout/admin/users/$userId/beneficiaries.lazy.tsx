/*
 * Shows a user's beneficiaries from the route context, without a loader of its own.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UserBeneficiariesView } from "../../../../../admin/users/beneficiaries-review-tab/UserBeneficiariesView";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/users/$userId/beneficiaries",
)({
  component: BeneficiariesScreen,
});

function BeneficiariesScreen() {
  const { user } = Route.useRouteContext();
  // The view gets the plain list of nodes, not the pagination object around it.
  return <UserBeneficiariesView beneficiaries={user.beneficiariesPagination.nodes} />;
}
