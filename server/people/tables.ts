/*
 * Creates one new, separate collection for each kind of record about people and companies, so each
 * call gives a set of tables that shares nothing with another.
 */
import { Collection } from "../collection";
import type { InvitationRecord } from "./invitations/records";
import type {
  CompanyRecord,
  GameRecord,
  MembershipRecord,
  RoleRecord,
  UserRecord,
} from "./records";

export const createPeopleTables = () => ({
  users: new Collection<UserRecord>(),
  companies: new Collection<CompanyRecord>(),
  memberships: new Collection<MembershipRecord>(),
  invitations: new Collection<InvitationRecord>(),
  games: new Collection<GameRecord>(),
  roles: new Collection<RoleRecord>(),
});
