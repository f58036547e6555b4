import type { CriteriaNode } from "../user-segment-record/criteriaNode";
import type { UserSegmentCriteriaDefinitionFragment } from "../user-segment-record/UserSegmentRecord.generated";

type DefinitionType = UserSegmentCriteriaDefinitionFragment["__typename"];

/** What the editor of a type of criteria takes. */
export interface CriteriaEditorProps<Type extends DefinitionType = DefinitionType> {
  criteria: Extract<UserSegmentCriteriaDefinitionFragment, { __typename: Type }>;
  value: CriteriaNode | undefined;
  onChange: (node: CriteriaNode | undefined) => void;
}
