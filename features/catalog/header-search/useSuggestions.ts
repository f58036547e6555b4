/*
 * Asks the index for campaigns whenever the text changes, then asks the API which of them are
 * favourites. An answer is stored whole, along with the text that it belongs to, and comparing
 * that text with the current one tells whether a search is under way. Earlier suggestions
 * therefore stay until the next answer or failure replaces them.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useAlgolia } from "../search-index/AlgoliaContext";
import { searchCampaigns } from "../search-index/searchCampaigns";
import { useSuggestionsComboboxQuery } from "./HeaderSearch.generated";

const suggestionsHitsPerPage = 4;

interface SuggestionHit {
  name: string;
  campaignThumbnailUrl: string | null;
  types: string[];
  categories: string[];
}
export interface Suggestion extends SuggestionHit {
  objectID: string;
  /** Counted from 1. */
  position: number;
}

interface Answer {
  text: string;
  suggestions: Suggestion[];
  nbHits: number;
  queryID?: string | undefined;
  hasFailed?: boolean;
}
const noAnswer: Answer = { text: "", suggestions: [], nbHits: 0 };

/** The campaigns to suggest for a text. Only the answer to the latest text counts. */
export const useSuggestions = (text: string) => {
  const { searchClient, campaignIndex } = useAlgolia();
  const [answer, setAnswer] = useState(noAnswer);
  // Number of the newest search. It is a ref because a pending search must read the current
  // number, not the one from its own render.
  const latest = useRef(0);

  const search = async () => {
    latest.current += 1;
    const current = latest.current;
    const next = await searchCampaigns<SuggestionHit>(searchClient, campaignIndex.txt, {
      query: text,
      clickAnalytics: true,
      analytics: true,
      hitsPerPage: suggestionsHitsPerPage,
    }).then(
      ({ hits, nbHits, queryID }) => ({
        text,
        suggestions: hits.map((hit, i) => ({ ...hit, position: i + 1 })),
        nbHits,
        queryID,
      }),
      () => ({ ...noAnswer, text, hasFailed: true }),
    );
    // A late answer finds a higher number and is dropped. If "old" runs as 1, the cleanup makes it
    // 2 and "new" runs as 3, so the answer to 1 no longer fits.
    if (current === latest.current) setAnswer(next);
  };

  const start = useEffectEvent(search);
  useEffect(() => {
    void start();
    return () => {
      // Outdates the pending search as soon as the text changes, and at unmount too.
      latest.current += 1;
    };
  }, [text, searchClient, campaignIndex.txt]);

  const campaignIds = answer.suggestions.map(({ objectID }) => objectID);
  const { data } = useSuggestionsComboboxQuery({
    variables: { campaignIds },
    skip: !campaignIds.length,
    fetchPolicy: "cache-and-network",
  });
  // While the query is skipped or has no data yet, flatMap isn't reached and the set is empty.
  const favorites = new Set(
    data?.campaignCardInformations.flatMap(({ campaignId, isFavorite }) =>
      isFavorite ? campaignId : [],
    ),
  );

  return { ...answer, isSearching: answer.text !== text, favorites, retry: search };
};
