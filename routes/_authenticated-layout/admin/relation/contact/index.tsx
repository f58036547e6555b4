/*
 * Keeps the relation contact path reachable by rendering a component that leaveTo builds for the
 * company contacts screen.
 */
import { createFileRoute } from "@tanstack/react-router";
import { leaveTo } from "../../../../../shell/not-found/leaveTo";

const AdminRelationContactRedirect = leaveTo("/admin/company/contacts");

export const Route = createFileRoute("/_authenticated-layout/admin/relation/contact/")({
  component: AdminRelationContactRedirect,
});
