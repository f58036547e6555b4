/*
 * Draws a bar of page numbers between two arrows, counting from 0 inside and from 1 in what people
 * read. It keeps the current page itself, yet takes over each new `currentPage` from the caller.
 * Presses run through `choose`, which moves the bar at once and then tells the caller.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";
import { PaginationButton } from "./PaginationButton";
import { PaginationGap } from "./PaginationGap";
import { widePageWindow } from "./pageWindow";

interface PaginationProps {
  totalCount: number;
  pageSize?: number;
  /** From 0. When given, the bar follows it. */
  currentPage?: number;
  onPageChange?: (pageIndex: number) => void;
  siblingCount?: number;
  extremityCount?: number;
  disabled?: boolean;
  className?: string;
}

export const Pagination = ({
  totalCount,
  pageSize = 10,
  currentPage,
  onPageChange,
  siblingCount = 1,
  extremityCount = 4,
  disabled = false,
  className,
}: PaginationProps) => {
  const { t } = useTranslation("common");
  const [current, setCurrent] = useState(currentPage ?? 0);
  // The last `currentPage` seen. Comparing with this, not with `current`, lets a press move the
  // bar without being undone by the old prop.
  const [given, setGiven] = useState(currentPage);
  // Set while rendering, so React starts over before the old page is painted. Without `setGiven`
  // the condition would stay true and the renders would not end.
  if (given !== currentPage) {
    setGiven(currentPage);
    if (currentPage !== undefined) setCurrent(currentPage);
  }

  // 41 rows at 10 a page give 5 pages, and no rows still give 1. A page size of 0 counts as 1,
  // which avoids dividing by zero.
  const count = Math.ceil(totalCount / Math.max(1, pageSize)) || 1;
  const pages = widePageWindow({
    current,
    count,
    siblings: siblingCount,
    extremity: extremityCount,
  });
  const choose = (page: number) => {
    if (page === current || disabled) return;
    setCurrent(page);
    onPageChange?.(page);
  };

  return (
    <nav
      aria-label={t("pagination.label")}
      className={cn("flex flex-wrap items-center gap-0.5 sm:gap-1", className)}
    >
      <PaginationButton
        aria-label={t("pagination.previous")}
        disabled={disabled || current === 0}
        onClick={() => choose(current - 1)}
      >
        <KitIcon name="ChevronLeftOutline" />
      </PaginationButton>
      {pages.map((page, i) =>
        page === "gap" ? (
          <PaginationGap key={`gap-${i}`} />
        ) : (
          <PaginationButton
            key={page}
            aria-label={t("pagination.page", { page: page + 1 })}
            active={page === current}
            disabled={disabled}
            onClick={() => choose(page)}
          >
            {page + 1}
          </PaginationButton>
        ),
      )}
      <PaginationButton
        aria-label={t("pagination.next")}
        disabled={disabled || current === count - 1}
        onClick={() => choose(current + 1)}
      >
        <KitIcon name="ChevronRightOutline" />
      </PaginationButton>
    </nav>
  );
};
