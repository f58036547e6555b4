import { Divider } from "../../../ui/controls/Divider";
import { Skeleton } from "../../../ui/skeletons/Skeleton";

/** Three rows that are still loading. */
export const UserSubventionRowSkeleton = () =>
  [1, 2, 3].map((row) => (
    <div key={row}>
      <div className="flex items-center gap-4">
        <Skeleton.Avatar />
        <div className="min-w-0 flex-1">
          <Skeleton.Typography type="subtitle" rows={[40]} />
          <Skeleton.Typography rows={[55]} />
        </div>
        <Skeleton className="h-14 w-56 max-sm:hidden" />
      </div>
      <Divider top={5} bottom={5} />
    </div>
  ));
