/*
 * Flattens a user from the query into the flat row that the table shows. Missing texts and dates
 * become empty strings, so that cells needn't deal with null, while the row's type is derived from
 * the function's result and follows it.
 */
import { formatDate } from "../../../core/dates/dates";
import type { UsersListItemFragment } from "./UsersList.generated";

const day = (date: Date | null | undefined) => (date ? formatDate(date, "L") : "");

/** A member as a line of the table. */
export const toUsersTableRow = (user: UsersListItemFragment) => {
  // The membership may be absent; each read from it below is optional, and the role then falls
  // back to MEMBER.
  const { companyMembership: membership, company } = user;
  return {
    id: user.id,
    firstName: user.firstName,
    lastName: user.lastName,
    email: user.email,
    status: user.status,
    birthdate: day(user.birthdate),
    nationality: user.nationality ?? "",
    contract: membership?.contract ?? "",
    localization: membership?.worksite ?? "",
    arrivalDate: day(membership?.joinedAt),
    leftAt: day(membership?.leftAt),
    jobTitle: membership?.jobTitle ?? "",
    role: membership?.role ?? "MEMBER",
    customFields: membership?.customFields,
    deactivatedAt: membership?.deactivatedAt,
    pendingBeneficiaries: user.beneficiariesPagination.totalCount > 0,
    companyName: company?.name ?? "",
    companyId: company?.id,
    userIntegrationProfiles: user.userIntegrationProfiles,
  };
};

/**
 * A column added to the object above enters this type by itself.
 */
export type UsersTableRow = ReturnType<typeof toUsersTableRow>;
