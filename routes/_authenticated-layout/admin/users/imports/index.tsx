/*
 * Guards the imports index and checks its search, where selected is the one key kept. A not-found
 * result is handled by the component leaveTo builds for /admin/users, as on the deactivation page.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { importFunnelGuard } from "../../../../../admin/users/import-funnels/importFunnelGuard";
import { optionalSearchText } from "../../../../../core/links/searchText";
import { leaveTo } from "../../../../../shell/not-found/leaveTo";

export const Route = createFileRoute("/_authenticated-layout/admin/users/imports/")({
  beforeLoad: importFunnelGuard,
  validateSearch: z.object({ selected: optionalSearchText }),
  notFoundComponent: leaveTo("/admin/users"),
});
