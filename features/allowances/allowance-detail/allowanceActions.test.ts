/*
 * Checks the two rules for what an allowance can be used for, canAskForMoney and canSeeOffers,
 * with tables of cases that vary one shared edge.
 */
import { expect, test } from "vitest";
import { canAskForMoney, canSeeOffers } from "./allowanceActions";

/**
 * Can be claimed against as it stands, with 2500 of 10000 used and no limit on requests, so a case
 * that expects false owes it to its own change.
 */
const edge = {
  amountTotal: 10_000,
  amountConsumed: 2500,
  quantityTotal: null,
  quantityConsumed: null,
  remainingReimbursementRequests: null,
  node: { __typename: "SubventionFund", spendingModes: ["APP", "REIMBURSEMENT"] },
} satisfies Parameters<typeof canSeeOffers>[0];
const percentage = { __typename: "SubventionDiscountPercentage", spendingModes: ["APP"] } as const;

test.each([
  ["some of it is left", {}, true],
  ["all of it is used", { amountConsumed: 10_000 }, false],
  ["more than all of it is used", { amountConsumed: 10_001 }, true],
  ["no request is left", { remainingReimbursementRequests: 0 }, false],
  ["it lowers prices", { node: percentage }, false],
])("whether expenses can be claimed when %s", (_name, change, expected) =>
  expect(canAskForMoney({ ...edge, ...change } as typeof edge)).toBe(expected),
);

// A total of 0 means no limit on articles, so offers stay visible at 0 of 0, while 3 of 3 hides
// them.
test.each([
  [3, 3, false],
  [3, 2, true],
  [0, 0, true],
])("a percentage for %i articles of which %i are used", (quantityTotal, quantityConsumed, seen) =>
  expect(
    canSeeOffers({
      ...edge,
      quantityTotal,
      quantityConsumed,
      node: { ...percentage, spendingModes: ["APP"] },
    }),
  ).toBe(seen),
);
