import type { ProofFileCriterion, ProofFileValue } from "../audience/cohortUserValue";
import type { CohortUserCriteriaProofFilesFieldFragment } from "./CompanyCriteria.generated";

type Field = CohortUserCriteriaProofFilesFieldFragment["fields"][number];

/** A field of a kind of paper by which people can be chosen, with what was chosen for it. */
export interface ProofFileFieldCriterion extends Pick<Field, "name" | "type" | "values"> {
  key: string;
  value: ProofFileCriterion["value"];
}

export const proofFileCriteria = (
  kinds: readonly CohortUserCriteriaProofFilesFieldFragment[],
  chosen: readonly ProofFileCriterion[],
): ProofFileFieldCriterion[] =>
  kinds.flatMap((kind) =>
    kind.fields
      .filter(({ isCriteria }) => isCriteria)
      .map(({ name, type, values }) => {
        const key = `${kind.name}_${name}`;
        const value = chosen.find((criterion) => criterion.key === key)?.value ?? null;
        return { key, name, type, values, value };
      }),
  );

/** What was chosen for fields by which the company no longer lets people be chosen. */
export const goneProofFileCriteria = (
  known: readonly ProofFileFieldCriterion[],
  chosen: readonly ProofFileCriterion[],
): ProofFileCriterion[] =>
  chosen.filter(
    ({ key, value }) =>
      Object.values(value ?? {}).some((one) => one != null) &&
      !known.some((criterion) => criterion.key === key),
  );

/** The value of every field that has a card; texts have none. */
export const valueOf = ({ value }: ProofFileFieldCriterion): ProofFileValue | null =>
  typeof value === "object" ? value : null;
