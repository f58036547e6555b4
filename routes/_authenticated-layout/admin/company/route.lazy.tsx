/*
 * Frames the company settings and tells the template which optional parts this company has.
 */
import { createLazyFileRoute, Outlet } from "@tanstack/react-router";
import { CompanyTemplate } from "../../../../admin/company/company-settings-layout/CompanyTemplate";

const CompanySettings = () => {
  // Read from the route context, so no query is needed here. blockUpdateCompany is turned round
  // for the template, and a missing userIntegration counts as off.
  const { features, featureConfig } = Route.useRouteContext().company;
  return (
    <CompanyTemplate
      customizationEnabled={!features.blockUpdateCompany}
      userIntegrationEnabled={featureConfig.userIntegration?.isEnabled ?? false}
      subventionsEnabled={features.subventions}
    >
      <Outlet />
    </CompanyTemplate>
  );
};

export const Route = createLazyFileRoute("/_authenticated-layout/admin/company")({
  component: CompanySettings,
});
