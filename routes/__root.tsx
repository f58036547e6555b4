import { createRootRouteWithContext, Outlet } from "@tanstack/react-router";
import type { GraphqlClient } from "../core/graphql/client";

export interface RouterContext {
  graphqlClient: GraphqlClient;
}

export const Route = createRootRouteWithContext<RouterContext>()({ component: Outlet });
