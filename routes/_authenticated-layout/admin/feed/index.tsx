/*
 * Loads the company for the feed page and reads drafts from the search, where a value that is not
 * a boolean counts as absent.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { companyLoader } from "../../../../shell/guards/companyLoader";

export const Route = createFileRoute("/_authenticated-layout/admin/feed/")({
  validateSearch: z.object({ drafts: z.catch(z.optional(z.boolean()), undefined) }),
  loader: ({ context }) => companyLoader({ context }),
});
