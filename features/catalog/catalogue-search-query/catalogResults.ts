import type { SearchAnswer } from "../search-index/searchCampaigns";

/** A campaign as the index gives it. */
export interface CampaignHit {
  objectID: string;
  name: string;
  brand: string;
  campaignThumbnailUrl: string | null;
  brandLogoUrl: string | null;
  types: string[];
  categories: string[];
  subventionSchemaIds: string[];
  status: string;
  /** Only for a map. */
  _geoloc?: { lat: number; lng: number }[];
}

export interface CatalogResults extends Omit<SearchAnswer<CampaignHit>, "hits"> {
  /** The hits of each page loaded so far. */
  pages: CampaignHit[][];
}

export const noResults: CatalogResults = {
  pages: [],
  nbHits: 0,
  nbPages: 0,
  page: 0,
  hitsPerPage: 0,
  queryID: undefined,
};

/** The first page begins anew; each further one stands behind those before it. */
export const withAnswer = (
  { pages }: CatalogResults,
  { hits, ...answer }: SearchAnswer<CampaignHit>,
): CatalogResults => ({
  ...answer,
  pages: answer.page === 0 ? [hits] : [...pages.slice(0, answer.page), hits],
});

export const hasNextPage = ({ nbPages, page, nbHits, hitsPerPage }: CatalogResults): boolean =>
  nbPages > 0 ? page + 1 < nbPages : nbHits > hitsPerPage;
