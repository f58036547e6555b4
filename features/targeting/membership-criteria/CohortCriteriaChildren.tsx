import { useTranslation } from "react-i18next";
import type { CohortUserFilters } from "../audience/cohortUserValue";
import { CohortCriteriaContent } from "../criterion-inputs/CohortCriteriaContent";
import { CohortCriteriaIntegerRange } from "../criterion-inputs/CohortCriteriaIntegerRange";
import { CohortCriteriaPopover } from "../criterion-inputs/CohortCriteriaPopover";
import { ChoiceList } from "../../../ui/forms/inputs/ChoiceList";
import type { CriterionProps } from "../editor/cohortCriteria";
import { childrenAgeSchema, childrenSchema } from "./childrenSchema";
import { rangeKey } from "./rangeKey";

type Children = NonNullable<CohortUserFilters["children"]>;

export const CohortCriteriaChildren = ({ value, onChange, disabled }: CriterionProps<Children>) => {
  const { t } = useTranslation("cohort", { keyPrefix: "criterias.children" });
  const { has, age } = value ?? {};
  const count = age?.lte ?? age?.gte ?? 0;
  const isChosen = typeof has === "boolean";
  return (
    <CohortCriteriaPopover
      label={t("label")}
      description={
        isChosen ? t(`values.${(has && rangeKey(age)) || has}`, { ...age, count }) : undefined
      }
      isFilled={isChosen}
      validationSchema={childrenSchema}
      value={value}
      disabled={disabled}
    >
      {(onOpenChange) => (
        <CohortCriteriaContent
          onReset={() => onChange({ has: null, age: { gte: null, lte: null } })}
        >
          <ChoiceList
            aria-label={t("label")}
            items={[
              { value: "false", label: t("fields.radio.false") },
              { value: "true", label: t("fields.radio.true") },
            ]}
            value={isChosen ? (`${has}` as const) : null}
            onChange={(choice) => onChange({ has: choice === "true" })}
            className="mb-4"
          />
          <CohortCriteriaIntegerRange
            value={age}
            onChange={(ages) => onChange({ has: true, age: ages })}
            min={{ label: t("fields.min.label") }}
            max={{ label: t("fields.max.label") }}
            disabled={has === false}
            validationSchema={childrenAgeSchema}
            onSubmit={() => onOpenChange(false)}
          />
        </CohortCriteriaContent>
      )}
    </CohortCriteriaPopover>
  );
};
