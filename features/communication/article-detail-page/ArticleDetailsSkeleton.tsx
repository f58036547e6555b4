/*
 * Draws the placeholder of the article page, with a cover block, title, publication line and text
 * in the same text-width column as the real article.
 */
import { PageColumn } from "../../../frame/layout/PageColumn";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { useCoverOfLayout } from "./useCoverOfLayout";

/** Stands for an article with a cover, which lies under the header. */
export const ArticleDetailsSkeleton = () => {
  // Goes to the cover block as its ref, so the hook works on the element that stands in for the
  // cover.
  const setCover = useCoverOfLayout();
  return (
    <div aria-busy>
      <div ref={setCover} className="h-60 md:h-90">
        <Skeleton className="size-full rounded-none" />
      </div>
      <PageColumn width="text" className="md:gap-5">
        <Skeleton.Typography type="heading-1" rows={[70]} />
        <Skeleton.Typography rows={[45]} />
        <div className="mt-2">
          <Skeleton.Typography type="large" rows={30} />
        </div>
      </PageColumn>
    </div>
  );
};
