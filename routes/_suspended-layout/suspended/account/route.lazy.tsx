/*
 * Frames the suspended account pages: the template stays while the outlet shows the matched child,
 * such as the account index.
 */
import { createLazyFileRoute, Outlet } from "@tanstack/react-router";
import { SuspendedAccountTemplate } from "../../../../features/account/suspended-account-hub/SuspendedAccountTemplate";

export const Route = createLazyFileRoute("/_suspended-layout/suspended/account")({
  component: () => (
    <SuspendedAccountTemplate>
      <Outlet />
    </SuspendedAccountTemplate>
  ),
});
