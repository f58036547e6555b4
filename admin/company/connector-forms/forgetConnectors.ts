import type { ApolloClient } from "@apollo/client";
import { refreshList } from "../../../core/graphql/refreshList";

/** After one came or went: which there are, and which could still come. */
export const forgetConnectors = (client: ApolloClient) =>
  refreshList(client, "connectorsPagination", "providersConfig");
