import { useCompanyFolderCreateMutation } from "./DocumentsDriveAdminActions.generated";
import { FolderNameForm } from "./FolderNameForm";
import { useRefreshDrive } from "./useRefreshDrive";

interface FolderCreateDialogProps {
  /** Where the new folder goes. */
  folderId: string;
  onFolderCreated: () => void;
}

export const FolderCreateDialog = ({ folderId, onFolderCreated }: FolderCreateDialogProps) => {
  const [createFolder] = useCompanyFolderCreateMutation();
  const refreshDrive = useRefreshDrive();

  const create = async (name: string) => {
    await createFolder({ variables: { input: { parentId: folderId, name } } });
    refreshDrive();
    onFolderCreated();
  };
  return <FolderNameForm texts="folderCreate" onSubmit={create} />;
};
