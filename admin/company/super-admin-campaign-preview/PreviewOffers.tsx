/*
 * Lists a campaign's offers with the regular offer item, divided by lines, for a viewer who cannot
 * buy. The items are wrapped in a confirmation context that holds no slide and whose setter does
 * nothing, so they can use it without any effect here.
 */
import { Fragment } from "react";
import type { OfferItemFragment } from "../../../features/catalog/campaign-page/CampaignPage.generated";
import { CampaignOfferItem } from "../../../features/catalog/coupons/CampaignOfferItem";
import { CartConfirmationSlideContext } from "../../../features/catalog/ticket-holders/CartConfirmationSlideContext";
import { Divider } from "../../../ui/controls/Divider";

/**
 * The offers come ready from the parent's query; nothing is fetched in this component.
 */
interface PreviewOffersProps {
  campaignId: string;
  offers: readonly OfferItemFragment[];
}

/** Nothing is confirmed here: the staff have no cart. */
const noConfirmation = {
  currentCartConfirmationSlide: undefined,
  setCurrentCartConfirmationSlide: () => {},
};

const PreviewOffers = ({ campaignId, offers }: PreviewOffersProps) => (
  <CartConfirmationSlideContext value={noConfirmation}>
    <div className="transition-opacity duration-500 starting:opacity-0">
      {offers.map((offer, index) => (
        <Fragment key={offer.id}>
          {index > 0 && <Divider top={10} bottom={10} />}
          <CampaignOfferItem item={offer} campaignId={campaignId} queryID={undefined} />
        </Fragment>
      ))}
    </div>
  </CartConfirmationSlideContext>
);

/**
 * A default export, because the preview page loads this module through a lazy import.
 */
export default PreviewOffers;
