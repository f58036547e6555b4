/*
 * Draws the form for a new publication, which takes nothing from the route as props.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { PublicationCreateView } from "../../../../features/communication/publication-form/PublicationCreateView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/feed/create")({
  component: PublicationCreateView,
});
