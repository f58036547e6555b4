import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { QueryError } from "../feedback/QueryError";
import type { DataColumn, Sort } from "./columns";
import { DataTableFooter, type DataTablePaging } from "./DataTableFooter";
import { DataTableHeader } from "./DataTableHeader";
import { DataTableRow } from "./DataTableRow";
import type { RowSelection } from "./selection";
import { TableBodyMessage } from "./TableBodyMessage";
import { TableFrame } from "./TableFrame";
import { TableRowSkeleton } from "./TableRowSkeleton";
import { useLeadBack } from "./useLeadBack";

export interface DataTableProps<Row, SortId extends string> {
  /** Names the table for assistive technology. */
  label: string;
  /** The columns in order; a hidden one keeps its place for when it comes back. */
  columns: readonly DataColumn<Row, SortId>[];
  /** The rows of the current page, in the order to show. */
  rows: readonly Row[];
  rowKey: (row: Row, index: number) => string;
  /** Rows that are known stay in sight meanwhile; without any, placeholders do. */
  loading?: boolean;
  /** Placeholder rows while loading; as many as a page has by itself. */
  loadingCount?: number;
  /** What the query failed with, and how to ask again. */
  error?: unknown;
  onRetry?: (() => unknown) | undefined;
  /** Shown when there is no row. */
  placeholder: ReactNode;
  sort?: Sort<SortId> | undefined;
  onSortChange?: (sort: Sort<SortId> | undefined) => void;
  selection?: RowSelection<Row>;
  renderDetail?: (row: Row) => ReactNode;
  hasDetail?: (row: Row) => boolean;
  onRowClick?: ((row: Row) => void) | undefined;
  paging?: DataTablePaging;
  className?: string;
  cellClassName?: string | undefined;
}

/** A table over one page of rows that the server has sorted and cut; the caller holds its state. */
export const DataTable = <Row, SortId extends string = string>({
  label,
  columns,
  rows,
  rowKey,
  loading = false,
  loadingCount,
  error,
  onRetry,
  placeholder,
  sort,
  onSortChange,
  selection,
  renderDetail,
  hasDetail = () => true,
  onRowClick,
  paging,
  className,
  cellClassName,
}: DataTableProps<Row, SortId>) => {
  const { t } = useTranslation("common");
  const visible = columns.filter(({ hidden }) => !hidden);
  const columnCount = visible.length + Number(Boolean(selection)) + Number(Boolean(renderDetail));
  const selectableIds = rows.flatMap((row, i) =>
    (selection?.isSelectable?.(row) ?? true) ? [rowKey(row, i)] : [],
  );

  const isEmpty = !loading && !error && !rows.length;
  useLeadBack(paging, isEmpty);

  const body = () => {
    if (loading && !rows.length)
      return Array.from({ length: loadingCount ?? paging?.pageSize ?? 10 }, (_, i) => (
        <TableRowSkeleton key={i} columnCount={columnCount} />
      ));
    if (error && onRetry)
      return (
        <TableBodyMessage columnCount={columnCount}>
          <QueryError size="small" onRetry={onRetry} />
        </TableBodyMessage>
      );
    if (!rows.length)
      return <TableBodyMessage columnCount={columnCount}>{placeholder}</TableBodyMessage>;
    return rows.map((row, index) => {
      const id = rowKey(row, index);
      return (
        <DataTableRow
          key={id}
          id={id}
          row={row}
          index={index}
          columns={visible}
          columnCount={columnCount}
          selection={selection}
          renderDetail={renderDetail}
          hasDetail={Boolean(renderDetail) && hasDetail(row)}
          onPress={onRowClick}
          cellClassName={cellClassName}
        />
      );
    });
  };

  return (
    <div className={className}>
      {/* Its words come later than itself, as when a search finds nothing: only then are they read out. */}
      <output className="sr-only">{isEmpty && !paging?.totalCount && t("filters.noResult")}</output>
      <TableFrame label={label} loading={loading}>
        <DataTableHeader
          columns={visible}
          sort={sort}
          onSortChange={onSortChange}
          selection={selection}
          selectableIds={selectableIds}
          loading={loading}
          hasDetails={Boolean(renderDetail)}
        />
        <tbody>{body()}</tbody>
      </TableFrame>
      {paging && !error && <DataTableFooter {...paging} />}
    </div>
  );
};
