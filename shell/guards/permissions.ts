/**
 * Reduces the roles of any number of memberships to one set of permission names. This list is the
 * single source: the Permission type is derived from it and the filter compares with it, so a name
 * that the server sends but the list lacks is dropped silently.
 */
const permissionWhitelist = [
  "backOffice_read",
  "backOffice_read_company",
  "role_create",
  "role_read",
  "role_update",
  "gathering_create",
  "gathering_read",
  "gathering_update",
  "gathering_delete",
  "gathering_create_company",
  "gathering_read_company",
  "gathering_update_company",
  "gathering_delete_company",
  "gatheringRegistration_delete",
  "gatheringRegistration_delete_company",
  "session_create__onToken",
  "companyMembership_create__onRoles_ifInternal",
  "companyMembership_update__onRoles_ifInternal",
  "internalTooling_create__onWhitelistIP",
  "surveyConfig_update",
  "treasuryConfig_update",
  "treasuryOnboarding_create_company",
] as const;

export type Permission = (typeof permissionWhitelist)[number];

/**
 * Roles, single entries and their permissions may each be null; collectPermissions reads such gaps
 * as empty.
 */
interface Membership {
  roles?: readonly ({ permissions?: readonly string[] | null } | null)[] | null;
}

/**
 * Uses some because includes on this constant list would accept only a Permission, not any string.
 */
const isWhitelistedPermission = (name: string): name is Permission =>
  permissionWhitelist.some((permission) => permission === name);

/** The permissions that any role of any membership gives, as far as the application knows them. */
export const collectPermissions = (
  memberships?: readonly (Membership | null | undefined)[] | null,
): ReadonlySet<Permission> =>
  new Set(
    (memberships ?? [])
      .flatMap((membership) => membership?.roles ?? [])
      .flatMap((role) => role?.permissions ?? [])
      .filter(isWhitelistedPermission),
  );
