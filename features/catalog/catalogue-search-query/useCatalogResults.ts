import { useApolloClient } from "@apollo/client/react";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";
import { useAlgolia } from "../search-index/AlgoliaContext";
import { searchCampaigns } from "../search-index/searchCampaigns";
import { buildCatalogSearchParams } from "./buildCatalogSearchParams";
import { loadCampaignCardInformations } from "../campaign-cards/campaignCardInformation";
import {
  hasNextPage,
  noResults,
  withAnswer,
  type CampaignHit,
  type CatalogResults,
} from "./catalogResults";

interface Shown {
  /** What the results belong to. */
  search: CatalogSearch;
  key: string;
  results: CatalogResults;
  hasFailed: boolean;
}

const nothingShown: Shown = { search: {}, key: "", results: noResults, hasFailed: false };

/** By entry of the browser's history: Back and Forward find the page as long as it was left. */
const shownAt = new Map<string | undefined, Shown>();
/** A map's may hold a thousand offers. */
const maxKept = 10;

const keep = (entry: string | undefined, shown: Shown) => {
  shownAt.set(entry, shown);
  const [oldest] = shownAt.keys();
  if (shownAt.size > maxKept) shownAt.delete(oldest);
};

interface CatalogResultsOptions {
  /** The filter text of the chosen allowance. */
  allowanceFilter: string | null | undefined;
  /** What the search needs is still loading. */
  skip: boolean;
  /** Where the page stands in the browser's history. */
  entry: string | undefined;
}

/** The campaigns that a search finds, page by page. Only answers to the latest search count. */
export const useCatalogResults = (
  search: CatalogSearch,
  { allowanceFilter, skip, entry }: CatalogResultsOptions,
) => {
  const { t } = useTranslation("catalog");
  const client = useApolloClient();
  const { searchClient, campaignIndex } = useAlgolia();
  const viewer = useAuthenticatedUser();
  const key = JSON.stringify([search, allowanceFilter, viewer.id, campaignIndex.txt]);
  const [kept] = useState(() => shownAt.get(entry));
  const [shown, setShown] = useState(kept?.key === key ? kept : nothingShown);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const latest = useRef(0);

  // Without it the cards still tell what is offered.
  const loadInformations = (hits: CampaignHit[] = []) => {
    const campaignIds = hits.map(({ objectID }) => objectID);
    if (campaignIds.length) loadCampaignCardInformations(client, campaignIds).catch(() => {});
  };

  const ask = async (page: number): Promise<Shown> => {
    const parameters = await buildCatalogSearchParams(search, allowanceFilter, viewer.id);
    if (!parameters) return { ...shown, search, key, hasFailed: false };
    const answer = await searchCampaigns<CampaignHit>(searchClient, campaignIndex.txt, {
      ...parameters,
      page,
    });
    return { search, key, results: withAnswer(shown.results, answer), hasFailed: false };
  };

  const load = async (page: number) => {
    latest.current += 1;
    const current = latest.current;
    const next = await ask(page).catch(() => undefined);
    if (current === latest.current) {
      // What is shown stays when more of it, or its refresh, fails; a new search has nothing to show.
      setShown(next ?? { ...shown, search, key, hasFailed: shown.hasFailed || shown.key !== key });
      setIsLoadingMore(false);
      if (next) {
        keep(entry, next);
        loadInformations(next.results.pages[page]);
      } else toast.error(t("components.AlgoliaQueryResults.error.search"));
    }
  };

  // Offers come and go: a new visit must not get the answers that an earlier one got.
  useEffect(() => {
    if (!kept) void searchClient.clearCache();
  }, [kept, searchClient]);

  const isPending = shown.key !== key;
  const start = useEffectEvent(() => {
    if (isPending) void load(0);
    // A search taken back before its answer has left another entry.
    else if (!shown.hasFailed) keep(entry, shown);
  });
  // Another search gives up the page that was to follow.
  if (isPending && isLoadingMore) setIsLoadingMore(false);
  useEffect(() => {
    // Back at the search that is shown, the answer to the one between doesn't count any more.
    latest.current += 1;
    if (!skip) start();
  }, [key, skip, isPending]);
  useEffect(
    () => () => {
      latest.current += 1;
    },
    [],
  );

  const { results, hasFailed } = shown;
  const items = results.pages.flat();
  return {
    items,
    /** The search that found them: the one before while another is under way. */
    search: hasFailed ? {} : shown.search,
    nbHits: results.nbHits,
    totalPages: results.nbPages,
    queryID: results.queryID,
    /** A new search is under way; the items are those of the one before. */
    isPending,
    isLoading: isPending || isLoadingMore,
    hasFailed: hasFailed && !isPending,
    shouldShowNextLoad: hasNextPage(results),
    showMore: () => {
      setIsLoadingMore(true);
      return load(results.page + 1);
    },
    refresh: async () => {
      await searchClient.clearCache();
      await load(0);
    },
    refreshCardInfo: (campaignId: string) => loadCampaignCardInformations(client, [campaignId]),
  };
};
