import type { PostDraft } from "./draft";

/** The rest of the year. */
export const earlier: PostDraft[] = [
  {
    title: "Journée des familles : le programme se dessine",
    daysAgo: 30.5,
    isDraft: true,
    html: `<p>Ateliers le matin, goûter à 16 h. <em>Il manque encore l’horaire du spectacle.</em></p>`,
  },
  {
    id: "publication-library",
    title: "La bibliothèque partagée rouvre lundi",
    daysAgo: 37.5,
    liked: 5,
    cover: ["books", "lamp", "armchair"],
    html: `<p>Peinture fraîche, fauteuils neufs et <strong>cent vingt nouveaux titres</strong> : la bibliothèque vous attend lundi dès 12 h, au deuxième étage. On emprunte, on rend quand on a fini, et on peut laisser un mot dans la dernière page.</p>`,
  },
  {
    title: "Bienvenue aux alternants de la promotion",
    daysAgo: 52.2,
    liked: 7,
    html: `<p>Ils sont neuf, ils arrivent lundi, et ils ne savent pas encore que la machine à café du troisième est la meilleure. <strong>Montrez-leur le chemin.</strong></p>`,
  },
  {
    title: "Covoiturage : déjà quarante équipages",
    daysAgo: 68.8,
    liked: 4,
    cover: ["car", "mountain"],
    html: `<p>Quarante équipages réguliers, et 14 tonnes de CO₂ en moins depuis janvier. Les places réservées sont au niveau −1, à côté de l’ascenseur.</p>`,
  },
  {
    title: "Résultats du tournoi de pétanque",
    daysAgo: 84.3,
    liked: 6,
    cover: ["ball", "sunglasses"],
    html: `<p>Victoire de la comptabilité, 13 à 12, au bout du suspense. Les vaincus offrent l’apéritif ; les comptes seront vérifiés.</p>`,
  },
  {
    title: "Canicule : les bons gestes au bureau",
    daysAgo: 121.4,
    liked: 2,
    html: `<ul><li>Horaires décalés possibles dès 7 h, sans demande préalable</li><li>Bouteilles fraîches à chaque étage</li><li>Télétravail élargi pour les personnes fragiles</li></ul>`,
  },
  {
    title: "Fête de la musique : la scène ouverte cherche une batterie",
    daysAgo: 158.1,
    liked: 5,
    cover: ["microphone", "headphones", "speaker"],
    html: `<p>Quatre groupes inscrits, deux guitares de trop et pas une seule batterie. Si la vôtre s’ennuie, elle sera accueillie en héroïne.</p>`,
  },
  {
    title: "Élections du CSE : merci pour votre confiance",
    daysAgo: 201.7,
    liked: 6,
    html: `<p>71 % de participation, c’est un record. Les dix élus prennent leurs fonctions lundi ; leurs noms et leurs permanences sont affichés près de la cafétéria.</p>`,
  },
  {
    title: "Un nouveau compost sur la terrasse",
    daysAgo: 246.2,
    liked: 3,
    cover: ["plant", "wateringcan"],
    html: `<p>Marc de café et épluchures : oui. Agrumes et capsules : non. Le potager vous remercie d’avance.</p>`,
  },
  {
    title: "Ski à la journée : les bus sont complets",
    daysAgo: 309.5,
    liked: 4,
    cover: ["mountain", "sunglasses"],
    html: `<p>Cent places parties en deux jours ! Une liste d’attente est ouverte à l’accueil, et un troisième bus est à l’étude.</p>`,
  },
  {
    title: "Belle année à toutes et à tous",
    daysAgo: 352.3,
    liked: 8,
    html: `<p>Santé, projets, et un peu de temps pour soi : c’est ce que le CSE vous souhaite. On commence par une galette, vendredi à 16 h ?</p>`,
  },
];

/** The platform's own, which every company shows. */
export const ofPlatform: PostDraft[] = [
  {
    title: "Vos billets se rangent désormais dans votre téléphone",
    daysAgo: 8.6,
    cover: ["phone", "ticket"],
    html: `<p>Cinéma, parcs, musées : une fois achetés, vos billets restent dans <strong>Mes commandes</strong>, même sans réseau. Montrez l’écran à l’entrée, et c’est tout.</p>`,
  },
  {
    title: "Comment fonctionne le remboursement d’une facture ?",
    daysAgo: 95.5,
    html: `<ol><li>Photographiez la facture</li><li>Choisissez l’aide à utiliser</li><li>Suivez la demande dans <strong>Mes subventions</strong></li></ol>`,
  },
];
