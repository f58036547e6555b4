import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useState } from "react";

/**
 * How many rows of a list are known from an earlier visit. They show at once, and `refetch` then
 * asks for as many: a shorter question would be laid over the old rows and leave some out.
 */
export const useKnownRows = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  countRows: (data: Data) => number,
) => {
  const client = useApolloClient();
  const [knownRows] = useState(() => {
    const data = client.readQuery<Data, Variables>({ query, variables });
    return data ? countRows(data) : 0;
  });
  return knownRows;
};

/** Reads a list anew that was shown from memory. A failure is for the list to tell. */
export const useRefetchKnown = (knownRows: number, refetch: () => Promise<unknown>) =>
  useEffect(() => {
    if (knownRows) refetch().catch(() => {});
  }, [knownRows, refetch]);
