/*
 * Draws the company's profile at the settings' own address, where the catch-all's redirect also
 * ends.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { ProfileCompanyInfo } from "../../../../admin/company/company-settings-layout/ProfileCompanyInfo";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/company/")({
  component: ProfileCompanyInfo,
});
