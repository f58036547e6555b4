/*
 * Mounts a redirecting component at the bare subventions path, so the choice is made at render
 * time.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminSubventionsRedirect } from "../../../../admin/allowances/allowances-list/AdminSubventionsRedirect";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/subventions/")({
  component: AdminSubventionsRedirect,
});
