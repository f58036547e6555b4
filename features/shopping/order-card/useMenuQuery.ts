import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient, useQuery } from "@apollo/client/react";
import { useState } from "react";

/**
 * The list in a menu, read anew whenever the menu opens; what is known shows meanwhile. A menu that
 * has nothing to show closes again, so that the next press is another try.
 */
export const useMenuQuery = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  onFailure: (error: unknown) => void,
) => {
  const client = useApolloClient();
  const [isOpen, setIsOpen] = useState(false);
  const [loading, setLoading] = useState(false);
  const { data } = useQuery(query, {
    variables,
    fetchPolicy: "cache-only",
  });

  const load = async () => {
    setLoading(true);
    try {
      await client.query<unknown>({ query, variables, fetchPolicy: "network-only" });
    } catch (error) {
      onFailure(error);
      if (!client.readQuery({ query, variables })) setIsOpen(false);
    }
    setLoading(false);
  };

  const onOpenChange = (open: boolean) => {
    setIsOpen(open);
    if (open && !loading) void load();
  };
  return { data, loading, isOpen, onOpenChange };
};
