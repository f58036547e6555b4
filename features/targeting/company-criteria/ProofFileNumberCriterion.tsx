/*
 * Edits a number range of a proof file field, with an extra checkbox for people without a value on
 * one particular field. Two rules judge the value: the decimal range's own, and the stricter one
 * by which the whole list is checked. Failing either marks the card as errored, so a number that
 * the form would refuse is already shown as wrong here.
 */
import { useTranslation } from "react-i18next";
import type { ProofFileValue } from "../audience/cohortUserValue";
import { HighlightedCheckbox } from "../criterion-inputs/HighlightedCheckbox";
import { CohortCriteriaContent } from "../criterion-inputs/CohortCriteriaContent";
import { CohortCriteriaDecimalRange } from "../criterion-inputs/CohortCriteriaDecimalRange";
import { cohortCriteriaDecimalRangeSchema } from "../criterion-inputs/cohortCriteriaDecimalRangeSchema";
import { CohortCriteriaPopover } from "../criterion-inputs/CohortCriteriaPopover";
import { RuleMessages } from "../criterion-inputs/RuleMessages";
import { isValid, ruleErrors } from "../criterion-inputs/ruleErrors";
import { useCriteriaDescription } from "../criterion-inputs/useCriteriaDescription";
import { isBounded } from "../membership-criteria/rangeKey";
import { proofFileNumberSchema } from "./cohortProofFilesSchema";
import type { ProofFileCriterionProps } from "./CohortCriteriaProofFiles";

/**
 * Shared by all number cards, since it depends on no props.
 */
const rule = cohortCriteriaDecimalRangeSchema();

export const ProofFileNumberCriterion = ({
  name,
  label,
  value,
  onChange,
}: ProofFileCriterionProps) => {
  // The closing function of the popover is handed down to the range input, so that submitting
  // there closes the card.
  const { t } = useTranslation("cohort");
  const { generateCriteriaDescriptionFromIntegerRange } = useCriteriaDescription();
  // Merges, so that editing a bound keeps the flag and the other bound: { isNull: true } with {
  // gte: 100 } gives { isNull: true, gte: 100 }. The reset goes round this function on purpose of
  // its effect: it calls onChange directly with two null bounds, and `isNull` is dropped.
  const change = (changes: ProofFileValue) => onChange({ ...value, ...changes });
  // The form is stricter than the range, and says so here, where it can be mended.
  const refusals = isValid(rule, value) ? ruleErrors(proofFileNumberSchema, value) : {};
  // When the range's own rule already fails, `refusals` is empty and only the first half of
  // `isErrored` applies. Otherwise one message is shown, the lower bound's before the upper's. A
  // described range takes precedence over the text for `isNull`.
  return (
    <CohortCriteriaPopover
      label={label}
      description={
        generateCriteriaDescriptionFromIntegerRange(value) ??
        (value?.isNull ? t("components.cohortCriteriaIsNull") : undefined)
      }
      isFilled={isBounded(value) || value?.isNull === true}
      isErrored={!isValid(rule, value) || Object.keys(refusals).length > 0}
    >
      {(onOpenChange) => (
        <CohortCriteriaContent onReset={() => onChange({ gte: null, lte: null })}>
          {name === "familyQuotient" && (
            <div className="-mx-2 mb-3">
              <HighlightedCheckbox
                label={t("components.cohortCriteriaIsNull")}
                checked={value?.isNull === true}
                onCheckedChange={(isNull) => change({ isNull })}
              />
            </div>
          )}
          <CohortCriteriaDecimalRange
            value={value}
            onChange={change}
            onSubmit={() => onOpenChange(false)}
          />
          <RuleMessages messages={refusals.gte ?? refusals.lte} />
        </CohortCriteriaContent>
      )}
    </CohortCriteriaPopover>
  );
};
