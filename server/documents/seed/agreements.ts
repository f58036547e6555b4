/*
 * Holds a folder of four agreements as constant data that fillDrive only reads. Each draft has a
 * paper, so fileOf makes it a PDF whatever its name ends in. The paper lacks a sender, which
 * fillDrive adds from the company's name. No draft has an id, so renaming one gives it a new id.
 * The order here is only the order of insertion: a folder's list is newest first by default, so
 * the ages 64, 410, 198 and 520 show as 64, 198, 410 and 520.
 */
import type { FolderDraft } from "./draft";

/**
 * Stands under the title of all four papers. drawPaper writes this line unwrapped at a fixed
 * height, just above a rule, so it must stay short; it has 59 characters, while section text is
 * wrapped at 88. The sections run down a single page with no break. One with a paragraph of two
 * lines takes 19 + 2 × 15 + 4 + 12 = 65, so five of them take 325, and a new article needs room
 * below the last.
 */
const signed = "Signé par la direction et les organisations représentatives";

/** What company and unions have agreed upon. */
export const agreements: FolderDraft = {
  name: "Accords d’entreprise",
  daysAgo: 1000,
  documents: [
    {
      name: "Accord télétravail.pdf",
      daysAgo: 64,
      description:
        "Qui peut télétravailler, combien de jours par semaine, et comment en faire la demande.",
      paper: {
        title: "Accord relatif au télétravail",
        about: signed,
        sections: [
          [
            "Article 1 - Qui est concerné",
            "Tous les salariés dont le poste le permet, en CDI ou en CDD de plus de six mois, après la période d’essai.",
          ],
          [
            "Article 2 - Rythme",
            "Jusqu’à deux jours par semaine, fixés avec le responsable. Une présence commune de l’équipe est prévue un jour par semaine au moins.",
          ],
          [
            "Article 3 - Équipement et frais",
            "L’entreprise fournit l’ordinateur et un second écran. Une indemnité de 2,70 euros est versée par jour télétravaillé.",
          ],
          [
            "Article 4 - Droit à la déconnexion",
            "Aucune réponse n’est attendue avant 8 heures ni après 19 heures, ni pendant les congés.",
          ],
          [
            "Article 5 - Durée",
            "L’accord est conclu pour trois ans. Un bilan est présenté chaque année au comité social et économique.",
          ],
        ],
      },
    },
    {
      name: "Accord temps de travail et RTT.pdf",
      daysAgo: 410,
      description: "Horaires, heures supplémentaires et prise des jours de RTT.",
      paper: {
        title: "Accord sur l’aménagement du temps de travail",
        about: signed,
        sections: [
          [
            "Article 1 - Durée du travail",
            "La durée hebdomadaire est de 37 heures, compensées par douze jours de RTT par an.",
          ],
          [
            "Article 2 - Horaires variables",
            "Les plages fixes vont de 9 h 30 à 11 h 30 et de 14 heures à 16 heures. Chacun organise le reste avec son équipe.",
          ],
          [
            "Article 3 - Prise des jours",
            "Les jours se posent par journée ou demi-journée, sept jours à l’avance. Trois d’entre eux peuvent être versés au compte épargne-temps.",
          ],
        ],
      },
    },
    {
      name: "Accord d’intéressement.pdf",
      daysAgo: 198,
      description: "Calcul, versement et placement de la prime d’intéressement.",
      paper: {
        title: "Accord d’intéressement",
        about: signed,
        sections: [
          [
            "Article 1 - Objet",
            "Associer tous les salariés présents depuis trois mois aux résultats de l’entreprise.",
          ],
          [
            "Article 2 - Calcul",
            "La prime globale représente 4 % du résultat d’exploitation, et 5 % si l’objectif de réduction des déchets est atteint.",
          ],
          [
            "Article 3 - Répartition",
            "La moitié est répartie à parts égales, l’autre moitié selon le temps de présence.",
          ],
          [
            "Article 4 - Versement",
            "Au plus tard le 31 mai. Chacun choisit entre un virement et un placement sur le plan d’épargne.",
          ],
        ],
      },
    },
    {
      name: "Accord égalité professionnelle.pdf",
      daysAgo: 520,
      paper: {
        title: "Accord sur l’égalité entre les femmes et les hommes",
        about: signed,
        sections: [
          [
            "Article 1 - Rémunération",
            "Une enveloppe de 0,3 % de la masse salariale est réservée chaque année à la réduction des écarts constatés.",
          ],
          [
            "Article 2 - Parentalité",
            "Le salaire est maintenu pendant tout le congé de paternité ou du second parent. Un entretien est proposé avant et après chaque congé.",
          ],
          [
            "Article 3 - Recrutement",
            "Chaque liste finale comprend au moins une candidature de chaque sexe, quand le vivier le permet.",
          ],
        ],
      },
    },
  ],
};
