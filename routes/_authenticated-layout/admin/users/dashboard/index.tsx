/*
 * Validates the state of the users list in the URL: paging, order, search text and filter. A size
 * of 20 is kept, while 25 is not among the allowed values and becomes undefined.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { filterSearch } from "../../../../../admin/users/users-list/usersFilter";
import { optionalSearchText } from "../../../../../core/links/searchText";
import { orderSearch, pageSearch } from "../../../../../ui/tables/tableSearch";

export const Route = createFileRoute("/_authenticated-layout/admin/users/dashboard/")({
  validateSearch: z.object({
    page: pageSearch,
    size: z.catch(z.optional(z.literal([10, 20, 50])), undefined),
    order: orderSearch(["lastName", "nationality"]),
    search: optionalSearchText,
    filter: filterSearch,
  }),
});
