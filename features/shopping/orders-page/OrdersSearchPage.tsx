/*
 * Shows the order items that match one set of filters, newest first, and loads more as the end is
 * reached. The filters are fixed when the component mounts, so the caller has to give it a new key
 * for another search. Known rows from an earlier visit are shown first and read again after that.
 * A failure gives a toast, plus a retry in place of the list when there are no items to show.
 */
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { presentEdges, presentNodes } from "../../../core/graphql/presentItems";
import { SortDirection } from "../../../core/graphql/types.generated";
import { toast } from "../../../core/notices/toasts";
import { Loader } from "../../../ui/controls/Loader";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { InfiniteList } from "../../../ui/lists/InfiniteList";
import { Translation } from "../../../ui/text/Translation";
import { OrderCart } from "../order-card/OrderCart";
import { buildOrderItemFilters } from "../orders-data/buildOrderItemFilters";
import type { OrdersSearch } from "../orders-data/ordersSearchSchema";
import { OrderStatusProvider } from "../orders-data/OrderStatusProvider";
import { OrdersSearchPageDocument, useOrdersSearchPageQuery } from "./OrdersSearchPage.generated";
import { useGrowingList } from "../../../ui/lists/useGrowingList";
import { useKnownRows, useRefetchKnown } from "./useKnownRows";

const ordersSearchPageSize = 10;
const texts = "orders-v2:components.OrdersSearchPage";

const loader = (
  <output className="flex justify-center py-10">
    <Loader />
  </output>
);

/** The order items that match one search; another search is another of these. */
export const OrdersSearchPage = ({ initialParams }: { initialParams: OrdersSearch }) => {
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrdersSearchPage" });
  // The initializer runs once per mount, so later renders query, look up and load more with the
  // same filters.
  const [variables] = useState(() => ({
    skip: 0,
    take: ordersSearchPageSize,
    filters: buildOrderItemFilters(initialParams),
    sorter: { createdAt: SortDirection.Desc },
  }));
  // With 25 known rows the query takes 25 and may use the cache; with none it takes 10 and goes to
  // the network.
  const knownRows = useKnownRows(
    OrdersSearchPageDocument,
    variables,
    ({ orderItemPagination }) => presentEdges(orderItemPagination).length,
  );
  const { data, previousData, error, loading, refetch, fetchMore } = useOrdersSearchPageQuery({
    variables: { ...variables, take: Math.max(ordersSearchPageSize, knownRows) },
    fetchPolicy: knownRows ? "cache-first" : "network-only",
  });
  useRefetchKnown(knownRows, refetch);

  // Runs when the error changes and not on each render, so one failure isn't announced again while
  // the page redraws.
  useEffect(() => {
    if (!error) return;
    console.error(error);
    toast.error(t("errors.fetchOrdersFailed"));
  }, [error, t]);

  // The previous result fills in while `data` is absent, which keeps the items on screen.
  const list = (data ?? previousData)?.orderItemPagination;
  const items = presentNodes(list);
  const more = useGrowingList({
    canLoad: !loading && !error && Boolean(list?.pageInfo.hasNextPage),
    // `take` stays at 10 here, even if the first request asked for more to cover the known rows.
    loadMore: () => fetchMore({ variables: { ...variables, skip: items.length } }),
  });

  if (!items.length) {
    // As tall as the screen, so that nothing below is seen to move.
    if (loading) return <div className="min-h-dvh">{loader}</div>;
    // Comes before the empty state, so a failed request isn't presented as a search without
    // results.
    if (error) return <QueryError onRetry={() => refetch()} />;
    // A search by filters alone has no words to quote, so it gets the other message.
    const { search } = initialParams;
    return (
      <EmptyState
        className="py-12"
        title={t("noResultsTitle")}
        message={
          <Translation
            i18nKey={`${texts}.${search ? "noResults" : "noResultsWithoutSearch"}`}
            values={{ search }}
            components={{ 1: <strong /> }}
          />
        }
      />
    );
  }
  return (
    <InfiniteList
      items={items}
      renderItem={(item) => (
        <OrderStatusProvider item={item}>
          <OrderCart item={item} />
        </OrderStatusProvider>
      )}
      onEndReached={more.onEndReached}
      footer={
        more.isLoadingMore
          ? loader
          : more.hasFailed && <QueryError size="small" onRetry={more.retry} />
      }
    />
  );
};
