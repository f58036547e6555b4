import type { LiteClient, SearchParamsObject } from "algoliasearch/lite";

export interface SearchAnswer<Hit> {
  hits: (Hit & { objectID: string })[];
  nbHits: number;
  nbPages: number;
  page: number;
  hitsPerPage: number;
  queryID: string | undefined;
}

/** Searches one index. Attributes that the search doesn't ask for are missing from its hits. */
export const searchCampaigns = async <Hit extends object>(
  searchClient: LiteClient,
  indexName: string,
  parameters: SearchParamsObject,
): Promise<SearchAnswer<Hit>> => {
  const { results } = await searchClient.searchForHits<Hit>([{ indexName, ...parameters }]);
  const [answer] = results;
  if (!answer) throw new Error("The search index gave no answer");
  const { hits, nbHits = 0, nbPages = 0, page = 0, hitsPerPage = 0, queryID } = answer;
  return { hits, nbHits, nbPages, page, hitsPerPage, queryID };
};
