/*
 * Describes the demo company's events as plain data, which seedEvents turns into records in the
 * order of the list. Dates are counted from the moment of seeding, so the same drafts give past,
 * current and coming sessions whenever the seed runs. Much is left out on purpose of the drafts'
 * brevity: createSession and seedEvents put in the defaults, and describe reads the short markup
 * of the texts. Two kinds of text act as links and have to match: the keys, from which ids are
 * derived, and the price names, by which `mine` finds its price.
 */
import type { DrawingName } from "../../catalog/pictures/drawings";
import type { GatheringRecord, PriceRecord } from "../records";

/**
 * What a draft leaves out comes from createSession: a price of 0, targets of USER alone, and null
 * for the limits and properties. The draft is spread over those defaults, so a field set here
 * wins, even if it is set to null.
 */
interface PriceDraft extends Partial<Omit<PriceRecord, "__typename" | "id">> {
  /**
   * Has to be unique within a session, since the price's id is derived from the session's id and
   * this name. `mine` looks the price up by the same text, so a renamed price must be renamed
   * there too, or the seeding stops with an error.
   */
  name: string;
}

/**
 * One session, with its times still relative. Its id comes from the event's key and its position
 * in the list, so putting a new session in the middle moves the ids of those after it, while
 * adding one at the end leaves them alone.
 */
export interface SessionDraft {
  /**
   * With `on` set to "workday" the date is added, as in "Vinyasa, 12 juin", which tells repeated
   * sessions apart. Otherwise the name is kept as it stands.
   */
  name: string;
  /**
   * Ends up as the session's customLocation, while its address stays null.
   */
  place: string;
  /** Days from today, and the hour there. */
  inDays: number;
  /** Waits for the next such day. */
  on?: "saturday" | "workday";
  /**
   * Hour of the clock in Paris, in summer and winter alike: 20 becomes 18:00 UTC when Paris is two
   * hours ahead and 19:00 UTC when it is one.
   */
  hour: number;
  /** Its length. */
  hours: number;
  /** Registrations open so many days from today and close so many days before it begins. */
  opens?: number;
  /**
   * Counted back from the start of the session, whereas `opens` counts from today. With 0 one can
   * register until the session begins, and with 5 a start on Saturday at 10 closes registrations
   * on Monday at 10. Left out, they close one day before; `opens` left out means twelve days ago.
   * A positive `opens`, such as the 6 of the relay, gives a session that cannot be joined yet.
   */
  closes?: number;
  /**
   * Left out, it becomes null and the session has no limit, as for the talk. fill does not look at
   * this number, so `taken` and the places in `mine` must fit into it together: the bowling has 44
   * and 1 of 48.
   */
  max?: number;
  /**
   * The order counts: fill offers a guest the prices from first to last and cuts the list when the
   * places run out, so the last guest may get the earlier prices and not the later ones.
   */
  prices: PriceDraft[];
  /** Places that colleagues hold. */
  taken: number;
  /** What the demo employee holds: the price's name and how many; `minutes` of waiting for a payment. */
  mine?: { price: string; count: number; minutes?: number }[];
  /**
   * Cancels this session alone, as of two days ago, and leaves the event's other sessions as they
   * are.
   */
  isCancelled?: boolean;
}

/**
 * One event with its sessions. The three fields picked from the record keep its types; left out,
 * they become "NONE" for the contact information and null, so no limit, for the two counts.
 */
export interface EventDraft extends Partial<
  Pick<
    GatheringRecord,
    "mandatoriesContactInformations" | "maxSessionPerUserCount" | "maxTicketCount"
  >
> {
  /**
   * The ids of the gathering, its sessions, its access and its programme are derived from this, so
   * it has to be unique in the list. Changing it changes those ids, and with them the ids of
   * prices and registrations, which build on the session's.
   */
  key: string;
  /**
   * Also printed as the title inside the programme's PDF, if there is one.
   */
  name: string;
  /**
   * Several drawings go into one cover, since addCover takes the whole list and gives back a
   * single id.
   */
  cover: DrawingName[];
  /**
   * Written for describe, which trims the text first, so the line break after the opening backtick
   * does no harm. In "- **10 h** : accueil" the dash makes the line a bullet point, and cutting at
   * the stars leaves "10 h" as the bold piece and " : accueil" as a plain one. An empty line in
   * the middle would become an empty paragraph.
   */
  description: string;
  sessions: SessionDraft[];
  /** Everyone unless told otherwise. */
  access?: "newcomers" | "volunteers";
  /**
   * Marks the gathering itself as cancelled, as of yesterday, without setting cancelledAt on its
   * sessions. register checks the gathering's status as well as the session's.
   */
  isCancelled?: boolean;
  /**
   * Set by a separate call once the gathering is stored, because a highlight points at its id.
   */
  isHighlighted?: boolean;
  /** The name of a programme to download. */
  programme?: string;
}

