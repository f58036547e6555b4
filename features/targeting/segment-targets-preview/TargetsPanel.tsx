/*
 * Connects the filters and the table of people to one shared view state. The state belongs to
 * useTargetsView and is handed down by UserSegmentTargetsPreview, which also builds its query from
 * it; a change made here therefore leads to new rows coming in as props.
 */
import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { segmentPreviewReasonFilters } from "./segmentPreviewReasonFilters";
import { TargetFilters } from "./TargetFilters";
import { TargetsTable } from "./TargetsTable";
import type { useTargetsView } from "./useTargetsView";

interface TargetsPanelProps extends Pick<
  ComponentProps<typeof TargetsTable>,
  "error" | "loading" | "onChange" | "onRetry" | "rows" | "value"
> {
  view: ReturnType<typeof useTargetsView>;
  pageSize: number;
  totalCount: number;
}

/** Finds people among the company's, to take them into the segment or out of it. */
const TargetsPanel = ({
  view: [{ filter, pageIndex, search, sort }, changeView],
  pageSize,
  totalCount,
  ...table
}: TargetsPanelProps) => {
  const { t } = useTranslation("userSegment", {
    keyPrefix: "userSegmentTargetsPreview.table.placeholder",
  });
  // A new filter, search or sort goes back to the first page, since the old index may lie past the
  // end: index 3 needs more than 30 people at 10 a page.
  return (
    <>
      <TargetFilters
        selectionType={table.value.selectionType}
        filter={filter}
        search={search}
        onFilterChange={(chosen) => changeView({ filter: chosen, pageIndex: 0 })}
        onSearch={(typed) => changeView({ search: typed.trim(), pageIndex: 0 })}
      />
      <TargetsTable
        {...table}
        placeholder={t(segmentPreviewReasonFilters[filter].text)}
        sort={sort}
        onSortChange={(chosen) => changeView({ sort: chosen, pageIndex: 0 })}
        paging={{
          pageIndex,
          pageSize,
          totalCount,
          onPageChange: (page) => changeView({ pageIndex: page }),
        }}
      />
    </>
  );
};
/**
 * The default export is what the lazy import in UserSegmentTargetsPreview loads.
 */
export default TargetsPanel;
