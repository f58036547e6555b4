import { useEffect, useEffectEvent } from "react";
import { useTracking } from "../../../core/analytics/useTracking";
import { NotFoundPage } from "../../../frame/not-found/NotFoundPage";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useCampaignDetailsQuery } from "./CampaignPage.generated";
import { CampaignPageLayout } from "./CampaignPageLayout";

interface CampaignPageProps {
  campaignId: string;
  queryID: string | undefined;
  city: string | undefined;
}

/** One campaign of the catalogue, where its offers are bought or taken. */
export const CampaignPage = ({ campaignId, queryID, city }: CampaignPageProps) => {
  const { track } = useTracking();
  const { data, loading, error, refetch } = useCampaignDetailsQuery({
    variables: { campaignId },
    // What the cart holds of an allowance changes the prices here.
    fetchPolicy: "cache-and-network",
    nextFetchPolicy: "cache-first",
  });
  const campaign = data?.catalog?.campaign ?? undefined;

  const trackVisit = useEffectEvent(() => {
    if (campaign)
      track("u_catalog_campaign-page_visit", {
        campaign_id: campaign.id,
        campaign_name: campaign.name,
        brand_id: campaign.brand?.id,
        brand_name: campaign.brand?.name,
      });
  });
  // One visit, however often its data change.
  useEffect(() => trackVisit(), [campaign?.id]);

  if (!campaign && !loading)
    return error ? (
      <QueryError as="h1" className="m-auto" onRetry={() => refetch()} />
    ) : (
      <NotFoundPage />
    );
  return (
    <>
      {campaign && <title>{`${campaign.name} · Plenvo`}</title>}
      <CampaignPageLayout
        campaignId={campaignId}
        campaign={campaign}
        loading={!campaign}
        queryID={queryID}
        selectedCity={city}
      />
    </>
  );
};
