/*
 * Validates the report's page, search text and status filter. One unknown status drops the whole
 * filter: ["CREATED", "OTHER"] becomes undefined, not ["CREATED"].
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { optionalSearchText } from "../../../../../core/links/searchText";
import { pageSearch } from "../../../../../ui/tables/tableSearch";

export const Route = createFileRoute(
  "/_authenticated-layout/admin/integrations/$connectorId/$synchronisationId",
)({
  validateSearch: z.object({
    page: pageSearch,
    search: optionalSearchText,
    status: z.catch(
      z.optional(z.array(z.enum(["CREATED", "UPDATED", "DEACTIVATED", "SKIPPED"]))),
      undefined,
    ),
  }),
});
