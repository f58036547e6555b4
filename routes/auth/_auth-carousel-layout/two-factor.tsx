/*
 * Lets only a navigation that carries an e-mail address in its state reach the two-factor screen.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";

export const Route = createFileRoute("/auth/_auth-carousel-layout/two-factor")({
  loader: ({ location }) => {
    const { email } = location.state;
    if (!email) throw redirect({ to: "/auth/login", replace: true });
    return { email };
  },
});
