/** How much of the searched text may be wrong, from 0 (nothing) to 1 (all of it). */
export interface FuzzySettings {
  threshold: number;
  /** Where the match is expected to begin, and how far from there it counts for nothing. */
  location: number;
  distance: number;
  minMatchCharLength: number;
}

/**
 * How far a text is from holding the searched one, from 0 (exactly that) to 1; undefined when it is
 * too far. Letters may be missing, changed or added, and a later match counts less.
 */
export const fuzzyScore = (
  text: string,
  search: string,
  { threshold, location, distance, minMatchCharLength }: FuzzySettings,
): number | undefined => {
  if (text === search) return 0;
  if (search.length < minMatchCharLength) return undefined;

  // For each end of a match in the text: the fewest faults up to a letter of the search, and where
  // that match begins.
  let row = Array.from({ length: text.length + 1 }, (_, start) => ({ faults: 0, start }));
  for (const letter of search) {
    const next = [{ faults: row[0]!.faults + 1, start: 0 }];
    for (let end = 1; end <= text.length; end += 1) {
      const [before, above, left] = [row[end - 1]!, row[end]!, next[end - 1]!];
      const isSame = text[end - 1] === letter;
      next.push(
        [
          { faults: before.faults + (isSame ? 0 : 1), start: before.start },
          { faults: above.faults + 1, start: above.start },
          { faults: left.faults + 1, start: left.start },
        ].reduce((best, one) => (one.faults < best.faults ? one : best)),
      );
    }
    row = next;
  }
  const scores = row.map(
    ({ faults, start }) => faults / search.length + Math.abs(start - location) / distance,
  );
  const best = Math.min(...scores);
  return best <= threshold ? best : undefined;
};
