import { randomUUID } from "node:crypto";
import type { Context } from "../context";
import type { MembershipRecord, UserRecord } from "./records";

export type Employment = Partial<
  Pick<
    MembershipRecord,
    "contract" | "customFields" | "jobTitle" | "joinedAt" | "leftAt" | "role" | "worksite"
  >
>;

type Identity = Pick<UserRecord, "email" | "firstName" | "lastName"> &
  Partial<Pick<UserRecord, "birthdate" | "contactEmail" | "nationality" | "phone">>;

/** What a member may do follows from their role. */
export const roleIdsOf = (role: MembershipRecord["role"]): string[] => [
  role === "ADMIN" ? "role-admin" : "role-employee",
];

/** Adds somebody, whose data has been checked, to a company. They can come in once invited. */
export const addMember = (
  { db, now }: Pick<Context, "db" | "now">,
  companyId: string,
  identity: Identity,
  employment: Employment = {},
): MembershipRecord => {
  const userId = randomUUID();
  const membershipId = randomUUID();
  const at = now().toISOString();
  db.users.insert({
    __typename: "User",
    id: userId,
    companyId,
    membershipId,
    contactEmail: null,
    phone: null,
    birthdate: null,
    nationality: null,
    avatarId: null,
    role: "USER",
    status: "CREATED",
    createdAt: at,
    updatedAt: at,
    firstLoginAt: null,
    termsAcceptedAt: null,
    isSSOEnabled: false,
    isTwoFactorEnabled: false,
    sorewardsUser: null,
    preferences: {
      id: `preferences-${userId}`,
      properties: {
        language: null,
        newsletters: { global: null, company: null, partner: null },
        pushNotifications: { global: null },
      },
    },
    billingAddress: null,
    shippingAddress: null,
    appdragOrdersCount: 0,
    ...identity,
  });
  return db.memberships.insert({
    __typename: "CompanyMembership",
    id: membershipId,
    userId,
    companyId,
    role: "MEMBER",
    contract: null,
    jobTitle: null,
    worksite: null,
    joinedAt: null,
    leftAt: null,
    customFields: {},
    deactivatedAt: null,
    ...employment,
    roleIds: roleIdsOf(employment.role ?? "MEMBER"),
  });
};
