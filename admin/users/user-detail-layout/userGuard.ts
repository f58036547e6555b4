import { redirect } from "@tanstack/react-router";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import type { RouterContext } from "../../../frame/session/routerContext";
import { UserDocument, type UserQuery } from "./UserDetailLayout.generated";

interface GuardInput {
  context: Pick<RouterContext, "company" | "graphqlClient">;
  params: { userId: string };
}

type User = NonNullable<UserQuery["user"]>;

/** A member of the company, as the server holds them now. */
export interface AdminUserRouteContext {
  user: User & { companyMembership: NonNullable<User["companyMembership"]> };
}

const isUnknown = (error: unknown) =>
  graphqlErrorsOf(error).some(({ extensions }) => extensions?.code === "user/not-found");

/** Reads a member anew for each of their tabs. Whoever is no member leads back to the list. */
export const userGuard = async ({
  context: { company, graphqlClient },
  params: { userId },
}: GuardInput): Promise<AdminUserRouteContext> => {
  const leave = () => redirect({ to: "/admin/users/dashboard" });
  if (!company?.id) throw leave();
  const answer = await graphqlClient
    .query({
      query: UserDocument,
      variables: { userId, companyId: company.id },
      fetchPolicy: "no-cache",
    })
    .catch((error: unknown) => {
      if (isUnknown(error)) return undefined;
      throw error;
    });
  const user = answer?.data?.user;
  if (!user?.companyMembership) throw leave();
  return { user: { ...user, companyMembership: user.companyMembership } };
};
