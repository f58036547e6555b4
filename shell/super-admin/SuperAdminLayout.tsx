/*
 * Puts the super admin's child route into page content at least one viewport high.
 */
import { Outlet } from "@tanstack/react-router";
import { PageContent } from "../layout/PageContent";

export const SuperAdminLayout = () => (
  <PageContent className="min-h-dvh md:min-h-dvh">
    <Outlet />
  </PageContent>
);
