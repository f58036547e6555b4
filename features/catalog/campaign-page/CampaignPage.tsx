import { useEffect } from "react";
import { useTracking } from "../../../core/analytics/useTracking";
import { NotFoundState } from "../../../shell/not-found/NotFoundState";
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
  const { id, name, brand } = campaign ?? {};

  useEffect(() => {
    if (id)
      track("u_catalog_campaign-page_visit", {
        campaign_id: id,
        campaign_name: name,
        brand_id: brand?.id,
        brand_name: brand?.name,
      });
    // oxlint-disable-next-line react/exhaustive-deps -- one visit, however often its data change
  }, [id]);

  if (!campaign && !loading)
    return (
      <div className="m-auto flex justify-center p-6">
        {error ? <QueryError onRetry={() => refetch()} /> : <NotFoundState />}
      </div>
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
