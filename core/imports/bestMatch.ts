import { importFieldLabels, importHeaderSynonyms } from "./importHeaderSynonyms";
import { normalizeHeaderKey } from "./normalizeHeaderKey";

export interface BestMatch {
  /** The key of an import field. */
  match: string;
  header: { label: string; value: string };
  /** How alike the title is, up to 1 for one that we know. */
  score: number;
}

const pairsOf = (text: string): string[] =>
  Array.from({ length: Math.max(text.length - 1, 0) }, (_, i) => text.slice(i, i + 2));

/** How alike two texts are by their pairs of letters, from 0 to 1 (Sørensen–Dice). */
const likeness = (pairs: string[], others: string[]): number => {
  const left = [...others];
  const total = pairs.length + left.length;
  let shared = 0;
  for (const pair of pairs) {
    const at = left.indexOf(pair);
    if (at < 0) continue;
    left.splice(at, 1);
    shared += 1;
  }
  return total ? (2 * shared) / total : 0;
};

const synonyms = [...importHeaderSynonyms].map(([key, field]) => ({
  field,
  key: normalizeHeaderKey(key),
  pairs: pairsOf(normalizeHeaderKey(key)),
}));

/** Words of somebody else than the employee, and of days that are not the end of their contract. */
const foreign = new Set(
  `conjoint conjointe conjoints epoux epouse mari partenaire compagnon compagne enfant enfants fils
  fille pere mere parent parents tuteur manager responsable superieur urgence spouse husband wife
  partner ayant ayants child children son daughter father mother supervisor emergency retraite
  retirement conge conges vacances`.split(/\s+/),
);

/** The field that a column's title most likely stands for. */
export const bestMatch = (title: string): BestMatch | undefined => {
  const wanted = normalizeHeaderKey(title.replace("(obligatoire)", "").trim());
  if (wanted.split(/[_-]/).some((word) => foreign.has(word))) return undefined;
  const pairs = pairsOf(wanted);
  const label = importFieldLabels.get(wanted);
  let best = { field: label ?? "", score: label ? 1 : 0 };
  for (const { field, key, pairs: others } of synonyms) {
    const score = wanted === key ? 1 : likeness(pairs, others);
    if (score > best.score) best = { field, score };
  }
  return best.score > 0.66
    ? {
        match: best.field,
        header: { label: title, value: normalizeHeaderKey(title) },
        score: best.score,
      }
    : undefined;
};
