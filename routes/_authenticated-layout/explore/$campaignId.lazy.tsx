import { createLazyFileRoute } from "@tanstack/react-router";
import { CampaignPage } from "../../../features/catalog/campaign-page/CampaignPage";

export const Route = createLazyFileRoute("/_authenticated-layout/explore/$campaignId")({
  component: CampaignScreen,
});

function CampaignScreen() {
  const { campaignId } = Route.useParams();
  const { queryID, city } = Route.useSearch();
  // Another campaign starts afresh: its allowances and choices are its own.
  return <CampaignPage key={campaignId} campaignId={campaignId} queryID={queryID} city={city} />;
}
