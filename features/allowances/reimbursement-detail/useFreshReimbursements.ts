import { useApolloClient } from "@apollo/client/react";
import type { DocumentNode } from "graphql";
import { useEffect, useState } from "react";
import { useIsShown } from "../../../core/timing/useIsShown";
import { whenIdle } from "../../../core/timing/whenIdle";
import { refreshReimbursements } from "./refreshReimbursements";

/**
 * Requests are decided and paid while nobody looks. A page that was shown before, as `query` tells,
 * shows what it knew and reads it anew; so does one that the person comes back to from another tab.
 */
export const useFreshReimbursements = (query: DocumentNode, variables?: object) => {
  const client = useApolloClient();
  const isShown = useIsShown();
  const [isKnown] = useState(
    () => client.readQuery({ query, variables: { ...variables } }) !== null,
  );
  useEffect(() => {
    if (isKnown) void whenIdle().then(() => isShown() && refreshReimbursements(client));
    const refresh = () => {
      if (document.visibilityState === "visible") refreshReimbursements(client);
    };
    document.addEventListener("visibilitychange", refresh);
    return () => document.removeEventListener("visibilitychange", refresh);
  }, [client, isKnown, isShown]);
};
