/*
 * Mounts the relation hub at the index of the admin relation path.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { RelationHubPage } from "../../../../features/communication/relation-hub/RelationHubPage";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/relation/")({
  component: RelationHubPage,
});
