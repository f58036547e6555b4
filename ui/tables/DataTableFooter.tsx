import type { ReactNode } from "react";
import { Text } from "../text/Text";
import { Pagination } from "./Pagination";

export interface DataTablePaging {
  pageIndex: number;
  pageSize: number;
  totalCount: number;
  /** `replace` when the person did not ask for it: Back must not return to the page before. */
  onPageChange: (pageIndex: number, options?: { replace: boolean }) => void;
  /** Says which rows of how many are shown. */
  countLabel?: (rows: { first: number; last: number; total: number }) => ReactNode;
}

export const DataTableFooter = ({
  pageIndex,
  pageSize,
  totalCount,
  onPageChange,
  countLabel,
}: DataTablePaging) => {
  if (!totalCount) return null;
  const first = pageIndex * pageSize + 1;
  const last = Math.min(first + pageSize - 1, totalCount);
  return (
    <div className="flex flex-wrap items-center justify-between gap-3 py-4 sm:px-3">
      <Text type="caption" as="output" className="text-neutral-medium">
        {countLabel?.({ first, last, total: totalCount })}
      </Text>
      {totalCount > pageSize && (
        <Pagination
          totalCount={totalCount}
          pageSize={pageSize}
          currentPage={pageIndex}
          onPageChange={onPageChange}
        />
      )}
    </div>
  );
};
