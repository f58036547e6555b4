/*
 * Draws the customization tab; the guard tests expect the company page instead when
 * blockUpdateCompany is on.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { CustomizationPage } from "../../../../../admin/company/company-look-customisation/CustomizationPage";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/company/customization")({
  component: CustomizationPage,
});
