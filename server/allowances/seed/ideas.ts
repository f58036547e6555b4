import { demoCompanyId, otherCompanyId } from "../../people/companies";
import type { AllowanceState, SpendingMode } from "../records";

/** An amount for each person, an amount or percentage off, one price, or nothing chosen yet. */
type Form =
  | {
      fund: number;
      percent?: number;
      /** People may ask for less than the percentage gives. */
      asksLess?: boolean;
      requests?: number;
    }
  | { off: number; articles: number }
  | { percent: number; budget: number; perArticle?: number; articles?: number }
  | {
      price: number;
      upTo?: number;
      /** Null for one that is almost used up. */
      maxBudget: number | null;
      articles: number;
    }
  | { draft: number };

export interface AllowanceIdea {
  companyId: string;
  name: string;
  /** Key of its schema; without one it is the company's own and taxable. */
  schema?: string;
  /** Keys of the only category, and of its chosen sub-categories. */
  categories?: string[];
  /** Names of the only brands. */
  brands?: string[];
  form: Form;
  modes?: SpendingMode[];
  recurrence?: "MONTH" | "QUARTER" | "SEMESTER";
  state?: AllowanceState;
  /** Days from today, to its first and last day. */
  days: [from: number, to: number];
  detail?: string;
  policy?: string;
  /** The part of it that colleagues have used, from 0 to 1. */
  used?: number;
}

const demo = (idea: Omit<AllowanceIdea, "companyId">) => ({ companyId: demoCompanyId, ...idea });

export const allowanceIdeas: AllowanceIdea[] = [
  demo({
    name: "Cadeau de fin d’année",
    schema: "christmas",
    form: { fund: 17_000 },
    days: [-20, 37],
  }),
  demo({
    name: "Chèque culture",
    schema: "culture",
    form: { fund: 12_000, requests: 4 },
    modes: ["APP", "REIMBURSEMENT"],
    days: [-120, 160],
    detail: "Places de spectacle, livres, musées, cours de musique ou de théâtre.",
    policy: "Joignez une facture à votre nom. Réponse sous cinq jours ouvrés.",
  }),
  demo({
    name: "Sport pour tous",
    schema: "sport",
    form: { fund: 8000, percent: 50, requests: 3 },
    modes: ["APP", "REIMBURSEMENT"],
    recurrence: "SEMESTER",
    days: [-60, 95],
    detail: "Licence, abonnement en salle, cours collectifs et équipement.",
    policy: "La moitié de la facture est prise en charge, jusqu’au solde de votre aide.",
  }),
  demo({
    name: "Départ en vacances",
    schema: "holidays",
    form: { fund: 30_000, percent: 60, asksLess: true, requests: 2 },
    modes: ["REIMBURSEMENT"],
    days: [-200, 210],
    detail: "Location, camping, train et séjour des enfants.",
  }),
  demo({
    name: "Cinéma : 4 € offerts par place",
    schema: "leisure",
    categories: ["shows", "cinema"],
    form: { off: 400, articles: 8 },
    days: [-90, 62],
  }),
  demo({
    name: "Parcs et sorties : -20 %",
    schema: "leisure",
    categories: ["outings"],
    form: { percent: 20, budget: 6000, perArticle: 1000 },
    days: [-45, 130],
  }),
  demo({
    name: "Spectacles : -30 %",
    schema: "culture",
    categories: ["shows", "theatre", "concerts"],
    form: { percent: 30, budget: 4000, articles: 4 },
    days: [-30, 88],
  }),
  demo({
    name: "La place de cinéma à 5 €",
    schema: "leisure",
    categories: ["shows"],
    brands: ["Cinélune"],
    form: { price: 500, upTo: 1300, maxBudget: 2_000_000, articles: 4 },
    recurrence: "MONTH",
    days: [-10, 21],
  }),
  demo({
    name: "Une journée au zoo à 3 €",
    categories: ["outings"],
    brands: ["Zoo des Sept Îles", "Aquarévelle"],
    form: { price: 300, maxBudget: null, articles: 3 },
    days: [-80, 45],
    used: 0.98,
  }),
  demo({
    name: "Chèque rentrée",
    schema: "school",
    form: { fund: 5000 },
    days: [-115, -24],
    used: 0.9,
  }),
  demo({
    name: "Places de concert : -5 €",
    schema: "culture",
    categories: ["shows", "concerts"],
    form: { off: 500, articles: 2 },
    days: [-260, -75],
  }),
  demo({
    name: "Prime vélo",
    form: { fund: 10_000 },
    state: "ABORTED",
    days: [-150, 30],
    used: 0.1,
  }),
  demo({
    name: "Chèque lecture de printemps",
    schema: "culture",
    form: { fund: 4000 },
    state: "READY",
    days: [35, 160],
  }),
  demo({
    name: "Week-end en famille",
    schema: "leisure",
    form: { percent: 15, budget: 5000 },
    state: "CONFIRMED",
    days: [20, 110],
  }),
  demo({
    name: "Mobilité durable",
    form: { fund: 40_000 },
    modes: ["REIMBURSEMENT"],
    days: [-210, 155],
    detail:
      "Location ou réparation d’un vélo, covoiturage, trottinette et accessoires de sécurité.",
    policy:
      "Joignez une facture acquittée à votre nom, datée de moins de trois mois. Les achats entre particuliers ne sont pas remboursés.",
  }),
  demo({ name: "Bien-être au travail", form: { draft: 0 }, state: "DRAFT", days: [0, 0] }),
  {
    companyId: "company-lumen-logistique",
    name: "Chèque culture",
    schema: "culture",
    form: { fund: 9000 },
    days: [-80, 120],
  },
  {
    companyId: "company-lumen-energies",
    name: "Sorties : -25 %",
    schema: "leisure",
    form: { percent: 25, budget: 5000 },
    days: [-80, 120],
  },
  {
    companyId: otherCompanyId,
    name: "Cadeau de fin d’année",
    schema: "christmas",
    form: { fund: 15_000 },
    modes: ["APP", "REIMBURSEMENT"],
    days: [-20, 37],
  },
];
