import { Skeleton } from "../skeletons/Skeleton";

/** The place of a row that is still on its way. */
export const TableRowSkeleton = ({ columnCount }: { columnCount: number }) => (
  <tr aria-hidden className="table__skeleton">
    <td colSpan={columnCount}>
      <Skeleton className="block h-[42px] w-full rounded-[4px]" />
    </td>
  </tr>
);
