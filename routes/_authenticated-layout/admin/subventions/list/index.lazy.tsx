/*
 * Mounts the allowance list as the index tab of the company subventions page.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SubventionsList } from "../../../../../admin/allowances/allowances-list/SubventionsList";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/subventions/list/")({
  component: SubventionsList,
});
