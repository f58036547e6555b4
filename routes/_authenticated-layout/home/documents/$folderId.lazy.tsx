/*
 * Opens a folder of the company drive, and may point at one item in it.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { CompanyDrivePage } from "../../../../features/communication/documents-drive-pages/CompanyDrivePage";

const Folder = () => {
  const { folderId } = Route.useParams();
  // The item comes from the search and is undefined when the address names only the folder.
  const { itemId } = Route.useSearch();
  // Each folder starts anew, the newest first.
  return <CompanyDrivePage key={folderId} folderId={folderId} itemId={itemId} />;
};

export const Route = createLazyFileRoute("/_authenticated-layout/home/documents/$folderId")({
  component: Folder,
});
