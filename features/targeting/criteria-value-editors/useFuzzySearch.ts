/*
 * Holds the searched text and ranks the items anew on each render. Both sides are folded first, so
 * accents and capitals make no difference.
 */
import { useState } from "react";
import { stripAccents } from "../../../core/texts/stripAccents";
import { fuzzyScore, type FuzzySettings } from "./fuzzyScore";

/**
 * An exact match that begins at letter 15 scores 15 / 50 = 0.3 and is still kept; one letter later
 * it is dropped.
 */
const usual: FuzzySettings = {
  threshold: 0.3,
  location: 0,
  distance: 50,
  minMatchCharLength: 2,
};

const fold = (text: unknown) => stripAccents(String(text)).toLowerCase();

/** The items whose fields nearly hold the searched text, best match first; all of them for none. */
export const useFuzzySearch = <Item>(
  items: readonly Item[],
  fields: readonly (keyof Item)[],
  settings: Partial<FuzzySettings> = {},
) => {
  const [search, setSearch] = useState("");
  const wanted = fold(search.trim());

  const scoreOf = (item: Item) => {
    // Equal scores leave the items in their given order, as the sort is stable.
    if (!wanted) return 0;
    const scores = fields
      .map((field) => fuzzyScore(fold(item[field]), wanted, { ...usual, ...settings }))
      .filter((score) => score !== undefined);
    return scores.length ? Math.min(...scores) : undefined;
  };
  const results = items
    .flatMap((item, index) => {
      const score = scoreOf(item);
      // 0 is the best score, so only undefined may drop an item.
      return score === undefined ? [] : [{ item, index, score }];
    })
    .toSorted((a, b) => a.score - b.score);
  return { search, setSearch, results };
};
