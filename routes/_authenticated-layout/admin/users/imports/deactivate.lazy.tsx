/*
 * Puts the deactivation view at imports/deactivate. Its guard sits in the route's other half, not
 * here.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { DeactivateView } from "../../../../../admin/users/import-choice/DeactivateView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/imports/deactivate")({
  component: DeactivateView,
});
