import { Skeleton } from "../../../ui/skeletons/Skeleton";

/** The place of a card that is still to come. */
export const UserSubventionCardSkeleton = () => (
  <>
    <div className="flex h-38.5 w-60 flex-col justify-between rounded-xl bg-neutral-lightest p-3.5 lg:hidden">
      <div className="flex items-center gap-3">
        <Skeleton className="size-14" />
        <Skeleton className="h-5 w-24" />
      </div>
      <Skeleton className="h-1.5 w-full" />
      <Skeleton className="h-8 w-40" />
    </div>
    <div className="flex h-97.5 w-114 flex-col overflow-hidden rounded-xl border border-neutral-lighter max-lg:hidden">
      <div className="flex h-40 items-center gap-5 bg-neutral-lightest px-6">
        <Skeleton className="size-24" />
        <div className="flex flex-1 flex-col gap-3">
          <Skeleton className="h-7 w-40" />
          <Skeleton className="h-1.5 w-full" />
        </div>
      </div>
      <div className="flex flex-1 flex-col gap-2 px-6 pt-4 pb-6">
        <Skeleton className="h-6 w-28 rounded-full" />
        <Skeleton className="h-6 w-56" />
        <Skeleton className="h-4 w-48" />
        <Skeleton className="mt-auto h-11 w-full rounded-full" />
      </div>
    </div>
  </>
);
