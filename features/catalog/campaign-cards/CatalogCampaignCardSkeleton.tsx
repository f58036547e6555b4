import { Skeleton } from "../../../ui/skeletons/Skeleton";
import "./campaignCard.css";

/** As high as a card whose name takes one line. */
export const CatalogCampaignCardSkeleton = () => (
  <div className="campaign-card">
    <div className="campaign-card__picture">
      <Skeleton className="absolute inset-0 size-full rounded-none" />
    </div>
    <div className="flex flex-col gap-0.5 px-1 pt-3 pb-1">
      <div className="flex h-6 items-center">
        <Skeleton className="h-3 w-1/3" />
      </div>
      <Skeleton.Typography type="heading-4" rows={[75]} />
    </div>
  </div>
);
