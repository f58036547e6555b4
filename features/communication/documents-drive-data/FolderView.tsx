import { hasErrorCode } from "../../../core/errors/graphqlErrors";
import { NotFoundState } from "../../../frame/not-found/NotFoundState";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { DriveActionDialogs } from "../documents-drive-admin-actions/DriveActionDialogs";
import { DriveAddMenu } from "../documents-drive-admin-actions/DriveAddMenu";
import type { CompanyDriveBasePath } from "./driveBasePath";
import { FolderBreadcrumb } from "./FolderBreadcrumb";
import { FolderContent } from "./FolderContent";
import { FolderSortButton } from "./FolderSortButton";
import { FolderTitle } from "./FolderTitle";
import { useFolderPages } from "./useFolderPages";

interface FolderViewProps {
  /** Empty where the company has no drive. */
  folderId: string;
  /** A subfolder or document whose page opens first. */
  itemId?: string | undefined;
  /** On the drive's own page, which has its title elsewhere. */
  isRoot: boolean;
  companyDriveId: string | undefined;
  basePath: CompanyDriveBasePath;
  isAdmin: boolean;
}

/** What a folder holds, and for administrators what they can do with it. */
export const FolderView = ({
  folderId,
  itemId,
  isRoot,
  companyDriveId,
  basePath,
  isAdmin,
}: FolderViewProps) => {
  const pages = useFolderPages(folderId, itemId);
  const { folder } = pages;

  if (hasErrorCode(pages.summaryError, "company-folder/not-found"))
    return (
      <div className="m-auto py-12">
        <NotFoundState />
      </div>
    );
  return (
    <>
      {!isRoot && folderId !== companyDriveId && !pages.summaryError && (
        // Takes the trail's own distance back: the title belongs to it.
        <div className="-mb-4">
          {folder ? (
            <FolderBreadcrumb {...{ folder, companyDriveId, basePath }} />
          ) : (
            <Skeleton className="mb-4 block h-5 w-48" />
          )}
        </div>
      )}
      <div className="flex min-h-11 flex-wrap items-center gap-3 lg:flex-nowrap">
        {!isRoot &&
          !pages.summaryError &&
          (folder ? (
            <FolderTitle isAdmin={isAdmin} currentFolder={folder} />
          ) : (
            <div className="max-lg:w-full">
              <Skeleton className="block h-8 w-56" />
            </div>
          ))}
        <div className="flex shrink-0 items-center justify-between gap-3 max-lg:grow lg:ml-auto max-md:-ml-5">
          <FolderSortButton sort={pages.sort} onToggle={pages.toggleSort} />
          {isAdmin && folderId && <DriveAddMenu folderId={folderId} />}
        </div>
      </div>
      <FolderContent {...{ pages, isAdmin, isRoot, basePath }} />
      {isAdmin && <DriveActionDialogs folderId={folderId} />}
    </>
  );
};
