/*
 * Holds a folder of three documents as plain data: two papers, which become PDFs, and one table,
 * which becomes a CSV file because of the ending of its name. fillDrive adds the sender line and
 * the company, and turns the ages into dates.
 */
import type { FolderDraft } from "./draft";

/**
 * The calendar has a fixed id so that other data can name it, and fillDrive uses that id as it
 * stands. The folder can therefore serve one company only, or the same id would be inserted twice.
 * The calendar's age of 4.1 days means 4 days, 2 hours and 24 minutes before the moment of
 * seeding. The other two documents have no description, so null is stored for them.
 */
export const everydayLife: FolderDraft = {
  name: "Vie quotidienne",
  daysAgo: 700,
  documents: [
    {
      id: "7d0c1f0e-5a0b-4c53-9d3e-2f6a4b8c1e57",
      name: "Calendrier des congés.pdf",
      daysAgo: 4.1,
      description: "Fermetures du site, ponts et dates limites pour poser vos congés.",
      paper: {
        title: "Calendrier des congés",
        about: "Validé par le comité social et économique",
        sections: [
          [
            "Fermetures du site",
            "Les ateliers ferment trois semaines en août et entre Noël et le jour de l’An. Une permanence est assurée à l’accueil et à la logistique.",
          ],
          [
            "Ponts",
            "Le vendredi de l’Ascension est offert. Le lundi de Pentecôte est travaillé au titre de la journée de solidarité, ou couvert par un jour de RTT.",
          ],
          [
            "Poser ses congés",
            "Les congés d’été se demandent avant le 31 mars, ceux de fin d’année avant le 15 octobre. En cas de demandes simultanées, les parents d’enfants scolarisés sont prioritaires.",
          ],
        ],
      },
    },
    {
      name: "Plan d’accès et parking à vélos.pdf",
      daysAgo: 88,
      paper: {
        title: "Venir sur le site",
        about: "Accès, stationnement et douches",
        sections: [
          [
            "En transports",
            "Métro ligne A, arrêt Bellecour, puis six minutes à pied le long du quai. La moitié de l’abonnement est remboursée, les trois quarts depuis janvier.",
          ],
          [
            "À vélo",
            "Le parking couvert compte 80 places et douze prises. Les douches sont au sous-sol, le badge ouvre la porte de 7 heures à 20 heures.",
          ],
          ["En voiture", "Les places se réservent à l’accueil, la veille avant 17 heures."],
        ],
      },
    },
    {
      name: "Associations et clubs de l’entreprise.csv",
      daysAgo: 31,
      rows: [
        ["Club", "Jour", "Lieu", "Contact"],
        ["Course à pied", "mardi 12 h 15", "Quai des Célestins", "running@lumen.example"],
        ["Chorale", "jeudi 12 h 30", "Salle Ampère", "chorale@lumen.example"],
        ["Jeux de société", "mercredi 18 h", "Cafétéria", "jeux@lumen.example"],
        ["Potager", "vendredi 12 h 30", "Terrasse", "potager@lumen.example"],
      ],
    },
  ],
};
