import { Skeleton } from "../../../ui/skeletons/Skeleton";

export const CampaignDescriptionSkeleton = () => (
  <div className="flex h-96 flex-col gap-4">
    <Skeleton className="h-6 w-40" />
    <Skeleton className="h-70 w-full" />
  </div>
);
