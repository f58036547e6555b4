import { picture } from "./picture";
import type { ArticleDraft } from "./draft";

/** What the works council offers and how to use it. */
export const benefits: ArticleDraft[] = [
  {
    category: "Vos avantages",
    title: "Vacances : comment profiter de votre aide cette année",
    daysAgo: 6.1,
    cover: ["palm", "suitcase", "sunglasses"],
    liked: 8,
    isPinned: true,
    contentHTML: `
      <p>Location, train, camping ou colonie : l’aide aux vacances couvre une partie de vos dépenses, et elle se demande toute l’année.</p>
      <h2>En trois étapes</h2>
      <ol><li>Gardez la facture à votre nom ou à celui d’un proche déclaré</li><li>Ouvrez <strong>Mes subventions</strong> et choisissez l’aide</li><li>Photographiez la facture : le virement suit sous une semaine</li></ol>
      ${picture(["tent", "mountain", "kite"], "Deux nuits de camping suffisent pour y avoir droit")}
      <h2>Bon à savoir</h2>
      <p>Le montant dépend de votre quotient familial. Sans avis d’imposition, c’est le montant de base qui s’applique : <strong>pensez à l’ajouter à votre profil</strong>.</p>`,
    attachments: [
      {
        name: "Barème des aides aux vacances.pdf",
        title: "L’aide aux vacances",
        about: "Barème selon le quotient familial",
        sections: [
          ["Jusqu’à 9 000 €", "60 % de la dépense, dans la limite de 600 € par an."],
          ["De 9 001 à 15 000 €", "45 % de la dépense, dans la limite de 450 € par an."],
          ["Au-delà, ou sans avis", "30 % de la dépense, dans la limite de 300 € par an."],
        ],
      },
      {
        name: "Liste des justificatifs.pdf",
        title: "Quels justificatifs ?",
        about: "Un seul suffit",
        sections: [
          ["Hébergement", "Facture acquittée avec les dates et le nom des voyageurs."],
          ["Transport", "Billets nominatifs, aller et retour."],
          ["Enfants", "Attestation de la colonie ou du centre de loisirs."],
        ],
      },
    ],
  },
  {
    category: "Vos avantages",
    title: "Rentrée : un coup de pouce pour les cartables",
    daysAgo: 112,
    cover: ["books", "paints", "laptop"],
    liked: 6,
    audience: { beneficiaries: { SOME: { relationship: { is: "CHILD" } } } },
    contentHTML: `
      <p>Chaque enfant scolarisé ouvre droit à <strong>60 €</strong> pour ses fournitures, de la maternelle au lycée.</p>
      <p>Un certificat de scolarité, une facture, et c’est tout.</p>`,
  },
  {
    category: "Culture et loisirs",
    title: "Cinéma : les coups de cœur du club du lundi",
    daysAgo: 13.4,
    cover: ["popcorn", "clapper", "ticket"],
    liked: 5,
    contentHTML: `
      <p>Ils voient trois films par semaine et se disputent ensuite dans la cafétéria. Voici ce qui a mis tout le monde d’accord ce mois-ci.</p>
      <ul><li><strong>Pour rire</strong> : une comédie de colocataires qui vieillissent mal</li><li><strong>Pour pleurer</strong> : une fanfare de village et son dernier concert</li><li><strong>Avec les enfants</strong> : un renard, une loutre et un très long hiver</li></ul>
      <p>Les places à tarif réduit sont dans le catalogue, valables dans toutes les salles.</p>`,
  },
  {
    category: "Culture et loisirs",
    title: "La bibliothèque partagée fait le plein de romans",
    daysAgo: 26.2,
    cover: ["books", "lamp", "armchair"],
    liked: 4,
    contentHTML: `
      <p>Cent quarante nouveautés viennent d’arriver, choisies par vos votes. On prend, on lit, on rapporte, ou on fait passer.</p>
      <p>Le club de lecture se retrouve le premier mercredi du mois. Le prochain livre est une enquête dans un phare breton.</p>`,
  },
  {
    category: "Bien-être",
    title: "Dix minutes pour souffler : les séances du midi reprennent",
    daysAgo: 16.2,
    cover: ["lotus", "stones", "bottle"],
    liked: 6,
    contentHTML: `
      <p>Étirements le lundi, respiration le mercredi, silence complet le vendredi. Dix minutes, sans tenue ni tapis, en salle Ampère ou à distance.</p>
      <p>Vous pouvez arriver en retard et partir avant la fin. <em>C’est même le principe.</em></p>`,
  },
  {
    category: "Bien-être",
    title: "Don du sang : la camionnette revient sur le quai",
    daysAgo: 61.5,
    cover: ["cup", "balloon"],
    liked: 7,
    contentHTML: `
      <p>La dernière collecte a réuni 84 personnes, dont 31 pour la première fois. Merci à toutes et à tous.</p>
      <p>Le temps du don est compté comme du temps de travail. Mangez et buvez avant de venir, la collation suit.</p>`,
  },
  {
    category: "Vos avantages",
    title: "Chèques-cadeaux de l’an dernier : dernière semaine",
    daysAgo: 300,
    cover: ["giftcard", "gift"],
    liked: 3,
    isArchived: true,
    contentHTML: `<p>Ils expirent dimanche soir. Les enseignes qui les acceptent sont au dos, et la plupart les prennent en ligne.</p>`,
  },
];
