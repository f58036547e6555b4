/** What stands for an entry of a list: people come as their ids, files with more that may change by itself. */
const idOf = (entry: unknown): unknown => (entry as { id?: unknown } | null)?.id ?? entry;

/** Whether its entries are chosen one by one, and each only once. */
export const isChoice = (value: unknown): value is unknown[] =>
  Array.isArray(value) && value.every((entry) => typeof idOf(entry) === "string");

/** Its entries, in whatever order the list has them. */
export const entriesOf = (list: readonly unknown[]) =>
  list.map((entry) => String(idOf(entry))).toSorted();

/** A list as it was written, with what somebody else has added and taken out since `before`. */
export const mergeList = <Entry>(
  written: readonly Entry[],
  before: readonly Entry[],
  now: readonly Entry[],
): Entry[] => {
  const [kept, known, stored] = [written, before, now].map((list) => new Set(list.map(idOf)));
  return [
    ...written.filter((entry) => stored!.has(idOf(entry)) || !known!.has(idOf(entry))),
    ...now.filter((entry) => !known!.has(idOf(entry)) && !kept!.has(idOf(entry))),
  ];
};
