/** What stands for an entry of a list: people come as their ids, files and an e-mail's contents with more. */
const idOf = (entry: unknown): unknown => {
  const { id, contentId } = Object(entry) as { id?: unknown; contentId?: unknown };
  return id ?? contentId ?? entry;
};

/** Whether its entries are chosen one by one, and each only once. */
export const isChoice = (value: unknown): value is unknown[] =>
  Array.isArray(value) && value.every((entry) => typeof idOf(entry) === "string");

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
