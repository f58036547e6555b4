/*
 * Puts the shared page frame around the drive's views, for employees and administrators. On the
 * first pages it shows the title and two tabs, all documents and newest, and the way back leaves
 * the drive. Inside a folder both are hidden and the way back leads to the drive's start.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Page } from "../../../frame/layout/Page";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";
import { driveBasePath } from "./driveBasePath";

interface CompanyDriveLayoutProps {
  variant: "user" | "admin";
  isCompanyDriveRoot: boolean;
  children: ReactNode;
}

/** The frame of every page of the drive; only its first pages have tabs. */
export const CompanyDriveLayout = ({
  variant,
  isCompanyDriveRoot,
  children,
}: CompanyDriveLayoutProps) => {
  const { t } = useTranslation("translation");
  // The start of the drive for this variant, used by the first tab and by the way back from a
  // folder.
  const basePath = driveBasePath(variant === "admin");
  const above = variant === "admin" ? "/admin/relation" : "/home";

  // The first tab matches exactly, since its path is also the beginning of the newest tab's and
  // would otherwise be active on both. For administrators "newest" travels as a folderId, a value
  // that preloadDrive and useCompanyDrive also compare with.
  return (
    <Page
      title={t("companyDrive.home.root.title")}
      titleHidden={!isCompanyDriveRoot}
      backTo={isCompanyDriveRoot ? above : basePath}
      introduction={
        isCompanyDriveRoot && (
          <RouteTabs>
            <RouteTab to={basePath} activeOptions={{ exact: true }} icon="FileDuplicateOutline">
              {t("companyDrive.home.root.tabs.allDocuments")}
            </RouteTab>
            <RouteTab
              {...(variant === "admin"
                ? { to: "/admin/relation/documents/$folderId", params: { folderId: "newest" } }
                : { to: "/home/documents/newest" })}
              icon="ClockOutline"
            >
              {t("companyDrive.home.root.tabs.newest")}
            </RouteTab>
          </RouteTabs>
        )
      }
    >
      {children}
    </Page>
  );
};
