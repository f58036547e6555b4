/*
 * Puts the update view at imports/update. The view gets no props from the route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UpdateView } from "../../../../../admin/users/import-choice/UpdateView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/imports/update")({
  component: UpdateView,
});
