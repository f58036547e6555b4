/*
 * Drafts one set of minutes per month, from the oldest month to the current one, and sorts them
 * into a folder per year. A Map keeps insertion order, so the year folders come out oldest first.
 * Nothing is stored here; fillDrive turns the nested drafts into records.
 */
import type { FolderDraft } from "./draft";

const day = 24 * 60 * 60 * 1000;
/**
 * Fixed to UTC like the meeting itself: at 9:00 UTC a zone ten hours behind would still print the
 * 11th. The text ends up in the file name.
 */
const longDay = new Intl.DateTimeFormat("fr-FR", { dateStyle: "long", timeZone: "UTC" });

/** What the council spoke about, in turn. */
const subjects: [heading: string, discussion: string][] = [
  [
    "Activités sociales et culturelles",
    "Le bureau présente les sorties du trimestre. Les places pour le spectacle de fin d’année sont portées de 120 à 160, le tarif des enfants reste inchangé. Adopté à l’unanimité.",
  ],
  [
    "Télétravail",
    "La direction confirme que les jours de télétravail non pris peuvent être reportés d’une semaine sur l’autre, avec l’accord du responsable. Un point sera fait dans six mois.",
  ],
  [
    "Conditions de travail à l’atelier",
    "Les relevés de bruit faits en zone de découpe sont en dessous du seuil. Deux postes seront équipés de tables réglables en hauteur avant la fin du trimestre.",
  ],
  [
    "Budget",
    "La trésorière présente l’état des comptes. 62 % du budget des activités sont engagés. Le comité décide de relever l’aide aux vacances de 20 euros par famille. Adopté par sept voix et une abstention.",
  ],
  [
    "Mobilité",
    "Le parking à vélos sera couvert et doté de douze prises. Les travaux durent deux semaines, pendant lesquelles l’accès se fait par la cour nord.",
  ],
  [
    "Restauration",
    "L’enquête menée auprès de 214 collègues place le choix végétarien en tête des demandes. Le prestataire propose un plat par jour dès le mois prochain.",
  ],
  [
    "Formation",
    "Le plan de formation est présenté. Les demandes individuelles sont à remettre à votre responsable avant la fin du mois.",
  ],
];

/** The minutes of the works council's monthly meetings, in a folder for each year. */
export const minutesOf = (now: Date, months: number): FolderDraft => {
  const years = new Map<number, FolderDraft>();
  for (let back = months; back >= 0; back -= 1) {
    // Date.UTC carries negative months into the year before: in March 2025, month 2 less 3 is -1,
    // which gives 12 December 2024.
    const meeting = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - back, 12, 9));
    // The minutes are approved and filed a week later.
    const daysAgo = (now.getTime() - meeting.getTime()) / day - 7;
    // On 15 March at 9:00 UTC the meeting of the 12th gives 3 - 7 = -4, a filing date still to
    // come, so it is left out.
    if (daysAgo < 0) continue;
    const year = meeting.getUTCFullYear();
    // The first meeting seen for a year is its oldest, so the folder gets that age and is no
    // younger than its documents.
    const folder = years.get(year) ?? { name: String(year), daysAgo, documents: [] };
    years.set(year, folder);
    const date = longDay.format(meeting);
    // Three neighbours on the ring of seven subjects, so no meeting has one twice: back 2 takes 6,
    // 0 and 1, and back 1 takes 3, 4 and 5.
    const agenda = [0, 1, 2].map((turn) => subjects[(back * 3 + turn) % subjects.length]!);
    folder.documents?.push({
      name: `PV du ${date}.pdf`,
      daysAgo,
      paper: {
        title: "Procès-verbal de la réunion ordinaire",
        about: `Réunion du ${date}, 9 h 00, salle Ampère`,
        sections: [
          [
            "Présents",
            "Huit membres titulaires, deux suppléants, la direction des ressources humaines. Le quorum est atteint.",
          ],
          ...agenda.map(([heading, discussion], index): [string, string] => [
            `${index + 1}. ${heading}`,
            discussion,
          ]),
          ["Clôture", "L’ordre du jour étant épuisé, la séance est levée à 11 h 20."],
        ],
      },
    });
  }
  return {
    name: "Procès-verbaux",
    daysAgo: 1100,
    folders: [...years.values()],
  };
};
