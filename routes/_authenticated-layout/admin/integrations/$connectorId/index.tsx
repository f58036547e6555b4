/*
 * Validates the connector table's paging; a size other than 10, 25 or 50, such as 30, becomes
 * undefined.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { pageSearch } from "../../../../../ui/tables/tableSearch";

export const Route = createFileRoute("/_authenticated-layout/admin/integrations/$connectorId/")({
  validateSearch: z.object({
    page: pageSearch,
    size: z.catch(z.optional(z.literal([10, 25, 50])), undefined),
  }),
});
