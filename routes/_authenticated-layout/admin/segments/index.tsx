/*
 * Validates the segment list's page and sort order; sorting is offered by name, creation date and
 * update date.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { pageSearch, orderSearch } from "../../../../ui/tables/tableSearch";

export const Route = createFileRoute("/_authenticated-layout/admin/segments/")({
  validateSearch: z.object({
    page: pageSearch,
    order: orderSearch(["NAME", "CREATED_AT", "UPDATED_AT"]),
  }),
});
