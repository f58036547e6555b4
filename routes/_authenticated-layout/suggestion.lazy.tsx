/*
 * Puts the suggestion page at its address. The guard sits in the route's other half.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SuggestionPage } from "../../features/communication/idea-box/SuggestionPage";

export const Route = createLazyFileRoute("/_authenticated-layout/suggestion")({
  component: SuggestionPage,
});
