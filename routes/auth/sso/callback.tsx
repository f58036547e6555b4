/*
 * Validates the callback's search; a missing code gets a default instead of failing validation.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { searchText } from "../../../core/links/searchText";

export const Route = createFileRoute("/auth/sso/callback")({
  validateSearch: z.object({ code: z._default(searchText, "") }),
});
