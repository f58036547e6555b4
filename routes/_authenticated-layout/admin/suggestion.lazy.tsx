/*
 * Mounts the suggestion page directly at its admin path, with no props.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminSuggestionPage } from "../../../features/communication/idea-box/AdminSuggestionPage";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/suggestion")({
  component: AdminSuggestionPage,
});
