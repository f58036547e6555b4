import type { ApolloCache } from "@apollo/client";

/** The answer to a removal is empty: what shows the campaign would stay marked until it is read anew. */
export const markFavorite = (cache: ApolloCache, campaignId: string, isFavorite: boolean) => {
  for (const entity of [
    { __typename: "Campaign", id: campaignId },
    { __typename: "CampaignCardInfos", campaignId },
  ])
    cache.modify({
      id: cache.identify(entity) ?? "",
      fields: { isFavorite: () => isFavorite },
    });
};
