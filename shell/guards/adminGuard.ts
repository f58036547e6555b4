import { redirect } from "@tanstack/react-router";
import type { RouterContext, Viewer, ViewerCompany } from "../../frame/session/routerContext";

interface GuardInput {
  context: RouterContext & { viewer: Viewer; company: ViewerCompany };
}

/** Admin screens need an administrator, and know which parts of the company may be changed. */
export const adminGuard = async ({ context }: GuardInput) => {
  if (!context.company.viewerIsAdmin) throw redirect({ to: "/home" });
  const { AdminRouteDocument } = await import("./AdminRoute.generated");
  const { data } = await context.graphqlClient.query({ query: AdminRouteDocument });
  if (!data?.viewer) throw redirect({ to: "/home" });
  return { viewer: { ...context.viewer, ...data.viewer } };
};
