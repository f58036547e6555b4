/*
 * Fits the drive's paging state to TablePagination and caps the page size at largestPageSize.
 */
import { TablePagination } from "../../../ui/tables/TablePagination";
import { largestPageSize } from "./folderPages";

interface DrivePageBarProps {
  pageIndex: number;
  pageCount: number;
  pageSize: number;
  goToPage: (pageIndex: number) => void;
  pageSizeChanged: (size: number) => void;
}

/**
 * One function serves all three moves, as it takes the index of the target page and not a step.
 */
export const DrivePageBar = ({ goToPage, ...props }: DrivePageBarProps) => (
  <TablePagination
    {...props}
    previousPage={goToPage}
    nextPage={goToPage}
    goToPage={goToPage}
    maxPageSize={largestPageSize}
  />
);
