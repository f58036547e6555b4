import { useSearch } from "@tanstack/react-router";
import { useNavigate } from "../../../core/navigation/useNavigate";
import type { OrdersSearch } from "../orders-data/ordersSearchSchema";

/** What the page searches for stands in its address; a change of it is a navigation. */
export const useOrdersSearch = (isSuspended: boolean) => {
  const params: OrdersSearch = useSearch({
    from: isSuspended ? "/_suspended-layout/suspended/orders" : "/_authenticated-layout/orders",
  });
  const navigate = useNavigate();
  const go = (search: OrdersSearch, { replace = false } = {}) =>
    navigate({ to: isSuspended ? "/suspended/orders" : "/orders", search, replace });
  return { params, go };
};
