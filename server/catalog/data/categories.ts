/*
 * Lists the catalogue's categories as plain data in two levels: groups, and under each its
 * shelves. The groups carry labels, an icon and tags; the shelves carry their own labels and the
 * drawings for their pictures. No shelf points back to its group, the nesting alone says it. The
 * selections in highlights.ts name shelves by key, so those keys hold the two lists together.
 */
import type { DrawingName } from "../pictures/drawings";

/**
 * The exported list is readonly only at the top: the compiler refuses a push there but would let
 * code change a group's fields or its shelves, which all importers share.
 */
interface ShelfGroup {
  /**
   * Differs from group to group, and no group shares its key with a shelf. That holds by care
   * alone, since the type is a plain string.
   */
  key: string;
  /**
   * Labels cannot serve as keys: Sport is spelled alike in both languages, and so is the shelf
   * Restaurants.
   */
  fr: string;
  en: string;
  /**
   * The icon also appears among the drawings of at least one shelf of its group, as the wheel of
   * outings does in parks. No two groups have the same icon, so a new group needs one that is
   * still free to keep them distinct.
   */
  icon: DrawingName;
  /**
   * Empty for every group but gifts, which has news, the tag that the catalogue test passes to
   * HomeViewPopularCategories. The field is required, so a group without tags writes an empty
   * list.
   */
  tags: string[];
  shelves: {
    /**
     * Unique over all groups, not just within its own, because a selection gives the shelf key
     * without the group: parks alone has to mean the shelf in outings. Renaming one here calls for
     * the same change in highlights.ts, where the compiler would not notice a key that matches
     * nothing.
     */
    key: string;
    fr: string;
    en: string;
    /**
     * Exactly four, and different within a shelf. The tuple type makes the compiler refuse three
     * or five, but not a repeat. The first drawing is one that no other shelf puts first, such as
     * popcorn for cinema, while later places repeat freely: ticket comes in cinema, theatre and
     * museums, among others.
     */
    things: [DrawingName, DrawingName, DrawingName, DrawingName];
  }[];
}

