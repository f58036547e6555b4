/*
 * Opens the company drive without a folderId, which sets it apart from the $folderId route's use
 * of the same page.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminCompanyDrivePage } from "../../../../../features/communication/documents-drive-pages/AdminCompanyDrivePage";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/relation/documents/")({
  component: () => <AdminCompanyDrivePage />,
});
