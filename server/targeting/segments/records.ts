import type { UserSegmentSelectionType } from "../../../core/graphql/types.generated";
import type { Entity } from "../../collection";

/** Whom a segment is made of, as it is edited. */
export interface SegmentSelection {
  selectionType: UserSegmentSelectionType;
  /** The tree of criteria; kept while another type of selection is chosen. */
  criteria: Record<string, unknown> | null;
  includedUserIds: string[];
  excludedUserIds: string[];
}

export interface SegmentRecord extends Entity, SegmentSelection {
  __typename: "UserSegment";
  companyId: string;
  name: string;
  canAddUserAutomatically: boolean;
  canRemoveUserAutomatically: boolean;
  createdAt: string;
  updatedAt: string;
  /** Null while a computation runs. */
  lastComputedAt: string | null;
  members: { userId: string; insertedAt: string }[];
}
