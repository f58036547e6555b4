import { useApolloClient } from "@apollo/client/react";
import type { DocumentNode } from "graphql";
import { useEffect, useState } from "react";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { useIsShown } from "../../../core/timing/useIsShown";
import { useOnReturn } from "../../../core/timing/useOnReturn";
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
    void whenIdle().then(() => {
      if (!isShown()) return;
      if (isKnown) refreshReimbursements(client);
      // The total of all allowances is the header's, which may have read it long before.
      else refetchShown(client, ["RemainingSubventionsButton"]);
    });
  }, [client, isKnown, isShown]);
  useOnReturn(() => refreshReimbursements(client));
};
