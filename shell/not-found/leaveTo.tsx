import { Navigate, type LinkProps } from "@tanstack/react-router";

/** In place of a page that says that nothing is there; Back doesn't return to it. */
export const leaveTo = (to: NonNullable<LinkProps["to"]>) => () => (
  <Navigate to={to} replace ignoreBlocker />
);
