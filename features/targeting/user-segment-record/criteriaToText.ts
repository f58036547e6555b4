/*
 * Turns one criterion of a segment into a sentence fragment for the screen. criteriaToText walks
 * the tree: it joins the children of a group with the translated "and" or "or" and hands each leaf
 * to leafToText, which picks a translation key from the leaf's type and operator. The definition
 * travels down unchanged, so that enum values can be shown by their labels. An empty group gives
 * an empty string.
 */
import type { TFunction } from "i18next";
import {
  isGroup,
  type UserSegmentBaseCriteria,
  type UserSegmentLeafCriteria,
  type UserSegmentNullCriteria,
} from "./userSegmentCriteria";
import type { UserSegmentCriteriaDefinitionFragment } from "./UserSegmentRecord.generated";

type Texts = TFunction<"userSegment", "criterias">;
type Definition = UserSegmentCriteriaDefinitionFragment;

const comparisons = ["GREATER_THAN", "GREATER_THAN_OR_EQUAL", "LESS_THAN", "LESS_THAN_OR_EQUAL"];
const amounts = ["EQUALS", "BETWEEN", ...comparisons];
/** The operators that have words; the values of others stand alone. */
const operators: Record<UserSegmentLeafCriteria["type"], string[]> = {
  null: ["IS_NULL", "IS_NOT_NULL"],
  string: ["EQUALS", "CONTAINS", "STARTS_WITH", "ENDS_WITH"],
  number: amounts,
  duration: amounts,
  date: ["EQUALS", "AFTER", "BEFORE", "AFTER_OR_EQUAL", "BEFORE_OR_EQUAL", "BETWEEN"],
  children: amounts,
  partner: ["EQUALS"],
};

/**
 * A value that the options don't list stays as it is, so it is still shown.
 */
const labelsOf = (values: string[], definition: Definition) => {
  if (definition.__typename !== "CriteriaDefinitionEnum") return values;
  const labels = new Map(definition.options.map(({ value, label }) => [value, label]));
  return values.map((value) => labels.get(value) ?? value);
};

/** "2 children", then when they were born. */
const withDates = (
  group: "children" | "partner",
  prefix: string,
  [min, max]: [string | undefined, string | undefined],
  t: Texts,
) => {
  if (min && max) return t(`${group}.min_max`, { prefix, min, max });
  if (min) return t(`${group}.min`, { prefix, value: min });
  return max ? t(`${group}.max`, { prefix, value: max }) : prefix;
};

const nullCriteriaLabel = ({ operator }: UserSegmentNullCriteria, t: Texts) =>
  t(`null.${operator}`);

/**
 * A number leaf with BETWEEN and [2, 5] asks for "number.BETWEEN" with min 2 and max 5. With an
 * operator outside the table, the same leaf reads "2, 5".
 */
const leafToText = (leaf: UserSegmentLeafCriteria, definition: Definition, t: Texts): string => {
  const isKnown = operators[leaf.type]?.includes(leaf.operator) ?? false;
  if (leaf.type === "null") return isKnown ? nullCriteriaLabel(leaf, t) : "";
  if (leaf.type === "children" || leaf.type === "partner") {
    const [min, max] = leaf.value;
    // The count picks the plural form. An unknown operator leaves the prefix empty, but withDates
    // can still add the dates.
    const prefix = isKnown ? t(`${leaf.type}.${leaf.operator}`, { count: min, min, max }) : "";
    return leaf.type === "children"
      ? withDates("children", prefix, [leaf.minBirthDate, leaf.maxBirthDate], t)
      : withDates("partner", prefix, [leaf.minUnionDate, leaf.maxUnionDate], t);
  }
  // A type that the table lacks gives no words, whatever its values.
  if (!operators[leaf.type]) return "";
  if (!isKnown) return leaf.value.join(", ");
  const shown = leaf.type === "string" ? labelsOf(leaf.value, definition) : leaf.value;
  const [min, max] = leaf.value;
  return t(`${leaf.type}.${leaf.operator}`, { value: min, min, max, values: shown.join(", ") });
};

/** A criterion in words, for the administrator. */
export const criteriaToText = (
  node: UserSegmentBaseCriteria,
  definition: Definition,
  t: Texts,
): string =>
  isGroup(node)
    ? node.criterias.map((child) => criteriaToText(child, definition, t)).join(` ${t(node.type)} `)
    : leafToText(node, definition, t);
