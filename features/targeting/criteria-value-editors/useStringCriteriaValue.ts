import type { CriteriaLeaf } from "../user-segment-record/criteriaNode";
import { useNullableCriteria } from "../user-segment-record/useNullableCriteria";
import type { CriteriaEditorProps } from "./criteriaEditorProps";

const read = (leaf: CriteriaLeaf) =>
  leaf.type === "string" ? { selectedStrings: leaf.value } : undefined;

const write = (
  { selectedStrings }: { selectedStrings: string[] },
  field: string,
): CriteriaLeaf => ({ type: "string", field, operator: "EQUALS", value: selectedStrings });

/** The choice among options. */
export const useStringCriteriaValue = (
  props: Pick<CriteriaEditorProps, "value" | "onChange"> & { field: string },
) => useNullableCriteria({ ...props, read, write });
