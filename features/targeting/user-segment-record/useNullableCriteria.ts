/*
 * Gives an editor the split state of a criterion and three ways to change it. The state is derived
 * from the node at each render, and a change goes out through onChange as a whole new node, so the
 * caller must pass that node back in for the change to show.
 */
import type { UserSegmentBaseCriteria } from "./userSegmentCriteria";
import {
  joinNullCriteria,
  splitNullCriteria,
  type CriteriaReader,
  type CriteriaWriter,
  type NullableCriteriaState,
} from "./nullableCriteria";

interface NullableCriteriaOptions<Inner> {
  value: UserSegmentBaseCriteria | undefined;
  onChange: (node: UserSegmentBaseCriteria | undefined) => void;
  read: CriteriaReader<Inner>;
  write: CriteriaWriter<Inner>;
  field: string;
}

/** The editing of one criterion; the node itself stays with the caller. */
export const useNullableCriteria = <Inner>({
  value: node,
  onChange,
  read,
  write,
  field,
}: NullableCriteriaOptions<Inner>) => {
  const value = splitNullCriteria(node, read);
  const emit = (changes: Partial<NullableCriteriaState<Inner>>) =>
    onChange(joinNullCriteria({ ...value, ...changes }, write, field));
  return {
    value,
    setInnerValue: (innerValue: Inner | undefined) => emit({ innerValue, excludeNull: false }),
    toggleIncludeNull: () => emit({ includeNull: !value.includeNull, excludeNull: false }),
    // Turning this on emits a bare IS_NOT_NULL, so the inner value is no longer in the node.
    toggleExcludeNull: () => emit({ excludeNull: !value.excludeNull, includeNull: false }),
  };
};
