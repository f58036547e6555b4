/** A record of the index, as filters read it. */
export type Attributes = Record<string, unknown>;
type Test = (record: Attributes) => boolean;

export class FilterError extends Error {}

/**
 * Single values and lists become one list of strings, and null or a missing attribute becomes an
 * empty one. A count of 12 is read as "12", so facets compare text with text.
 */
const valuesOf = (record: Attributes, attribute: string): string[] =>
  [record[attribute]]
    .flat()
    .filter((value) => value != null)
    .map(String);

const facetTest = (facet: string): Test => {
  const at = facet.indexOf(":");
  // Below 1 covers both a missing colon (-1) and an empty attribute name (0). Only the first colon
  // splits, so the value may contain more of them.
  if (at < 1) throw new FilterError(`"${facet}" is not attribute:value`);
  const [attribute, wanted] = [facet.slice(0, at), facet.slice(at + 1)];
  const isNegative = wanted.startsWith("-");
  const value = isNegative ? wanted.slice(1) : wanted;
  // `types:-TICKET` holds for records without TICKET, including those with no types at all.
  return (record) => valuesOf(record, attribute).includes(value) !== isNegative;
};

/** `["a:1", ["b:2", "b:3"]]`: all members hold, and of a list within them any. */
export const facetFilters = (filters: unknown): Test => {
  // Anything but a string or an array, undefined included, gives no members and so lets every
  // record pass. An empty list inside the array does the opposite: none of its choices can hold,
  // so nothing passes.
  const members = typeof filters === "string" ? [filters] : Array.isArray(filters) ? filters : [];
  const tests = members.map((member) => {
    const any = [member].flat().map((facet) => facetTest(String(facet)));
    return (record: Attributes) => any.some((test) => test(record));
  });
  return (record) => tests.every((test) => test(record));
};

const comparisons: Record<string, (a: number, b: number) => boolean> = {
  "<": (a, b) => a < b,
  "<=": (a, b) => a <= b,
  ">": (a, b) => a > b,
  ">=": (a, b) => a >= b,
  "=": (a, b) => a === b,
  "!=": (a, b) => a !== b,
};

/**
 * The two-character operators come before their first characters; otherwise `<=` would be read as
 * `<` and then `=`. Quoted texts keep their quotes here, so a quoted "AND" is not taken for the
 * keyword.
 */
const token = /\s*(\(|\)|<=|>=|!=|<|>|=|:|"(?:[^"\\]|\\.)*"|'(?:[^'\\]|\\.)*'|[^\s():<>=!"']+)/y;

const tokensOf = (text: string): string[] => {
  const tokens: string[] = [];
  // The sticky expression is shared between calls and remembers its position, so each text must
  // start it at 0 again.
  token.lastIndex = 0;
  while (text.slice(token.lastIndex).trim()) {
    const match = token.exec(text);
    if (!match?.[1]) throw new FilterError(`filters: cannot read "${text}"`);
    tokens.push(match[1]);
  }
  return tokens;
};

const unquote = (text: string) =>
  /^["']/.test(text) ? text.slice(1, -1).replace(/\\(.)/g, "$1") : text;

/** `types:TICKET AND (brand:"A b" OR NOT totalViewCount > 10)` */
export const textFilter = (text: string): Test => {
  const tokens = tokensOf(text);
  if (tokens.length === 0) return () => true;
  let at = 0;
  const take = () => {
    const next = tokens[at];
    if (next === undefined) throw new FilterError("filters: the text ends too early");
    at += 1;
    return next;
  };
  const comes = (word: string) => {
    if (tokens[at]?.toUpperCase() !== word) return false;
    at += 1;
    return true;
  };

  const condition = (): Test => {
    if (comes("NOT")) {
      // NOT takes just the next condition: `NOT a:1 AND b:2` means (NOT a:1) AND b:2.
      const test = condition();
      return (record) => !test(record);
    }
    if (comes("(")) {
      const test = any();
      if (!comes(")")) throw new FilterError("filters: a bracket is not closed");
      return test;
    }
    const [attribute, operator, value] = [unquote(take()), take(), unquote(take())];
    if (operator === ":") return (record) => valuesOf(record, attribute).includes(value);
    const compare = comparisons[operator];
    if (!compare) throw new FilterError(`filters: unknown operator ${operator}`);
    // One matching value of a list is enough, also for `!=`. Text that is not a number becomes
    // NaN, for which only `!=` holds.
    return (record) =>
      valuesOf(record, attribute).some((held) => compare(Number(held), Number(value)));
  };
  const joined = (word: string, part: () => Test, join: (tests: Test[]) => Test) => (): Test => {
    const tests = [part()];
    while (comes(word)) tests.push(part());
    return join(tests);
  };
  const all = joined("AND", condition, (tests) => (record) => tests.every((test) => test(record)));
  // `any` is built from `all`, and `all` from `condition`, so AND binds tighter than OR.
  // `condition` calls `any` back for brackets, which works because parsing starts only after all
  // three exist.
  const any: () => Test = joined(
    "OR",
    all,
    (tests) => (record) => tests.some((test) => test(record)),
  );

  const test = any();
  // Parsing stops at the first token that continues nothing: `a:1 b:2` ends before `b`, and the
  // rest is refused rather than dropped.
  if (at < tokens.length) throw new FilterError(`filters: unexpected ${tokens[at]}`);
  return test;
};
