/*
 * Lets somebody choose texts for a custom field inside a popover. The chosen texts drive the rest
 * of the card: joined with commas they describe it, and their number goes into the fallback text
 * and the reset count. Resetting sends undefined rather than an empty list.
 */
import { useTranslation } from "react-i18next";
import { CohortCriteriaContent } from "../criterion-inputs/CohortCriteriaContent";
import { CohortCriteriaPopover } from "../criterion-inputs/CohortCriteriaPopover";
import { CohortCriteriaStringSelect } from "../criterion-inputs/CohortCriteriaStringSelect";
import type { CriterionProps } from "../editor/cohortCriteria";
import { textListSchema } from "../membership-criteria/textListSchema";

export const CohortCriteriaCustomFieldString = ({
  label,
  value,
  onChange,
  disabled,
}: CriterionProps<string[] | undefined> & { label: string }) => {
  const { t } = useTranslation("cohort");
  // Undefined, null and an empty list all give 0, which leaves the card unfilled; two texts give
  // 2.
  const count = value?.length ?? 0;
  return (
    <CohortCriteriaPopover
      label={label}
      description={value?.join(", ")}
      descriptionFallback={t("criterias.customFieldString.description.overflow", { count })}
      isFilled={count > 0}
      validationSchema={textListSchema}
      value={value}
      disabled={disabled}
    >
      <CohortCriteriaContent resetCount={count} onReset={() => onChange(undefined)}>
        <CohortCriteriaStringSelect aria-label={label} value={value} onChange={onChange} />
      </CohortCriteriaContent>
    </CohortCriteriaPopover>
  );
};
