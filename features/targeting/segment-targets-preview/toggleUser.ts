import type { UserSegmentSelectionValue } from "../user-segment-record/userSegmentSelectionValue";

type List = "excludedUserIds" | "includedUserIds";

/** Puts a person on a list, or takes them off when they are on it; they are on no other one then. */
export const toggleUser = (
  value: UserSegmentSelectionValue,
  list: List,
  userId: string,
): UserSegmentSelectionValue => {
  const without = (ids: string[]) => ids.filter((id) => id !== userId);
  const other: List = list === "includedUserIds" ? "excludedUserIds" : "includedUserIds";
  const ids = value[list];
  return {
    ...value,
    [list]: ids.includes(userId) ? without(ids) : [...ids, userId],
    [other]: without(value[other]),
  };
};
