import type { UsersArgsFilter, UserStatus } from "../../../core/graphql/types.generated";

/** Whether a newsletter only goes to those who have agreed to mails of their company. */
export type ConsentEnforcement = "consentedUsers" | "allUsers";

const everyStatus: UserStatus[] = ["CREATED", "INVITED", "ACTIVATED"];

/**
 * What each choice asks of the recipients. `includesNotActivated`: the company also writes to people
 * who have not activated their account, when everyone must know.
 */
export const newsletterConsentFilters = (
  includesNotActivated: boolean,
): Record<ConsentEnforcement, UsersArgsFilter> => ({
  consentedUsers: {
    status: { is: "ACTIVATED" },
    preferences: { customFields: { newsletters: { company: { is: true } } } },
  },
  allUsers: { status: includesNotActivated ? { in: everyStatus } : { is: "ACTIVATED" } },
});

/** The choice that a stored audience was made with. */
export const consentOf = (query: UsersArgsFilter | null | undefined): ConsentEnforcement =>
  query && query.preferences?.customFields?.newsletters?.company?.is !== true
    ? "allUsers"
    : "consentedUsers";
