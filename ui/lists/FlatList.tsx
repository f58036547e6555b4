import type { ReactNode, Ref } from "react";
import { cn } from "../cn";
import { itemKey, type ItemKey } from "./itemKey";
import { useDelayed } from "./useDelayed";
import { useEndReached } from "./useEndReached";
import { useRowsAtOnce } from "./useRowsAtOnce";

export interface FlatListProps<Item extends object> {
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  keyExtractor?: (item: Item, index: number) => ItemKey;
  /**
   * Called when the end comes near and, while it stays in view, after every load. Give it only as
   * long as there is more to load, and not after a load has failed.
   */
  onEndReached?: ((entry: IntersectionObserverEntry) => void) | undefined;
  endReachedThreshold?: number;
  direction?: "vertical" | "horizontal";
  loading?: boolean;
  loadingCount?: number;
  /** Milliseconds of loading before the skeletons show. */
  loadingDelay?: number;
  renderItemSkeleton?: (index: number) => ReactNode;
  header?: ReactNode;
  footer?: ReactNode;
  className?: string | undefined;
  wrapperClassName?: string | undefined;
  ref?: Ref<HTMLDivElement>;
  /** Names the list for assistive technology. */
  "aria-label"?: string | undefined;
}

// A component of its own, so that a page more doesn't draw the earlier items again.
const Item = <Value,>({
  item,
  index,
  renderItem,
}: {
  item: Value;
  index: number;
  renderItem: (item: Value, index: number) => ReactNode;
}) => renderItem(item, index);

export const FlatList = <Value extends object>({
  items,
  renderItem,
  keyExtractor = itemKey,
  onEndReached,
  endReachedThreshold = 0.5,
  direction = "vertical",
  loading = false,
  loadingCount = 0,
  loadingDelay = 0,
  renderItemSkeleton,
  header,
  footer,
  className,
  wrapperClassName,
  ref,
  "aria-label": label,
}: FlatListProps<Value>) => {
  const { setList, setMarker, distance } = useEndReached({
    direction,
    threshold: endReachedThreshold,
    onEndReached,
  });
  const isSlow = useDelayed(loading, loadingDelay);
  // What can still come keeps its place, so that a footer doesn't jump when it does.
  const showsSkeletons = isSlow || (items.length > 0 && onEndReached !== undefined);
  const isVertical = direction === "vertical";
  // The narrowest cards are 100 px wide.
  const rowsAtOnce = useRowsAtOnce(
    items.length,
    isVertical ? undefined : Math.ceil(screen.width / 100),
  );
  const flow = isVertical
    ? "grid grid-flow-row auto-rows-max h-fit"
    : "grid grid-flow-col auto-cols-max w-fit";

  // Covers the last stretch of the items.
  const end = !loading && onEndReached && (
    <span
      ref={setMarker}
      aria-hidden
      className={cn(
        "pointer-events-none absolute",
        isVertical ? "inset-x-0 bottom-0" : "inset-y-0 right-0",
      )}
      style={isVertical ? { height: distance } : { width: distance }}
    />
  );

  return (
    <div ref={ref} className={cn(flow, className)}>
      {header}
      <ul
        ref={setList}
        aria-label={label}
        aria-busy={loading || undefined}
        className={cn("relative", flow, wrapperClassName)}
      >
        {(isVertical ? items : items.slice(0, rowsAtOnce)).map((item, index) => {
          const key = keyExtractor(item, index);
          return (
            <li key={key} data-key={key} className="relative min-w-0">
              {index < rowsAtOnce || !renderItemSkeleton ? (
                <Item item={item} index={index} renderItem={renderItem} />
              ) : (
                renderItemSkeleton(index)
              )}
              {index === items.length - 1 && end}
            </li>
          );
        })}
        {!items.length && end && (
          <li aria-hidden className="relative">
            {end}
          </li>
        )}
        {showsSkeletons &&
          renderItemSkeleton &&
          Array.from({ length: loadingCount }, (_, i) => (
            <li // Those of the next page are others: the same ones would seem to jump down.
              key={`skeleton_${items.length + i}`}
              data-key={i}
              aria-hidden
              className="min-w-0"
            >
              {renderItemSkeleton(i)}
            </li>
          ))}
      </ul>
      {footer}
    </div>
  );
};
