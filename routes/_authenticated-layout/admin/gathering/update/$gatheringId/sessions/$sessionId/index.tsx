import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";

const index = z.catch(z.optional(z.int().check(z.nonnegative())), undefined);

export const Route = createFileRoute(
  "/_authenticated-layout/admin/gathering/update/$gatheringId/sessions/$sessionId/",
)({
  // A ticket to open at once: to change it, to copy it, or a new one.
  validateSearch: z.object({
    ticketIndex: index,
    copyTicketIndex: index,
    addPrice: z.optional(z.unknown()),
  }),
});
