/*
 * Opens the reset page with the token from its link.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { ResetPasswordPage } from "../../../shell/sign-in/ResetPasswordPage";

const ResetPassword = () => {
  // Present whenever this renders, since the search check refuses an address without it.
  const { token } = Route.useSearch();
  return <ResetPasswordPage token={token} />;
};

export const Route = createLazyFileRoute("/auth/_auth-carousel-layout/reset-password")({
  component: ResetPassword,
});
