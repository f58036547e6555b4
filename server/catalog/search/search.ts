/*
 * Runs one search over records already limited to what a company may see. The parameters are first
 * turned into an area, filter tests and searched words. Each record must pass all of them, and the
 * survivors are sorted by closeness of the match, then by distance. The page is cut out last, so
 * totals and facet counts describe all that was found, not just the page.
 */
import { randomBytes } from "node:crypto";
import { facetFilters, textFilter, type Attributes } from "./filters";
import { areaOf, distance, type PlaceParameters } from "./places";
import type { CampaignHit } from "./records";
import { highlight, wordDistance, wordsOf } from "./words";

export interface SearchParameters extends PlaceParameters {
  query?: string;
  page?: number;
  hitsPerPage?: number;
  filters?: string;
  facetFilters?: unknown;
  facets?: string[];
  attributesToRetrieve?: string[];
  clickAnalytics?: boolean;
}

/**
 * The order matters: an attribute's position is added to the rank, so a match in the brand beats
 * an equal one in the keywords.
 */
const searchable = ["brand", "name", "categories", "keywords"] as const;
const facetNames = ["types", "categoriesIds", "internalForCatalogIds", "categories", "brand"];
const mostHits = 1000;

/** Every searched word must be near one of the record's; the total of errors and places is its rank. */
const rankOf = (hit: CampaignHit, searched: string[]): number | undefined => {
  const texts = searchable.map((attribute) => wordsOf([hit[attribute]].flat().join(" ")));
  let rank = 0;
  for (const [index, wanted] of searched.entries()) {
    // Only the last word may match as a mere beginning, as it may still be being typed.
    const isPrefix = index === searched.length - 1;
    const ranks = texts.flatMap((words, place) =>
      words.flatMap((word) => {
        const errors = wordDistance(word, wanted, isPrefix);
        // Ten per error outweighs any position, which is 3 at most: a word with one error in the
        // brand gives 10, an exact one in the keywords 3.
        return errors === undefined ? [] : [errors * 10 + place];
      }),
    );
    // A single word without a match drops the record. An empty query never gets here, so every
    // record then has rank 0.
    if (ranks.length === 0) return undefined;
    rank += Math.min(...ranks);
  }
  return rank;
};

const countFacets = (hits: CampaignHit[], wanted: string[]) => {
  const names = wanted.includes("*")
    ? facetNames
    : wanted.filter((name) => facetNames.includes(name));
  return Object.fromEntries(
    names.map((name) => {
      const counts: Record<string, number> = {};
      for (const hit of hits)
        for (const value of [({ ...hit } as Attributes)[name]].flat().map(String))
          counts[value] = (counts[value] ?? 0) + 1;
      return [name, counts];
    }),
  );
};

/**
 * The id is added back even when not asked for, so every hit can be identified.
 */
const retrieve = (hit: CampaignHit, attributes: string[] = ["*"]) =>
  attributes.includes("*")
    ? hit
    : {
        ...Object.fromEntries(Object.entries(hit).filter(([name]) => attributes.includes(name))),
        objectID: hit.objectID,
      };

/** Answers one search of the hosted index's protocol over `records`, which come in their default order. */
export const search = (records: CampaignHit[], index: string, parameters: SearchParameters) => {
  const startedAt = performance.now();
  const { query = "", page = 0, clickAnalytics = false, facets } = parameters;
  // Missing gives 20, and 5000 is cut to 1000. Zero is allowed and returns the totals without
  // hits.
  const hitsPerPage = Math.min(Math.max(parameters.hitsPerPage ?? 20, 0), mostHits);
  const searched = wordsOf(query);
  // Area and filters are parsed before any record is looked at, so a malformed one is refused even
  // when there is nothing to search.
  const area = areaOf(parameters);
  const tests = [textFilter(parameters.filters ?? ""), facetFilters(parameters.facetFilters)];

  const found = records.flatMap((hit) => {
    if (area && !hit._geoloc.some(area.contains)) return [];
    if (!tests.every((test) => test({ ...hit }))) return [];
    const rank = rankOf(hit, searched);
    const { centre } = area ?? {};
    // The nearest store counts. A centre implies that the area check above has passed, so there is
    // at least one point to measure. Without a centre, all records tie at 0.
    const metres = centre ? Math.min(...hit._geoloc.map((point) => distance(point, centre))) : 0;
    return rank === undefined ? [] : [{ hit, rank, metres }];
  });
  // The sort is stable, so records equal in rank and distance keep the order in which they came
  // in.
  const ordered = found
    .toSorted((a, b) => a.rank - b.rank || a.metres - b.metres)
    .map(({ hit }) => hit);
  // Paging ends at this limit while `nbHits` does not: 1200 finds at 20 a page report 1200 hits
  // but 50 pages.
  const reachable = ordered.slice(0, mostHits);

  return {
    hits: reachable.slice(page * hitsPerPage, (page + 1) * hitsPerPage).map((hit) => ({
      ...retrieve(hit, parameters.attributesToRetrieve),
      _highlightResult: {
        name: highlight(hit.name, searched),
        brand: highlight(hit.brand, searched),
        categories: hit.categories.map((category) => highlight(category, searched)),
      },
    })),
    nbHits: ordered.length,
    page,
    nbPages: hitsPerPage === 0 ? 0 : Math.ceil(reachable.length / hitsPerPage),
    hitsPerPage,
    exhaustiveNbHits: true,
    query,
    params: "",
    index,
    processingTimeMS: Math.ceil(performance.now() - startedAt),
    ...(facets && { facets: countFacets(ordered, facets) }),
    ...(clickAnalytics && { queryID: randomBytes(16).toString("hex") }),
  };
};
