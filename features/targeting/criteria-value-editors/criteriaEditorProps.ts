/*
 * Ties each editor to the definition it can show.
 */
import type { UserSegmentBaseCriteria } from "../user-segment-record/userSegmentCriteria";
import type { UserSegmentCriteriaDefinitionFragment } from "../user-segment-record/UserSegmentRecord.generated";

type DefinitionType = UserSegmentCriteriaDefinitionFragment["__typename"];

/** What the editor of a type of criteria takes. */
export interface CriteriaEditorProps<Type extends DefinitionType = DefinitionType> {
  /**
   * With one `__typename` this is that single member of the union; with the default it is the
   * whole union, as the choosing editor needs.
   */
  criteria: Extract<UserSegmentCriteriaDefinitionFragment, { __typename: Type }>;
  value: UserSegmentBaseCriteria | undefined;
  onChange: (node: UserSegmentBaseCriteria | undefined) => void;
}
