import { PageColumn } from "../../../frame/layout/PageColumn";
import { Skeleton } from "../../../ui/skeletons/Skeleton";

/** Stands for an article with a cover: on wide screens its lower part, as the header hides the rest. */
export const ArticleDetailsSkeleton = () => (
  <div aria-busy>
    <Skeleton className="h-60 w-full rounded-none md:h-74" />
    <PageColumn width="text" className="md:gap-5">
      <Skeleton.Typography type="heading-1" rows={[70]} />
      <Skeleton.Typography rows={[45]} />
      <div className="mt-2">
        <Skeleton.Typography type="large" rows={16} />
      </div>
    </PageColumn>
  </div>
);
