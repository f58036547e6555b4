/*
 * Joins the shared handling of nullable criteria to lists of strings, by the read and write it
 * passes on. A leaf that isn't a string reads as undefined.
 */
import type { UserSegmentLeafCriteria } from "../user-segment-record/userSegmentCriteria";
import { useNullableCriteria } from "../user-segment-record/useNullableCriteria";
import type { CriteriaEditorProps } from "./criteriaEditorProps";

const read = (leaf: UserSegmentLeafCriteria) =>
  leaf.type === "string" ? { selectedStrings: leaf.value } : undefined;

/**
 * The whole list goes into one leaf, under a single EQUALS.
 */
const write = (
  { selectedStrings }: { selectedStrings: string[] },
  field: string,
): UserSegmentLeafCriteria => ({
  type: "string",
  field,
  operator: "EQUALS",
  value: selectedStrings,
});

/** The choice among options. */
export const useStringCriteriaValue = (
  props: Pick<CriteriaEditorProps, "value" | "onChange"> & { field: string },
) => useNullableCriteria({ ...props, read, write });
