/*
 * Fills the login form from two places: the redirect target from the search, and the email from
 * the history state.
 */
import { createLazyFileRoute, useLocation } from "@tanstack/react-router";
import { LoginForm } from "../../../../shell/sign-in/LoginForm";

const LoginIndex = () => {
  const { redirect } = Route.useSearch();
  // Undefined unless the page before passed an email along.
  const email = useLocation({ select: ({ state }) => state.email });
  return <LoginForm email={email} redirect={redirect} />;
};

export const Route = createLazyFileRoute("/auth/_auth-carousel-layout/login/")({
  component: LoginIndex,
});
