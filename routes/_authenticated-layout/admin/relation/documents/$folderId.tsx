/*
 * Runs preloadDrive as the folder route's loader, before the drive page renders.
 */
import { createFileRoute } from "@tanstack/react-router";
import { preloadDrive } from "../../../../../features/communication/documents-drive-data/preloadDrive";

export const Route = createFileRoute("/_authenticated-layout/admin/relation/documents/$folderId")({
  loader: preloadDrive,
});
