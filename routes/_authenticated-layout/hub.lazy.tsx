/*
 * Puts the phone hub at its address, with no props from the route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { MobileHubPage } from "../../shell/phone/MobileHubPage";

export const Route = createLazyFileRoute("/_authenticated-layout/hub")({
  component: MobileHubPage,
});
