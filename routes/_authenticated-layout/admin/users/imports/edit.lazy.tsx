/*
 * Puts the edit view at imports/edit. The view gets no props from the route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { EditView } from "../../../../../admin/users/import-choice/EditView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/imports/edit")({
  component: EditView,
});
