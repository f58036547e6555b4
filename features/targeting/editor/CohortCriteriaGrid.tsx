import { createElement } from "react";
import { cn } from "../../../ui/cn";
import type { CohortUserFilters } from "../audience/cohortUserValue";
import type { UnknownCondition } from "../audience/unknownConditions";
import { CohortCriteriaGone } from "../company-criteria/CohortCriteriaGone";
import type { AllCriteriaOptions, CohortCriteria, CohortCriteriaOptions } from "./cohortCriteria";
import { cohortCriteriaEditors, type CriterionEditorProps } from "./cohortCriteriaEditors";

interface CriterionProps {
  value: CohortUserFilters | null | undefined;
  onChange: <Name extends CohortCriteria>(name: Name, value: CohortUserFilters[Name]) => void;
  options?: CohortCriteriaOptions | undefined;
  hiddenProofFileTypes?: readonly string[] | undefined;
}

interface CohortCriteriaGridProps extends CriterionProps {
  criterias: readonly CohortCriteria[];
  unknown: readonly UnknownCondition[];
  onUnknownChange: (unknown: UnknownCondition[]) => void;
}

const Criterion = <Name extends CohortCriteria>({
  name,
  value,
  onChange,
  options = {},
  hiddenProofFileTypes,
}: CriterionProps & { name: Name }) => {
  const all: AllCriteriaOptions = options;
  return createElement<CriterionEditorProps<Name>>(cohortCriteriaEditors[name], {
    value: value?.[name],
    onChange: (changed) => onChange(name, changed),
    options: all[name],
    hiddenProofFileTypes,
  });
};

/** The cards of the criteria, in as many columns as there is room for. */
const CohortCriteriaGrid = ({
  criterias,
  unknown,
  onUnknownChange,
  ...props
}: CohortCriteriaGridProps) => (
  <div
    className={cn(
      "grid gap-2 @lg:gap-3",
      criterias.length > 1 && "@md:grid-cols-2",
      criterias.length > 2 && "@2xl:grid-cols-3",
    )}
  >
    {criterias.map((name) => (
      <Criterion key={name} name={name} {...props} />
    ))}
    {unknown.map((condition, index) => (
      <CohortCriteriaGone
        key={`${condition.name} ${index}`}
        reason="unknown"
        name={condition.name}
        onReset={() => onUnknownChange(unknown.filter((other) => other !== condition))}
      />
    ))}
  </div>
);
export default CohortCriteriaGrid;
