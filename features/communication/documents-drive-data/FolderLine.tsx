/*
 * Draws one subfolder as the content of a DriveList line, with its label, date and name. The name
 * is a link whose after: layer covers the whole li, so a press on the line opens the folder.
 * Administrators also get a menu.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import { FolderLineMenu } from "../documents-drive-admin-actions/FolderLineMenu";
import type { CompanyFolderLineFragment } from "./DocumentsDriveData.generated";
import type { CompanyDriveBasePath } from "./driveBasePath";
import { FolderTile } from "./FileTypeTile";

interface FolderLineProps {
  folder: CompanyFolderLineFragment;
  isAdmin: boolean;
  /** It stands in the drive itself, not in a folder. */
  isRoot: boolean;
  /**
   * Keeps the link within the employees' or the administrators' routes; $folderId after it is
   * literal and filled from params.
   */
  basePath: CompanyDriveBasePath;
}

export const FolderLine = ({ folder, isAdmin, isRoot, basePath }: FolderLineProps) => {
  const { t } = useTranslation("translation");
  // Read from the first entry of the audit trail, so this relies on the order in which the query
  // returns them. A missing entry, author or company ends the chain in undefined.
  const maker = folder.auditTrailPagination.nodes[0]?.author?.company;
  const author = maker ? (isRoot ? maker.displayName : folder.name) : "";

  return (
    <>
      <FolderTile />
      <div className="min-w-0 grow">
        <Text type="note" className="truncate text-neutral-medium">
          {t("companyDrive.common.content.type.folder.label", { author })}
          {t("common:dates.short", { date: folder.createdAt })}
        </Text>
        <Link
          to={`${basePath}/$folderId`}
          params={{ folderId: folder.id }}
          className="block truncate font-bold after:absolute after:inset-0 after:rounded-[inherit]"
        >
          {folder.name}
        </Link>
      </div>
      {isAdmin && <FolderLineMenu folder={folder} />}
    </>
  );
};
