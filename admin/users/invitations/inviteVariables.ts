import type { UsersInviteModalPaginationQueryVariables } from "./Invitations.generated";

export type UsersInviteKind = "INVITATION" | "REMINDER";

const states = { INVITATION: "CREATED", REMINDER: "INVITED" } as const;

/** Whom a tab lists: those never invited, or those who haven't answered. */
export const inviteVariables = (
  companyId: string,
  kind: UsersInviteKind,
  search: string,
): UsersInviteModalPaginationQueryVariables => ({
  companyId,
  filter: {
    ...(search && { user: { search } }),
    state: { include: [states[kind]], exclude: ["DEACTIVATED"] },
  },
  sorter: { lastName: "ASC" },
  take: 50,
  skip: 0,
});