/**
 * These four prices are used by several sessions. createSession copies them into new records, but
 * the copy is shallow and the `targets` list stays shared, so it must not be changed in place. A
 * session that needs something different spreads the price and overrides it, as the ski weekend
 * does with its amounts.
 */
const adult: PriceDraft = { name: "Salarié", targets: ["USER"], userMaxTicketCount: 1 };
/**
 * Has no maximum per user of its own, so how many partners may come is left to quotaOf.
 */
const partner: PriceDraft = { name: "Conjoint", targets: ["PARTNER"] };
/**
 * The age range is added where it matters: 0 to 16 for the family day, 6 to 17 for skiing. The
 * children's show takes it without any.
 */
const child: PriceDraft = { name: "Enfant", targets: ["CHILDREN"] };
/**
 * Same rules as `adult` under another name, and free just because no amount is given. The concert
 * spreads it with a price of 500 and a new name, and is then a paid session.
 */
const free: PriceDraft = { name: "Place gratuite", targets: ["USER"], userMaxTicketCount: 1 };

/**
 * One midday class; `more` comes last, so it can override anything above it. The name changes from
 * week to week: 1 and 4 give "Yoga doux", 8 and 11 "Vinyasa", and 15 starts again, since 15 % 14
 * is 1. A negative day keeps its sign, so -6 is below 7 as well. Moving to a workday shifts a
 * class by two days at most, so drafts at least three days apart cannot land on the same day.
 */
const yoga = (inDays: number, taken: number, more: Partial<SessionDraft> = {}): SessionDraft => ({
  name: inDays % 14 < 7 ? "Yoga doux" : "Vinyasa",
  place: "Salle Horizon, 3e étage",
  inDays,
  on: "workday",
  hour: 12,
  hours: 1,
  opens: -20,
  closes: 0,
  max: 14,
  prices: [free],
  taken,
  ...more,
});

