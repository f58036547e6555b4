/**
 * How a campaign sells: tickets, tickets for a day, cards of fixed values, a card of a chosen
 * value, a code for all, a code for each, a link.
 */
export type Sale = "tickets" | "dated" | "cards" | "range" | "code" | "claim" | "link";

/** Sale, title in French and English, and the usual price in cents (or percent off for codes and links). */
export type CampaignIdea = [Sale, string, string, number];

/**
 * One shelf holds what is needed to make up campaigns of one trade: who sells, what they do, and
 * what they offer. The texts are predicates without a subject, starting in lower case and without
 * a final full stop, so that a brand name can go in front. The verb is in the singular, even after
 * a plural name such as "Les Écrans d’Azur". A brand name should stay within 40 characters,
 * because catalogPictures.brands returns undefined for a longer one. The longest here are well
 * below that.
 */
interface Shelf {
  /** Invented names. */
  brands: string[];
  /** What these brands do, after their name. */
  fr: string;
  /**
   * Has to fit after each name in brands, just as fr does: "Cinélune" and this text read "Cinélune
   * shows new releases and great classics…". Nothing checks that the two languages say the same,
   * so a change to one needs the same change in the other.
   */
  en: string;
  /** Whether there are shops to go to. */
  places: boolean;
  /**
   * The tuple makes the compiler refuse a shelf with three or five ideas. The parts of an idea go
   * by position, and swapping the two titles still compiles, since both are strings. The number
   * changes its unit with the sale: 1290 beside "tickets" is a price of 12.90, while 15 beside
   * "code" is 15 percent off, and 100 beside "claim" means entirely free. A sale may come twice on
   * one shelf, as "tickets" does for parks, so it can't serve as a key among the four.
   */
  ideas: [CampaignIdea, CampaignIdea, CampaignIdea, CampaignIdea];
}

/**
 * Since the keys are typed as plain strings, a misspelt key compiles and gives undefined when it
 * runs. Iteration follows the order written here, from cinema to multi. One rule is kept by hand,
 * as the types don't enforce it: "tickets" and "dated" appear only on shelves where places is
 * true, because their instructions in texts.ts send the buyer to an entrance. Shelves without
 * places, such as stays or gaming, keep to cards, ranges, codes, claims and links. Each shelf has
 * three or four brands, though the type would accept an empty list.
 */
