import { useApolloClient } from "@apollo/client/react";
import { useRouter } from "@tanstack/react-router";
import type { GraphqlClient } from "../../core/graphql/client";
import { RootIndexDocument } from "../../core/graphql/RootIndex.generated";
import { toRouterContext } from "../start/routerContext";

/**
 * To call after every successful sign-in, before leaving for another page: drops all data of the
 * visitor before and tells the guards who is there now.
 */
export const useEnterApplication = () => {
  const client: GraphqlClient = useApolloClient();
  const router = useRouter();
  return async () => {
    await client.resetStore();
    const { data } = await client.query({ query: RootIndexDocument, errorPolicy: "all" });
    router.update({ ...router.options, context: toRouterContext(client, data) });
  };
};
