/*
 * Offers the options of a proof file field as a list of checkboxes in a popover. The value has two
 * independent parts, the chosen options in `in` and the `isNull` flag, and each handler spreads
 * the current value so that changing one keeps the other. Resetting sends an empty object, which
 * clears both.
 */
import { useTranslation } from "react-i18next";
import { CohortCriteriaCheckboxList } from "../criterion-inputs/CohortCriteriaCheckboxList";
import { HighlightedCheckbox } from "../criterion-inputs/HighlightedCheckbox";
import { CohortCriteriaContent } from "../criterion-inputs/CohortCriteriaContent";
import { CohortCriteriaPopover } from "../criterion-inputs/CohortCriteriaPopover";
import { useCriteriaDescription } from "../criterion-inputs/useCriteriaDescription";
import { proofFileChoiceSchema } from "./cohortProofFilesSchema";
import type { ProofFileCriterionProps } from "./CohortCriteriaProofFiles";

export const ProofFileChoiceCriterion = ({
  name,
  label,
  values,
  value,
  onChange,
}: ProofFileCriterionProps) => {
  // The first namespace is the default one, so texts from "account" need their prefix. A field
  // without an overflow text there gets an empty fallback.
  const { t } = useTranslation(["cohort", "account"]);
  const { generateCriteriaDescriptionFromArray } = useCriteriaDescription();
  // An option without a label shows its value.
  const items = (values ?? []).map((item) => ({
    value: item.value,
    label: item.label ?? item.value,
  }));
  // Counts the chosen options alone. With { isNull: true } it is 0, yet the card is filled; with
  // options and the flag together, the description names the options and the flag's text is used
  // only when that description is empty.
  const count = value?.in?.length ?? 0;
  return (
    <CohortCriteriaPopover
      label={label}
      description={
        generateCriteriaDescriptionFromArray(value?.in, items) ||
        (value?.isNull ? t("components.cohortCriteriaIsNull") : undefined)
      }
      descriptionFallback={t(
        `account:components.ProofFormFieldComponent.filter.${name}.description.overflow`,
        { count, defaultValue: "" },
      )}
      isFilled={count > 0 || value?.isNull === true}
      validationSchema={proofFileChoiceSchema}
      value={value}
    >
      <CohortCriteriaContent resetCount={count} onReset={() => onChange({})}>
        {name === "salaryBand" && (
          <div className="-mx-2 mb-0.5">
            <HighlightedCheckbox
              label={t("components.cohortCriteriaIsNull")}
              checked={value?.isNull === true}
              onCheckedChange={(isNull) => onChange({ ...value, isNull })}
            />
          </div>
        )}
        <CohortCriteriaCheckboxList
          items={items}
          value={value?.in}
          onChange={(chosen) => onChange({ ...value, in: chosen })}
        />
      </CohortCriteriaContent>
    </CohortCriteriaPopover>
  );
};
