/*
 * Resumes the allowance funnel for an existing subventionId, with its position held in the URL.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SubventionFunnelPage } from "../../../../../admin/allowances/funnel-frame/SubventionFunnelPage";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/subventions/funnel/$subventionId",
)({ component: UnfinishedAllowance });

function UnfinishedAllowance() {
  const { subventionId } = Route.useParams();
  const { step, isDrawerOpen } = Route.useSearch();
  // Only a new subventionId remounts the page; a change of step or drawer arrives as a plain prop
  // update and keeps local state.
  return (
    <SubventionFunnelPage
      key={subventionId}
      subventionId={subventionId}
      step={step}
      isDrawerOpen={isDrawerOpen}
    />
  );
}
