import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";

export const Route = createFileRoute("/_authenticated-layout/explore/$campaignId")({
  validateSearch: z.object({ queryID: z.catch(z.optional(z.string()), undefined) }),
});
