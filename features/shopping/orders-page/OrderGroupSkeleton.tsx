/*
 * Draws a placeholder for a group's header row: the date, the line, the invoice number and its
 * menu.
 */
import { Skeleton } from "../../../ui/skeletons/Skeleton";

export const OrderGroupSkeleton = () => (
  <div className="flex h-11 items-center gap-3">
    <Skeleton className="h-4 w-28" />
    <span className="h-px flex-1 bg-neutral-lighter" />
    <Skeleton className="h-4 w-20" />
    <span className="text-neutral-light"> - </span>
    <Skeleton className="h-4 w-14" />
  </div>
);
