/*
 * Supplies the wording and drawings for two lists: selections that span several shelves, and
 * offers of the works council itself. A selection is tied to the catalogue through shelf keys from
 * categories.ts; an internal idea names no shelf and stands alone. Both give title and text in
 * French and English, and three drawings.
 */
import type { DrawingName } from "../pictures/drawings";

/**
 * Two of the six ideas are exclusive, and the catalogue test expects another company to see no
 * exclusive selection.
 */
interface SelectionIdea {
  fr: string;
  en: string;
  textFr: string;
  textEn: string;
  /**
   * Exactly three, where a shelf has four; the compiler refuses one tuple in place of the other.
   */
  things: [DrawingName, DrawingName, DrawingName];
  /**
   * Shelf keys, not group keys, and they may cross groups: Family days out takes parks and animals
   * from outings, toys and activities from family. Each must match a key in categories.ts letter
   * for letter; the type is string, so a misspelt one still compiles. No shelf is in two
   * selections.
   */
  shelves: string[];
  /** Made for the demo company alone. */
  exclusive: boolean;
}

export const selectionIdeas: readonly SelectionIdea[] = [
  {
    fr: "Sorties en famille",
    en: "Family days out",
    textFr:
      "Des idées pour rire, courir et s’émerveiller ensemble, à moins d’une heure de chez vous.",
    textEn: "Ideas to laugh, run and marvel together, less than an hour from home.",
    things: ["wheel", "icecream", "balloon"],
    shelves: ["parks", "animals", "toys", "activities"],
    exclusive: false,
  },
  {
    fr: "Prendre soin de soi",
    en: "Time for yourself",
    textFr: "Spas, soins et séances de sport douces : une pause s’impose.",
    textEn: "Spas, treatments and gentle sport: time for a break.",
    things: ["lotus", "bottle", "stones"],
    shelves: ["spa", "beauty", "gym"],
    exclusive: false,
  },
  {
    fr: "Idées cadeaux",
    en: "Gift ideas",
    textFr: "Pour un anniversaire, une naissance ou simplement pour faire plaisir.",
    textEn: "For a birthday, a birth or just to please somebody.",
    things: ["gift", "giftcard", "teddy"],
    shelves: ["multi", "delicacies", "accessories", "reading"],
    exclusive: false,
  },
  {
    fr: "Week-ends à petit prix",
    en: "Weekends for less",
    textFr: "Partez près ou loin sans vider votre tirelire.",
    textEn: "Go near or far without emptying your piggy bank.",
    things: ["suitcase", "mountain", "train"],
    shelves: ["stays", "camping", "transport", "outdoors"],
    exclusive: false,
  },
  {
    fr: "Les coups de cœur de vos collègues",
    en: "Your colleagues’ favourites",
    textFr: "Les offres que l’on se recommande à la machine à café.",
    textEn: "The offers people recommend at the coffee machine.",
    things: ["cup", "popcorn", "books"],
    shelves: ["cinema", "restaurants", "museums", "concerts"],
    exclusive: true,
  },
  {
    fr: "Bien équipé au télétravail",
    en: "Well equipped at home",
    textFr: "Un bon fauteuil, une belle lampe et de quoi se concentrer.",
    textEn: "A good chair, a fine lamp and something to help you focus.",
    things: ["laptop", "lamp", "plant"],
    shelves: ["devices", "furniture", "music"],
    exclusive: true,
  },
];

/** What the works council offers by itself: title and text in both languages. */
export const internalIdeas: readonly {
  /**
   * These ideas have no key; the title tells them apart, and it differs for each in both
   * languages.
   */
  fr: string;
  en: string;
  /**
   * Practical details such as a day, a floor or a time stand in both texts and have to change
   * together: 12 h 15 in French is 12.15 in English.
   */
  textFr: string;
  textEn: string;
  /**
   * A drawing may recur between ideas, as cup does in the basket and the library, but not within
   * one.
   */
  things: [DrawingName, DrawingName, DrawingName];
}[] = [
  {
    fr: "Panier bio au bureau",
    en: "Organic basket at the office",
    textFr:
      "Chaque jeudi, un maraîcher voisin livre son panier à l’accueil. Inscrivez-vous avant le mardi midi.",
    textEn:
      "Every Thursday a nearby grower brings baskets to reception. Sign up before Tuesday noon.",
    things: ["groceries", "plant", "cup"],
  },
  {
    fr: "Bibliothèque partagée",
    en: "Shared library",
    textFr: "Empruntez jusqu’à trois livres pour un mois, au deuxième étage.",
    textEn: "Borrow up to three books for a month, on the second floor.",
    things: ["books", "lamp", "cup"],
  },
  {
    fr: "Cours de yoga du mardi",
    en: "Tuesday yoga class",
    textFr: "Une heure pour souffler, à 12 h 15 en salle Horizon. Tapis fournis.",
    textEn: "An hour to breathe, at 12.15 in the Horizon room. Mats provided.",
    things: ["lotus", "stones", "bottle"],
  },
  {
    fr: "Prêt de vélos",
    en: "Bikes to borrow",
    textFr: "Six vélos électriques vous attendent au parking, à la journée ou pour le week-end.",
    textEn: "Six electric bikes are waiting in the car park, for the day or the weekend.",
    things: ["bike", "mountain", "sunglasses"],
  },
];
