/*
 * Fills the pay-in table with a fixed history, placed in time relative to the given now. One loop
 * turns the rows into records, and a row's position goes into both its id and its wire reference.
 */
import type { Database } from "../../database";
import { demoCompanyId, otherCompanyId } from "../../people/companies";
import type { PayInRecord } from "../records";
import { declaredAccount, wireReference } from "./companyWallet";

const day = 24 * 60 * 60 * 1000;

/** Days ago, amount in cents and end of each transfer. The demo company's add up to its deposit. */
const transfers: [
  companyId: string,
  daysAgo: number,
  amount: number,
  status: PayInRecord["status"],
][] = [
  ...Array.from({ length: 12 }, (_, month): (typeof transfers)[number] => [
    demoCompanyId,
    360 - month * 30,
    400_000,
    "SUCCEEDED",
  ]),
  [otherCompanyId, 70, 2000, "SUCCEEDED"],
  [otherCompanyId, 41, 150_000, "FAILED"],
  [otherCompanyId, 2, 80_000, "CREATED"],
];

/**
 * The twelve monthly rows become pay-in-1 to pay-in-12, 4,800,000 cents in all. A row added before
 * others shifts their ids.
 */
export const seedPayIns = (db: Database, now: Date): void => {
  for (const [index, [companyId, daysAgo, amount, status]] of transfers.entries()) {
    const createdAt = new Date(now.getTime() - daysAgo * day);
    // A transfer that is over was updated 36 hours after its creation; one still CREATED has two
    // equal dates.
    const isOver = status !== "CREATED";
    db.payIns.insert({
      __typename: "MangopayBankwireDirectPayIn",
      id: `pay-in-${index + 1}`,
      companyId,
      status,
      declaredDebitedFundsAmount: amount,
      wireReference: wireReference(index + 1, createdAt),
      ...declaredAccount,
      createdAt: createdAt.toISOString(),
      updatedAt: new Date(createdAt.getTime() + (isOver ? 1.5 * day : 0)).toISOString(),
    });
  }
};
