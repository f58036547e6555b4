/*
 * Opens the forgotten password page with the email carried over from the page before.
 */
import { createLazyFileRoute, useLocation } from "@tanstack/react-router";
import { ForgottenPasswordPage } from "../../../shell/sign-in/ForgottenPasswordPage";

const ForgottenPassword = () => {
  // The email travels in the history state, so it doesn't show in the address. It is undefined on
  // a direct visit.
  const email = useLocation({ select: ({ state }) => state.email });
  return <ForgottenPasswordPage email={email} />;
};

export const Route = createLazyFileRoute("/auth/_auth-carousel-layout/forgotten-password")({
  component: ForgottenPassword,
});
