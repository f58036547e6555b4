/*
 * Lists the reimbursement requests page by page and lets one of them be selected. The status
 * filter and the sort direction are state here, while the search text comes from the parent;
 * reimbursementsVariables turns the three into query variables, and a change in one of them asks
 * for a new first page. Later pages are fetched with the number of rows on screen as the offset.
 * When the filter, search or order changes, or the list unmounts, the cached result for the old
 * arguments is evicted.
 */
import { NetworkStatus } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../../core/errors/showApiError";
import { presentItems } from "../../../core/graphql/presentItems";
import type { SortDirection } from "../../../core/graphql/types.generated";
import { Button } from "../../../ui/controls/Button";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { useSubventionReimbursementsListQuery } from "./ReimbursementRequestsReviewPage.generated";
import { reimbursementStatusGroups } from "./reimbursementStatusGroups";
import { reimbursementsVariables } from "./reimbursementsVariables";
import { SubventionReimbursementsListItem } from "./SubventionReimbursementsListItem";
import { SubventionReimbursementsListSorter } from "./SubventionReimbursementsListSorter";
import {
  SubventionReimbursementsStatusFilter,
  type ReimbursementStatuses,
} from "./SubventionReimbursementsStatusFilter";

interface SubventionReimbursementsListProps {
  search: string;
  selectedReimbursementId: string | undefined;
  selectReimbursement: (id: string) => void;
}

export const SubventionReimbursementsList = ({
  search,
  selectedReimbursementId,
  selectReimbursement,
}: SubventionReimbursementsListProps) => {
  const { t } = useTranslation("translation");
  const { cache } = useApolloClient();
  // Starts with the requests that wait for a decision. The spread copies the readonly tuple into
  // the mutable array that the state asks for.
  const [statuses, setStatuses] = useState<ReimbursementStatuses>([
    ...reimbursementStatusGroups.WAITING,
  ]);
  const [direction, setDirection] = useState<SortDirection>("DESC");
  const variables = reimbursementsVariables({ statuses, direction, search });
  // With network-only a list seen before is asked from the server again when its variables come
  // back. The notify option gives a render while fetchMore or refetch runs, which isLoading below
  // depends on.
  const { data, error, networkStatus, refetch, fetchMore } = useSubventionReimbursementsListQuery({
    variables,
    fetchPolicy: "network-only",
    notifyOnNetworkStatusChange: true,
  });
  const list = data?.subventionReimbursementRequestPagination;
  const rows = presentItems(list?.nodes);
  // True for the first load, changed variables, a retry and a further page alike. The error status
  // is left out, or a failed query would show the loader for good.
  const isLoading = networkStatus !== NetworkStatus.ready && networkStatus !== NetworkStatus.error;

  // A list that was left is forgotten: requests decided since would stay behind its first page.
  const { filter, sorter } = variables;
  // The variables are a new object on each render. As a string the key compares by value, so the
  // cleanup below runs when the list really changes and not on every render.
  const key = JSON.stringify({ filter, sorter });
  // The effect itself does nothing; its cleanup acts, and it still holds the key of the list being
  // left, not of the one that follows.
  useEffect(
    () => () => {
      // The arguments name filter and sorter but not take or skip, so they have to agree with how
      // the cache keys this field. Without a broadcast the eviction doesn't by itself make
      // watching queries read again.
      cache.evict({
        id: "ROOT_QUERY",
        fieldName: "subventionReimbursementRequestPagination",
        args: JSON.parse(key),
        broadcast: false,
      });
    },
    [cache, key],
  );

  // The order matters. Rows come first, so a further page that loads or fails leaves the earlier
  // ones in place; the loader comes before the error, so a retry shows its progress; the empty
  // text is left for a settled query without rows or error.
  const content = () => {
    if (rows.length)
      return (
        <ul className="min-h-0 divide-y divide-neutral-lighter overflow-y-auto border-y border-neutral-lighter lg:max-h-160">
          {rows.map((reimbursement) => (
            <li key={reimbursement.id}>
              <SubventionReimbursementsListItem
                reimbursement={reimbursement}
                selectedReimbursementId={selectedReimbursementId}
                selectReimbursement={selectReimbursement}
              />
            </li>
          ))}
        </ul>
      );
    if (isLoading) return <Loader className="mx-auto my-16" />;
    if (error) return <QueryError size="small" onRetry={() => refetch()} />;
    return (
      <Text role="status" className="px-6 py-16 text-center text-neutral-medium">
        {t("SubventionReimbursementsList.noReimbursement")}
      </Text>
    );
  };

  // The button for more shows while fewer rows are loaded than the total: with 8 of 20 on screen
  // it asks for the next page with skip 8. A missing total counts as 0 and hides it.
  return (
    <section aria-label={t("CompanySubventionsPage.subventionReimbursements")} className="min-w-0">
      <div className="flex items-center justify-between gap-2 px-2 py-2 md:px-4">
        <SubventionReimbursementsStatusFilter
          reimbursementStatus={statuses}
          onReimbursementStatusChange={setStatuses}
        />
        <SubventionReimbursementsListSorter setSorter={setDirection} />
      </div>
      {content()}
      {rows.length > 0 && rows.length < (list?.totalCount ?? 0) && (
        <div className="p-4 md:px-6">
          <Button
            fluid
            variant="stroke"
            color="neutral"
            loading={isLoading}
            onClick={() =>
              void fetchMore({ variables: { ...variables, skip: rows.length } }).catch(showApiError)
            }
          >
            {t("common:buttons.seeMore")}
          </Button>
        </div>
      )}
    </section>
  );
};
