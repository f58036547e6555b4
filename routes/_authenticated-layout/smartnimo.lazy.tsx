/*
 * Puts the SmartNimo page at its address, with no props from the route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SmartNimoPage } from "../../shell/phone/SmartNimoPage";

export const Route = createLazyFileRoute("/_authenticated-layout/smartnimo")({
  component: SmartNimoPage,
});
