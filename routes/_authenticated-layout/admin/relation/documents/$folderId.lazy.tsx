/*
 * Opens the company drive at the folder given in the path, whereas the documents index passes no
 * folderId.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminCompanyDrivePage } from "../../../../../features/communication/documents-drive-pages/AdminCompanyDrivePage";

const Folder = () => <AdminCompanyDrivePage folderId={Route.useParams().folderId} />;

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/relation/documents/$folderId",
)({ component: Folder });
