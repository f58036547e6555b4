import { AmountRangeEditor } from "./AmountRangeEditor";
import type { CriteriaEditorProps } from "./criteriaEditorProps";

/** Durations are counted in months. */
export const UserSegmentCriteriaRangeDuration = ({
  criteria: { field },
  ...props
}: CriteriaEditorProps<"CriteriaDefinitionRangeDuration">) => (
  <AmountRangeEditor group="duration" field={field} {...props} />
);
