/*
 * Shows the grantees as the index tab of an allowance, inside the frame that the parent route
 * renders.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SubventionDetailGrantees } from "../../../../../../admin/allowances/allowance-grantees-tab/SubventionDetailGrantees";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/subventions/detail/$subventionId/",
)({ component: SubventionDetailGrantees });
