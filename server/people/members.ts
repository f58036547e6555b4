import type { Database } from "../database";
import { proofValuesOf } from "../family/proofValues";
import type { Fields } from "../query/fields";
import type { MembershipRecord, UserRecord } from "./records";

/** Where a member stands, as lists filter it. */
export const stateOf = (membership: MembershipRecord, user: UserRecord | undefined) => {
  if (membership.deactivatedAt) return "DEACTIVATED";
  if (user?.status === "CREATED" || user?.status === "INVITED") return user.status;
  return membership.role === "ADMIN" ? "ADMIN" : "USER";
};

const day = 24 * 60 * 60 * 1000;

const membershipView = (db: Database, now: Date, user: UserRecord) => {
  const membership = db.memberships.get(user.membershipId);
  return (
    membership && {
      ...membership,
      company: db.companies.get(membership.companyId),
      state: stateOf(membership, user),
      seniority:
        membership.joinedAt && Math.floor((now.getTime() - Date.parse(membership.joinedAt)) / day),
      get proofFiles() {
        return proofValuesOf(db, user.id);
      },
    }
  );
};

/** How lists of people are filtered and sorted, and audiences decided. */
export const userFields = (db: Database, now: Date): Fields<UserRecord> => ({
  search: ({ firstName, lastName, email }) => [firstName, lastName, email],
  companyMembership: (user) => membershipView(db, now, user),
  // Whom nobody has checked opens nothing.
  beneficiaries: ({ id }) =>
    db.beneficiaries.where(({ userId, status }) => userId === id && status === "ACCEPTED"),
  preferences: ({ preferences }) => ({
    customFields: { newsletters: preferences.properties.newsletters },
  }),
});

export const membershipFields = (db: Database): Fields<MembershipRecord> => ({
  state: (membership) => stateOf(membership, db.users.get(membership.userId)),
  lastName: ({ userId }) => db.users.get(userId)?.lastName,
});
