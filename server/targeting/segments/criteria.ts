/*
 * Decides whether a person meets a tree of criteria. The matcher walks the groups down to the
 * leaves, reads each leaf's value through the attribute of the same field, and compares it by the
 * leaf's type. Numbers and dates share the same comparisons, which works because dates are ISO
 * texts that sort in calendar order.
 */
import type { BeneficiaryRecord } from "../../family/records";
import type { UserRecord } from "../../people/records";
import { fold } from "../../query/text";
import type { Attribute } from "./attributes";
import type { CriteriaLeaf, CriteriaNode } from "./criteriaTree";

type Of<Type extends CriteriaLeaf["type"]> = Extract<CriteriaLeaf, { type: Type }>;

const inRange = <Value extends number | string>(
  value: Value,
  operator: string,
  [first, second]: Value[],
): boolean => {
  // Without a value to compare with, nothing is in range.
  if (first === undefined) return false;
  if (/^(GREATER_THAN|AFTER)$/.test(operator)) return value > first;
  if (/^(GREATER_THAN|AFTER)_OR_EQUAL$/.test(operator)) return value >= first;
  if (/^(LESS_THAN|BEFORE)$/.test(operator)) return value < first;
  if (/^(LESS_THAN|BEFORE)_OR_EQUAL$/.test(operator)) return value <= first;
  // Both ends belong to the range: [10, 20] accepts 10 and 20. A single value, or ends in the
  // wrong order, accepts nothing.
  return operator === "BETWEEN" && second !== undefined && value >= first && value <= second;
};

/**
 * EQUALS accepts any of the wanted values, while the other operators use only the first one or
 * two.
 */
const compare = <Value extends number | string>(value: Value, operator: string, wanted: Value[]) =>
  operator === "EQUALS" ? wanted.includes(value) : inRange(value, operator, wanted);

const textMatches = (text: string, { operator, value }: Of<"string">) => {
  // Equality is exact, whereas the operators below compare folded texts.
  if (operator === "EQUALS") return value.includes(text);
  const folded = fold(text);
  return value.some((wanted) => {
    if (operator === "STARTS_WITH") return folded.startsWith(fold(wanted));
    return operator === "ENDS_WITH" ? folded.endsWith(fold(wanted)) : folded.includes(fold(wanted));
  });
};

/**
 * Somebody without a date passes only when neither bound is given. With a minimum of "2010-01-01"
 * alone, "2012-05-03" passes and null does not.
 */
const isWithin = (day: string | null, min = "", max = "9999") =>
  day === null ? !min && max === "9999" : day >= min && day <= max;

const leafMatches = (leaf: CriteriaLeaf, value: unknown): boolean => {
  // Households come before the test for missing values, since an empty one is a count of 0: EQUALS
  // [0] finds people without children.
  if (leaf.type === "children" || leaf.type === "partner") {
    const household = value as BeneficiaryRecord[];
    const count = household.filter(({ birthDate, unionDate }) =>
      leaf.type === "children"
        ? isWithin(birthDate, leaf.minBirthDate, leaf.maxBirthDate)
        : isWithin(unionDate, leaf.minUnionDate, leaf.maxUnionDate),
    ).length;
    return compare(count, leaf.operator, leaf.value);
  }
  // Zero is a value like any other and does not count as missing.
  const isMissing = value == null || value === "" || (Array.isArray(value) && !value.length);
  if (leaf.type === "null") return isMissing === (leaf.operator === "IS_NULL");
  if (isMissing) return false;
  if (leaf.type === "string") return typeof value === "string" && textMatches(value, leaf);
  // Cuts a timestamp down to its day. Otherwise "2024-05-01T08:00" would sort after "2024-05-01"
  // and wrongly meet AFTER.
  if (leaf.type === "date")
    return typeof value === "string" && compare(value.slice(0, 10), leaf.operator, leaf.value);
  // Text that is no number turns into NaN, which meets no comparison.
  return compare(Number(value), leaf.operator, leaf.value);
};

/**
 * Tells who meets a tree of criteria. What asks for nothing, or for a field that the company no longer
 * keeps, is met by nobody: a segment never grows by a mistake.
 */
export const criteriaMatcher = (tree: CriteriaNode | null, attributes: readonly Attribute[]) => {
  const readers = new Map(attributes.map(({ definition, read }) => [definition.field, read]));
  const matches = (node: CriteriaNode, user: UserRecord): boolean => {
    if ("criterias" in node) {
      const isMet = (child: CriteriaNode) => matches(child, user);
      if (node.type === "or") return node.criterias.some(isMet);
      // On an empty list every() is true, so the length is checked to keep an empty group from
      // matching everybody; some() is already false there.
      return node.criterias.length > 0 && node.criterias.every(isMet);
    }
    const read = readers.get(node.field);
    // An unknown field fails even for IS_NULL, because the reader is checked before the value.
    return read !== undefined && leafMatches(node, read(user));
  };
  return (user: UserRecord) => tree !== null && matches(tree, user);
};
