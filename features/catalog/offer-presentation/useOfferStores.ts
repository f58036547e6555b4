import { useApolloClient } from "@apollo/client/react";
import { useEffect, useRef, useState } from "react";
import {
  OfferStoresSearchDocument,
  type OfferAvailabilityFragment,
  type OfferStoreFragment,
} from "./OfferPresentation.generated";

const pageSize = 50;

interface Found {
  stores: readonly OfferStoreFragment[];
  /** The server has more for this search. */
  hasMore: boolean;
  status: "loading" | "done" | "failed";
}

/** What the console says of a page that could not be read. */
const failureOf = (text: string, isContinued: boolean, isFollowUp: boolean): string => {
  if (text) return isContinued ? "Load more stores failed:" : "Store search failed:";
  return isFollowUp ? "Failed to load more stores:" : "Failed to load all stores:";
};

const nothing: Found = { stores: [], hasMore: true, status: "done" };

/**
 * The points of sale of an offer. Those that didn't come with it are read once, page after page;
 * those that match a search come a page at a time. An answer that a newer question has overtaken
 * is dropped.
 */
export const useOfferStores = (
  { id: offerId, storePagination }: OfferAvailabilityFragment,
  campaignId: string,
) => {
  const client = useApolloClient();
  const [all, setAll] = useState<Found>(() => ({
    stores: storePagination.edges,
    hasMore: storePagination.edges.length < storePagination.totalCount,
    status: "done",
  }));
  const [matching, setMatching] = useState<Found>();
  const [search, setSearch] = useState("");
  const latest = useRef(0);
  useEffect(
    () => () => {
      latest.current += 1;
    },
    [],
  );

  const readPage = async (text: string, skip: number) => {
    const { data } = await client.query({
      query: OfferStoresSearchDocument,
      variables: { campaignId, offerId, search: text, take: pageSize, skip },
      fetchPolicy: "no-cache",
    });
    const page = data?.catalog?.campaign?.offersPagination.edges[0]?.node.storePagination;
    return { stores: page?.edges ?? [], hasMore: page?.pageInfo.hasNextPage ?? false };
  };

  /** Goes on from the stores already read. */
  const read = async (text: string, from: Found) => {
    latest.current += 1;
    const run = latest.current;
    const show = text ? setMatching : setAll;
    let found = from;
    show({ ...found, status: "loading" });
    try {
      do {
        // Each page tells whether there is another.
        const page = await readPage(text, found.stores.length);
        if (run !== latest.current) return;
        found = {
          stores: [...found.stores, ...page.stores],
          hasMore: page.hasMore && page.stores.length > 0,
          status: "done",
        };
        show(found);
      } while (!text && found.hasMore);
    } catch (error) {
      if (run !== latest.current) return;
      console.error(failureOf(text, from.stores.length > 0, found !== from), error);
      show({ ...found, status: "failed" });
    }
  };

  const readAll = () => {
    if (all.hasMore) void read("", all);
  };
  const shown = search ? (matching ?? nothing) : all;

  return {
    ...shown,
    search,
    readAll,
    searchFor: (typed: string) => {
      const text = typed.trim();
      if (text === search) return;
      setSearch(text);
      if (text) void read(text, nothing);
      else readAll();
    },
    readMore: () => void read(search, shown),
  };
};
