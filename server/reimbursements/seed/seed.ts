/*
 * Fills the database with reimbursement requests of different ages, each with a drawn invoice kept
 * as its proof. The demo employee gets a fixed list; the other claims each go to a colleague who
 * still has enough left for it. Decided claims pass through settle with a clock set in the past.
 * Users and allowances must be there before this runs, and a missing one throws.
 */
import { amountLeft, grantsOf } from "../../allowances/grants";
import type { Database } from "../../database";
import type { Uploads } from "../../files/uploads";
import { demoCompanyId } from "../../people/companies";
import type { UserRecord } from "../../people/records";
import { openMangopayUser } from "../../wallet/openMangopayUser";
import { settle } from "../decide";
import { colleaguesClaims, ownClaims, type Claim } from "./claims";
import { drawInvoice } from "./drawInvoice";

const hour = 60 * 60 * 1000;
const day = 24 * hour;

interface Archive {
  db: Database;
  now: Date;
  uploads: Uploads;
}

/** A request as it went, decided by the rules of new ones so that allowances tell the truth. */
const seedClaim = ({ db, now, uploads }: Archive, user: UserRecord, claim: Claim): void => {
  const { id, fund, merchant, item, total, status } = claim;
  // Matched by name within the user's own company, as another company may have an allowance called
  // the same.
  const allowance = db.subventions.find(
    ({ name, companyId }) => name === fund && companyId === user.companyId,
  );
  if (!allowance) throw new Error(`no allowance ${fund}`);
  const createdAt = new Date(now.getTime() - claim.daysAgo * day);
  // Two days before the request, as a UTC day: one made at 2024-03-10T01:00Z gets 2024-03-08.
  const invoiceDate = new Date(createdAt.getTime() - 2 * day).toISOString().slice(0, 10);
  const customer = `${user.firstName} ${user.lastName}`;
  const proof = uploads.keep(
    {
      id: `proof-${id}`,
      originalName: `Facture ${merchant}.pdf`,
      mimetype: "application/pdf",
      type: "SUBVENTION_REIMBURSEMENT_PROOF",
      createdAt: createdAt.toISOString(),
      companyId: user.companyId,
      userId: user.id,
    },
    drawInvoice({ merchant, item, date: invoiceDate, customer, total }),
  );
  // Starts out waiting whatever the claim's status, so that settle has an open request to decide.
  const request = db.reimbursementRequests.insert({
    __typename: "SubventionReimbursementRequest",
    id,
    companyId: allowance.companyId,
    userId: user.id,
    subventionId: allowance.id,
    status: "WAITING_FOR_APPROVAL",
    createdAt: createdAt.toISOString(),
    processedAt: null,
    customMerchant: merchant,
    description: claim.description ?? null,
    invoiceDate,
    totalAmount: total,
    reimbursementAmount: claim.amount ?? total,
    comment: null,
    proofIds: [proof.id],
    payOuts: [],
  });
  if (claim.decided !== undefined) {
    // Counted in hours, unlike daysAgo. A lease of 21 days ago has 456, so it is settled 19 days
    // ago and paid out 18 days ago.
    const decidedAt = new Date(now.getTime() - claim.decided * hour);
    settle({ db, now: () => decidedAt }, request, {
      accept: status !== "REJECTED",
      reason: claim.reason,
    });
    if (status === "PAY_OUT_SUCCEEDED" || status === "PAY_OUT_FAILED")
      request.payOuts.push({
        __typename: "MangopayBankwirePayOut",
        id: `pay-out-${id}`,
        status: status === "PAY_OUT_FAILED" ? "FAILED" : "SUCCEEDED",
        createdAt: new Date(decidedAt.getTime() + day).toISOString(),
      });
  }
  // Comes last to replace what settle left; for a cancelled claim, which has no decision, it is
  // the step that sets the status.
  request.status = status;
};

const ibans = [
  "FR7630006000011234567890189",
  "FR7630001007941234567890185",
  "FR7630004000031234567890143",
];

const openAccount = (db: Database, user: UserRecord, IBAN: string) => {
  openMangopayUser(db, user).kycStatus = "VALIDATED";
  db.mangopayBankAccounts.insert({
    __typename: "MangopayBankAccount",
    id: `bank-account-${user.id}`,
    companyId: user.companyId,
    userId: user.id,
    active: true,
    ownerName: `${user.firstName} ${user.lastName}`,
    IBAN,
  });
};

/** Requests of several months. */
export const seedReimbursements = (db: Database, now: Date, uploads: Uploads): void => {
  const archive = { db, now, uploads };
  const user = db.users.find(({ email }) => email === "employee@demo.example");
  if (!user) throw new Error("The demo accounts come first");
  // Oldest first, on a sorted copy, so that earlier requests are settled before later ones draw on
  // the same allowance.
  for (const claim of ownClaims.toSorted((a, b) => b.daysAgo - a.daysAgo))
    seedClaim(archive, user, claim);

  const colleagues = db.users.where(
    ({ status, email }) => status === "ACTIVATED" && !email.endsWith("@demo.example"),
  );
  // The first ones have names that try out every list.
  colleagues.splice(0, 12);
  for (const [index, claim] of colleaguesClaims.entries()) {
    // Without an amount of its own a claim asks for its total, and without a company it goes to
    // the demo company.
    const { fund, total, amount = total, companyId = demoCompanyId } = claim;
    const next = colleagues.findIndex(
      (one) =>
        one.companyId === companyId &&
        grantsOf(db, one).some(
          (granted) => granted.allowance.name === fund && amountLeft(granted) >= amount,
        ),
    );
    const colleague = colleagues[next];
    // With no match next is -1 and colleague undefined. Throwing here also keeps splice(-1, 1)
    // from dropping the last colleague.
    if (!colleague) throw new Error(`nobody can claim ${claim.id}`);
    colleagues.splice(next, 1);
    // The account numbers go round: indexes 0, 3 and 6 share the first.
    openAccount(db, colleague, ibans[index % ibans.length]!);
    seedClaim(archive, colleague, claim);
  }
};
