import type { UserSegmentSelectionType } from "../../../core/graphql/types.generated";
import type { CriteriaRoot } from "./criteriaNode";

/** Whom a segment targets, as its forms edit it. */
export interface UserSegmentSelectionValue {
  selectionType: UserSegmentSelectionType;
  includedUserIds: string[];
  excludedUserIds: string[];
  criteria?: CriteriaRoot | undefined;
}
