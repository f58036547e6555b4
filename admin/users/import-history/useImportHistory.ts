import { useEffect } from "react";
import { refetchShown } from "../../../core/graphql/refetchShown";
import {
  useDashboardImportTabQuery,
  type DashboardImportTabQueryVariables,
} from "./DashboardImportTab.generated";
import { useImportProgressQuery } from "./ImportProgress.generated";

const isRunning = (status: string) => status === "PENDING" || status === "IN_PROGRESS";

/** One page of the history, read anew when the server has gone through a file. */
export const useImportHistory = (variables: DashboardImportTabQueryVariables) => {
  const { data, previousData, loading, error, refetch, client } = useDashboardImportTabQuery({
    variables,
    fetchPolicy: "network-only",
  });
  const imports = (data ?? previousData)?.company?.importsPagination;
  const running = imports?.edges.find(({ node }) => isRunning(node.status))?.node.id;

  // Only its state is asked for again and again: the page brings all recaps along.
  useImportProgressQuery({
    variables: { importId: running ?? "" },
    skip: !running,
    fetchPolicy: "network-only",
    pollInterval: 2000,
  });
  useEffect(
    () => (running ? () => refetchShown(client, ["DashboardImportTab"]) : undefined),
    [client, running],
  );
  return { imports, loading, error, refetch };
};
