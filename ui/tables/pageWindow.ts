/** "gap" stands where numbers are left out. */
export type PageEntry = number | "gap";

const withGaps = (pages: readonly number[]): PageEntry[] =>
  pages.flatMap((page, i) => (page - (pages[i - 1] ?? page) > 1 ? ["gap" as const, page] : [page]));

/** The short window of page numbers (from 1): both ends and the neighbours of the current page. */
export const shortPageWindow = (current: number, last: number): PageEntry[] => {
  const pages = [1, current - 1, current, current + 1, last];
  return withGaps([...new Set(pages.filter((page) => page >= 1 && page <= last))]);
};

interface WideWindow {
  current: number;
  count: number;
  /** Pages shown on each side of the current one. */
  siblings: number;
  /** How near an end the window opens up to it. */
  extremity: number;
}

/** The wide window of page indexes (from 0), which opens up near both ends. */
export const widePageWindow = ({ current, count, siblings, extremity }: WideWindow) => {
  const isShown = (page: number) => {
    if (page === 0 || page === count - 1) return true;
    if (current < extremity) return page <= extremity;
    if (current >= count - extremity) return page >= count - extremity - 1;
    return Math.abs(page - current) <= siblings;
  };
  return withGaps(Array.from({ length: count }, (_, page) => page).filter(isShown));
};
