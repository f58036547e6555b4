/*
 * Works out how many places a person may hold at a price, for themselves, their partner and their
 * children. The employee's part depends on contract and seniority today, the children's on their
 * age when the session starts. The result is a limit only: places already held are not subtracted,
 * which is left to the caller.
 */
import dayjs from "dayjs";
import type { Context } from "../context";
import { parisDay } from "../parisDay";
import type { UserRecord } from "../people/records";
import type { GatheringSessionRecord, PriceRecord, UserProperties } from "./records";

/**
 * Both ends are included, and a missing bound is open: from 3 to 10 admits 3 and 10.
 */
const isWithin = (value: number, min: number | null | undefined, max: number | null | undefined) =>
  (min == null || value >= min) && (max == null || value <= max);

interface Employee {
  contract: string | null | undefined;
  /** In the company; none for whoever has no day of arrival. */
  months: number | undefined;
}

/**
 * Mapped over the properties, so a new one does not compile until it has its condition here.
 */
type Conditions = {
  [Name in keyof UserProperties]: (
    wanted: NonNullable<UserProperties[Name]>,
    employee: Employee,
  ) => boolean;
};

/**
 * An empty list of contracts admits everyone. Unknown seniority fails a maximum as well as a
 * minimum.
 */
const conditions: Conditions = {
  contract: (wanted, { contract }) => !wanted.length || wanted.includes(contract ?? ""),
  minSeniorityInMonths: (min, { months }) => months !== undefined && months >= min,
  maxSeniorityInMonths: (max, { months }) => months !== undefined && months <= max,
};

/**
 * A rule that is not set is met, so unknown seniority matters only where a limit is given.
 */
const isMet = <Name extends keyof UserProperties>(
  name: Name,
  wanted: UserProperties[Name],
  employee: Employee,
): boolean => wanted == null || conditions[name](wanted, employee);

const mayTake = (
  { db, now }: Pick<Context, "db" | "now">,
  { membershipId }: UserRecord,
  { userProperties }: PriceRecord,
): boolean => {
  if (!userProperties) return true;
  const { contract, joinedAt } = db.memberships.get(membershipId) ?? {};
  // Only complete months count: for an arrival on 10 March 2026, 9 March 2027 gives 11 and 10
  // March gives 12.
  const months = joinedAt ? dayjs(parisDay(now())).diff(joinedAt, "month") : undefined;
  return (Object.keys(conditions) as (keyof UserProperties)[]).every((name) =>
    isMet(name, userProperties[name], { contract, months }),
  );
};

/** How many places a person may hold at a price, for whom. Children count by their age on the day. */
export const quotaOf = (
  context: Pick<Context, "db" | "now">,
  user: UserRecord,
  { sessionStart }: Pick<GatheringSessionRecord, "sessionStart">,
  price: PriceRecord,
) => {
  const { targets, childrenProperties, userMaxTicketCount } = price;
  const household = context.db.beneficiaries
    .by("userId", user.id)
    .filter(({ status }) => status === "ACCEPTED");
  const children = household.filter(
    ({ relationship, birthDate }) =>
      relationship === "CHILD" &&
      isWithin(
        dayjs(parisDay(sessionStart)).diff(birthDate, "year"),
        childrenProperties?.minAge,
        childrenProperties?.maxAge,
      ),
  );
  const hasPartner = household.some(({ relationship }) => relationship === "PARTNER");
  // A group that the price does not target adds 0. With two places for the employee, a partner and
  // two children of fitting age, a price for all three gives 2, 1 and 2, so 5 in total.
  return {
    userQuota:
      targets.includes("USER") && mayTake(context, user, price) ? (userMaxTicketCount ?? 1) : 0,
    partnerQuota: targets.includes("PARTNER") && hasPartner ? 1 : 0,
    childrenQuota: targets.includes("CHILDREN") ? children.length : 0,
  };
};

/**
 * Tickets record a price but not for whom they are, so held places can only be compared with this
 * sum.
 */
export const quotaTotal = ({
  userQuota,
  partnerQuota,
  childrenQuota,
}: ReturnType<typeof quotaOf>): number => userQuota + partnerQuota + childrenQuota;
