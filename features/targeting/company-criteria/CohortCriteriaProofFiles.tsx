/*
 * Queries the kinds of proof file that the company uses, merges their fields with the chosen
 * criteria and picks a card component by field type. Cards report a new value by key, and the
 * complete list is then rebuilt and passed to onChange. Criteria without a card stay in that list,
 * and those whose field is no longer offered are shown as gone until they are reset.
 */
import type { ComponentType } from "react";
import { useTranslation } from "react-i18next";
import type { ProofFileFieldType } from "../../../core/graphql/types.generated";
import type { ProofFileCriterion, ProofFileValue } from "../audience/cohortUserValue";
import { CohortCriteriaFailed } from "../criterion-inputs/CohortCriteriaFailed";
import type { CriterionProps } from "../editor/cohortCriteria";
import { useCohortUserCriteriaProofFileCompanyConfigsQuery } from "./CompanyCriteria.generated";
import { CohortCriteriaGone } from "./CohortCriteriaGone";
import {
  goneProofFileCriteria,
  proofFileCriteria,
  valueOf,
  type ProofFileFieldCriterion,
} from "./proofFileCriteria";
import { ProofFileChoiceCriterion } from "./ProofFileChoiceCriterion";
import { ProofFileDateCriterion } from "./ProofFileDateCriterion";
import { ProofFileNumberCriterion } from "./ProofFileNumberCriterion";

export interface ProofFileCriterionProps extends Pick<ProofFileFieldCriterion, "name" | "values"> {
  /**
   * React keeps `key` for itself and doesn't pass it on to components, so the criterion's key
   * travels under this name.
   */
  criterionKey: string;
  label: string;
  /**
   * Null when nothing is chosen, and also when the held value is a text.
   */
  value: ProofFileValue | null;
  /**
   * Takes the complete new value, which replaces the old one. A card that changes one part has to
   * spread the rest in itself.
   */
  onChange: (value: ProofFileValue) => void;
}

/** The types by which people can be chosen. */
const cards: Partial<Record<ProofFileFieldType, ComponentType<ProofFileCriterionProps>>> = {
  NUMBER: ProofFileNumberCriterion,
  DIVIDE: ProofFileNumberCriterion,
  DATE: ProofFileDateCriterion,
  ENUM: ProofFileChoiceCriterion,
};

interface CohortCriteriaProofFilesProps extends CriterionProps<ProofFileCriterion[]> {
  /** Keys of criteria that keep their value but have no card. */
  hiddenProofFileTypes?: readonly string[] | undefined;
}

/** A card for each thing that the company's people prove with papers. */
export const CohortCriteriaProofFiles = ({
  value,
  onChange,
  hiddenProofFileTypes = [],
}: CohortCriteriaProofFilesProps) => {
  // Labels are looked up by field name; a name without a translation is shown as it is.
  const { t } = useTranslation("account", {
    keyPrefix: "components.ProofFormFieldComponent.field",
  });
  const { data, error, refetch } = useCohortUserCriteriaProofFileCompanyConfigsQuery();
  const kinds = data?.viewer?.company?.proofFileCompanyConfigs;
  if (!kinds) return error ? <CohortCriteriaFailed onRetry={refetch} /> : null;

  const criteria = proofFileCriteria(kinds, value ?? []);
  // Compared with all offered fields, with or without a card, so a hidden criterion doesn't count
  // as gone. An entry for an unknown key whose members are all null is in neither list, and the
  // next change leaves it out.
  const gone = goneProofFileCriteria(criteria, value ?? []);
  // The options in `values` only serve the cards, so they are taken out before the criteria go to
  // onChange.
  const known = criteria.map(({ values: _values, ...criterion }) => criterion);
  const change = (key: string, changed: ProofFileValue) =>
    onChange([
      ...known.map((criterion) =>
        criterion.key === key ? { ...criterion, value: changed } : criterion,
      ),
      ...gone,
    ]);

  const cardsOfKnown = criteria.map((criterion) => {
    const { key, name, type, values } = criterion;
    // Undefined for a hidden key or for a type such as TEXT that has no entry in `cards`. Nothing
    // is drawn then, but the criterion is still in `known` and keeps its value through every
    // change.
    const Card = hiddenProofFileTypes.includes(key) ? undefined : cards[type];
    return (
      Card && (
        <Card
          key={key}
          criterionKey={key}
          name={name}
          label={t(name, { defaultValue: name })}
          values={values}
          value={valueOf(criterion)}
          onChange={(changed) => change(key, changed)}
        />
      )
    );
  });
  return (
    <>
      {cardsOfKnown}
      {gone.map((criterion) => (
        <CohortCriteriaGone
          key={criterion.key}
          name={criterion.key}
          onReset={() => onChange([...known, ...gone.filter((other) => other !== criterion)])}
        />
      ))}
    </>
  );
};
