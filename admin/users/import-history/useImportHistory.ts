import { useState } from "react";
import {
  useDashboardImportTabQuery,
  type DashboardImportTabQueryVariables,
} from "../import-records/ImportRecords.generated";

const pollInterval = 3000;

/** One page of the history. It follows imports until the server has gone through their files. */
export const useImportHistory = (variables: DashboardImportTabQueryVariables) => {
  const [isFollowing, setIsFollowing] = useState(false);
  const { data, previousData, loading, error, refetch } = useDashboardImportTabQuery({
    variables,
    fetchPolicy: "network-only",
    pollInterval: isFollowing ? pollInterval : 0,
  });
  const imports = (data ?? previousData)?.company?.importsPagination;
  const isRunning = Boolean(
    imports?.edges.some(({ node: { status } }) => status === "PENDING" || status === "IN_PROGRESS"),
  );
  if (isRunning !== isFollowing) setIsFollowing(isRunning);
  return { imports, loading, error, refetch };
};
