import { isEmptyFilterValue } from "./pruneEmptyFilterValues";
import type { AudienceFilter, StoredNode } from "./criterion";
import { isNode, nodesOf } from "./storedNodes";

/**
 * A condition of a stored filter that no criterion stands for. It stays until somebody takes it
 * back: without it the audience would be wider than it was chosen.
 */
export interface UnknownCondition {
  name: string;
  /** The filter that it comes from, which alone can hold it. */
  filter: Exclude<AudienceFilter, "ticket">;
  condition: StoredNode;
}

/** How a time is measured, not what is asked. */
const measures = new Set(["referenceDate", "unit"]);

/**
 * Whether all that a stored condition asks is written too. Numbers and days may be rounded;
 * texts are what a condition is about.
 */
export const isWritten = (stored: unknown, written: unknown): boolean => {
  if (isEmptyFilterValue(stored)) return true;
  if (written === undefined || written === null) return false;
  if (Array.isArray(stored) && stored.some(isNode))
    return stored.every((one) => nodesOf(written).some((other) => isWritten(one, other)));
  if (isNode(stored))
    return (
      isNode(written) &&
      Object.entries(stored).every(
        ([name, value]) => measures.has(name) || isWritten(value, written[name]),
      )
    );
  return typeof written !== "string" || stored === written;
};

const structure = new Set(["AND", "OR", "and", "beneficiaryType", "filterType", "or"]);

/** What a condition is about, in the API's words; nothing for one that says nothing. */
export const nameOf = (condition: StoredNode): string => {
  const names = Object.entries(condition).flatMap(([name, value]) =>
    structure.has(name) ? nodesOf(value).map(nameOf) : name,
  );
  return [...new Set(names.filter(Boolean))].join(", ");
};

/** Both conditions; where they speak of the same value the second one counts. */
export const mergeConditions = (first: StoredNode, second: StoredNode): StoredNode => {
  const merged = { ...first };
  for (const [name, value] of Object.entries(second)) {
    const known = merged[name];
    if (isNode(known) && isNode(value)) merged[name] = mergeConditions(known, value);
    else if (Array.isArray(known) && Array.isArray(value) && value.some(isNode))
      merged[name] = [...known, ...value];
    else merged[name] = value;
  }
  return merged;
};
