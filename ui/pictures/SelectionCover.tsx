/*
 * Draws a banner of set height: a skeleton while loading, nothing when there is no cover,
 * otherwise the picture, with a back button below the md width if a previous page is given.
 * Loading is checked before the cover, so that a cover which hasn't come yet still has its place
 * kept.
 */
import { useTranslation } from "react-i18next";
import { useNavigationHistory } from "../../core/navigation/NavigationHistory";
import { cn } from "../cn";
import { Button } from "../controls/Button";
import { ResponsiveSkeleton } from "../skeletons/ResponsiveSkeleton";
import type { ProgressivePictureFragment } from "./ProgressivePicture.generated";
import { ProgressivePicture } from "./ProgressivePicture";

/**
 * Skeleton and banner share these, so that the content below doesn't jump when the picture
 * replaces the placeholder.
 */
const heights = "h-[120px] w-full md:h-[152px] lg:h-[168px]";

/**
 * One drawing serves all widths, as it fills whatever height the wrapper has; the lg one also
 * stays for wider pages.
 */
const block = {
  contentLoader: { width: "100%", height: "100%" },
  children: <rect width="100%" height="100%" />,
};

const SelectionCoverSkeleton = ({ className }: { className?: string | undefined }) => (
  <div className={cn(heights, className)}>
    <ResponsiveSkeleton sm={block} md={block} lg={block} />
  </div>
);

interface SelectionCoverProps {
  cover: ProgressivePictureFragment | null | undefined;
  loading?: boolean;
  /** Where the back button of phones leads when nothing was visited before. */
  prevPage?: string;
  className?: string;
}

/** The banner at the top of a selection or an article. */
export const SelectionCover = ({ cover, loading, prevPage, className }: SelectionCoverProps) => {
  const { t } = useTranslation("common");
  const { navigateToPrev } = useNavigationHistory();
  // The returns come after the hooks, which React needs to run in the same order at every render.
  if (loading) return <SelectionCoverSkeleton className={className} />;
  if (!cover) return null;
  return (
    <div className={cn("relative", heights, className)}>
      <ProgressivePicture picture={cover} alt="selection-cover" className="object-cover" />
      {prevPage && (
        <Button
          color="neutral"
          size="small"
          iconOnly="chevronLeft"
          aria-label={t("selectionCover.back")}
          onClick={() => navigateToPrev(prevPage)}
          className="absolute top-6 left-6 z-10 md:hidden"
        />
      )}
    </div>
  );
};
