import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";

export const Route = createFileRoute("/_authenticated-layout/home/documents/$folderId")({
  validateSearch: z.object({ itemId: z.optional(z.uuid()) }),
});
