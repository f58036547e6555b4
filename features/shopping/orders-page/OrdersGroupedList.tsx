/*
 * Loads orders in pages, groups them and draws the groups, with more loaded as the end is reached.
 * Rows known from an earlier visit are shown first and then read anew. When the playground is
 * enabled, the groups pass through it before `draw` gets them, so it may draw other groups than
 * those loaded.
 */
import { lazy, Suspense } from "react";
import { presentEdges } from "../../../core/graphql/presentItems";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useGroupedOrders, type OrderGroup } from "../orders-data/groupOrders";
import { ordersPlaygroundEnabled } from "../orders-data/ordersPlaygroundEnabled";
import { OrderGroups } from "./OrderGroups";
import { OrdersEmptyState } from "./OrdersEmptyState";
import { OrdersPageDocument, useOrdersPageQuery } from "./OrdersGroupedList.generated";
import { useGrowingList } from "../../../ui/lists/useGrowingList";
import { useKnownRows, useRefetchKnown } from "./useKnownRows";

const ordersPageSize = 10;

const DevPlaygroundContainer = lazy(() => import("../orders-playground/DevPlaygroundContainer"));

/** All orders, one group per day and invoice. */
export const OrdersGroupedList = () => {
  // The first page's variables are the ones looked up. With 30 known rows the query below takes 30
  // and may answer from the cache; with none it takes 10 from the network.
  const knownRows = useKnownRows(
    OrdersPageDocument,
    { skip: 0, take: ordersPageSize },
    ({ viewer }) => presentEdges(viewer?.orderPagination).length,
  );
  const { data, previousData, error, loading, refetch, fetchMore } = useOrdersPageQuery({
    variables: { skip: 0, take: Math.max(ordersPageSize, knownRows) },
    fetchPolicy: knownRows ? "cache-first" : "network-only",
  });
  useRefetchKnown(knownRows, refetch);

  // While `data` is absent the previous result stands in, so groups on screen don't vanish.
  const list = (data ?? previousData)?.viewer?.orderPagination;
  const edges = presentEdges(list);
  const groups = useGroupedOrders(edges);
  const more = useGrowingList({
    canLoad: !loading && !error && Boolean(list?.pageInfo.hasNextPage),
    // Skips loaded edges, not groups: 20 edges in 6 groups make the next request skip 20.
    loadMore: () => fetchMore({ variables: { skip: edges.length, take: ordersPageSize } }),
  });

  if (!groups.length && !loading)
    return error ? <QueryError onRetry={() => refetch()} /> : <OrdersEmptyState />;

  // The identity check works because the container hands back the very same array while nothing is
  // edited.
  const draw = (shown: readonly OrderGroup[]) => (
    <OrderGroups
      groups={shown}
      loading={!groups.length || more.isLoadingMore}
      // A further page would take a developer's own groups away.
      onEndReached={shown === groups ? more.onEndReached : undefined}
      footer={more.hasFailed && <QueryError size="small" onRetry={more.retry} />}
    />
  );
  if (!ordersPlaygroundEnabled) return draw(groups);
  return (
    <Suspense fallback="Loading development container...">
      <DevPlaygroundContainer groupedOrders={groups}>{draw}</DevPlaygroundContainer>
    </Suspense>
  );
};
