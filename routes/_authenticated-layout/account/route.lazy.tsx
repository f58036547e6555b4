/*
 * Puts AccountTemplate around the nested account pages.
 */
import { createLazyFileRoute, Outlet } from "@tanstack/react-router";
import { AccountTemplate } from "../../../features/account/account-layout/AccountTemplate";

export const Route = createLazyFileRoute("/_authenticated-layout/account")({
  // The Outlet is where the matched child appears; without it the template would stand empty.
  component: () => (
    <AccountTemplate>
      <Outlet />
    </AccountTemplate>
  ),
});
