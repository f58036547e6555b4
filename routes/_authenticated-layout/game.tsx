/*
 * Loads the company's game before the page opens, and leaves for home when there is none.
 */
import { createFileRoute, notFound } from "@tanstack/react-router";
import { leaveTo } from "../../shell/not-found/leaveTo";
import { PageLoader } from "../../ui/feedback/PageLoader";

export const Route = createFileRoute("/_authenticated-layout/game")({
  loader: async ({ context: { viewer, graphqlClient } }) => {
    const { GameRouteDocument } =
      await import("../../features/catalog/game-page/GamePage.generated");
    const { data } = await graphqlClient.query({ query: GameRouteDocument });
    // Only the first game counts. A missing viewer or company, or an empty list, gives undefined
    // and so ends as not found.
    const game = data?.viewer?.company?.gamesPagination.nodes[0];
    if (!game) throw notFound();
    // The viewer comes from the route context, not from this query.
    return { game, viewer };
  },
  pendingComponent: PageLoader,
  notFoundComponent: leaveTo("/home"),
});
