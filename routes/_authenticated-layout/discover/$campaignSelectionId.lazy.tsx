/*
 * Shows one campaign selection, with a skeleton of the page while the route is pending.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SelectionDetailsPage } from "../../../features/catalog/campaign-selection-page/SelectionDetailsPage";
import { SelectionDetailsPageSkeleton } from "../../../features/catalog/campaign-selection-page/SelectionDetailsPageSkeleton";

/**
 * The key ties the page's state to the selection: going from one id to another mounts a new page
 * instead of updating the old one.
 */
const Screen = () => {
  const { campaignSelectionId } = Route.useParams();
  return (
    <SelectionDetailsPage key={campaignSelectionId} campaignSelectionId={campaignSelectionId} />
  );
};

export const Route = createLazyFileRoute("/_authenticated-layout/discover/$campaignSelectionId")({
  component: Screen,
  pendingComponent: SelectionDetailsPageSkeleton,
});
