/*
 * Lets the page open only when both the email in the history state and the pending credentials are
 * there.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";
import { pendingCredentials } from "../../../shell/sign-in/signInState";

export const Route = createFileRoute("/auth/_auth-carousel-layout/ip-validation")({
  beforeLoad: ({ location }) => {
    // Either one missing sends the visit to login.
    if (!location.state.email || !pendingCredentials.read())
      throw redirect({ to: "/auth/login", replace: true });
  },
  onLeave: pendingCredentials.forget,
});
