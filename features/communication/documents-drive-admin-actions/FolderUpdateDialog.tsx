/*
 * Loads a folder's current name, lets it be changed in FolderNameForm and sends the new one. The
 * drive is refreshed once the request has settled, whatever its outcome.
 */
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import {
  useCompanyFolderUpdateInfoQuery,
  useCompanyFolderUpdateMutation,
} from "./DocumentsDriveAdminActions.generated";
import { FolderNameForm } from "./FolderNameForm";
import { useRefreshDrive } from "./useRefreshDrive";

interface FolderUpdateDialogProps {
  folderId: string;
  onFolderUpdated: () => void;
}

export const FolderUpdateDialog = ({ folderId, onFolderUpdated }: FolderUpdateDialogProps) => {
  const { data, loading, refetch } = useCompanyFolderUpdateInfoQuery({
    variables: { companyFolderId: folderId },
  });
  const [updateFolder] = useCompanyFolderUpdateMutation();
  const refreshDrive = useRefreshDrive();

  // An unchanged name resolves at once, with no request and no refresh. There is no catch: a
  // failed update still rejects after the refresh, and the form needs that rejection to show the
  // failure.
  const rename = async (name: string, isChanged: boolean) => {
    if (!isChanged) return;
    try {
      await updateFolder({ variables: { companyFolderId: folderId, input: { name } } });
    } finally {
      // After a failure too: the answer alone may have been lost.
      refreshDrive();
    }
  };

  const folder = data?.companyFolder;
  // Checked before loading, so that a form with typed text stays in place while the query runs
  // again.
  if (folder)
    return (
      <FolderNameForm
        texts="folderUpdate"
        folderName={folder.name}
        onSubmit={rename}
        onClose={onFolderUpdated}
      />
    );
  if (loading) return <Loader className="mx-auto" />;
  const retry = () => {
    // It may be gone: the list behind must tell so too.
    refreshDrive();
    return refetch();
  };
  // Reached after an error, and also when the answer came without a folder.
  return <QueryError size="small" onRetry={retry} />;
};
