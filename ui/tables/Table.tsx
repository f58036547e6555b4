import { useEffect, useEffectEvent, useState } from "react";
import { EmptyState } from "../feedback/EmptyState";
import { DataTable } from "./DataTable";
import { toDataColumn, type TableColumn } from "./tableColumns";
import { TablePagination } from "./TablePagination";

interface TableProps<Row> {
  /** Names the table for assistive technology. */
  label: string;
  columns: readonly TableColumn<Row>[];
  /** The rows of the current page. */
  data: readonly Row[];
  /** Over all pages; a new one brings the table back to its first page. */
  totalCount: number;
  initialPageSize?: number;
  /** Told the page index (from 0) and the page size at the start and after each change. */
  onChange: (pageIndex: number, pageSize: number) => void;
  onClickItem?: (item: Row) => void;
  loading?: boolean;
  error?: unknown;
  onRetry?: () => unknown;
  maxPageSize?: number;
  cellClassName?: string;
}

/** A table that holds its page and page size; its caller reads the rows of that page. */
export const Table = <Row,>({
  label,
  columns,
  data,
  totalCount,
  initialPageSize = 10,
  onChange,
  onClickItem,
  loading = false,
  error,
  onRetry,
  maxPageSize,
  cellClassName,
}: TableProps<Row>) => {
  const [pageIndex, setPageIndex] = useState(0);
  const [pageSize, setPageSize] = useState(initialPageSize);

  // While a page loads the caller may know no total: the last one holds, else page 2 is out of reach.
  const [total, setTotal] = useState(totalCount);
  if (!loading && total !== totalCount) {
    setTotal(totalCount);
    setPageIndex(0);
  }

  const report = useEffectEvent(onChange);
  useEffect(() => report(pageIndex, pageSize), [pageIndex, pageSize]);

  const changePageSize = (size: number) => {
    // The first row shown stays in sight.
    setPageIndex(Math.floor((pageIndex * pageSize) / size));
    setPageSize(size);
  };

  return (
    <div className="flex min-w-0 flex-col gap-4">
      <DataTable
        label={label}
        columns={columns.map(toDataColumn)}
        rows={loading ? [] : data}
        rowKey={(_, index) => String(index)}
        loading={loading}
        loadingCount={pageSize}
        error={error}
        onRetry={onRetry}
        placeholder={<EmptyState />}
        onRowClick={onClickItem}
        cellClassName={cellClassName}
      />
      {(loading || (data.length > 0 && !error)) && (
        <TablePagination
          pageIndex={pageIndex}
          pageCount={Math.ceil(total / pageSize)}
          pageSize={pageSize}
          pageSizeChanged={changePageSize}
          previousPage={setPageIndex}
          nextPage={setPageIndex}
          goToPage={setPageIndex}
          maxPageSize={maxPageSize}
        />
      )}
    </div>
  );
};
