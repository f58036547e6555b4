/*
 * Lets people be chosen by a date of a proof file, between a start and an end. The held bounds go
 * through dateOf for the description, while the interval input gets the value as it is held. One
 * bound is enough to mark the card as filled, and resetting sends an empty object without either.
 */
import { useTranslation } from "react-i18next";
import { CohortCriteriaContent } from "../criterion-inputs/CohortCriteriaContent";
import { CohortCriteriaDateInterval, dateOf } from "../criterion-inputs/CohortCriteriaDateInterval";
import { cohortCriteriaDateIntervalSchema } from "../criterion-inputs/cohortCriteriaDateIntervalSchema";
import { CohortCriteriaPopover } from "../criterion-inputs/CohortCriteriaPopover";
import { useCriteriaDescription } from "../criterion-inputs/useCriteriaDescription";
import type { ProofFileCriterionProps } from "./CohortCriteriaProofFiles";

/**
 * Built once when the module loads and shared by all date cards.
 */
const rule = cohortCriteriaDateIntervalSchema();

export const ProofFileDateCriterion = ({
  criterionKey,
  label,
  value,
  onChange,
}: ProofFileCriterionProps) => {
  // The title is looked up by the criterion's full key, and the label from the parent is used only
  // when no such text exists.
  const { t } = useTranslation("cohort", { keyPrefix: "criterias.proofFiles" });
  const { generateCriteriaDescriptionFromDateInterval } = useCriteriaDescription();
  return (
    <CohortCriteriaPopover
      label={t(criterionKey, { defaultValue: label })}
      description={generateCriteriaDescriptionFromDateInterval({
        startsAt: dateOf(value?.startsAt),
        endsAt: dateOf(value?.endsAt),
      })}
      isFilled={Boolean(value?.startsAt || value?.endsAt)}
      validationSchema={rule}
      value={value}
      popOverClassName="sm:min-w-104"
    >
      <CohortCriteriaContent onReset={() => onChange({})}>
        <CohortCriteriaDateInterval value={value} onChange={onChange} />
      </CohortCriteriaContent>
    </CohortCriteriaPopover>
  );
};
