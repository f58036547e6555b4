import { useApolloClient } from "@apollo/client/react";
import { RouterProvider, type AnyRouter } from "@tanstack/react-router";
import type { GraphqlClient } from "../../core/graphql/client";
import { useRootIndexQuery } from "../../core/graphql/RootIndex.generated";
import { toRouterContext } from "./routerContext";

/**
 * Learns who the visitor is, then shows the routes. A later refetch keeps the last screen: an
 * emptied page would lose what the person is doing.
 */
export const AppRouter = ({ router }: { router: AnyRouter }) => {
  const client: GraphqlClient = useApolloClient();
  const { data, previousData, loading } = useRootIndexQuery({ errorPolicy: "all" });
  const answer = data ?? (loading ? previousData : undefined);
  if (loading && !answer) return null;
  return (
    <RouterProvider
      router={router}
      defaultPreload={false}
      context={toRouterContext(client, answer as typeof data)}
    />
  );
};
