/*
 * Creates a folder inside another from a name form and refreshes the drive after each attempt.
 */
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import {
  useCompanyFolderCreateMutation,
  useCompanyFolderUpdateMutation,
} from "./DocumentsDriveAdminActions.generated";
import { FolderNameForm } from "./FolderNameForm";
import { useRefreshDrive } from "./useRefreshDrive";

interface FolderCreateDialogProps {
  /** Where the new folder goes. */
  folderId: string;
  onFolderCreated: () => void;
}

export const FolderCreateDialog = ({ folderId, onFolderCreated }: FolderCreateDialogProps) => {
  const [createFolder] = useCompanyFolderCreateMutation();
  const [updateFolder] = useCompanyFolderUpdateMutation();
  const refreshDrive = useRefreshDrive();
  // The first callback makes the folder and gives its id, the second renames the folder with a
  // given id. With both, a second attempt can rename the folder already made and needn't add
  // another.
  const draft = useDraftOnce(
    async (name: string) => {
      const { data } = await createFolder({ variables: { input: { parentId: folderId, name } } });
      if (!data?.companyFolderCreate) throw new Error("The folder was not created");
      return data.companyFolderCreate.companyFolder.id;
    },
    (companyFolderId, name) => updateFolder({ variables: { companyFolderId, input: { name } } }),
  );

  // The finally block lets the error through, so the name form still learns of the failure.
  const create = async (name: string) => {
    try {
      await draft.store(name);
    } finally {
      // After a failure too: the folder may be there all the same.
      refreshDrive();
    }
  };
  return <FolderNameForm texts="folderCreate" onSubmit={create} onClose={onFolderCreated} />;
};
