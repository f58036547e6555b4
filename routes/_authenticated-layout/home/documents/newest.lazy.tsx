/*
 * Shows the drive under a fixed folder id. This static path wins over the $folderId route, so
 * newest isn't read there as a folder.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { CompanyDrivePage } from "../../../../features/communication/documents-drive-pages/CompanyDrivePage";

export const Route = createLazyFileRoute("/_authenticated-layout/home/documents/newest")({
  component: () => <CompanyDrivePage folderId="newest" />,
});
