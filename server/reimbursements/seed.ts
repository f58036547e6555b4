/*
 * Fills the demo employee's history with claims of several months, each with an invoice of its
 * own. Every claim is first stored as waiting; those with a decision then go through the same
 * settling as real ones, which lowers the allowance and the wallet for accepted requests. The
 * final status is written last, together with a payout where one was tried. The accounts,
 * allowances and balances must therefore exist beforehand.
 */
import type { Database } from "../database";
import type { Uploads } from "../files/uploads";
import { settle } from "./decide";
import { drawInvoice } from "./drawInvoice";
import type { ReimbursementRecord } from "./records";

const hour = 60 * 60 * 1000;
const day = 24 * hour;

/**
 * One past claim, told relative to the moment of seeding so that the history never ages. An
 * accepted one has to respect its allowance's limits, or settling it throws.
 */
interface Claim {
  id: string;
  fund: string;
  merchant: string;
  item: string;
  /**
   * In cents, as is the amount.
   */
  total: number;
  /**
   * What is asked back, where it is less than the total: 2900 of the 5800 for the gym.
   */
  amount?: number;
  /**
   * May be a fraction: 1.2 days are 28.8 hours.
   */
  daysAgo: number;
  /** Hours ago of the decision. */
  decided?: number;
  /**
   * Where the request ends up, not what it is stored with at first.
   */
  status: ReimbursementRecord["status"];
  reason?: string;
  description?: string;
}

/**
 * One month's lease, decided two days after the claim: one made 21 days ago was decided 19 days,
 * or 456 hours, ago. Number 1 is the oldest.
 */
const bikeLease = (number: number, daysAgo: number): Claim => ({
  id: `reimbursement-bike-${number}`,
  fund: "Mobilité durable",
  merchant: "Vélo Lumière",
  item: "Location d’un vélo, un mois",
  total: 2490,
  daysAgo,
  decided: (daysAgo - 2) * 24,
  status: "PAY_OUT_SUCCEEDED",
});

/** What the demo employee has claimed so far. */
const claims: Claim[] = [
  {
    id: "reimbursement-books",
    fund: "Chèque culture",
    merchant: "Librairie des Halles",
    item: "Livres",
    total: 3280,
    daysAgo: 1.2,
    status: "WAITING_FOR_APPROVAL",
    description: "Trois romans et un livre d’art.",
  },
  {
    id: "reimbursement-repair",
    fund: "Mobilité durable",
    merchant: "Atelier du Cycle",
    item: "Révision complète et freins",
    total: 6400,
    daysAgo: 3.4,
    status: "WAITING_FOR_APPROVAL",
  },
  {
    id: "reimbursement-gym",
    fund: "Sport pour tous",
    merchant: "Salle Mouvement",
    item: "Abonnement, un trimestre",
    total: 5800,
    amount: 2900,
    daysAgo: 4,
    decided: 1,
    status: "APPROVED",
    description: "Abonnement d’hiver, cours collectifs compris.",
  },
  {
    id: "reimbursement-train",
    fund: "Départ en vacances",
    merchant: "Rail Horizon",
    item: "Lyon - Annecy, aller et retour",
    total: 8600,
    amount: 5160,
    daysAgo: 12,
    decided: 170,
    status: "REJECTED",
    reason: "La facture n’est pas à votre nom.",
  },
  {
    id: "reimbursement-music",
    fund: "Chèque culture",
    merchant: "École de musique du Rhône",
    item: "Cours de piano, un mois",
    total: 3600,
    daysAgo: 52,
    decided: 50 * 24,
    status: "PAY_OUT_SUCCEEDED",
  },
  {
    id: "reimbursement-camping",
    fund: "Départ en vacances",
    merchant: "Camping des Pins",
    item: "Emplacement, sept nuits",
    total: 15_000,
    amount: 9000,
    daysAgo: 118,
    decided: 115 * 24,
    status: "PAY_OUT_SUCCEEDED",
    description: "Une semaine en famille au mois d’août.",
  },
  {
    id: "reimbursement-scooter",
    fund: "Mobilité durable",
    merchant: "Trott’Ville",
    item: "Casque et antivol",
    total: 4590,
    daysAgo: 96,
    decided: 93 * 24,
    status: "PAY_OUT_FAILED",
  },
  {
    id: "reimbursement-museum",
    fund: "Chèque culture",
    merchant: "Musée des Lumières",
    item: "Deux entrées",
    total: 2400,
    daysAgo: 61,
    status: "CANCELLED",
  },
  ...[21, 51, 82, 112, 143].map((daysAgo, index) => bikeLease(5 - index, daysAgo)),
];

/** Requests of several months, decided by the rules of new ones so that allowances tell the truth. */
export const seedReimbursements = (db: Database, now: Date, uploads: Uploads): void => {
  // All claims belong to this one person, whose company also picks the allowances.
  const user = db.users.find(({ email }) => email === "employee@demo.example");
  if (!user) throw new Error("The demo accounts come first");

  // Oldest first, so that requests are stored in the order in which they would have been made.
  // Sorting gives a new array and leaves the list above as it is.
  for (const claim of claims.toSorted((a, b) => b.daysAgo - a.daysAgo)) {
    const { id, fund, merchant, item, total, status } = claim;
    // The name alone would not do, as another company may have an allowance with the same one.
    const allowance = db.subventions.find(
      ({ name, companyId }) => name === fund && companyId === user.companyId,
    );
    if (!allowance) throw new Error(`no allowance ${fund}`);
    const createdAt = new Date(now.getTime() - claim.daysAgo * day);
    // The invoice is dated two days before its claim and cut to the day.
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
    // Stored as waiting whatever its final status, because settling refuses a request in any other
    // state.
    const request = db.reimbursementRequests.insert({
      __typename: "SubventionReimbursementRequest",
      id,
      companyId: user.companyId,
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
      rejectedReason: null,
      proofIds: [proof.id],
      payOuts: [],
    });
    // Claims without a decision, waiting or withdrawn, skip this and never touch the allowance.
    if (claim.decided !== undefined) {
      const decidedAt = new Date(now.getTime() - claim.decided * hour);
      // The clock is fixed at the past moment, which becomes the time of processing. Everything
      // but a rejection counts as accepted, so a claim whose payout failed has been spent too.
      settle({ db, now: () => decidedAt }, request, {
        accept: status !== "REJECTED",
        reason: claim.reason,
      });
      // The payout follows the decision by a day: a lease claimed 21 days ago was decided 19 and
      // paid 18 days ago.
      if (status === "PAY_OUT_SUCCEEDED" || status === "PAY_OUT_FAILED")
        request.payOuts.push({
          __typename: "MangopayBankwirePayOut",
          id: `pay-out-${id}`,
          status: status === "PAY_OUT_FAILED" ? "FAILED" : "SUCCEEDED",
          createdAt: new Date(decidedAt.getTime() + day).toISOString(),
        });
    }
    // Settling only reaches approved or rejected. This sets the states beyond them, and the
    // withdrawn one, and has to come last because settling needs the request to be waiting.
    request.status = status;
  }
};
