import { QueryError } from "../../../ui/feedback/QueryError";
import { CompanyDriveLayout } from "../documents-drive-data/CompanyDriveLayout";
import { CompanyDriveBasePath } from "../documents-drive-data/driveBasePath";
import { FolderLineSkeletons } from "../documents-drive-data/FolderLineSkeleton";
import { placeholderCount } from "../documents-drive-data/folderPages";
import { FolderView } from "../documents-drive-data/FolderView";
import { MostRecentDocumentsView } from "../documents-drive-data/MostRecentDocumentsView";
import { useCompanyDrive } from "../documents-drive-data/useCompanyDrive";

interface CompanyDrivePageProps {
  /** None for the drive itself, "newest" for the newest documents of all folders. */
  folderId?: string;
  itemId?: string | undefined;
}

/** The company's documents, for its employees. */
export const CompanyDrivePage = ({ folderId, itemId }: CompanyDrivePageProps) => {
  const { data, loading, error, refetch } = useCompanyDrive(folderId);
  const driveId = data?.viewer?.company?.drive?.id;
  const isRoot = !folderId || folderId === "newest";

  const content = () => {
    if (folderId === "newest") return <MostRecentDocumentsView />;
    if (loading) return <FolderLineSkeletons count={placeholderCount} />;
    if (error) return <QueryError onRetry={() => refetch()} />;
    return (
      <FolderView
        folderId={folderId ?? driveId ?? ""}
        itemId={itemId}
        isRoot={isRoot}
        companyDriveId={driveId}
        basePath={CompanyDriveBasePath.USER_HOME_COMPANY_DRIVE}
        isAdmin={false}
      />
    );
  };
  return (
    <CompanyDriveLayout variant="user" isCompanyDriveRoot={isRoot}>
      {content()}
    </CompanyDriveLayout>
  );
};
