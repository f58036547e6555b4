import { Fragment } from "react";
import { CampaignBrandHeader } from "../../../features/catalog/campaign-page/CampaignBrandHeader";
import { CampaignCoverHeader } from "../../../features/catalog/campaign-page/CampaignCoverHeader";
import CampaignDescriptionSection from "../../../features/catalog/campaign-page/CampaignDescriptionSection";
import { CampaignKeyPointsSection } from "../../../features/catalog/campaign-page/CampaignKeyPointsSection";
import { CampaignOfferItem } from "../../../features/catalog/coupons/CampaignOfferItem";
import { CartConfirmationSlideContext } from "../../../features/catalog/ticket-holders/CartConfirmationSlideContext";
import { Divider } from "../../../ui/controls/Divider";
import { Alert } from "../../../ui/feedback/Alert";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { Text } from "../../../ui/text/Text";
import { hiddenReasons } from "./hiddenReasons";
import { useSuperAdminCampaignPreviewViewQuery } from "./SuperAdminCampaignPreview.generated";
import "../../../features/catalog/campaign-page/campaignDescription.css";

/** Nothing is confirmed here: the staff have no cart. */
const noConfirmation = {
  currentCartConfirmationSlide: undefined,
  setCurrentCartConfirmationSlide: () => {},
};

/** A campaign as employees would see it, before and after its time too. */
export const SuperAdminCampaignPreviewView = ({ campaignId }: { campaignId: string }) => {
  const { data, loading } = useSuperAdminCampaignPreviewViewQuery({ variables: { campaignId } });
  const campaign = data?.campaign;
  if (!campaign) return loading ? <PageLoader /> : <Text className="m-auto p-6">Not found</Text>;
  const reasons = hiddenReasons(campaign);

  return (
    <div className="mx-auto flex w-full max-w-7xl flex-col gap-6 pb-10">
      <title>{`${campaign.name} · Plenvo`}</title>
      {reasons.length > 0 && (
        <Alert color="danger" className="mx-4 mt-6 md:mx-10">
          <strong>Cette campagne n&apos;est pas visible par les utilisateurs</strong>
          <ul className="list-disc pl-5">
            {reasons.map((reason) => (
              <li key={reason}>{reason}</li>
            ))}
          </ul>
        </Alert>
      )}
      <div>
        <CampaignCoverHeader campaign={campaign} loading={loading} />
        <CampaignBrandHeader campaign={campaign} loading={loading} />
      </div>
      <div className="flex flex-col gap-10 px-4 md:px-10 lg:flex-row-reverse">
        <div className="opacity-100 transition-opacity duration-500 lg:w-92 lg:shrink-0 xl:w-108 starting:opacity-0">
          <CartConfirmationSlideContext value={noConfirmation}>
            {campaign.offersPagination.nodes.map((offer, index) => (
              <Fragment key={offer.id}>
                {index > 0 && <Divider top={10} bottom={10} />}
                <CampaignOfferItem item={offer} campaignId={campaign.id} queryID={undefined} />
              </Fragment>
            ))}
          </CartConfirmationSlideContext>
        </div>
        <div className="campaign-description min-w-0 flex-1">
          <CampaignKeyPointsSection campaign={campaign} hasRemainingDiscountSubventions={false} />
          <Divider />
          <CampaignDescriptionSection campaign={campaign} />
        </div>
      </div>
    </div>
  );
};
