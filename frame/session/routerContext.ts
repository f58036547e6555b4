import {
  graphqlErrorsOf,
  isSignedOut,
  type ApiGraphQLError,
} from "../../core/errors/graphqlErrors";
import { maintenanceErrorCode } from "../../core/graphql/errorLink";
import type { GraphqlClient } from "../../core/graphql/client";
import type { RootIndexQuery } from "../../core/graphql/RootIndex.generated";

export type Viewer = NonNullable<RootIndexQuery["viewer"]>;
export type ViewerCompany = NonNullable<Viewer["company"]>;
type CampaignIndexName = NonNullable<RootIndexQuery["campaignIndexesName"]>[number];

/** What every guard, loader and screen knows of the visitor. */
export interface RouterContext {
  graphqlClient: GraphqlClient;
  /** Why there is no answer: the visitor may well be signed in. */
  failure: Error | undefined;
  viewer: Viewer | undefined;
  company: ViewerCompany | undefined;
  viewerIsImpersonated: boolean;
  viewerIntercomHash: string | undefined;
  algoliaSecuredApiKey: string | undefined;
  campaignIndexesName: readonly CampaignIndexName[];
}

const isAnswer = (error: ApiGraphQLError) =>
  isSignedOut(error) || error.extensions?.code === maintenanceErrorCode;

/** Why nothing was learnt of the visitor; that one isn't signed in, or that all is closed, is an answer. */
export const unansweredBy = (result: { data?: unknown; error?: Error | undefined }) =>
  result.data || graphqlErrorsOf(result.error).some(isAnswer) ? undefined : result.error;

/** The context that an answer gives; one without a viewer is that of a signed-out visitor. */
export const toRouterContext = (
  graphqlClient: GraphqlClient,
  answer?: Partial<RootIndexQuery>,
  failure?: Error,
): RouterContext => ({
  graphqlClient,
  failure,
  viewer: answer?.viewer ?? undefined,
  company: answer?.viewer?.company ?? undefined,
  viewerIsImpersonated: answer?.viewerIsImpersonated ?? false,
  viewerIntercomHash: answer?.viewerIntercomHash ?? undefined,
  algoliaSecuredApiKey: answer?.userAlgoliaSecuredKeyAPi ?? undefined,
  campaignIndexesName: answer?.campaignIndexesName ?? [],
});
