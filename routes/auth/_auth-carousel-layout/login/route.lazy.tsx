/*
 * Frames the login pages, so the layout stays while the outlet swaps index and company code.
 */
import { createLazyFileRoute, Outlet } from "@tanstack/react-router";
import { LoginLayout } from "../../../../shell/sign-in/LoginLayout";

export const Route = createLazyFileRoute("/auth/_auth-carousel-layout/login")({
  component: () => (
    <LoginLayout>
      <Outlet />
    </LoginLayout>
  ),
});
