import type { UserSegmentPreviewReason } from "../../../core/graphql/types.generated";
import type { UserSegmentSelectionValue } from "../user-segment-record/userSegmentSelectionValue";

/** Why a person is in or out, by the lists of now: the server's answer to a press may take a while. */
export const currentReason = (
  { selectionType, includedUserIds, excludedUserIds }: UserSegmentSelectionValue,
  userId: string,
  answered: UserSegmentPreviewReason,
): UserSegmentPreviewReason => {
  if (selectionType !== "MANUAL" && excludedUserIds.includes(userId)) return "EXCLUDED";
  if (selectionType !== "ALL" && includedUserIds.includes(userId)) return "INCLUDED";
  return answered;
};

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
