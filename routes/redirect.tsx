/*
 * Validates the redirect's search, in which the target may be missing.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { optionalSearchText } from "../core/links/searchText";

export const Route = createFileRoute("/redirect")({
  validateSearch: z.object({ to: optionalSearchText }),
});
