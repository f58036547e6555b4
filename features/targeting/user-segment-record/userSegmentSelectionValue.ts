import type { UserSegmentSelectionType } from "../../../core/graphql/types.generated";
import type { UserSegmentAndCriteria } from "./userSegmentCriteria";

/** Whom a segment targets, as its forms edit it. */
export interface UserSegmentSelectionValue {
  selectionType: UserSegmentSelectionType;
  includedUserIds: string[];
  excludedUserIds: string[];
  criteria?: UserSegmentAndCriteria | undefined;
}
