/*
 * Builds the trail from the drive's start down to the shown folder, from the two levels of parents
 * that the fragment carries.
 */
import { useTranslation } from "react-i18next";
import { BreadcrumbNav, type BreadcrumbItem } from "../../../ui/navigation/BreadcrumbNav";
import type { CompanyFolderLineFragment } from "./DocumentsDriveData.generated";
import type { CompanyDriveBasePath } from "./driveBasePath";

interface FolderBreadcrumbProps {
  folder: CompanyFolderLineFragment;
  /**
   * Ancestors with this id are left out, because the first crumb already leads there. Undefined
   * matches no folder.
   */
  companyDriveId: string | undefined;
  basePath: CompanyDriveBasePath;
}

/** The way back up. What lies above the folder's grandparent is folded into it. */
export const FolderBreadcrumb = ({ folder, companyDriveId, basePath }: FolderBreadcrumbProps) => {
  const { t } = useTranslation("translation");
  const { parent } = folder;
  // In the path $folderId is literal text, not an interpolation: the router fills it from params.
  const toFolder = (label: string, folderId: string): BreadcrumbItem => ({
    label,
    link: { to: `${basePath}/$folderId`, params: { folderId } },
  });

  // With folders A > B > C > D in the drive, D shows the start, "..." leading to B, then C and D.
  // B shows the start, A and B. The last crumb has no link.
  return (
    <BreadcrumbNav
      breadcrumb={[
        { label: t("companyDrive.common.allItems"), link: { to: basePath } },
        ...(parent?.parent && parent.parent.id !== companyDriveId
          ? [toFolder("...", parent.parent.id)]
          : []),
        ...(parent && parent.id !== companyDriveId ? [toFolder(parent.name, parent.id)] : []),
        { label: folder.name },
      ]}
    />
  );
};
