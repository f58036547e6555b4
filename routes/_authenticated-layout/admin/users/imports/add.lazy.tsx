/*
 * Puts the view for adding users at imports/add, with no props or search handed on.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AddView } from "../../../../../admin/users/import-choice/AddView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/imports/add")({
  component: AddView,
});
