/*
 * Translates between a criterion as the tree stores it and the flat state that an editor works on.
 * splitNullCriteria reads a node into two flags about missing values and one inner value;
 * joinNullCriteria builds a node from them again. What the inner value looks like is left to the
 * reader and writer that the caller passes.
 */
import {
  isGroup,
  type UserSegmentLeafCriteria,
  type UserSegmentBaseCriteria,
} from "./userSegmentCriteria";

/** One criterion, split for its editor. */
export interface NullableCriteriaState<Inner> {
  /** People without a value are wanted too. */
  includeNull: boolean;
  /** Only people with a value are wanted, whatever it is. */
  excludeNull: boolean;
  innerValue: Inner | undefined;
}

export type CriteriaReader<Inner> = (leaf: UserSegmentLeafCriteria) => Inner | undefined;
export type CriteriaWriter<Inner> = (
  value: Inner,
  field: string,
) => UserSegmentLeafCriteria | UserSegmentLeafCriteria[] | undefined;

export const splitNullCriteria = <Inner>(
  node: UserSegmentBaseCriteria | undefined,
  read: CriteriaReader<Inner>,
): NullableCriteriaState<Inner> => {
  const unset = { includeNull: false, excludeNull: false, innerValue: undefined };
  if (!node) return unset;
  if (node.type === "null")
    return {
      ...unset,
      includeNull: node.operator === "IS_NULL",
      excludeNull: node.operator === "IS_NOT_NULL",
    };
  if (!isGroup(node)) return { ...unset, innerValue: read(node) };

  // Each child is split alone, then merged: IS_NOT_NULL in one of them overrides the rest, and the
  // first child with a readable value provides the inner value.
  const parts = node.criterias.map((child) => splitNullCriteria(child, read));
  if (parts.some(({ excludeNull }) => excludeNull)) return { ...unset, excludeNull: true };
  return {
    includeNull: parts.some(({ includeNull }) => includeNull),
    excludeNull: false,
    innerValue: parts.find(({ innerValue }) => innerValue !== undefined)?.innerValue,
  };
};

export const joinNullCriteria = <Inner>(
  { includeNull, excludeNull, innerValue }: NullableCriteriaState<Inner>,
  write: CriteriaWriter<Inner>,
  field: string,
): UserSegmentBaseCriteria | undefined => {
  if (excludeNull) return { type: "null", operator: "IS_NOT_NULL", field };
  // A writer may return one leaf, several or none; flat() evens that out. No part gives undefined,
  // one part stands bare, and IS_NULL plus one leaf become an "or" of two.
  const parts = [
    ...(includeNull ? [{ type: "null", operator: "IS_NULL", field } as const] : []),
    ...[innerValue === undefined ? [] : (write(innerValue, field) ?? [])].flat(),
  ];
  return parts.length > 1 ? { type: "or", criterias: parts } : parts[0];
};
