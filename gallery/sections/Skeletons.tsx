/*
 * Shows the loading placeholders: ready-made shapes, a hand-drawn SVG one, and one that takes a
 * different drawing per page width.
 */
import { ContentLoader } from "../../ui/skeletons/ContentLoader";
import { ResponsiveSkeleton } from "../../ui/skeletons/ResponsiveSkeleton";
import { Skeleton } from "../../ui/skeletons/Skeleton";
import { Specimen } from "../Specimen";

/**
 * Cards are 124 wide and start every 140, which leaves a gap of 16. With six, the last starts at
 * 700 and ends at 824. The loader's height of 120 equals that of the cards, so nothing is cut off
 * below.
 */
const cards = (count: number) => ({
  contentLoader: { width: "100%", height: 120 },
  children: Array.from({ length: count }, (_, i) => (
    <rect key={i} x={i * 140} width="124" height="120" rx="12" />
  )),
});

const Skeletons = () => (
  <>
    <Specimen title="Skeleton, Avatar and Typography">
      <Skeleton className="h-10 w-32 rounded-full" />
      <Skeleton.Avatar />
      <Skeleton.Avatar className="size-16 h-16 w-16 rounded-full" />
      <div className="w-full max-w-md">
        <Skeleton.Typography type="heading-3" rows={[60]} />
        <Skeleton.Typography rows={3} />
      </div>
    </Specimen>
    <Specimen title="ContentLoader">
      <ContentLoader width={260} height={64}>
        <circle cx="32" cy="32" r="32" />
        <rect x="80" y="12" width="160" height="14" rx="7" />
        <rect x="80" y="38" width="100" height="14" rx="7" />
      </ContentLoader>
    </Specimen>
    <Specimen title="ResponsiveSkeleton: two, four or six cards by the page's width">
      <ResponsiveSkeleton sm={cards(2)} md={cards(4)} lg={cards(6)} />
    </Specimen>
  </>
);

export default Skeletons;