/** The category tree, with what the pictures of each sub-category show. */
export const shelfGroups: readonly ShelfGroup[] = [
  {
    key: "shows",
    fr: "Cinéma et spectacles",
    en: "Cinema and shows",
    icon: "clapper",
    tags: [],
    shelves: [
      {
        key: "cinema",
        fr: "Cinéma",
        en: "Cinema",
        things: ["popcorn", "clapper", "ticket", "cup"],
      },
      {
        key: "theatre",
        fr: "Théâtre et humour",
        en: "Theatre and comedy",
        things: ["mask", "microphone", "ticket", "wine"],
      },
      {
        key: "concerts",
        fr: "Concerts et festivals",
        en: "Concerts and festivals",
        things: ["speaker", "microphone", "headphones", "ticket"],
      },
    ],
  },
  {
    key: "outings",
    fr: "Parcs et sorties",
    en: "Parks and outings",
    icon: "wheel",
    tags: [],
    shelves: [
      {
        key: "parks",
        fr: "Parcs d’attractions",
        en: "Theme parks",
        things: ["wheel", "balloon", "icecream", "ticket"],
      },
      {
        key: "animals",
        fr: "Zoos et aquariums",
        en: "Zoos and aquariums",
        things: ["fish", "palm", "camera", "plant"],
      },
      {
        key: "games",
        fr: "Jeux et défis",
        en: "Games and challenges",
        things: ["pins", "padlock", "gamepad", "ticket"],
      },
    ],
  },
  {
    key: "sport",
    fr: "Sport",
    en: "Sport",
    icon: "ball",
    tags: [],
    shelves: [
      {
        key: "gym",
        fr: "Salles de sport",
        en: "Gyms",
        things: ["dumbbell", "sneaker", "watch", "bottle"],
      },
      {
        key: "equipment",
        fr: "Équipement sportif",
        en: "Sports equipment",
        things: ["racket", "ball", "sneaker", "tshirt"],
      },
      {
        key: "outdoors",
        fr: "Vélo et plein air",
        en: "Cycling and outdoors",
        things: ["bike", "mountain", "tent", "sunglasses"],
      },
    ],
  },
  {
    key: "travel",
    fr: "Voyages",
    en: "Travel",
    icon: "suitcase",
    tags: [],
    shelves: [
      {
        key: "stays",
        fr: "Hôtels et séjours",
        en: "Hotels and stays",
        things: ["hotel", "suitcase", "palm", "sunglasses"],
      },
      {
        key: "camping",
        fr: "Campings et villages vacances",
        en: "Campsites and holiday villages",
        things: ["tent", "mountain", "palm", "bike"],
      },
      {
        key: "transport",
        fr: "Transports et location",
        en: "Transport and car hire",
        things: ["train", "car", "plane", "suitcase"],
      },
    ],
  },
  {
    key: "wellness",
    fr: "Bien-être et beauté",
    en: "Wellness and beauty",
    icon: "lotus",
    tags: [],
    shelves: [
      {
        key: "spa",
        fr: "Spas et massages",
        en: "Spas and massages",
        things: ["lotus", "stones", "bottle", "plant"],
      },
      {
        key: "beauty",
        fr: "Soins et parfums",
        en: "Skincare and perfume",
        things: ["lipstick", "bottle", "lotus", "gift"],
      },
    ],
  },
  {
    key: "food",
    fr: "Restaurants et épicerie",
    en: "Restaurants and groceries",
    icon: "cloche",
    tags: [],
    shelves: [
      {
        key: "restaurants",
        fr: "Restaurants",
        en: "Restaurants",
        things: ["cloche", "burger", "wine", "cup"],
      },
      {
        key: "groceries",
        fr: "Courses et épicerie",
        en: "Groceries",
        things: ["groceries", "wine", "cup", "plant"],
      },
      {
        key: "delicacies",
        fr: "Douceurs et cafés",
        en: "Sweets and coffee",
        things: ["cup", "icecream", "gift", "groceries"],
      },
    ],
  },
  {
    key: "fashion",
    fr: "Mode",
    en: "Fashion",
    icon: "handbag",
    tags: [],
    shelves: [
      {
        key: "clothing",
        fr: "Vêtements",
        en: "Clothing",
        things: ["tshirt", "handbag", "sunglasses", "sneaker"],
      },
      {
        key: "shoes",
        fr: "Chaussures",
        en: "Shoes",
        things: ["sneaker", "handbag", "tshirt", "watch"],
      },
      {
        key: "accessories",
        fr: "Bijoux et accessoires",
        en: "Jewellery and accessories",
        things: ["watch", "sunglasses", "handbag", "gift"],
      },
    ],
  },
  {
    key: "culture",
    fr: "Culture",
    en: "Culture",
    icon: "books",
    tags: [],
    shelves: [
      {
        key: "reading",
        fr: "Livres et presse",
        en: "Books and press",
        things: ["books", "newspaper", "cup", "lamp"],
      },
      {
        key: "museums",
        fr: "Musées et monuments",
        en: "Museums and monuments",
        things: ["museum", "paints", "ticket", "camera"],
      },
      {
        key: "music",
        fr: "Musique et vidéo",
        en: "Music and video",
        things: ["headphones", "speaker", "phone", "popcorn"],
      },
    ],
  },
  {
    key: "home",
    fr: "Maison et jardin",
    en: "Home and garden",
    icon: "armchair",
    tags: [],
    shelves: [
      {
        key: "furniture",
        fr: "Meubles et décoration",
        en: "Furniture and decoration",
        things: ["armchair", "lamp", "plant", "books"],
      },
      {
        key: "garden",
        fr: "Jardin et bricolage",
        en: "Garden and DIY",
        things: ["wateringcan", "plant", "lamp", "groceries"],
      },
    ],
  },
  {
    key: "tech",
    fr: "High-tech",
    en: "Tech",
    icon: "laptop",
    tags: [],
    shelves: [
      {
        key: "devices",
        fr: "Téléphones et ordinateurs",
        en: "Phones and computers",
        things: ["laptop", "phone", "camera", "headphones"],
      },
      {
        key: "gaming",
        fr: "Jeux vidéo",
        en: "Video games",
        things: ["gamepad", "headphones", "laptop", "phone"],
      },
    ],
  },
  {
    key: "family",
    fr: "Famille",
    en: "Family",
    icon: "teddy",
    tags: [],
    shelves: [
      { key: "toys", fr: "Jouets", en: "Toys", things: ["teddy", "blocks", "kite", "gift"] },
      {
        key: "activities",
        fr: "Ateliers et garde d’enfants",
        en: "Workshops and childcare",
        things: ["paints", "kite", "teddy", "blocks"],
      },
    ],
  },
  {
    key: "gifts",
    fr: "Cartes cadeaux",
    en: "Gift cards",
    icon: "gift",
    tags: ["news"],
    shelves: [
      {
        key: "multi",
        fr: "Cartes multi-enseignes",
        en: "Multi-brand cards",
        things: ["giftcard", "gift", "handbag", "popcorn"],
      },
    ],
  },
];
