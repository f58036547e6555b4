import { Text } from "../../../ui/text/Text";
import { FolderTitleMenu } from "../documents-drive-admin-actions/FolderTitleMenu";
import type { CompanyFolderLineFragment } from "./DocumentsDriveData.generated";

interface FolderTitleProps {
  isAdmin: boolean;
  currentFolder: CompanyFolderLineFragment;
}

/** The shown folder's name. For administrators it opens what can be done with the folder. */
export const FolderTitle = ({ isAdmin, currentFolder }: FolderTitleProps) => (
  <Text type="heading-2" className="min-w-0 max-lg:w-full">
    {isAdmin ? (
      <FolderTitleMenu folder={currentFolder} />
    ) : (
      <span className="block truncate">{currentFolder.name}</span>
    )}
  </Text>
);
