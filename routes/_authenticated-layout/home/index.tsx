import { createFileRoute } from "@tanstack/react-router";
import { homeGuard } from "../../../features/communication/home-page/homeGuard";
import { homeLoader } from "../../../features/communication/home-page/homeLoader";

export const Route = createFileRoute("/_authenticated-layout/home/")({
  beforeLoad: homeGuard,
  loader: homeLoader,
});
