import type { Context } from "../context";
import type { Database } from "../database";
import type { UserRecord } from "../people/records";
import { audienceTest } from "../targeting/audience";
import { householdTest } from "../targeting/household";
import { grantId } from "./grants";
import type { AllowanceRecord, GranteeType } from "./records";

type Moment = Pick<Context, "db" | "now">;

const here = new Set<UserRecord["status"]>(["ACTIVATED", "CREATED", "INVITED"]);

/** Tells for whom an allowance is meant, as the administrator's count of the audience has it. */
const meantBy = (moment: Moment, { audienceId, companyId }: AllowanceRecord) => {
  const { db } = moment;
  const query = db.audiences.get(audienceId)?.query;
  const isInAudience = audienceTest(moment, companyId, query);
  return (user: UserRecord): boolean =>
    (Boolean(query?.status) || here.has(user.status)) &&
    !db.memberships.get(user.membershipId)?.deactivatedAt &&
    isInAudience(user);
};

/** The members of a household who count, each with one share: the employee and the family meant. */
const countedOf = (
  db: Database,
  { id }: UserRecord,
  types: GranteeType[],
  isCounted: ReturnType<typeof householdTest>,
): string[] => [
  ...(types.includes("USER") ? [id] : []),
  ...db.beneficiaries
    .by("userId", id)
    .filter((one) => types.includes(one.relationship) && isCounted(one))
    .map((beneficiary) => beneficiary.id),
];

/** Gives their shares to those who are meant and have none yet; nobody loses any. */
export const addGrantees = (
  moment: Moment,
  allowance: AllowanceRecord,
  people: UserRecord[] = moment.db.users.all(),
): void => {
  const { db } = moment;
  const { granteesTypes } = allowance;
  if (!granteesTypes) return;
  const isMeant = meantBy(moment, allowance);
  const isCounted = householdTest(db.audiences.get(allowance.audienceId)?.query);
  for (const user of people) {
    if (!isMeant(user)) continue;
    const counted = countedOf(db, user, granteesTypes, isCounted);
    if (counted.length === 0) continue;
    const id = grantId(allowance.id, user.id);
    const known = db.subventionGrants.get(id);
    if (known) known.granteeIds = [...new Set([...known.granteeIds, ...counted])];
    else
      db.subventionGrants.insert({
        __typename: "SubventionGrant",
        id,
        subventionId: allowance.id,
        userId: user.id,
        granteeIds: counted,
        amountConsumed: 0,
        quantityConsumed: 0,
        isAnnounced: false,
      });
  }
};

export const removeGrantees = (db: Database, { id }: AllowanceRecord): void => {
  for (const grant of db.subventionGrants.by("subventionId", id))
    db.subventionGrants.remove(grant.id);
};

/** Someone who is no longer declared adds no share: declared anew, they would count twice. */
export const forgetGrantee = (db: Database, granteeId: string): void => {
  for (const grant of db.subventionGrants.where(({ granteeIds }) => granteeIds.includes(granteeId)))
    grant.granteeIds = grant.granteeIds.filter((id) => id !== granteeId);
};

/** Chooses the grantees again, for an allowance of which nobody has used anything. */
export const chooseGrantees = (moment: Moment, allowance: AllowanceRecord): void => {
  removeGrantees(moment.db, allowance);
  addGrantees(moment, allowance);
};

export const isFrozen = ({ granteesFrozenAt }: AllowanceRecord, now: Date): boolean =>
  granteesFrozenAt !== null && new Date(granteesFrozenAt) <= now;
