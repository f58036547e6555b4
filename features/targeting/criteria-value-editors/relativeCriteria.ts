/*
 * Translates the stored criteria on children and partners into one shape, Relative, and back. The
 * stored count becomes a plain yes or no, and the dates pass through readDay and writeDay. Each
 * pair has its own type and date keys, so a leaf of another type reads as undefined.
 */
import type { UserSegmentLeafCriteria } from "../user-segment-record/userSegmentCriteria";
import { readDay, writeDay, type Range } from "./rangeCriteria";

/** Whether people have such a relative and, if so, since when. */
export interface Relative extends Range<Date> {
  /**
   * Undefined means that neither answer was given, and write then gives no criterion, even if a
   * date is set.
   */
  has?: boolean;
}

/**
 * [2] gives true; [0] and an empty list give false.
 */
const hasAny = ([count = 0]: number[]) => count > 0;

export const children = {
  read: (leaf: UserSegmentLeafCriteria): Relative | undefined =>
    leaf.type === "children"
      ? {
          has: hasAny(leaf.value),
          min: readDay(leaf.minBirthDate),
          max: readDay(leaf.maxBirthDate),
        }
      : undefined,
  // Having children means at least 1, since there may be several; having none means exactly 0.
  write: ({ has, min, max }: Relative, field: string): UserSegmentLeafCriteria | undefined =>
    has === undefined
      ? undefined
      : {
          type: "children",
          field,
          ...(has
            ? { operator: "GREATER_THAN_OR_EQUAL", value: [1] }
            : { operator: "EQUALS", value: [0] }),
          ...(max && { maxBirthDate: writeDay(max) }),
          ...(min && { minBirthDate: writeDay(min) }),
        },
};

export const partner = {
  read: (leaf: UserSegmentLeafCriteria): Relative | undefined =>
    leaf.type === "partner"
      ? {
          has: hasAny(leaf.value),
          min: readDay(leaf.minUnionDate),
          max: readDay(leaf.maxUnionDate),
        }
      : undefined,
  // Unlike children, both answers are written with EQUALS, as 1 or 0.
  write: ({ has, min, max }: Relative, field: string): UserSegmentLeafCriteria | undefined =>
    has === undefined
      ? undefined
      : {
          type: "partner",
          field,
          operator: "EQUALS",
          value: [has ? 1 : 0],
          ...(max && { maxUnionDate: writeDay(max) }),
          ...(min && { minUnionDate: writeDay(min) }),
        },
};
