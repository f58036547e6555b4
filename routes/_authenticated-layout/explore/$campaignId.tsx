import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";

/** What isn't a text is left out: a broken address still opens the campaign. */
const text = () => z.catch(z.optional(z.string()), undefined);

export const Route = createFileRoute("/_authenticated-layout/explore/$campaignId")({
  validateSearch: z.object({ queryID: text(), city: text() }),
});
