import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { DriveActionProvider } from "../documents-drive-admin-actions/DriveActionProvider";
import { CompanyDriveLayout } from "../documents-drive-data/CompanyDriveLayout";
import { CompanyDriveBasePath } from "../documents-drive-data/driveBasePath";
import { FolderView } from "../documents-drive-data/FolderView";
import { MostRecentDocumentsView } from "../documents-drive-data/MostRecentDocumentsView";
import { useCompanyDrive } from "../documents-drive-data/useCompanyDrive";

/** The company's documents, with what administrators do to them. */
export const AdminCompanyDrivePage = ({ folderId }: { folderId?: string }) => {
  const { data, loading, error, refetch } = useCompanyDrive(folderId);
  const driveId = data?.viewer?.company?.drive?.id;
  const isRoot = !folderId || folderId === "newest";

  const content = () => {
    if (folderId === "newest") return <MostRecentDocumentsView />;
    if (loading) return <Loader className="mx-auto my-12" />;
    if (error) return <QueryError onRetry={() => refetch()} />;
    return (
      <FolderView
        folderId={folderId ?? driveId ?? ""}
        isRoot={isRoot}
        companyDriveId={driveId}
        basePath={CompanyDriveBasePath.ADMIN_RELATION_COMPANY_DRIVE}
        isAdmin
      />
    );
  };
  return (
    <DriveActionProvider>
      <CompanyDriveLayout variant="admin" isCompanyDriveRoot={isRoot}>
        {content()}
      </CompanyDriveLayout>
    </DriveActionProvider>
  );
};
