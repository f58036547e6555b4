/*
 * Takes the field and the options out of the definition and leaves the rest to the shared list.
 */
import type { CriteriaEditorProps } from "./criteriaEditorProps";
import { UserSegmentCriteriaOptions } from "./UserSegmentCriteriaOptions";

export const UserSegmentCriteriaEnum = ({
  criteria: { field, options },
  ...props
}: CriteriaEditorProps<"CriteriaDefinitionEnum">) => (
  <UserSegmentCriteriaOptions field={field} options={options} {...props} />
);
