import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";

const search = z.object({
  /** The checkout goes on by itself, after a stop at the billing address. */
  proceed: z.catch(z.optional(z.boolean()), undefined),
});

export const Route = createFileRoute("/_authenticated-layout/cart/")({ validateSearch: search });
