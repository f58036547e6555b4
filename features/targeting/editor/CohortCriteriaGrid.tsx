import { createElement } from "react";
import { cn } from "../../../ui/cn";
import type { CohortUserFilters } from "../audience/cohortUserValue";
import type { CohortCriteria, CohortCriteriaOptions } from "./cohortCriteria";
import {
  cohortCriteriaEditors,
  type AllCriteriaOptions,
  type CriterionEditorProps,
} from "./cohortCriteriaEditors";

interface CohortCriteriaGridProps {
  criterias: readonly CohortCriteria[];
  value: CohortUserFilters | null | undefined;
  onChange: <Name extends CohortCriteria>(name: Name, value: CohortUserFilters[Name]) => void;
  options?: CohortCriteriaOptions | undefined;
  hiddenProofFileTypes?: readonly string[] | undefined;
}

const Criterion = <Name extends CohortCriteria>({
  name,
  value,
  onChange,
  options = {},
  hiddenProofFileTypes,
}: Omit<CohortCriteriaGridProps, "criterias"> & { name: Name }) => {
  const all: AllCriteriaOptions = options;
  return createElement<CriterionEditorProps<Name>>(cohortCriteriaEditors[name], {
    value: value?.[name],
    onChange: (changed) => onChange(name, changed),
    options: all[name],
    hiddenProofFileTypes,
  });
};

/** The cards of the criteria, in as many columns as there is room for. */
const CohortCriteriaGrid = ({ criterias, ...props }: CohortCriteriaGridProps) => (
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
  </div>
);
export default CohortCriteriaGrid;
