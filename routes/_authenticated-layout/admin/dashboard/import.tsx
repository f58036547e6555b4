/*
 * Keeps the import table's page, order and three filters in the address, so a reload or a shared
 * link brings back the same view.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { optionalSearchText } from "../../../../core/links/searchText";
import { PageLoader } from "../../../../ui/feedback/PageLoader";
import { orderSearch, pageSearch } from "../../../../ui/tables/tableSearch";

/**
 * A new sortable column must be added to the order's list too.
 */
export const Route = createFileRoute("/_authenticated-layout/admin/dashboard/import")({
  pendingComponent: PageLoader,
  validateSearch: z.object({
    page: pageSearch,
    order: orderSearch(["createdAt", "type", "user", "status"]),
    kind: optionalSearchText,
    userId: optionalSearchText,
    status: optionalSearchText,
  }),
});
