import { useApolloClient } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { presentNodes } from "../../../core/graphql/presentItems";
import { refreshList } from "../../../core/graphql/refreshList";
import { useGrowingList } from "../../../ui/lists/useGrowingList";
import { useFavoritePageQuery } from "./Favourites.generated";

export const favoritesPageSize = 20;
const firstPage = { take: favoritesPageSize, skip: 0, sorter: { createdAt: "DESC" } } as const;

/** The favourite campaigns, newest first. */
export const useFavorites = () => {
  const client = useApolloClient();
  const { data, loading, error, refetch, fetchMore } = useFavoritePageQuery({
    variables: firstPage,
  });
  const [isStored] = useState(Boolean(data));
  // What an earlier visit left shows at once, but may have changed on another device.
  useEffect(() => {
    if (isStored) void refreshList(client, "favoritePagination");
  }, [client, isStored]);

  const nodes = presentNodes(data?.favoritePagination);
  const total = data?.favoritePagination.totalCount ?? 0;
  const more = useGrowingList({
    canLoad: nodes.length < total,
    loadMore: () => fetchMore({ variables: { ...firstPage, skip: nodes.length } }),
  });

  return {
    // One that was added elsewhere moves the others, and brings one of them twice.
    campaigns: [...new Map(nodes.map(({ campaign }) => [campaign.id, campaign])).values()],
    total,
    loading,
    hasFailed: Boolean(error) && !data,
    more,
    refetch,
  };
};
