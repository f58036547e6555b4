/*
 * Grey placeholder shapes for notifications that are still loading, in a small and a large layout
 * that share the same three text bars.
 */
import { ContentLoader } from "../../ui/skeletons/ContentLoader";

/**
 * Rows lie 20 apart, so y=48 gives bars at 48, 68 and 88. The widths double as keys and must stay
 * distinct.
 */
const Bars = ({ x, y }: { x: number; y: number }) =>
  [180, 200, 250].map((width, i) => (
    <rect key={width} x={x} y={y + i * 20} width={width} height="10" rx="5" />
  ));

export const NotificationItemSmallSkeleton = () => (
  <ContentLoader width="100%" height={88}>
    <rect x="16" y="12" width="32" height="52" rx="8" />
    <Bars x={60} y={16} />
    <rect y="87" width="100%" height="1" />
  </ContentLoader>
);

/**
 * The closing line sits at 142, the last unit of the 143 height; change both together.
 */
export const NotificationItemSkeleton = () => (
  <ContentLoader width="100%" height={143}>
    <rect x="16" y="18" width="100" height="10" rx="5" />
    <rect x="16" y="42" width="62" height="80" rx="10" />
    <Bars x={94} y={48} />
    <rect y="142" width="100%" height="1" />
  </ContentLoader>
);
