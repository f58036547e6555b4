import { Skeleton } from "../../../ui/skeletons/Skeleton";

export const CartLineItemSkeleton = () => (
  <li className="flex items-center gap-4 border-b border-neutral-lighter py-5">
    <Skeleton className="size-12 rounded-md" />
    <div className="flex-1">
      <Skeleton.Typography rows={[60, 35]} />
    </div>
    <Skeleton className="h-11 w-28 rounded-md" />
  </li>
);
