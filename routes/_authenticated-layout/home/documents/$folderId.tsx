/*
 * Preloads the drive and checks the search of a folder page.
 */
import { createFileRoute } from "@tanstack/react-router";
import * as z from "zod/mini";
import { preloadDrive } from "../../../../features/communication/documents-drive-data/preloadDrive";

export const Route = createFileRoute("/_authenticated-layout/home/documents/$folderId")({
  loader: preloadDrive,
  validateSearch: z.object({ itemId: z.optional(z.uuid()) }),
});
