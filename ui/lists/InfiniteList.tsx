import { cn } from "../cn";
import { FlatList, type FlatListProps } from "./FlatList";

/** Rows one under the other, loaded as the person scrolls. */
export const InfiniteList = <Item extends object>({
  endReachedThreshold = 0.1,
  wrapperClassName,
  ...props
}: Omit<FlatListProps<Item>, "direction">) => (
  <FlatList
    endReachedThreshold={endReachedThreshold}
    wrapperClassName={cn("gap-3", wrapperClassName)}
    {...props}
  />
);
