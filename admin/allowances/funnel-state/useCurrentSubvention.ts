/*
 * Hands out a function that fetches one allowance anew at each call and rejects if the answer
 * holds none.
 */
import { useApolloClient } from "@apollo/client/react";
import {
  SubventionFunnelDocument,
  type SubventionFragment,
} from "../allowance-record/AllowanceRecord.generated";

/** Reads an allowance as it stands on the server now. */
export const useCurrentSubvention = (subventionId: string) => {
  const client = useApolloClient();
  return async (): Promise<SubventionFragment> => {
    // `no-cache` skips Apollo's cache both ways: no older copy is returned, and the answer isn't
    // written there.
    const { data } = await client.query({
      query: SubventionFunnelDocument,
      variables: { subventionId },
      fetchPolicy: "no-cache",
    });
    if (!data?.subvention) throw new Error("The allowance is gone");
    return data.subvention;
  };
};
