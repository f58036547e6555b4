import { Skeleton } from "../../../ui/skeletons/Skeleton";

/** Some cards of an order that is on its way. */
export const OrderCardsSkeleton = ({ count }: { count: number }) => (
  <div className="flex flex-col gap-3 pt-3">
    {Array.from({ length: count }, (_, i) => (
      <Skeleton key={i} className="h-38 rounded-xl lg:h-30" />
    ))}
  </div>
);
