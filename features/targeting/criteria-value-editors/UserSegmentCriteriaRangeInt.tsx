/*
 * Edits the criterion as an amount of the group "number", in the editor that durations share.
 */
import { AmountRangeEditor } from "./AmountRangeEditor";
import type { CriteriaEditorProps } from "./criteriaEditorProps";

export const UserSegmentCriteriaRangeInt = ({
  criteria: { field },
  ...props
}: CriteriaEditorProps<"CriteriaDefinitionRangeInt">) => (
  <AmountRangeEditor group="number" field={field} {...props} />
);
