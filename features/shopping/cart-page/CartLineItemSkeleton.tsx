/*
 * Holds the place of one cart line while the cart loads, with grey boxes for logo, title and two
 * controls, stacked or in a row depending on the width.
 */
import { Skeleton } from "../../../ui/skeletons/Skeleton";

export const CartLineItemSkeleton = () => (
  <li className="flex flex-col gap-3 border-b border-neutral-lighter py-5 @xl:flex-row @xl:items-center @xl:gap-4">
    <div className="flex flex-1 items-center gap-4">
      <Skeleton className="size-12 rounded-md" />
      <Skeleton className="h-5 w-2/5 rounded-md" />
    </div>
    <div className="flex h-19 items-center justify-between gap-4 @xl:flex-row-reverse">
      <Skeleton className="h-11 w-20 rounded-md" />
      <Skeleton className="h-11 w-24 rounded-md" />
    </div>
  </li>
);
