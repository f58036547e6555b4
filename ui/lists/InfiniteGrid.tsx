import { cn } from "../cn";
import { FlatList, type FlatListProps } from "./FlatList";

/** Cards side by side in equal columns, loaded as the person scrolls. */
export const InfiniteGrid = <Item extends object>({
  endReachedThreshold = 0.1,
  className,
  wrapperClassName,
  ...props
}: Omit<FlatListProps<Item>, "direction">) => (
  <div className={className}>
    <FlatList
      endReachedThreshold={endReachedThreshold}
      wrapperClassName={cn(
        "grid-cols-[repeat(auto-fill,minmax(min(16rem,100%),1fr))] gap-4 md:gap-6 md:max-lg:grid-cols-2",
        wrapperClassName,
      )}
      {...props}
    />
  </div>
);
