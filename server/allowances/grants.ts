import type { Database } from "../database";
import type {
  AllowanceRecord,
  DiscountRecord,
  FundRecord,
  GrantedRecord,
  GrantRecord,
} from "./records";
import { isInForce, stateOf } from "./state";

export interface Granted<Allowance extends GrantedRecord = GrantedRecord> {
  allowance: Allowance;
  grant: GrantRecord;
}

export const grantId = (subventionId: string, userId: string) => `${subventionId}-${userId}`;

export const grantOf = (
  db: Database,
  subventionId: string,
  userId: string,
): GrantRecord | undefined => db.subventionGrants.get(grantId(subventionId, userId));

/** What some shares of an allowance are worth, in cents; null for no limit, or one in articles only. */
export const amountTotalOf = (allowance: AllowanceRecord, shares: number): number | null => {
  switch (allowance.__typename) {
    case "SubventionFund":
      return allowance.amountByGrantee * shares;
    case "SubventionDiscountAmount":
      return allowance.amountDiscounted * allowance.productQuantity * shares;
    case "SubventionDiscountPercentage":
      return allowance.maxAmountDiscountedByGrantee
        ? allowance.maxAmountDiscountedByGrantee * shares
        : null;
    default:
      return null;
  }
};

/** How many articles can be bought with some shares of an allowance; null for no limit. */
export const quantityTotalOf = (allowance: AllowanceRecord, shares: number): number | null =>
  "productQuantity" in allowance && allowance.productQuantity
    ? allowance.productQuantity * shares
    : null;

/** What a person may use of an allowance, in cents. */
export const amountOf = ({ allowance, grant }: Granted): number | null =>
  amountTotalOf(allowance, grant.granteeIds.length);

/** How many articles a person may buy with an allowance. */
export const quantityOf = ({ allowance, grant }: Granted): number | null =>
  quantityTotalOf(allowance, grant.granteeIds.length);

export const amountLeft = (granted: Granted): number =>
  Math.max((amountOf(granted) ?? Number.POSITIVE_INFINITY) - granted.grant.amountConsumed, 0);

const quantityLeft = (granted: Granted): number =>
  Math.max((quantityOf(granted) ?? Number.POSITIVE_INFINITY) - granted.grant.quantityConsumed, 0);

export const isLeft = (granted: Granted) => amountLeft(granted) > 0 && quantityLeft(granted) > 0;

/** Until it is validated, nobody but its company's administrators knows of it. */
export const isGiven = (allowance: AllowanceRecord): allowance is GrantedRecord =>
  allowance.__typename !== "SubventionDraft" && allowance.state !== "CONFIRMED";

/** All that a person has ever been given; what ends first stands first. */
export const grantsOf = (db: Database, user: { id: string } | null): Granted[] =>
  user === null
    ? []
    : db.subventions
        .where(isGiven)
        .flatMap((allowance) => {
          const grant = grantOf(db, allowance.id, user.id);
          return grant && isGiven(allowance) ? [{ allowance, grant }] : [];
        })
        .toSorted((a, b) => (a.allowance.endsAt ?? "9").localeCompare(b.allowance.endsAt ?? "9"));

const isFund = (granted: Granted): granted is Granted<FundRecord> =>
  granted.allowance.__typename === "SubventionFund";

const isDiscount = (granted: Granted): granted is Granted<DiscountRecord> => !isFund(granted);

type Owner = Parameters<typeof grantsOf>[1];

const inApp = ({ allowance }: Granted) => allowance.spendingModes.includes("APP");

/** The discounts with which a person can buy now. */
export const discountsOf = (db: Database, user: Owner, now: Date): Granted<DiscountRecord>[] =>
  grantsOf(db, user)
    .filter(isDiscount)
    .filter((granted) => inApp(granted) && isInForce(granted.allowance, now) && isLeft(granted));

/** The funds beside a person's cart: shown until the end of their last day, and then no more. */
export const fundsOf = (db: Database, user: Owner, now: Date): Granted<FundRecord>[] =>
  grantsOf(db, user)
    .filter(isFund)
    .filter((granted) => inApp(granted) && stateOf(granted.allowance, now) === "PUBLISHED");

/** What the company has paid so far, over all grantees. */
export const budgetConsumedOf = (db: Database, { id }: AllowanceRecord): number =>
  db.subventionGrants
    .by("subventionId", id)
    .reduce((total, { amountConsumed }) => total + amountConsumed, 0);

/** What the company pays at most. */
export const budgetTotalOf = (db: Database, allowance: AllowanceRecord): number | null => {
  if (allowance.__typename === "SubventionDraft") return null;
  if (allowance.__typename === "SubventionFixedPrice") return allowance.maxBudget;
  const shares = db.subventionGrants
    .by("subventionId", allowance.id)
    .reduce((total, { granteeIds }) => total + granteeIds.length, 0);
  return amountTotalOf(allowance, shares);
};
