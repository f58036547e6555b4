/*
 * Keeps the company subventions page around its list and reimbursements tabs, which are rendered
 * through the Outlet.
 */
import { createLazyFileRoute, Outlet } from "@tanstack/react-router";
import { CompanySubventionsPage } from "../../../../../admin/allowances/company-allowances-page/CompanySubventionsPage";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/subventions/list")({
  component: () => (
    <CompanySubventionsPage>
      <Outlet />
    </CompanySubventionsPage>
  ),
});
