/*
 * Orders the rows of a list by one or more fields. `criteria` brings every accepted shape of
 * sorter to pairs of name and direction; `sortRows` reads those values once per row, then compares
 * pair by pair until one differs.
 */
import { isRecord, readField, type Fields } from "./fields";

type Direction = "ASC" | "DESC";

/**
 * With `numeric`, digits in a text count as a number: "Noé 9" comes before "Noé 10".
 */
const { compare: compareTexts } = new Intl.Collator("fr", { numeric: true });

/** The schema writes some fields as constants: CREATED_AT is `createdAt`. */
const fieldName = (name: string) =>
  /^[A-Z_]+$/.test(name)
    ? name.toLowerCase().replace(/_(.)/g, (_, letter: string) => letter.toUpperCase())
    : name;

const criteria = (sorter: unknown): [string, Direction][] => {
  if (Array.isArray(sorter)) return sorter.flatMap(criteria);
  if (!isRecord(sorter)) return [];
  const { field, direction, order, ...fields } = sorter;
  // Both `{ field: "AGE", order: "ASC" }` and `{ age: "ASC" }` become the pair age, ASC.
  const pairs =
    typeof field === "string" ? [[fieldName(field), direction ?? order]] : Object.entries(fields);
  return pairs.flatMap(([name, way]) =>
    way === "ASC" || way === "DESC" ? [[String(name), way] satisfies [string, Direction]] : [],
  );
};

const compare = (a: unknown, b: unknown): number =>
  typeof a === "string" && typeof b === "string" ? compareTexts(a, b) : Number(a) - Number(b);

/** A sorted copy. Rows without a value come last in both directions; equal rows keep their order. */
export const sortRows = <Row>(rows: Row[], sorter: unknown, fields: Fields<Row> = {}): Row[] => {
  const keys = criteria(sorter);
  // Without criteria the given array itself comes back, not a copy.
  if (keys.length === 0) return rows;
  const keyed = rows.map((row) => ({
    row,
    values: keys.map(([name]) => readField(row, name, fields)),
  }));
  keyed.sort((a, b) => {
    for (const [index, [, direction]] of keys.entries()) {
      const [left, right] = [a.values[index], b.values[index]];
      if (left == null && right == null) continue;
      if (left == null) return 1;
      if (right == null) return -1;
      const result = compare(left, right);
      // Only this result is turned round for DESC; the null checks above return first, which keeps
      // empty values last.
      if (result !== 0) return direction === "ASC" ? result : -result;
    }
    return 0;
  });
  return keyed.map(({ row }) => row);
};
