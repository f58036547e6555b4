import { createLazyFileRoute } from "@tanstack/react-router";
import { SubventionDetailNotFound } from "../../../../../../admin/allowances/allowance-detail-frame/SubventionDetailNotFound";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/subventions/detail/$subventionId",
)({ notFoundComponent: SubventionDetailNotFound });
