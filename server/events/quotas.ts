import dayjs from "dayjs";
import type { Context } from "../context";
import type { UserRecord } from "../people/records";
import type { GatheringSessionRecord, PriceRecord } from "./records";

const isWithin = (value: number, min: number | null | undefined, max: number | null | undefined) =>
  (min == null || value >= min) && (max == null || value <= max);

const mayTake = (
  { db, now }: Pick<Context, "db" | "now">,
  { membershipId }: UserRecord,
  { userProperties }: PriceRecord,
): boolean => {
  if (!userProperties) return true;
  const { contract, minSeniorityInMonths: min, maxSeniorityInMonths: max } = userProperties;
  const membership = db.memberships.get(membershipId);
  if (contract?.length && !contract.includes(membership?.contract ?? "")) return false;
  if (min == null && max == null) return true;
  return (
    membership?.joinedAt != null &&
    isWithin(dayjs(now()).diff(membership.joinedAt, "month"), min, max)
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
  const household = context.db.beneficiaries.where(
    ({ userId, status }) => userId === user.id && status === "ACCEPTED",
  );
  const children = household.filter(
    ({ relationship, birthDate }) =>
      relationship === "CHILD" &&
      isWithin(
        dayjs(sessionStart).diff(birthDate, "year"),
        childrenProperties?.minAge,
        childrenProperties?.maxAge,
      ),
  );
  const hasPartner = household.some(({ relationship }) => relationship === "PARTNER");
  return {
    userQuota:
      targets.includes("USER") && mayTake(context, user, price) ? (userMaxTicketCount ?? 1) : 0,
    partnerQuota: targets.includes("PARTNER") && hasPartner ? 1 : 0,
    childrenQuota: targets.includes("CHILDREN") ? children.length : 0,
  };
};

export const quotaTotal = ({
  userQuota,
  partnerQuota,
  childrenQuota,
}: ReturnType<typeof quotaOf>): number => userQuota + partnerQuota + childrenQuota;
