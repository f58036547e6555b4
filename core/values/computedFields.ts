interface Field {
  name: string;
  type: string;
  values?: readonly { value: string }[] | null;
}

const operations: Record<string, (a: number, b: number) => number> = {
  SUM: (a, b) => a + b,
  SUBSTRACT: (a, b) => a - b,
  MULTIPLY: (a, b) => a * b,
  DIVIDE: (a, b) => (b === 0 ? 0 : a / b),
};

export const isComputedField = (type: string): boolean => Object.hasOwn(operations, type);

/** The fields that make up a computed one. */
const operandsOf = ({ type, values }: Field): string[] =>
  isComputedField(type) && values && values.length > 1
    ? values.slice(0, 2).map(({ value }) => value)
    : [];

/** What the computed fields of a kind of proof come to; nothing while a part is missing. */
export const computeFields = (
  fields: readonly Field[],
  values: Readonly<Record<string, unknown>>,
): Record<string, number | undefined> =>
  Object.fromEntries(
    fields
      .filter(({ type }) => isComputedField(type))
      .map((field) => {
        const [a, b] = operandsOf(field).map((name) => values[name]);
        const isKnown = Number.isFinite(a) && Number.isFinite(b);
        return [field.name, isKnown ? operations[field.type]?.(Number(a), Number(b)) : undefined];
      }),
  );
