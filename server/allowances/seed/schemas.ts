import type { DrawingName } from "../../catalog/pictures/drawings";
import { addIcon } from "../../catalog/seed/pictures";
import { stableId } from "../../catalog/stableId";
import type { Database } from "../../database";
import type { AllowanceSchemaRecord, AllowanceType, SpendingMode } from "../records";

interface SchemaIdea {
  key: string;
  parent?: string;
  fr: string;
  en: string;
  icon: DrawingName;
  /** Categories, by their keys. */
  categories?: string[];
  type?: AllowanceType[];
  spendingModes?: SpendingMode[];
  notice?: [fr: string, en: string];
  hasCard?: boolean;
}

const discounts: AllowanceType[] = [
  "FUND",
  "DISCOUNT_AMOUNT",
  "DISCOUNT_PERCENTAGE",
  "FIXED_PRICE",
];
const giftNotice: [string, string] = [
  "Chèque cadeau exonéré de cotisations dans la limite de 5 % du plafond mensuel de la Sécurité sociale, par évènement et par an. À utiliser en lien avec l’évènement.",
  "Gift allowance free of social contributions up to 5% of the monthly Social Security ceiling, per event and per year. To be spent in relation to the event.",
];

const ideas: SchemaIdea[] = [
  { key: "gift", fr: "Cadeaux", en: "Gifts", icon: "gift" },
  ...(
    [
      ["christmas", "Noël", "Christmas", "gift"],
      ["birth", "Naissance", "New baby", "teddy"],
      ["wedding", "Mariage ou PACS", "Wedding", "giftcard"],
      ["school", "Rentrée scolaire", "Back to school", "books"],
    ] as const
  ).map(([key, fr, en, icon]) => ({
    key,
    parent: "gift",
    fr,
    en,
    icon,
    notice: giftNotice,
    type: ["FUND" as const],
    spendingModes: ["APP" as const],
    hasCard: key === "christmas",
  })),
  {
    key: "culture",
    fr: "Culture",
    en: "Culture",
    icon: "museum",
    categories: ["shows", "culture"],
    notice: [
      "Réservé aux biens et prestations culturels : spectacles, cinéma, musées, livres et musique.",
      "For cultural goods and services only: shows, cinema, museums, books and music.",
    ],
  },
  {
    key: "sport",
    fr: "Sport et bien-être",
    en: "Sport and wellness",
    icon: "dumbbell",
    categories: ["sport", "wellness"],
  },
  {
    key: "holidays",
    fr: "Vacances",
    en: "Holidays",
    icon: "suitcase",
    categories: ["travel"],
    notice: [
      "Une facture au nom du salarié est demandée pour tout remboursement de séjour.",
      "An invoice in the employee’s name is needed for every stay that is reimbursed.",
    ],
  },
  {
    key: "leisure",
    fr: "Loisirs",
    en: "Leisure",
    icon: "wheel",
    categories: ["shows", "outings", "family"],
  },
];

/** The kinds of allowance that the platform proposes, by their key. */
export const seedAllowanceSchemas = (
  db: Database,
  createdAt: string,
): Map<string, AllowanceSchemaRecord> =>
  new Map(
    ideas.map((idea) => [
      idea.key,
      db.subventionSchemas.insert({
        __typename: "SubventionSchema",
        id: stableId(`schema ${idea.key}`),
        parentId: idea.parent ? stableId(`schema ${idea.parent}`) : null,
        name: { fr: idea.fr, en: idea.en },
        description: null,
        iconId: addIcon(db, createdAt, idea.icon),
        type: idea.type ?? discounts,
        spendingModes: idea.spendingModes ?? ["APP", "REIMBURSEMENT"],
        detail: null,
        reimbursementPolicy: null,
        percentReimbursementNotice: null,
        legalNotice: idea.notice ? { fr: idea.notice[0], en: idea.notice[1] } : null,
        smartCardStatus: idea.hasCard ? "AVAILABLE" : "UNAVAILABLE",
        categories: (idea.categories ?? []).map((key) => {
          const category = db.categories.get(stableId(`category ${key}`));
          if (!category) throw new Error(`no category ${key}`);
          return category;
        }),
      }),
    ]),
  );
