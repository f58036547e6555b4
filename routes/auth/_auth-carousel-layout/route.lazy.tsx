/*
 * Frames the sign-in pages with the carousel layout. The layout's own name adds nothing to their
 * addresses.
 */
import { createLazyFileRoute, Outlet } from "@tanstack/react-router";
import { AuthCarouselLayout } from "../../../shell/sign-in/AuthCarouselLayout";

export const Route = createLazyFileRoute("/auth/_auth-carousel-layout")({
  component: () => (
    <AuthCarouselLayout>
      <Outlet />
    </AuthCarouselLayout>
  ),
});
