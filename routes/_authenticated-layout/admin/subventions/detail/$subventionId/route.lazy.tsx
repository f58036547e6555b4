/*
 * Frames one allowance's detail screens and shows a dedicated screen when the allowance is not
 * found.
 */
import { createLazyFileRoute, Outlet } from "@tanstack/react-router";
import { SubventionDetail } from "../../../../../../admin/allowances/allowance-detail-frame/SubventionDetail";
import { SubventionDetailNotFound } from "../../../../../../admin/allowances/allowance-detail-frame/SubventionDetailNotFound";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/subventions/detail/$subventionId",
)({ component: Allowance, notFoundComponent: SubventionDetailNotFound });

function Allowance() {
  const { subventionId } = Route.useParams();
  return (
    <SubventionDetail key={subventionId} subventionId={subventionId}>
      <Outlet />
    </SubventionDetail>
  );
}
