import { notFound } from "@tanstack/react-router";
import { SuspendedHubRouteDocument } from "../../features/allowances/suspended-account-hub/SuspendedAccountHub.generated";
import type { RouterContext } from "../start/routerContext";

export const suspendedHubRoute = async ({ context }: { context: RouterContext }) => {
  const { data } = await context.graphqlClient.query({ query: SuspendedHubRouteDocument });
  if (!data?.viewer) throw notFound();
  return { viewer: data.viewer };
};
