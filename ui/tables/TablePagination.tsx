/*
 * Draws page numbers between two arrows and, given a page size, a select for it. It holds no
 * state: each press reports the index wanted, and the caller's `pageIndex` decides which number is
 * marked. Indexes count from 0, but `shortPageWindow` and the numbers shown count from 1, so one
 * is added on the way in and taken off in `goToPage`.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { PageSizeSelect } from "./PageSizeSelect";
import { shortPageWindow } from "./pageWindow";
import { TablePaginationButton } from "./TablePaginationButton";

interface TablePaginationProps {
  /** From 0. */
  pageIndex: number;
  /**
   * With 0 there are no numbers, just the arrows, which then report nothing when `pageIndex` is 0.
   */
  pageCount: number;
  /** Without it there is no choice of a page size. */
  pageSize?: number;
  pageSizeChanged?: (size: number) => void;
  /**
   * Told the index to go to, not the one being left: from index 3 it gets 2.
   */
  previousPage: (pageIndex: number) => void;
  nextPage: (pageIndex: number) => void;
  goToPage: (pageIndex: number) => void;
  maxPageSize?: number | undefined;
  className?: string;
}

export const TablePagination = ({
  pageIndex,
  pageCount,
  pageSize,
  pageSizeChanged,
  previousPage,
  nextPage,
  goToPage,
  maxPageSize = 200,
  className,
}: TablePaginationProps) => {
  const { t } = useTranslation("common");
  return (
    <div
      className={cn(
        "flex flex-wrap items-center justify-center gap-3",
        pageSize && "md:grid md:grid-cols-[1fr_auto_1fr]",
        className,
      )}
    >
      <nav aria-label={t("pagination.label")} className="flex items-center gap-1 md:col-start-2">
        <TablePaginationButton
          type="ARROW_LEFT"
          onClick={() => {
            if (pageIndex > 0) previousPage(pageIndex - 1);
          }}
        />
        {shortPageWindow(pageIndex + 1, pageCount).map((page, i) =>
          page === "gap" ? (
            <TablePaginationButton key={`gap-${i}`} page="..." />
          ) : (
            <TablePaginationButton
              key={page}
              page={page}
              active={page === pageIndex + 1}
              onClick={() => goToPage(page - 1)}
            />
          ),
        )}
        <TablePaginationButton
          type="ARROW_RIGHT"
          onClick={() => {
            // With 5 pages the last index is 4, and 4 + 1 < 5 fails, so a press there reports
            // nothing.
            if (pageIndex + 1 < pageCount) nextPage(pageIndex + 1);
          }}
        />
      </nav>
      {pageSize ? (
        <PageSizeSelect
          value={pageSize}
          max={maxPageSize}
          onChange={pageSizeChanged}
          className="md:justify-self-end"
        />
      ) : null}
    </div>
  );
};
