/*
 * Holds the state of the preview list and hands it out with a function that merges partial changes
 * into it. The caller's selection type decides the starting filter and whether the panel is open.
 */
import { useState } from "react";
import type { UserSegmentPreviewSortField } from "../../../core/graphql/types.generated";
import type { Sort } from "../../../ui/tables/columns";
import type { UserSegmentSelectionValue } from "../user-segment-record/userSegmentSelectionValue";
import { initialFilter } from "./segmentPreviewReasonFilters";

const viewOf = (value: UserSegmentSelectionValue) => ({
  isOpen: value.selectionType === "MANUAL",
  filter: initialFilter(value),
  pageIndex: 0,
});

const byName: Sort<UserSegmentPreviewSortField> = { id: "LAST_NAME", direction: "ASC" };

/** Which people the preview lists, and in which order; another type of selection begins anew. */
export const useTargetsView = (value: UserSegmentSelectionValue) => {
  const { selectionType } = value;
  const [shownType, setShownType] = useState(selectionType);
  const [view, setView] = useState(() => ({
    ...viewOf(value),
    search: "",
    sort: byName as typeof byName | undefined,
  }));
  const change = (changes: Partial<typeof view>) => setView((now) => ({ ...now, ...changes }));
  // Set during rendering, so React starts over before it shows the old filter with the new type.
  // Storing the type first ends the repetition. Search and sort are not part of viewOf and survive
  // the change.
  if (shownType !== selectionType) {
    setShownType(selectionType);
    change(viewOf(value));
  }
  return [view, change] as const;
};
