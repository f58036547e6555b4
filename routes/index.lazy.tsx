/*
 * Sends the root path to the home page, replacing the history entry.
 */
import { createLazyFileRoute, Navigate } from "@tanstack/react-router";

export const Route = createLazyFileRoute("/")({
  component: () => <Navigate to="/home" replace ignoreBlocker />,
});
