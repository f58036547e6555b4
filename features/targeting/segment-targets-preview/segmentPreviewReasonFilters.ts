import type {
  UserSegmentPreviewReasonFilter,
  UserSegmentSelectionType,
} from "../../../core/graphql/types.generated";
import type { UserSegmentSelectionValue } from "../user-segment-record/userSegmentSelectionValue";

export type ReasonFilter = "ALL" | "NOT_TARGETED" | "TARGETED";

/** The reasons that each choice of the administrator stands for, and its texts. */
export const segmentPreviewReasonFilters = {
  ALL: { reasons: ["ALL"], text: "all" },
  TARGETED: { reasons: ["MATCHED", "INCLUDED"], text: "targeted" },
  NOT_TARGETED: { reasons: ["NOT_MATCHED", "EXCLUDED"], text: "notTargeted" },
} as const satisfies Record<
  ReasonFilter,
  { reasons: readonly UserSegmentPreviewReasonFilter[]; text: string }
>;

export const filtersOfType: Record<UserSegmentSelectionType, ReasonFilter[]> = {
  ALL: ["ALL", "NOT_TARGETED"],
  CRITERIA: ["ALL", "TARGETED", "NOT_TARGETED"],
  MANUAL: ["ALL", "TARGETED"],
};

export const initialFilter = ({
  selectionType,
  includedUserIds,
}: UserSegmentSelectionValue): ReasonFilter => {
  if (selectionType === "ALL") return "ALL";
  // Who chooses by hand and has chosen nobody yet needs people to choose from.
  return selectionType === "MANUAL" && !includedUserIds.length ? "NOT_TARGETED" : "TARGETED";
};
