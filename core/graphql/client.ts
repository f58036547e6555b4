/*
 * Builds the Apollo client through which the page's queries and changes go, and makes the shared
 * one on load. An operation passes the links from first to last and its answer comes back the
 * other way, so onceLink notes a lost change before errorLink reacts, and ownChangesLink counts it
 * until the links behind it are through. The cache joins list pages by typePolicies.
 */
import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from "@apollo/client";
import { fetchEarly } from "../early/answers";
import { env } from "../settings/env";
import { errorLink } from "./errorLink";
import { headersLink } from "./headersLink";
import { onceLink } from "./onceLink";
import { ownChangesLink } from "./ownChanges";
import possibleTypes from "./possibleTypes.generated";
import { scalarsLink } from "./scalarsLink";
import { sessionLink } from "./sessionLink";
import { typePolicies } from "./typePolicies";

/** The page asks who is there before this client exists; its first such query takes that answer. */
const send: typeof fetch = (url, init) =>
  typeof init?.body === "string" && init.body.startsWith('{"operationName":"RootIndex"')
    ? fetchEarly("RootIndex", url, init)
    : fetch(url, init);

/** Makes a client; tests hand in how requests travel. */
export const createGraphqlClient = (fetch = send) =>
  new ApolloClient({
    link: ApolloLink.from([
      ownChangesLink,
      scalarsLink,
      headersLink,
      sessionLink,
      errorLink,
      onceLink,
      new HttpLink({ uri: env.APP_API_URL_GQL, credentials: "include", fetch }),
    ]),
    cache: new InMemoryCache({ possibleTypes: possibleTypes.possibleTypes, typePolicies }),
    clientAwareness: {
      name: env.APP_GRAPHQL_CLIENT_NAME,
      ...(env.APP_GRAPHQL_CLIENT_VERSION && { version: env.APP_GRAPHQL_CLIENT_VERSION }),
    },
    devtools: { enabled: env.APP_ENV !== "production" },
  });

export type GraphqlClient = ReturnType<typeof createGraphqlClient>;

/**
 * Made as soon as this module is first imported, with send as its way to travel.
 */
export const graphqlClient = createGraphqlClient();
