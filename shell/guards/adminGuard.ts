import { redirect } from "@tanstack/react-router";
import type { RouterContext, Viewer } from "../../frame/session/routerContext";
import type { Permission } from "./permissions";

interface GuardInput {
  context: RouterContext & { viewer: Viewer; permissions: ReadonlySet<Permission> };
}

/** Admin screens are for whom their switch is shown, and know which parts of the company may be changed. */
export const adminGuard = async ({ context }: GuardInput) => {
  if (!context.permissions.has("backOffice_read_company")) throw redirect({ to: "/home" });
  const { AdminRouteDocument } = await import("./AdminRoute.generated");
  const { data } = await context.graphqlClient.query({ query: AdminRouteDocument });
  if (!data?.viewer) throw redirect({ to: "/home" });
  return { viewer: { ...context.viewer, ...data.viewer } };
};
