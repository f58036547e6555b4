import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { optionalSearchText } from "../../../core/links/searchText";

export const Route = createFileRoute("/_authenticated-layout/advantages/")({
  // Which drawer is open over the page, and on what.
  validateSearch: z.object({
    subventionId: optionalSearchText,
    reimbursementId: optionalSearchText,
    drawerName: optionalSearchText,
    drawerTab: optionalSearchText,
  }),
});
