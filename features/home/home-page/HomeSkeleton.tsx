import { PageColumn } from "../../../frame/layout/PageColumn";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { highlightCardSize } from "../spotlight/HighlightCard";
import { homeGaps } from "./homeGaps";
import { Repeat } from "./Repeat";

/** The greeting and the first row, until it is known what the company shows. */
export const HomeSkeleton = () => (
  <PageColumn className={homeGaps} aria-busy>
    <div className="max-w-md">
      <Skeleton.Typography type="heading-1" rows={[55, 85]} />
    </div>
    <div className="flex gap-4 overflow-hidden">
      <Repeat count={5}>
        <Skeleton className={`shrink-0 ${highlightCardSize}`} />
      </Repeat>
    </div>
  </PageColumn>
);
