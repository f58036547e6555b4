import { useApolloClient } from "@apollo/client/react";
import { useRouter } from "@tanstack/react-router";
import type { GraphqlClient } from "../../core/graphql/client";
import { RootIndexDocument } from "../../core/graphql/RootIndex.generated";
import { unansweredBy, toRouterContext } from "../start/routerContext";

/**
 * To call after every successful sign-in, before leaving for another page: drops all data of the
 * visitor before and tells the guards who is there now.
 */
export const useEnterApplication = () => {
  const client: GraphqlClient = useApolloClient();
  const router = useRouter();
  return async () => {
    await client.resetStore();
    const result = await client.query({ query: RootIndexDocument, errorPolicy: "all" });
    const failure = unansweredBy(result);
    if (failure) throw failure;
    router.update({ ...router.options, context: toRouterContext(client, result.data) });
  };
};
