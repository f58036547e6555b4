import type {
  CompanyMembershipFilter,
  ProofFileFilter,
} from "../../../core/graphql/types.generated";
import type { NumberRange, ProofFileCriterion, ProofFileValue } from "./cohortUserValue";

/** Bounds that limit something: 0 counts as none. */
export const boundsOf = ({ gte, lte }: NumberRange): { gte?: number; lte?: number } => ({
  ...(gte && { gte }),
  ...(lte && { lte }),
});

const momentOf = (text: string | null | undefined): Date | undefined => {
  const date = text ? new Date(text) : undefined;
  return date && !Number.isNaN(date.getTime()) ? date : undefined;
};

const numbers = new Set(["DIVIDE", "MULTIPLY", "NUMBER", "SUBSTRACT", "SUM"]);

/** What a value must be, without the case in which it is missing; nothing for no condition. */
const conditionOf = (
  type: string,
  value: ProofFileValue,
): Omit<ProofFileFilter, "key"> | undefined => {
  if (type === "ENUM") return value.in?.length ? { in: value.in } : undefined;
  if (type === "DATE") {
    const startsAt = momentOf(value.startsAt);
    const endsAt = momentOf(value.endsAt);
    return startsAt || endsAt
      ? { ...(startsAt && { startsAt }), ...(endsAt && { endsAt }) }
      : undefined;
  }
  if (!numbers.has(type)) return undefined;
  const bounds = boundsOf(value);
  // Bounds of 0 still make a condition of their own, one that everybody meets.
  const isGiven = typeof value.gte === "number" || typeof value.lte === "number";
  return Object.keys(bounds).length || (isGiven && !value.isNull) ? bounds : undefined;
};

/** Plain conditions, and those that a missing value meets too, which need an alternative each. */
export const writeProofFiles = (
  criteria: ProofFileCriterion[],
): Pick<CompanyMembershipFilter, "AND" | "proofFiles"> => {
  const proofFiles: ProofFileFilter[] = [];
  const groups: CompanyMembershipFilter[] = [];
  for (const { key, type, value } of criteria) {
    if (!value || typeof value === "string") continue;
    const condition = conditionOf(type, value);
    const isNull =
      value.isNull === true && type !== "DATE" && (type === "ENUM" || numbers.has(type));
    if (isNull && condition)
      groups.push({
        OR: [{ proofFiles: [{ key, isNull }] }, { proofFiles: [{ key, ...condition }] }],
      });
    else if (isNull) proofFiles.push({ key, isNull });
    else if (condition) proofFiles.push({ key, ...condition });
  }
  return { ...(proofFiles.length && { proofFiles }), AND: groups };
};
