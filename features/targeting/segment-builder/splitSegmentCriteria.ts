import { collectCriteriaFields } from "../user-segment-record/collectCriteriaFields";
import type {
  UserSegmentBaseCriteria,
  UserSegmentAndCriteria,
} from "../user-segment-record/userSegmentCriteria";
import type { UserSegmentCriteriaDefinitionFragment } from "../user-segment-record/UserSegmentRecord.generated";
import { UnknownCriteriaError } from "./UnknownCriteriaError";

/** A card of the builder; without a value while nothing is chosen in it. */
export interface CriteriaEntry {
  field: string;
  definition: UserSegmentCriteriaDefinitionFragment;
  value: UserSegmentBaseCriteria | undefined;
}

/** The cards of a stored tree. One that these can't show must not be edited, or it would be lost. */
export const splitSegmentCriteria = (
  { criterias }: UserSegmentAndCriteria,
  definitions: readonly UserSegmentCriteriaDefinitionFragment[],
): CriteriaEntry[] => {
  const byField = new Map(definitions.map((definition) => [definition.field, definition]));
  return criterias.map((value) => {
    const [field, ...others] = new Set(collectCriteriaFields(value));
    if (others.length) throw new Error("Criteria with multiple fields");
    if (field === undefined) throw new Error("Criteria with no fields");
    const definition = byField.get(field);
    if (!definition) throw new UnknownCriteriaError();
    return { field, value, definition };
  });
};

export const joinSegmentCriteria = (entries: readonly CriteriaEntry[]): UserSegmentAndCriteria => ({
  type: "and",
  criterias: entries.flatMap(({ value }) => (value ? [value] : [])),
});
