/*
 * Starts the allowance funnel without a subventionId; step comes from the search validated by the
 * parent funnel route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SubventionFunnelPage } from "../../../../../admin/allowances/funnel-frame/SubventionFunnelPage";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/subventions/funnel/")({
  component: NewAllowance,
});

function NewAllowance() {
  const { step } = Route.useSearch();
  return <SubventionFunnelPage step={step} />;
}
