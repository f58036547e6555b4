/*
 * Runs the home guard first, then the loader, so a redirect thrown by the guard spares the
 * loading.
 */
import { createFileRoute } from "@tanstack/react-router";
import { homeGuard } from "../../../features/home/home-page/homeGuard";
import { homeLoader } from "../../../features/home/home-page/homeLoader";

export const Route = createFileRoute("/_authenticated-layout/home/")({
  beforeLoad: homeGuard,
  loader: homeLoader,
});
