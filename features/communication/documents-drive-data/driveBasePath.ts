/** Where employees and administrators find the drive. */
export const CompanyDriveBasePath = {
  USER_HOME_COMPANY_DRIVE: "/home/documents",
  ADMIN_RELATION_COMPANY_DRIVE: "/admin/relation/documents",
} as const;
/**
 * The union of the two paths, under the same name as the object. The "as const" above keeps them
 * literal; without it this would be string.
 */
export type CompanyDriveBasePath = (typeof CompanyDriveBasePath)[keyof typeof CompanyDriveBasePath];

/**
 * Turns the role into its path: true gives "/admin/relation/documents".
 */
export const driveBasePath = (isAdmin: boolean): CompanyDriveBasePath =>
  isAdmin
    ? CompanyDriveBasePath.ADMIN_RELATION_COMPANY_DRIVE
    : CompanyDriveBasePath.USER_HOME_COMPANY_DRIVE;
