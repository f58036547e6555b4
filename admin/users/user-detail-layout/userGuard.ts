import { redirect } from "@tanstack/react-router";
import type { RouterContext } from "../../../frame/session/routerContext";
import { readMember } from "./readMember";

interface GuardInput {
  context: Pick<RouterContext, "company" | "graphqlClient">;
  params: { userId: string };
}

/** Reads a member anew for each of their tabs. Whoever is no member leads back to the list. */
export const userGuard = async ({
  context: { company, graphqlClient },
  params: { userId },
}: GuardInput) => {
  const user = company?.id && (await readMember(graphqlClient, { userId, companyId: company.id }));
  if (!user) throw redirect({ to: "/admin/users/dashboard" });
  return { user };
};

export type AdminUserRouteContext = Awaited<ReturnType<typeof userGuard>>;
