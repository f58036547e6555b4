import { Collection } from "../collection";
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
  games: new Collection<GameRecord>(),
  roles: new Collection<RoleRecord>(),
});
