import { useApolloClient } from "@apollo/client/react";
import type { DocumentNode } from "graphql";
import { useEffect, useState } from "react";
import { refreshReimbursements } from "./refreshReimbursements";

/**
 * Requests are decided and paid while nobody looks. A page that was shown before, as `query` tells,
 * shows what it knew and reads it anew; so does one that the person comes back to from another tab.
 */
export const useFreshReimbursements = (query: DocumentNode, variables?: object) => {
  const client = useApolloClient();
  const [isKnown] = useState(
    () => client.readQuery({ query, variables: { ...variables } }) !== null,
  );
  useEffect(() => {
    if (isKnown) refreshReimbursements(client);
    const refresh = () => {
      if (document.visibilityState === "visible") refreshReimbursements(client);
    };
    document.addEventListener("visibilitychange", refresh);
    return () => document.removeEventListener("visibilitychange", refresh);
  }, [client, isKnown]);
};
