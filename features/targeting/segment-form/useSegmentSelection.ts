/*
 * Joins four fields of the segment form into one value, and splits a changed value back into those
 * fields. The names of the fields are also the keys of the value, which is what lets one loop
 * serve them all.
 */
import { useController, type Control } from "react-hook-form";
import type { UserSegmentSelectionValue } from "../user-segment-record/userSegmentSelectionValue";
import type { SegmentFormValues } from "./segmentFormSchema";

/** Whom a segment targets, as one value. Each part is a field: only those that were changed are saved. */
export const useSegmentSelection = (control: Control<SegmentFormValues>) => {
  const { field: selectionType } = useController({ control, name: "selectionType" });
  const { field: includedUserIds } = useController({ control, name: "includedUserIds" });
  const { field: excludedUserIds } = useController({ control, name: "excludedUserIds" });
  const { field: criteria } = useController({ control, name: "criteria" });
  const value: UserSegmentSelectionValue = {
    selectionType: selectionType.value,
    includedUserIds: includedUserIds.value,
    excludedUserIds: excludedUserIds.value,
    criteria: criteria.value,
  };
  const onChange = (next: UserSegmentSelectionValue) => {
    for (const field of [selectionType, includedUserIds, excludedUserIds, criteria]) {
      const part = next[field.name];
      // Compared by reference, so a part must be passed on as it is to count as unchanged.
      // toggleUser builds both lists anew, so one press writes both of them.
      if (part !== field.value) field.onChange(part);
    }
  };
  return { value, onChange, criteriaRef: criteria.ref };
};
