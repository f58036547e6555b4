/*
 * Holds the routes back until the first query about the visitor has settled, with data or with an
 * error. From then on the router stays mounted, and each later answer reaches it through its
 * context.
 */
import { useApolloClient } from "@apollo/client/react";
import { RouterProvider, type AnyRouter } from "@tanstack/react-router";
import { useState } from "react";
import type { GraphqlClient } from "../../core/graphql/client";
import { useRootIndexQuery } from "../../core/graphql/RootIndex.generated";
import { platform } from "../../core/platform/bridge";
import { lateComponent } from "../../core/timing/lateComponent";
import { unansweredBy, toRouterContext } from "../../frame/session/routerContext";

const ModalAppUpdate = lateComponent(
  async () => (await import("../app-update/ModalAppUpdate")).ModalAppUpdate,
);

/**
 * Learns who the visitor is, then shows the routes. They stay during any later refetch: an emptied
 * page would lose what the person is doing.
 */
export const AppRouter = ({ router }: { router: AnyRouter }) => {
  const client: GraphqlClient = useApolloClient();
  // With this policy, partial data comes along with the errors and isn't thrown away.
  const { data, error, previousData, loading } = useRootIndexQuery({ errorPolicy: "all" });
  const [isStarted, setIsStarted] = useState(false);
  // Set while rendering, so React renders again at once, without first committing the empty page.
  // It never goes back to false.
  if (!loading && !isStarted) setIsStarted(true);
  if (loading && !isStarted) return null;
  // Resetting the store empties data during the refetch, so the previous answer fills in. Once a
  // query has settled without data, the old answer no longer counts.
  const answer = data ?? (loading ? previousData : undefined);
  return (
    <>
      {platform() !== "web" && <ModalAppUpdate />}
      <RouterProvider
        router={router}
        defaultPreload={false}
        context={toRouterContext(client, answer, unansweredBy({ data: answer, error }))}
      />
    </>
  );
};
