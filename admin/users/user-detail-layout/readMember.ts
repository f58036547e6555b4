import type { ApolloClient } from "@apollo/client";
import { hasErrorCode } from "../../../core/errors/graphqlErrors";
import { UserDocument, type UserQueryVariables } from "./UserDetailLayout.generated";

/** One of the company's people as the server holds them now. Whoever is no member any more gives nothing. */
export const readMember = async (client: ApolloClient, variables: UserQueryVariables) => {
  const answer = await client
    .query({ query: UserDocument, variables, fetchPolicy: "no-cache" })
    .catch((error: unknown) => {
      if (hasErrorCode(error, "user/not-found")) return undefined;
      throw error;
    });
  const user = answer?.data?.user;
  return user?.companyMembership
    ? { ...user, companyMembership: user.companyMembership }
    : undefined;
};
