/*
 * Shows the company data form for the user held in the route context.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UserProfileCompanyForm } from "../../../../../admin/users/company-data-tab/UserProfileCompanyForm";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/$userId/company-data")(
  {
    component: CompanyDataScreen,
  },
);

function CompanyDataScreen() {
  const { user, company } = Route.useRouteContext();
  // The key is the user's id, so moving to another user rebuilds the form instead of keeping the
  // earlier field values.
  return (
    <UserProfileCompanyForm
      key={user.id}
      companyId={company.id}
      membership={user.companyMembership}
    />
  );
}
