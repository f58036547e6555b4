import type { Database } from "../database";
import { amountOf, quantityOf, type Granted } from "./grants";
import { isUsedUp } from "./offers";
import { stateOf } from "./state";

/** An allowance as its holder's cards show it. */
export const toDomain = (db: Database, granted: Granted, now: Date) => {
  const { allowance, grant } = granted;
  const schema = db.subventionSchemas.get(allowance.schemaId);
  const quantityTotal = quantityOf(granted);
  const { amountConsumed, quantityConsumed } = grant;
  const amountTotal = amountOf(granted);
  const amountRemaining = amountTotal && Math.max(amountTotal - amountConsumed, 0);
  return {
    ...allowance,
    __typename: `${allowance.__typename}Domain`,
    state: stateOf(allowance, now),
    icon: db.pictures.get(schema?.iconId) ?? null,
    hasSmartCardAvailable: schema?.smartCardStatus === "AVAILABLE",
    amountTotal,
    maxConsumableAmount: amountTotal,
    amountConsumed,
    amountRemaining,
    quantityTotal: quantityTotal ?? 0,
    quantityConsumed,
    quantityRemaining:
      quantityTotal &&
      (isUsedUp(db, allowance) ? 0 : Math.max(quantityTotal - quantityConsumed, 0)),
  };
};
