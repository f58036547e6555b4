/*
 * Resolves a link to one file by its id.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { FileResolverView } from "../../../features/communication/documents-drive-pages/FileResolverView";

const FileLink = () => {
  const { fileId } = Route.useParams();
  // Another file id mounts a new resolver, so nothing of the earlier file is kept.
  return <FileResolverView key={fileId} fileId={fileId} />;
};

export const Route = createLazyFileRoute("/_authenticated-layout/file/$fileId")({
  component: FileLink,
});
