import type { CampaignWithCardInformationFragment } from "../campaign-cards/CampaignCards.generated";
import { LoadedCampaignCard } from "../campaign-cards/LoadedCampaignCard";
import { FavoriteOrigin } from "../favourites/favouriteOrigins";

interface SelectionCampaignCardProps {
  campaign: CampaignWithCardInformationFragment;
  selection: { id: string; name: string };
}

export const SelectionCampaignCard = (props: SelectionCampaignCardProps) => (
  <LoadedCampaignCard
    {...props}
    pageTrackingValue={FavoriteOrigin.selectionDiscoverPage}
    // Its columns are wide: names keep to one line, and Back finds its place by this height.
    className="[contain-intrinsic-size:auto_265px]"
  />
);
