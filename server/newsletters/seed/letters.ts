/**
 * Holds the texts of the demo newsletters, which the seed turns into records. Ages are counted in
 * days back from the moment of seeding, so the letters keep their spacing whenever the data is
 * made. Articles are named by title, and a title must equal that of a seeded article exactly: one
 * that matches nothing is left out without an error.
 */
export interface LetterDraft {
  /**
   * The seed derives the record's id from it, so no two letters may share a subject.
   */
  subject: string;
  /** Since it was sent, or last changed. */
  daysAgo: number;
  /**
   * Left out for a letter that was sent. A draft gets no date of sending and no kept recipients.
   */
  isDraft?: true;
  headlineHTML: string;
  /** Titles of articles that it presents. */
  articles?: string[];
}

/**
 * Two items give one list element with two entries, each holding its text in a paragraph. Joining
 * with an empty string keeps out the commas that an array would otherwise leave in the text. Items
 * are inserted as they are, so a special HTML character must come already escaped.
 */
const list = (...items: string[]) =>
  `<ul>${items.map((item) => `<li><p>${item}</p></li>`).join("")}</ul>`;

/** A year of mails from the works council, the newest first. */
export const letters: LetterDraft[] = [
  {
    subject: "Vos questions à la direction : il est encore temps",
    daysAgo: 1,
    isDraft: true,
    headlineHTML: `<p>Bonjour à toutes et à tous,</p><p>La prochaine réunion avec la direction approche. Répondez à ce message avec <strong>vos questions</strong> : nous les poserons en votre nom.</p>`,
  },
  {
    subject: "Enquête sur la cantine",
    daysAgo: 3,
    isDraft: true,
    headlineHTML: `<p>Plus de choix, moins d’attente ? Dites-nous ce que vous attendez de la nouvelle carte.</p>`,
  },
  {
    subject: "La lettre du CSE : vacances et cinéma",
    daysAgo: 5,
    headlineHTML: `<h2>Au programme</h2><p>L’aide aux vacances est ouverte toute l’année, et le club du lundi a choisi ses films.</p>${list("Une facture à votre nom suffit", "Le virement suit sous une semaine")}<p>Bonne lecture !</p>`,
    articles: [
      "Vacances : comment profiter de votre aide cette année",
      "Cinéma : les coups de cœur du club du lundi",
    ],
  },
  {
    subject: "Compte rendu de la réunion du CSE",
    daysAgo: 19,
    headlineHTML: `<p>Le compte rendu de notre dernière réunion est dans l’espace documentaire.</p>${list("Budget des œuvres sociales", "Travaux du rez-de-chaussée", "Calendrier des ponts")}`,
  },
  {
    subject: "Vaccination contre la grippe : inscrivez-vous",
    daysAgo: 44,
    headlineHTML: `<p>L’infirmière passe dans nos locaux deux matinées. La vaccination est <strong>gratuite et sans rendez-vous médical</strong>.</p>`,
  },
  {
    subject: "Rentrée : l’aide aux fournitures est ouverte",
    daysAgo: 110,
    headlineHTML: `<p>Chaque enfant scolarisé ouvre droit à un coup de pouce. Un certificat de scolarité, une facture, et c’est tout.</p>`,
    articles: ["Rentrée : un coup de pouce pour les cartables"],
  },
  {
    subject: "Fermeture d’été : ce qu’il faut savoir",
    daysAgo: 162,
    headlineHTML: `<p>L’accueil du CSE ferme deux semaines en août. L’application, elle, reste ouverte : demandes et remboursements suivent leur cours.</p>`,
  },
  {
    subject: "Fête d’été : les photos sont là",
    daysAgo: 178,
    headlineHTML: `<p>Merci d’être venus si nombreux ! Les photos vous attendent dans l’espace documentaire.</p>`,
  },
];