export const shelves: Record<string, Shelf> = {
  cinema: {
    brands: ["Cinélune", "Palais Vermeil", "Orbiciné", "Les Écrans d’Azur"],
    places: true,
    fr: "projette les films du moment et les grands classiques dans des salles confortables, avec un vrai soin du son et de l’image",
    en: "shows new releases and great classics in comfortable theatres, with real care for sound and picture",
    ideas: [
      ["tickets", "Places de cinéma", "Cinema tickets", 1290],
      ["cards", "Carnet de séances", "Book of screenings", 4500],
      ["code", "Pop-corn offert en caisse", "Free popcorn at the counter", 15],
      ["link", "Abonnement illimité", "Unlimited pass", 20],
    ],
  },
  theatre: {
    brands: ["Rideau Carmin", "La Scène Volubile", "Tréteaux Sauvages"],
    places: true,
    fr: "réunit pièces contemporaines, comédies et one-man-shows tout au long de la saison",
    en: "brings together modern plays, comedies and stand-up all season long",
    ideas: [
      ["dated", "Soirées au théâtre", "Nights at the theatre", 3200],
      ["tickets", "Comédies de la saison", "Comedies of the season", 2600],
      ["range", "Carte spectacles", "Show card", 5000],
      ["claim", "Dernières places", "Last seats", 30],
    ],
  },
  concerts: {
    brands: ["Ondelive", "Festival des Trois Rives", "Zénithal Nord"],
    places: true,
    fr: "programme des artistes confirmés et de jolies découvertes, en salle comme en plein air",
    en: "books established artists and fine discoveries, indoors and in the open air",
    ideas: [
      ["dated", "Pass festival", "Festival pass", 5900],
      ["tickets", "Concerts de l’hiver", "Winter concerts", 3900],
      ["claim", "Préventes réservées", "Reserved presale", 20],
      ["link", "Billetterie à tarif réduit", "Reduced price box office", 15],
    ],
  },
  parks: {
    brands: ["Mirabolia", "Les Mondes d’Oréa", "Parc du Grand Vertige", "Féeriland"],
    places: true,
    fr: "invite petits et grands à une journée de manèges, de spectacles et de sensations",
    en: "welcomes young and old for a day of rides, shows and thrills",
    ideas: [
      ["dated", "Billets datés", "Dated tickets", 4700],
      ["tickets", "Entrée une journée", "One-day entry", 3900],
      ["link", "Séjour parc et hôtel", "Park and hotel stay", 18],
      ["tickets", "Pass saison", "Season pass", 11900],
    ],
  },
  animals: {
    brands: ["Aquarévelle", "Réserve de Valombre", "Zoo des Sept Îles"],
    places: true,
    fr: "protège des espèces menacées et fait découvrir leur milieu au plus près",
    en: "protects endangered species and shows their world up close",
    ideas: [
      ["tickets", "Billets d’entrée", "Entry tickets", 2400],
      ["dated", "Soigneur d’un jour", "Keeper for a day", 8900],
      ["code", "Visite du soir", "Evening visit", 20],
      ["range", "Carte visite", "Visit card", 4000],
    ],
  },
  games: {
    brands: ["Mystérium Clos", "Strike & Malt", "Lasérion Club", "Trampoline Wiz"],
    places: true,
    fr: "propose des défis à relever entre amis, en famille ou entre collègues",
    en: "offers challenges to take on with friends, family or colleagues",
    ideas: [
      ["tickets", "Partie pour une personne", "One game", 2200],
      ["code", "Réduction en semaine", "Weekday discount", 25],
      ["cards", "Chèque loisirs", "Leisure voucher", 3000],
      ["claim", "Une partie offerte", "One free game", 50],
    ],
  },
  gym: {
    brands: ["Vitalforge", "Club Tonique", "Studio Souplesse"],
    places: true,
    fr: "accompagne chacun à son rythme, avec coachs diplômés et cours collectifs",
    en: "supports everyone at their own pace, with qualified coaches and group classes",
    ideas: [
      ["link", "Abonnement annuel", "Annual membership", 25],
      ["tickets", "Séances à l’unité", "Single sessions", 1400],
      ["claim", "Un mois d’essai", "One-month trial", 100],
      ["code", "Sans frais d’inscription", "No joining fee", 100],
    ],
  },
  equipment: {
    brands: ["Grimpéola", "Raquette & Cie", "Foulée Libre"],
    places: true,
    fr: "équipe les débutants comme les passionnés, avec des conseils de sportifs",
    en: "equips beginners and enthusiasts alike, with advice from people who play",
    ideas: [
      ["cards", "Carte cadeau sport", "Sport gift card", 5000],
      ["code", "Collection running", "Running collection", 15],
      ["range", "E-carte au montant libre", "E-card of any value", 5000],
      ["link", "Ventes privées", "Private sales", 30],
    ],
  },
  outdoors: {
    brands: ["Vélozéphyr", "Crêtes & Sentiers", "Kayak Mirador"],
    places: true,
    fr: "prépare vos sorties au grand air, à la journée ou pour plusieurs jours",
    en: "prepares your days out in the open, for an afternoon or a week",
    ideas: [
      ["dated", "Sortie accompagnée", "Guided outing", 3500],
      ["code", "Location de matériel", "Equipment hire", 20],
      ["cards", "Carte plein air", "Outdoor card", 5000],
      ["link", "Vélos électriques", "Electric bikes", 12],
    ],
  },
  stays: {
    brands: ["Hôtels Brumeclaire", "Nuits Dorées", "Maisons Solenn", "Escales Marines"],
    places: false,
    fr: "sélectionne des adresses de charme à la mer, à la montagne et en ville",
    en: "selects charming places by the sea, in the mountains and in town",
    ideas: [
      ["link", "Week-ends en France", "Weekends in France", 15],
      ["range", "Chèque séjour", "Stay voucher", 15000],
      ["cards", "Coffret une nuit à deux", "One night for two", 12900],
      ["code", "Offre première minute", "Early booking offer", 20],
    ],
  },
  camping: {
    brands: ["Pins & Lagons", "Villages Lumina", "Camping Clairière"],
    places: false,
    fr: "accueille les familles dans des mobil-homes, chalets et lodges en pleine nature",
    en: "welcomes families in mobile homes, chalets and lodges in the heart of nature",
    ideas: [
      ["link", "Vacances d’été", "Summer holidays", 20],
      ["code", "Séjours de printemps", "Spring stays", 30],
      ["claim", "Semaine au ski", "Ski week", 15],
      ["range", "Carte vacances", "Holiday card", 20000],
    ],
  },
  transport: {
    brands: ["Railia", "Autolibelle", "Aéronef Bleu"],
    places: false,
    fr: "vous emmène partout en Europe, simplement et à prix doux",
    en: "takes you anywhere in Europe, simply and at a gentle price",
    ideas: [
      ["link", "Trajets à tarif réduit", "Reduced fares", 10],
      ["code", "Location pour le week-end", "Weekend hire", 18],
      ["cards", "Carte voyage", "Travel card", 10000],
      ["claim", "Bon de réduction", "Discount voucher", 15],
    ],
  },
  spa: {
    brands: ["Thermes d’Ysaline", "Le Bain Secret", "Spa Rosée"],
    places: true,
    fr: "offre une parenthèse de calme : bassins chauds, hammams et massages sur mesure",
    en: "offers a moment of calm: warm pools, steam baths and massages made for you",
    ideas: [
      ["tickets", "Accès spa deux heures", "Two hours at the spa", 3900],
      ["range", "Carte bien-être", "Wellness card", 8000],
      ["dated", "Massage en duo", "Massage for two", 11900],
      ["code", "Rituels en semaine", "Weekday rituals", 20],
    ],
  },
  beauty: {
    brands: ["Pétale & Sauge", "Maison Ambroline", "Nacre Douce"],
    places: true,
    fr: "crée des soins et des parfums aux formules courtes, fabriqués en France",
    en: "creates skincare and perfumes with short formulas, made in France",
    ideas: [
      ["cards", "Carte cadeau beauté", "Beauty gift card", 4000],
      ["code", "Routine visage", "Face routine", 25],
      ["claim", "Soin découverte", "Discovery treatment", 40],
      ["link", "Coffrets de saison", "Seasonal sets", 20],
    ],
  },
  restaurants: {
    brands: ["La Table de Mireille", "Burgérade", "Osteria Pomodina", "Brasserie du Cadran"],
    places: true,
    fr: "cuisine chaque jour des produits frais et de saison dans une ambiance chaleureuse",
    en: "cooks fresh seasonal produce every day in a warm atmosphere",
    ideas: [
      ["cards", "Carte restaurant", "Restaurant card", 3000],
      ["code", "Menu du midi", "Lunch menu", 15],
      ["claim", "Dessert offert", "Free dessert", 100],
      ["range", "Bon gourmand", "Dining voucher", 6000],
    ],
  },
  groceries: {
    brands: ["Le Panier Jovial", "Marché d’Orlande", "Vracadabra", "Halles Fermières"],
    places: true,
    fr: "réunit l’essentiel du quotidien et les bons produits des producteurs voisins",
    en: "brings together everyday essentials and good produce from nearby farms",
    ideas: [
      ["cards", "Carte d’achat", "Shopping card", 10000],
      ["code", "Première livraison", "First delivery", 20],
      ["range", "Carte courses au montant libre", "Grocery card of any value", 10000],
      ["link", "Paniers de saison", "Seasonal baskets", 10],
    ],
  },
  delicacies: {
    brands: ["Cacaomélie", "Torréfaction Lison", "Glaces Polarine"],
    places: true,
    fr: "prépare ses gourmandises en petite série, avec des ingrédients choisis un à un",
    en: "makes its treats in small batches, with ingredients chosen one by one",
    ideas: [
      ["code", "Toute la boutique", "The whole shop", 15],
      ["cards", "Carte gourmande", "Treat card", 2500],
      ["claim", "Coffret dégustation", "Tasting box", 25],
      ["link", "Abonnement café", "Coffee subscription", 20],
    ],
  },
  clothing: {
    brands: ["Atelier Corolle", "Marinelle Bleue", "Lin & Lune", "Nordelaine"],
    places: true,
    fr: "dessine des vêtements faits pour durer, dans des matières agréables à porter",
    en: "designs clothes that last, in fabrics that feel good to wear",
    ideas: [
      ["cards", "Carte cadeau mode", "Fashion gift card", 5000],
      ["code", "Nouvelle collection", "New collection", 20],
      ["link", "Boutique en ligne", "Online shop", 10],
      ["range", "E-carte mode", "Fashion e-card", 8000],
    ],
  },
  shoes: {
    brands: ["Pas de Velours", "Semellerie", "Kourba"],
    places: true,
    fr: "chausse toute la famille, de la basket légère à la botte d’hiver",
    en: "has shoes for the whole family, from light trainers to winter boots",
    ideas: [
      ["cards", "Carte cadeau chaussures", "Shoe gift card", 5000],
      ["code", "Deuxième paire", "Second pair", 50],
      ["link", "Fins de série", "Last pairs", 35],
      ["claim", "Baskets de la saison", "Trainers of the season", 20],
    ],
  },
  accessories: {
    brands: ["Joaillerie Iris Noir", "Horlora", "Lunetterie Solstice"],
    places: true,
    fr: "façonne des pièces élégantes qui accompagnent chaque jour",
    en: "shapes elegant pieces for every day",
    ideas: [
      ["code", "Bijoux et montres", "Jewellery and watches", 20],
      ["cards", "Carte cadeau élégance", "Elegance gift card", 7500],
      ["claim", "Deuxième paire offerte", "Second pair free", 100],
      ["link", "Créations sur mesure", "Made to measure", 10],
    ],
  },
  reading: {
    brands: ["Librairie Passepage", "Kiosquélia", "Audiolivre Écho"],
    places: false,
    fr: "donne accès à des milliers de titres, du roman au magazine, en papier et en numérique",
    en: "gives access to thousands of titles, from novels to magazines, on paper and on screen",
    ideas: [
      ["cards", "Chèque lire", "Reading voucher", 2000],
      ["link", "Magazines à prix réduit", "Magazines for less", 50],
      ["claim", "Trois mois de lecture", "Three months of reading", 100],
      ["code", "Livres audio", "Audiobooks", 30],
    ],
  },
  museums: {
    brands: ["Musée des Étoffes Bleues", "Cité des Inventions", "Château de Brisevent"],
    places: true,
    fr: "ouvre ses collections et ses grandes expositions à tous les curieux",
    en: "opens its collections and major exhibitions to every curious mind",
    ideas: [
      ["tickets", "Billets coupe-file", "Skip-the-line tickets", 1700],
      ["dated", "Exposition temporaire", "Temporary exhibition", 1900],
      ["code", "Boutique du musée", "Museum shop", 10],
      ["tickets", "Pass annuel", "Annual pass", 4900],
    ],
  },
  music: {
    brands: ["Mélodrive", "Vinylavenue", "Filmothèque Nova"],
    places: false,
    fr: "rassemble des millions de titres et de films à écouter et à regarder partout",
    en: "gathers millions of songs and films to enjoy anywhere",
    ideas: [
      ["claim", "Trois mois offerts", "Three months free", 100],
      ["cards", "Carte abonnement", "Subscription card", 3000],
      ["code", "Vinyles et platines", "Records and turntables", 15],
      ["link", "Formule famille", "Family plan", 25],
    ],
  },
  furniture: {
    brands: ["Maison Clairebois", "Nidouillet", "Fabrique Ombelle"],
    places: true,
    fr: "imagine des meubles et des objets simples, solides et lumineux",
    en: "imagines simple, solid and bright furniture and objects",
    ideas: [
      ["code", "Salon et chambre", "Living room and bedroom", 15],
      ["cards", "Carte cadeau maison", "Home gift card", 10000],
      ["link", "Literie", "Bedding", 30],
      ["range", "E-carte déco", "Decoration e-card", 10000],
    ],
  },
  garden: {
    brands: ["Serre & Sécateur", "Brico Mésange", "Potager Mutin"],
    places: true,
    fr: "aide à bricoler et à jardiner, avec des outils fiables et de bons conseils",
    en: "helps with gardening and DIY, with reliable tools and good advice",
    ideas: [
      ["cards", "Carte jardin et bricolage", "Garden and DIY card", 5000],
      ["code", "Plantes d’intérieur", "House plants", 20],
      ["link", "Outillage", "Tools", 12],
      ["claim", "Box potager", "Vegetable garden box", 25],
    ],
  },
  devices: {
    brands: ["Pixelune", "Reboot & Co", "Branchéa Pro"],
    places: false,
    fr: "propose des appareils neufs et reconditionnés, garantis et vérifiés",
    en: "offers new and refurbished devices, checked and guaranteed",
    ideas: [
      ["code", "Reconditionné garanti", "Guaranteed refurbished", 10],
      ["link", "Ordinateurs portables", "Laptops", 12],
      ["cards", "Carte cadeau high-tech", "Tech gift card", 10000],
      ["claim", "Forfait mobile", "Mobile plan", 30],
    ],
  },
  gaming: {
    brands: ["Joypixie", "Manette Club", "Arcadium Neuf"],
    places: false,
    fr: "réunit les nouveautés, les grands classiques et les accessoires des joueurs",
    en: "brings together new games, great classics and players’ gear",
    ideas: [
      ["cards", "Crédit jeux", "Game credit", 2500],
      ["code", "Jeux de l’année", "Games of the year", 15],
      ["claim", "Un mois d’abonnement", "One-month subscription", 100],
      ["link", "Consoles et accessoires", "Consoles and gear", 8],
    ],
  },
  toys: {
    brands: ["Les Doudous de Zélie", "Cubomagie", "Toupie & Cie"],
    places: true,
    fr: "choisit des jouets qui font rêver, construire et grandir",
    en: "chooses toys that make children dream, build and grow",
    ideas: [
      ["cards", "Carte cadeau jouets", "Toy gift card", 3000],
      ["code", "Jeux de société", "Board games", 20],
      ["range", "E-carte enfants", "Children’s e-card", 4000],
      ["link", "Jouets en bois", "Wooden toys", 15],
    ],
  },
  activities: {
    brands: ["Petits Mousquetons", "Nounouphée", "Atelier Barbouille"],
    places: true,
    fr: "occupe les enfants avec tendresse et créativité, après l’école et pendant les vacances",
    en: "keeps children busy with tenderness and creativity, after school and in the holidays",
    ideas: [
      ["dated", "Atelier du mercredi", "Wednesday workshop", 1800],
      ["link", "Garde après l’école", "After-school care", 15],
      ["claim", "Première heure offerte", "First hour free", 100],
      ["code", "Stages de vacances", "Holiday courses", 20],
    ],
  },
  multi: {
    brands: ["Kado Plurel", "La Carte Volière", "Cumulo Cadeaux"],
    places: false,
    fr: "ouvre les portes de centaines d’enseignes avec une seule carte",
    en: "opens the doors of hundreds of shops with a single card",
    ideas: [
      ["range", "Carte au montant libre", "Card of any value", 10000],
      ["cards", "Carte multi-enseignes", "Multi-brand card", 5000],
      ["cards", "Carte fêtes", "Celebration card", 3000],
      ["range", "Carte naissance", "New baby card", 5000],
    ],
  },
};
