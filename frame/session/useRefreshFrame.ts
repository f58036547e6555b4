import { useApolloClient } from "@apollo/client/react";
import { useRouter } from "@tanstack/react-router";
import type { GraphqlClient } from "../../core/graphql/client";
import { RootIndexDocument } from "../../core/graphql/RootIndex.generated";
import { toRouterContext } from "./routerContext";

/**
 * To call after a change to the company that menus, headers and guards show or go by. The change is
 * saved: when the company can't be read anew, they show it at the next visit.
 */
export const useRefreshFrame = () => {
  const client: GraphqlClient = useApolloClient();
  const router = useRouter();
  const refresh = async () => {
    const { data } = await client.query({ query: RootIndexDocument, fetchPolicy: "network-only" });
    router.update({ ...router.options, context: toRouterContext(client, data) });
    await router.invalidate();
  };
  return () =>
    void refresh().catch((error: unknown) => console.warn("The frame stays as it is:", error));
};
