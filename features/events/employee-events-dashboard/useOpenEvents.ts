/*
 * Queries the open events together with the total of the person's session participations, and
 * returns flat rows, flags and paging for the dashboard. If data was already there at mount, both
 * lists are refreshed once more.
 */
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { listedEdges } from "../../../core/graphql/listedEdges";
import { refreshList } from "../../../core/graphql/refreshList";
import { useGrowingList } from "../../../ui/lists/useGrowingList";
import {
  useGatheringDashboardViewQuery,
  type GatheringDashboardViewQueryVariables,
} from "./EmployeeEventsDashboard.generated";

const pageSize = 10;
const variables: GatheringDashboardViewQueryVariables = {
  filter: { statuses: ["UPCOMING", "IN_PROGRESS"], isRegistrationOpened: true },
  skip: 0,
  take: pageSize,
};

/** Events that can be joined now, and in how many sessions the person takes part. */
export const useOpenEvents = () => {
  const client = useApolloClient();
  // With this option loading turns true again during refetch and fetchMore, not just at first.
  const { data, loading, error, refetch, fetchMore } = useGatheringDashboardViewQuery({
    variables,
    notifyOnNetworkStatusChange: true,
  });
  // State keeps the value of the first render. Reading data directly in the effect would cause a
  // second request right after the first answer.
  const [isStored] = useState(Boolean(data));
  // What an earlier visit left shows at once, but places go fast.
  useEffect(() => {
    if (isStored) void refreshList(client, "gatheringPagination", "gatheringSessionPagination");
  }, [client, isStored]);

  const page = data?.viewer?.gatheringPagination;
  const gatherings = listedEdges(page).map(({ node }) => node);
  const participationsCount = data?.viewer?.gatheringSessionPagination.totalCount ?? 0;
  const more = useGrowingList({
    canLoad: Boolean(page?.pageInfo.hasNextPage),
    // The next page starts after the rows already listed: with 10 shown, skip is 10.
    loadMore: () => fetchMore({ variables: { skip: gatherings.length } }),
  });
  // An error counts as failure when there is no data to show instead.
  return {
    gatherings,
    isEmpty: !loading && (page?.totalCount ?? 0) + participationsCount === 0,
    loading,
    hasFailed: Boolean(error) && !data,
    more,
    refetch,
  };
};