/** The life of one company, around today. */
export const eventDrafts: EventDraft[] = [
  {
    key: "family-day",
    name: "Journée famille au parc de la Tête d’Or",
    cover: ["kite", "balloon", "icecream"],
    isHighlighted: true,
    maxTicketCount: 220,
    mandatoriesContactInformations: "PHONE_CONTACT_EMAIL",
    programme: "Programme de la journée.pdf",
    description: `
Une journée dehors, tous ensemble : venez avec vos enfants et la personne qui partage votre vie.
# Au programme
- **10 h** : accueil, café et viennoiseries
- **11 h** : cerfs-volants, jeux en bois et atelier maquillage
- **12 h 30** : pique-nique offert, avec une option végétarienne
- **15 h** : grande chasse au trésor, par équipes de tous les âges
# Bon à savoir
Des poussettes peuvent circuler partout. En cas de pluie, nous nous retrouvons sous la grande halle.`,
    sessions: [
      {
        name: "La journée entière",
        place: "Parc de la Tête d’Or, 69006 Lyon",
        inDays: 20,
        on: "saturday",
        hour: 10,
        hours: 7,
        opens: -9,
        closes: 5,
        max: 220,
        prices: [adult, partner, { ...child, childrenProperties: { minAge: 0, maxAge: 16 } }],
        taken: 118,
      },
    ],
  },
  {
    key: "theatre",
    name: "Soirée théâtre : Le Songe d’une nuit d’été",
    cover: ["mask", "lamp"],
    description: `
Deux soirées réservées à l’entreprise, dans un théâtre à l’italienne du centre-ville.
La pièce dure **1 h 50**, sans entracte. Les places sont numérotées et attribuées dans l’ordre des inscriptions ; un verre vous attend au foyer après la représentation.
Le CSE prend en charge la moitié du prix.`,
    sessions: [
      {
        name: "Première soirée",
        place: "Théâtre des Célestins, Lyon",
        inDays: 11,
        hour: 20,
        hours: 3,
        closes: 2,
        max: 60,
        prices: [
          {
            name: "Orchestre",
            price: 1900,
            targets: ["USER"],
            userMaxTicketCount: 2,
            maxTicketCount: 30,
          },
          { name: "Balcon", price: 1200, targets: ["USER", "PARTNER"], userMaxTicketCount: 2 },
        ],
        taken: 41,
      },
      {
        name: "Seconde soirée",
        place: "Théâtre des Célestins, Lyon",
        inDays: 12,
        hour: 20,
        hours: 3,
        closes: 2,
        max: 60,
        prices: [
          {
            name: "Orchestre",
            price: 1900,
            targets: ["USER"],
            userMaxTicketCount: 2,
            maxTicketCount: 30,
          },
          { name: "Balcon", price: 1200, targets: ["USER", "PARTNER"], userMaxTicketCount: 2 },
        ],
        taken: 27,
        mine: [{ price: "Balcon", count: 2, minutes: 14 }],
      },
    ],
  },
  {
    key: "ski",
    name: "Week-end ski aux Deux Alpes",
    cover: ["mountain", "suitcase"],
    programme: "Infos pratiques ski.pdf",
    mandatoriesContactInformations: "PHONE_CONTACT_EMAIL",
    description: `
Un car, un chalet, deux jours de glisse : il ne vous reste qu’à faire votre sac.
# Compris dans le prix
- Le trajet en car au départ de Lyon Part-Dieu, samedi à 6 h 30
- La nuit en chalet, le dîner et le petit-déjeuner
- Le forfait de remontées des deux jours
Le matériel se loue sur place, à tarif négocié. Les débutants ont leur moniteur le samedi matin.`,
    sessions: [
      {
        name: "Samedi et dimanche",
        place: "Les Deux Alpes, Isère",
        inDays: 40,
        on: "saturday",
        hour: 7,
        hours: 37,
        closes: 15,
        max: 52,
        prices: [
          { ...adult, price: 14_900 },
          { ...partner, price: 18_900 },
          { ...child, price: 9900, childrenProperties: { minAge: 6, maxAge: 17 } },
        ],
        taken: 38,
      },
    ],
  },
  {
    key: "yoga",
    name: "Yoga du midi",
    cover: ["lotus", "plant"],
    maxSessionPerUserCount: 4,
    description: `
Une heure pour souffler entre deux réunions, avec **Maëlle**, professeure diplômée.
Tous les niveaux sont bienvenus. Les tapis sont fournis, des vestiaires avec douche se trouvent au même étage.
Vous pouvez choisir jusqu’à quatre séances : pensez à libérer votre place si vous avez un empêchement.`,
    sessions: [
      yoga(-6, 13, { mine: [{ price: "Place gratuite", count: 1 }] }),
      yoga(1, 14),
      yoga(4, 9, { mine: [{ price: "Place gratuite", count: 1 }] }),
      yoga(8, 11),
      yoga(11, 6),
      yoga(15, 0, { isCancelled: true }),
      yoga(18, 4),
      yoga(22, 2),
      yoga(25, 0),
    ],
  },
  {
    key: "cooking",
    name: "Atelier cuisine : les bouchons lyonnais",
    cover: ["cloche", "wine", "groceries"],
    description: `
Quenelles, tablier de sapeur et tarte aux pralines : trois recettes à préparer ensemble, puis à partager à table.
Chacun repart avec son livret. **Dites-nous vos allergies** en répondant au mail de confirmation.`,
    sessions: [
      {
        name: "Atelier du soir",
        place: "La Cuisine des Halles, Lyon 3e",
        inDays: 9,
        hour: 19,
        hours: 3,
        closes: 1,
        max: 12,
        prices: [{ ...adult, price: 2500 }],
        taken: 11,
      },
    ],
  },
  {
    key: "bowling",
    name: "Tournoi de bowling interservices",
    cover: ["pins", "cup"],
    description: `
Huit pistes, des équipes tirées au sort et une coupe à défendre.
Les chaussures et une boisson sont offertes. Venez comme vous êtes.`,
    sessions: [
      {
        name: "Phase finale",
        place: "Bowling de Gerland, Lyon 7e",
        inDays: 1,
        hour: 18,
        hours: 5,
        opens: -25,
        closes: 2,
        max: 48,
        prices: [free],
        taken: 44,
        mine: [{ price: "Place gratuite", count: 1 }],
      },
    ],
  },
  {
    key: "relay",
    name: "Relais solidaire des quais",
    cover: ["sneaker", "watch"],
    description: `
Quatre coureurs, quatre kilomètres chacun : pour chaque équipe à l’arrivée, l’entreprise verse 100 € à une association lyonnaise.
Les inscriptions ouvrent bientôt. D’ici là, des sorties d’entraînement partent du parvis chaque mardi à 18 h.`,
    sessions: [
      {
        name: "La course",
        place: "Quai Claude-Bernard, Lyon",
        inDays: 58,
        on: "saturday",
        hour: 9,
        hours: 4,
        opens: 6,
        closes: 10,
        max: 80,
        prices: [{ ...free, name: "Dossard" }],
        taken: 0,
      },
    ],
  },
  {
    key: "talk",
    name: "Conférence : mieux dormir, vraiment",
    cover: ["armchair", "lamp", "books"],
    description: `
Une médecin du sommeil démonte les idées reçues et répond à vos questions.
La conférence se suit **en visio** ; le lien vous parviendra la veille.`,
    sessions: [
      {
        name: "En direct",
        place: "En visio",
        inDays: 6,
        hour: 13,
        hours: 1,
        closes: 0,
        prices: [free],
        taken: 87,
      },
    ],
  },
  {
    key: "newcomers",
    name: "Petit-déjeuner des nouveaux arrivants",
    cover: ["cup", "newspaper"],
    access: "newcomers",
    description: `
Vous êtes là depuis moins d’un an ? Faisons connaissance autour d’un café, avec la direction et l’équipe du CSE.`,
    sessions: [
      {
        name: "Au siège",
        place: "Restaurant d’entreprise, rez-de-chaussée",
        inDays: 16,
        hour: 8,
        hours: 2,
        closes: 1,
        max: 40,
        prices: [free],
        taken: 17,
      },
    ],
  },
  {
    key: "volunteers",
    name: "Dîner des bénévoles",
    cover: ["wine", "gift"],
    access: "volunteers",
    description: `
Pour dire merci à celles et ceux qui ont donné de leur temps cette année.`,
    sessions: [
      {
        name: "Le dîner",
        place: "Atelier Lumen, la verrière",
        inDays: 19,
        hour: 19,
        hours: 4,
        closes: 4,
        max: 30,
        prices: [free],
        taken: 18,
        mine: [{ price: "Place gratuite", count: 1 }],
      },
    ],
  },
  {
    key: "balloon",
    name: "Envol en montgolfière au-dessus des monts d’Or",
    cover: ["balloon"],
    isCancelled: true,
    description: `
Une heure de vol au lever du soleil, suivie d’un petit-déjeuner dans l’herbe.`,
    sessions: [
      {
        name: "Au lever du soleil",
        place: "Poleymieux-au-Mont-d’Or",
        inDays: 14,
        hour: 6,
        hours: 4,
        closes: 4,
        max: 16,
        prices: [free],
        taken: 12,
        mine: [{ price: "Place gratuite", count: 1 }],
      },
    ],
  },
  {
    key: "show",
    name: "Spectacle de fin d’année des enfants",
    cover: ["teddy", "gift", "blocks"],
    description: `
Un conte musical pour petits et grands, puis un goûter et la remise des cadeaux.`,
    sessions: [
      {
        name: "Séance de l’après-midi",
        place: "Auditorium de Lyon",
        inDays: -17,
        hour: 14,
        hours: 3,
        opens: -60,
        max: 300,
        prices: [adult, partner, child],
        taken: 168,
        mine: [
          { price: "Salarié", count: 1 },
          { price: "Enfant", count: 1 },
        ],
      },
    ],
  },
  {
    key: "concert",
    name: "Concert acoustique à la verrière",
    cover: ["microphone", "speaker"],
    description: `
Quatre collègues, deux guitares et un répertoire qui se chante à plusieurs.`,
    sessions: [
      {
        name: "Un soir en musique",
        place: "Atelier Lumen, la verrière",
        inDays: -38,
        hour: 18,
        hours: 3,
        opens: -70,
        max: 90,
        prices: [{ ...free, price: 500, name: "Entrée et boisson" }],
        taken: 72,
        mine: [{ price: "Entrée et boisson", count: 1 }],
      },
    ],
  },
];
