/** The people of a list as it is stored now, with those who were added and taken out here since `before`. */
export const mergePeople = (
  written: readonly string[],
  before: readonly string[],
  now: readonly string[],
): string[] => {
  const [kept, known, stored] = [new Set(written), new Set(before), new Set(now)];
  return [
    ...now.filter((id) => kept.has(id) || !known.has(id)),
    ...written.filter((id) => !known.has(id) && !stored.has(id)),
  ];
};
