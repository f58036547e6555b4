import type { ReactNode } from "react";
import { Text } from "../text/Text";
import { PageSizeSelect } from "./PageSizeSelect";
import { Pagination } from "./Pagination";

export interface DataTablePaging {
  pageIndex: number;
  pageSize: number;
  totalCount: number;
  /** `replace` when the person did not ask for it: Back must not return to the page before. */
  onPageChange: (pageIndex: number, options?: { replace: boolean }) => void;
  /** Lets people choose how many rows a page has, up to `maxPageSize`. */
  onPageSizeChange?: (pageSize: number) => void;
  maxPageSize?: number;
  /** Says which rows of how many are shown. */
  countLabel?: (rows: { first: number; last: number; total: number }) => ReactNode;
}

/** Fewer rows than this are on one page anyway. */
const smallestSize = 10;

export const DataTableFooter = ({
  pageIndex,
  pageSize,
  totalCount,
  onPageChange,
  onPageSizeChange,
  maxPageSize = 50,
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
      <div className="flex flex-wrap items-center gap-3">
        {totalCount > pageSize && (
          <Pagination
            totalCount={totalCount}
            pageSize={pageSize}
            currentPage={pageIndex}
            onPageChange={onPageChange}
          />
        )}
        {onPageSizeChange && totalCount > smallestSize && (
          <PageSizeSelect value={pageSize} max={maxPageSize} onChange={onPageSizeChange} />
        )}
      </div>
    </div>
  );
};
