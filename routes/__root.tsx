/*
 * Heads the route tree, with RootLayout around the screens and AppError for a failure at this
 * level.
 */
import { createRootRouteWithContext } from "@tanstack/react-router";
import { AppError } from "../shell/errors/AppError";
import { RootLayout } from "../shell/start/RootLayout";
import type { RouterContext } from "../frame/session/routerContext";

/**
 * The first, empty call fixes the context's type; the second takes the options.
 */
export const Route = createRootRouteWithContext<RouterContext>()({
  component: RootLayout,
  errorComponent: AppError,
});
