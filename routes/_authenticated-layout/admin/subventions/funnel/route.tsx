/*
 * Validates step for the funnel routes below; a non-numeric value becomes undefined instead of an
 * error.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";

export const Route = createFileRoute("/_authenticated-layout/admin/subventions/funnel")({
  validateSearch: z.object({ step: z.catch(z.optional(z.number()), undefined) }),
});
