import type { CSSProperties } from "react";
import { cn } from "../cn";
import { FlatList, type FlatListProps } from "./FlatList";

interface InfiniteGridProps<Item extends object> extends Omit<FlatListProps<Item>, "direction"> {
  /** In px: as many columns of at least this width as the row holds. */
  minColumnWidth?: number;
}

/** Cards side by side in equal columns, loaded as the person scrolls. */
export const InfiniteGrid = <Item extends object>({
  minColumnWidth = 256,
  endReachedThreshold = 0.1,
  className,
  wrapperClassName,
  ...props
}: InfiniteGridProps<Item>) => (
  <div style={{ "--column": `${minColumnWidth}px` } as CSSProperties} className={className}>
    <FlatList
      endReachedThreshold={endReachedThreshold}
      wrapperClassName={cn(
        "grid-cols-[repeat(auto-fill,minmax(min(var(--column),100%),1fr))] gap-4 md:gap-6",
        wrapperClassName,
      )}
      {...props}
    />
  </div>
);
