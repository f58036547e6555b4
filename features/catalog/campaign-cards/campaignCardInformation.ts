import type { ApolloClient } from "@apollo/client";
import { useFragment } from "@apollo/client/react";
import {
  CampaignCardInformationFragmentDoc,
  CatalogCampaignInformationsDocument,
  type CampaignCardInformationFragment,
} from "./CampaignCards.generated";

/** Brings what the API alone knows about campaigns into the cache, where their cards read it. */
export const loadCampaignCardInformations = async (
  client: ApolloClient,
  campaignIds: string[],
): Promise<void> => {
  await client.query({
    query: CatalogCampaignInformationsDocument,
    variables: { campaignIds },
    fetchPolicy: "network-only",
  });
};

/** A campaign's favourite mark, discount and allowances, as soon as they are loaded. */
export const useCampaignCardInformation = (
  campaignId: string,
): CampaignCardInformationFragment | undefined => {
  const { data, complete } = useFragment({
    fragment: CampaignCardInformationFragmentDoc,
    fragmentName: "CampaignCardInformation",
    from: { __typename: "CampaignCardInfos", campaignId },
  });
  return complete ? data : undefined;
};
