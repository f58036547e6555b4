/*
 * Validates the sent list's page number with the pageSearch schema that other tables use too.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { pageSearch } from "../../../../../../ui/tables/tableSearch";

export const Route = createFileRoute("/_authenticated-layout/admin/relation/mail/_dashboard/sent")({
  validateSearch: z.object({ page: pageSearch }),
});
