/*
 * Builds the draft of a folder with two documents, a budget sheet from rows and a paper of yearly
 * accounts. The names follow the year of the given date, while the ages are fixed numbers of days.
 * fillDrive later turns the draft into records and files.
 */
import type { FolderDraft } from "./draft";

/** How the works council spends its money. */
export const accountsOf = (now: Date): FolderDraft => {
  // Read in UTC, so the server's time zone does not matter. In 2025 the names are Budget
  // prévisionnel 2025.xlsx and Comptes annuels 2024.pdf. Neither draft has an id of its own, so
  // the id comes from the name and changes with the year.
  const year = now.getUTCFullYear();
  return {
    name: "Budget et comptes",
    daysAgo: 950,
    documents: [
      {
        name: `Budget prévisionnel ${year}.xlsx`,
        daysAgo: 330,
        description: "Ce que le CSE prévoit de dépenser, activité par activité.",
        rows: [
          ["Poste", "Prévu", "Engagé"],
          ["Aide aux vacances", 86_000, 61_400],
          ["Culture et sport", 54_000, 38_250],
          ["Arbre de Noël", 18_500, 4200],
          ["Sorties et séjours", 32_000, 21_900],
          ["Secours exceptionnels", 9000, 2750],
          ["Fonctionnement", 21_000, 13_300],
        ],
      },
      {
        name: `Comptes annuels ${year - 1}.pdf`,
        daysAgo: 205,
        description: "Approuvés en réunion plénière et certifiés par l’expert-comptable.",
        paper: {
          title: `Comptes annuels ${year - 1}`,
          about: "Approuvés à l’unanimité",
          sections: [
            [
              "Activités sociales et culturelles",
              "Recettes : 214 600 euros. Dépenses : 209 150 euros. L’excédent de 5 450 euros est reporté sur l’aide aux vacances.",
            ],
            [
              "Fonctionnement",
              "Recettes : 24 800 euros. Dépenses : 22 340 euros, dont 7 900 euros de formation des élus et 6 200 euros d’expertise.",
            ],
            [
              "Avis de l’expert-comptable",
              "Les comptes sont réguliers et donnent une image fidèle de la situation du comité.",
            ],
          ],
        },
      },
    ],
  };
};
