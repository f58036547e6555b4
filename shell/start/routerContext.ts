import type { GraphqlClient } from "../../core/graphql/client";
import type { RootIndexQuery } from "../../core/graphql/RootIndex.generated";

export type Viewer = NonNullable<RootIndexQuery["viewer"]>;
export type ViewerCompany = NonNullable<Viewer["company"]>;
export type CampaignIndexName = NonNullable<RootIndexQuery["campaignIndexesName"]>[number];

/** What every guard, loader and screen knows of the visitor. */
export interface RouterContext {
  graphqlClient: GraphqlClient;
  viewer: Viewer | undefined;
  company: ViewerCompany | undefined;
  viewerIsImpersonated: boolean;
  viewerIntercomHash: string | undefined;
  algoliaSecuredApiKey: string | undefined;
  campaignIndexesName: readonly CampaignIndexName[];
}

/** The context that an answer gives; no answer is that of a signed-out visitor. */
export const toRouterContext = (
  graphqlClient: GraphqlClient,
  answer?: Partial<RootIndexQuery>,
): RouterContext => ({
  graphqlClient,
  viewer: answer?.viewer ?? undefined,
  company: answer?.viewer?.company ?? undefined,
  viewerIsImpersonated: answer?.viewerIsImpersonated ?? false,
  viewerIntercomHash: answer?.viewerIntercomHash ?? undefined,
  algoliaSecuredApiKey: answer?.userAlgoliaSecuredKeyAPi ?? undefined,
  campaignIndexesName: answer?.campaignIndexesName ?? [],
});
