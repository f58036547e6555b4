import { Skeleton } from "../../../ui/skeletons/Skeleton";

export const CampaignOffersSkeleton = () => (
  <div className="flex flex-col gap-5">
    <Skeleton className="h-6 w-3/4" />
    <div className="flex items-end justify-between">
      <Skeleton className="h-6 w-24 rounded-full" />
      <Skeleton className="h-8 w-20" />
    </div>
    <Skeleton className="h-24 w-full" />
    <div className="flex gap-3">
      <Skeleton className="size-10 rounded-full" />
      <Skeleton className="size-10 rounded-full" />
    </div>
    <Skeleton className="h-12 w-full rounded-full" />
  </div>
);
