import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import type { ZodMiniType } from "zod/mini";
import type { CriterionProps } from "../editor/cohortCriteria";
import { CohortCriteriaCheckboxList } from "../criterion-inputs/CohortCriteriaCheckboxList";
import { CohortCriteriaContent } from "../criterion-inputs/CohortCriteriaContent";
import { CohortCriteriaPopover } from "../criterion-inputs/CohortCriteriaPopover";
import {
  useCriteriaDescription,
  type CriterionItem,
} from "../criterion-inputs/useCriteriaDescription";

interface ListCriterionProps<Value extends string> extends CriterionProps<Value[]> {
  /** Of its texts under "criterias". */
  name: "contract" | "jobTitle" | "roles" | "status" | "worksite";
  items: readonly CriterionItem<Value>[];
  validationSchema: ZodMiniType;
  /** Stands in the place of the list when there is none. */
  instead?: ReactNode;
  /** Follows the list. */
  children?: ReactNode;
}

/** A criterion whose values are ticked in a list. */
export const ListCriterion = <Value extends string>({
  name,
  items,
  value,
  onChange,
  disabled,
  validationSchema,
  instead,
  children,
}: ListCriterionProps<Value>) => {
  const { t } = useTranslation("cohort", { keyPrefix: "criterias" });
  const { generateCriteriaDescriptionFromArray } = useCriteriaDescription();
  const count = value?.length ?? 0;
  return (
    <CohortCriteriaPopover
      label={t(`${name}.label`)}
      description={generateCriteriaDescriptionFromArray(value, items)}
      descriptionFallback={t(`${name}.description.overflow`, { count })}
      isFilled={count > 0}
      validationSchema={validationSchema}
      value={value}
      disabled={disabled}
    >
      <CohortCriteriaContent resetCount={count} onReset={() => onChange([])}>
        {instead ?? <CohortCriteriaCheckboxList items={items} value={value} onChange={onChange} />}
        {children}
      </CohortCriteriaContent>
    </CohortCriteriaPopover>
  );
};
