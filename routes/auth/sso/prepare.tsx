/*
 * Validates the search of the prepare step; without a numeric t the route fails.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { searchText } from "../../../core/links/searchText";

export const Route = createFileRoute("/auth/sso/prepare")({
  validateSearch: z.object({ url: searchText, t: z.number() }),
});
