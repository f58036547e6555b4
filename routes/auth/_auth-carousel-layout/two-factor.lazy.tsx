/*
 * Asks a person for their second factor during sign-in, passing the form the e-mail address that
 * the route's loader took from the navigation.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { TwoFactorPageForm } from "../../../shell/sign-in/TwoFactorPageForm";

const TwoFactor = () => {
  const { email } = Route.useLoaderData();
  return <TwoFactorPageForm email={email} />;
};

export const Route = createLazyFileRoute("/auth/_auth-carousel-layout/two-factor")({
  component: TwoFactor,
});
