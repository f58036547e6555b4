/*
 * Holds the place of the summary card with grey bars: a title, three label and amount rows, and
 * two full-width blocks, in the same card and spacing.
 */
import { Card } from "../../../ui/controls/Card";
import { Skeleton } from "../../../ui/skeletons/Skeleton";

export const CartSummarySkeleton = () => (
  <Card className="flex flex-col gap-5">
    <Skeleton className="h-6 w-2/5 rounded-md" />
    {[0, 1, 2].map((row) => (
      <div key={row} className="flex justify-between">
        <Skeleton className="h-5 w-1/2 rounded-md" />
        <Skeleton className="h-5 w-16 rounded-md" />
      </div>
    ))}
    <Skeleton className="h-8 w-full rounded-md" />
    <Skeleton className="h-11 w-full rounded-md" />
  </Card>
);
