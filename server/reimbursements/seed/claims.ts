/*
 * Holds the demo claims as plain data: those of one employee and those of colleagues, each told by
 * its age relative to the moment of seeding instead of by a date. The seeding code turns an entry
 * into a proof, a request and, where a decision is given, a settlement. Two small builders fill in
 * what repeats, one for paid monthly leases and one for claims that still wait. An entry's fund,
 * age, decision and status have to agree, since nothing here checks them against each other.
 */
import { otherCompanyId } from "../../people/companies";
import type { ReimbursementRecord } from "../records";

export interface Claim {
  /**
   * Also the stem of the proof's and the pay-out's ids, so it has to differ across both lists.
   */
  id: string;
  /**
   * Has to equal the name of an allowance of the claimant's company, or seeding throws.
   */
  fund: string;
  /** Where the colleague works. */
  companyId?: string;
  merchant: string;
  /**
   * Goes onto the drawn invoice; the request keeps the merchant but not this.
   */
  item: string;
  total: number;
  /**
   * What is asked back, in cents; left out, it is the whole total. The gym claim asks for 2900 of
   * 5800.
   */
  amount?: number;
  /**
   * Fractions are fine: 0.6 is 14.4 hours before seeding.
   */
  daysAgo: number;
  /** Hours ago of the decision. */
  decided?: number;
  status: ReimbursementRecord["status"];
  /**
   * Handed on when the claim is settled, so it has no effect without decided.
   */
  reason?: string;
  description?: string;
}

/**
 * The decision falls two days after the request, turned into hours: a lease of 21 days ago is
 * decided (21 - 2) * 24 = 456 hours ago. At the end of ownClaims the number is 5 minus the index,
 * so that lease is number 5 and the one of 143 days ago is number 1.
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
export const ownClaims: Claim[] = [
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

/**
 * The extra fields are spread last, so they win over the defaults, status included. Entries below
 * that are already decided spread the result instead and set their status after it.
 */
const waiting = (
  id: string,
  fund: string,
  merchant: string,
  item: string,
  total: number,
  daysAgo: number,
  more: Partial<Claim> = {},
): Claim => ({
  id: `reimbursement-${id}`,
  fund,
  merchant,
  item,
  total,
  daysAgo,
  status: "WAITING_FOR_APPROVAL",
  ...more,
});

/** What colleagues have claimed lately; each of them once. */
export const colleaguesClaims: Claim[] = [
  waiting("swimming", "Sport pour tous", "Piscine du Rhône", "Abonnement, dix entrées", 4800, 0.6, {
    amount: 2400,
  }),
  waiting("theatre", "Chèque culture", "Théâtre des Deux Rives", "Deux places", 5200, 1.7, {
    description: "Sortie en famille, les deux places sont sur la même facture.",
  }),
  waiting("pass", "Mobilité durable", "Réseau des Mobilités", "Abonnement annuel", 18_240, 2.1),
  waiting("climbing", "Sport pour tous", "Bloc & Corde", "Carnet de dix séances", 9900, 2.8, {
    amount: 4950,
    description: "Le carnet sert aussi à mes enfants.",
  }),
  waiting("festival", "Chèque culture", "Festival des Quais", "Pass trois jours", 6900, 4.2),
  waiting("tyres", "Mobilité durable", "Atelier du Cycle", "Pneus et chambres à air", 5460, 5.5),
  waiting(
    "dance",
    "Sport pour tous",
    "Studio Contretemps",
    "Cours de danse, un trimestre",
    7500,
    7.3,
    {
      amount: 3750,
    },
  ),
  waiting("comics", "Chèque culture", "Bulles et Compagnie", "Bandes dessinées", 4135, 8.9),
  waiting("lock", "Mobilité durable", "Vélo Lumière", "Antivol et éclairage", 7280, 11),
  // More than this company's wallet holds.
  waiting("perfume", "Cadeau de fin d’année", "Parfumerie du Port", "Coffret", 4500, 3, {
    companyId: otherCompanyId,
  }),
  {
    ...waiting("chess", "Chèque culture", "Club des Échecs", "Adhésion", 3500, 15),
    decided: 12 * 24,
    status: "PAY_OUT_SUCCEEDED",
  },
  {
    ...waiting("scooter-hire", "Mobilité durable", "Trott’Ville", "Location, un mois", 3900, 20),
    decided: 18 * 24,
    status: "REJECTED",
    reason: "Le justificatif est un devis : il nous faut la facture.",
  },
];
