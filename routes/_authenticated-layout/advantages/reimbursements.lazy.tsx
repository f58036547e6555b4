/*
 * Joins the two inputs of the reimbursements page: the checked search from the address and the
 * viewer that the loader fetched before the first render.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { ReimbursementsPage } from "../../../features/allowances/reimbursements-page/ReimbursementsPage";

export const Route = createLazyFileRoute("/_authenticated-layout/advantages/reimbursements")({
  component: ReimbursementsScreen,
});

function ReimbursementsScreen() {
  return <ReimbursementsPage search={Route.useSearch()} viewer={Route.useLoaderData().viewer} />;
}
