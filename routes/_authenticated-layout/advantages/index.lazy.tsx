/*
 * Hands the checked search to the advantages page as one prop, so the page needn't know its route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdvantagesPage } from "../../../features/allowances/advantages-page/AdvantagesPage";

export const Route = createLazyFileRoute("/_authenticated-layout/advantages/")({
  component: AdvantagesScreen,
});

function AdvantagesScreen() {
  return <AdvantagesPage search={Route.useSearch()} />;
}
