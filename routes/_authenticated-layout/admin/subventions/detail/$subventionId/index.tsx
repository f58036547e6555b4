/*
 * Validates the grantees table's page and sort order, which may use first name, email or the
 * amount consumed.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { orderSearch, pageSearch } from "../../../../../../ui/tables/tableSearch";

export const Route = createFileRoute(
  "/_authenticated-layout/admin/subventions/detail/$subventionId/",
)({
  validateSearch: z.object({
    page: pageSearch,
    order: orderSearch(["firstName", "email", "amountConsumed"]),
  }),
});
