import type { RoleRecord } from "./records";

const role = (id: string, name: string, permissions: string[]): RoleRecord => ({
  __typename: "CompanyRole",
  id,
  name,
  permissions,
});

/** The roles that members hold. What an administrator may do is checked by role, not by these names. */
export const roles: RoleRecord[] = [
  role("role-employee", "Employee", ["gathering_read"]),
  role("role-admin", "Administrator", [
    "backOffice_read_company",
    "role_read",
    "gathering_read",
    "gathering_create_company",
    "gathering_read_company",
    "gathering_update_company",
    "gathering_delete_company",
    "gatheringRegistration_delete_company",
    "treasuryOnboarding_create_company",
  ]),
  role("role-platform", "Platform", [
    "backOffice_read",
    "role_create",
    "role_read",
    "role_update",
    "gathering_create",
    "gathering_read",
    "gathering_update",
    "gathering_delete",
    "gatheringRegistration_delete",
    "session_create__onToken",
    "companyMembership_create__onRoles_ifInternal",
    "companyMembership_update__onRoles_ifInternal",
    "internalTooling_create__onWhitelistIP",
    "surveyConfig_update",
    "treasuryConfig_update",
  ]),
];
