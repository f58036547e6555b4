import { redirect, type LinkProps } from "@tanstack/react-router";

/**
 * For a screen with none below it, whose longer addresses lead elsewhere. The router draws the screen
 * itself there, and asks this guard only if the route has a `notFoundComponent` too.
 */
export const leaveBelow =
  (screen: string, to: NonNullable<LinkProps["to"]>) =>
  ({ location }: { location: { pathname: string } }) => {
    if (location.pathname.replace(/\/$/, "") !== screen) throw redirect({ to, replace: true });
  };
