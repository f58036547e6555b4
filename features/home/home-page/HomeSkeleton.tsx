import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { highlightCardSize } from "../spotlight/HighlightCard";
import { homeColumnClass } from "./homeColumnClass";
import { Repeat } from "./Repeat";

/** The greeting and the first row, until it is known what the company shows. */
export const HomeSkeleton = () => (
  <div className={homeColumnClass} aria-busy>
    <div className="max-w-md">
      <Skeleton.Typography type="heading-1" rows={[55, 85]} />
    </div>
    <div className="flex gap-4 overflow-hidden">
      <Repeat count={5}>
        <Skeleton className={`shrink-0 ${highlightCardSize}`} />
      </Repeat>
    </div>
  </div>
);
