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

/** The value of every field that has a card; texts have none. */
export const valueOf = ({ value }: ProofFileFieldCriterion): ProofFileValue | null =>
  typeof value === "object" ? value : null;
