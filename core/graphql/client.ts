import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from "@apollo/client";
import { env } from "../settings/env";
import { errorLink } from "./errorLink";
import { acceptLanguageLink, adminModeLink, viewerPositionLink } from "./headerLinks";
import possibleTypes from "./possibleTypes.generated";
import { scalarsLink } from "./scalarsLink";
import { typePolicies } from "./typePolicies";

/** Makes a client; tests hand in how requests travel. */
export const createGraphqlClient = (fetch?: typeof globalThis.fetch) =>
  new ApolloClient({
    link: ApolloLink.from([
      scalarsLink,
      viewerPositionLink,
      adminModeLink,
      acceptLanguageLink,
      errorLink,
      new HttpLink({ uri: env.APP_API_URL_GQL, credentials: "include", ...(fetch && { fetch }) }),
    ]),
    cache: new InMemoryCache({ possibleTypes: possibleTypes.possibleTypes, typePolicies }),
    clientAwareness: {
      name: env.APP_GRAPHQL_CLIENT_NAME,
      ...(env.APP_GRAPHQL_CLIENT_VERSION && { version: env.APP_GRAPHQL_CLIENT_VERSION }),
    },
    devtools: { enabled: env.APP_ENV !== "production" },
  });

export type GraphqlClient = ReturnType<typeof createGraphqlClient>;

export const graphqlClient = createGraphqlClient();
