import type { TypedDocumentNode } from "@graphql-typed-document-node/core";
import { notFound } from "@tanstack/react-router";
import type { RouterContext } from "../../frame/session/routerContext";

/** The viewer as one screen needs them. The document comes when it is used, not with the routes. */
export const loadViewer = async <Viewer>(
  { graphqlClient }: Pick<RouterContext, "graphqlClient">,
  document: Promise<TypedDocumentNode<{ viewer: Viewer | null }, { [key: string]: never }>>,
) => {
  const { data } = await graphqlClient.query({ query: await document });
  if (!data?.viewer) throw notFound();
  return { viewer: data.viewer };
};
