import type { CompanyMembershipFilter, UsersArgsFilter } from "../../core/graphql/types.generated";
import type { Database } from "../database";
import { proofValuesOf } from "../family/proofValues";
import type { BeneficiaryRecord } from "../family/records";
import { parisDay } from "../parisDay";
import { isRecord, type Fields } from "../query/fields";
import { matches } from "../query/filter";
import { checkPersonFilter } from "./checkPersonFilter";
import type { MembershipRecord, UserRecord } from "./records";

/** Where a member stands, as lists filter it. */
export const stateOf = (membership: MembershipRecord, user: UserRecord | undefined) => {
  if (membership.deactivatedAt) return "DEACTIVATED";
  if (user?.status === "CREATED" || user?.status === "INVITED") return user.status;
  return membership.role === "ADMIN" ? "ADMIN" : "USER";
};

const day = 24 * 60 * 60 * 1000;

/** Filters look at everybody: papers are read only where a filter asks for them. */
class Papers {
  readonly #db: Database;
  readonly #userId: string;

  constructor(db: Database, userId: string) {
    this.#db = db;
    this.#userId = userId;
  }

  get proofFiles() {
    return proofValuesOf(this.#db, this.#userId);
  }
}

/** Every value by which people are found through their membership. */
type MembershipView = Record<Exclude<keyof CompanyMembershipFilter, "AND" | "OR">, unknown>;

const membershipView = (
  db: Database,
  today: number,
  user: UserRecord,
): MembershipView | undefined => {
  const membership = db.memberships.get(user.membershipId);
  return (
    membership &&
    Object.assign(new Papers(db, user.id), membership, {
      // People without one are asked for by the empty text.
      contract: membership.contract ?? "",
      worksite: membership.worksite ?? "",
      company: db.companies.get(membership.companyId),
      state: stateOf(membership, user),
      seniority: membership.joinedAt && (today - Date.parse(membership.joinedAt)) / day,
    })
  );
};

/** How lists of people are filtered and sorted. */
export const userFields = (
  db: Database,
  now: Date,
  household: (beneficiary: BeneficiaryRecord) => boolean = ({ status }) => status === "ACCEPTED",
): Fields<UserRecord> => {
  const today = Date.parse(parisDay(now));
  return {
    search: ({ firstName, lastName, email }) => [firstName, lastName, email],
    companyMembership: (user) => membershipView(db, today, user),
    beneficiaries: ({ id }) => db.beneficiaries.by("userId", id).filter(household),
    preferences: ({ preferences }) => ({
      customFields: { newsletters: preferences.properties.newsletters },
    }),
  };
};

/** Lists in which nothing is ticked any more ask for nothing. */
const withoutEmptyLists = (condition: object): object =>
  Object.fromEntries(
    Object.entries(condition).flatMap(([name, value]: [string, unknown]) => {
      if (Array.isArray(value)) return value.length ? [[name, value]] : [];
      return [[name, isRecord(value) ? withoutEmptyLists(value) : value]];
    }),
  );

/** Tells whom a filter of people means: in lists, and in the audiences that are kept as filters. */
export const personTest = (
  db: Database,
  now: Date,
  filter: UsersArgsFilter | null | undefined,
): ((user: UserRecord) => boolean) => {
  checkPersonFilter(filter);
  const { beneficiaries, companyMembership } = filter ?? {};
  // Whom nobody has checked opens nothing, and is found only by asking for it.
  const asksStatus = beneficiaries?.SOME?.status ?? beneficiaries?.NONE?.status;
  const fields = userFields(db, now, asksStatus ? () => true : undefined);
  const asked = companyMembership
    ? { ...filter, companyMembership: withoutEmptyLists(companyMembership) }
    : filter;
  return (user) => matches(user, asked, fields);
};

export const membershipFields = (db: Database): Fields<MembershipRecord> => ({
  state: (membership) => stateOf(membership, db.users.get(membership.userId)),
  lastName: ({ userId }) => db.users.get(userId)?.lastName,
});
