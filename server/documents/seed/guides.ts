import type { FolderDraft } from "./draft";

/** Explanations of what employees ask most. */
export const guides: FolderDraft = {
  name: "Guides et démarches",
  daysAgo: 900,
  documents: [
    {
      name: "Guide de vos avantages.pdf",
      daysAgo: 22,
      description: "Toutes les aides du CSE en une page, avec les montants et les conditions.",
      paper: {
        title: "Vos avantages en un coup d’œil",
        about: "À garder sous la main",
        sections: [
          [
            "Culture et sport",
            "Une partie de vos places, livres et abonnements est prise en charge. Les montants à jour sont dans la rubrique Avantages de l’application.",
          ],
          [
            "Vacances",
            "L’aide au départ est versée une fois par an et par famille, sur présentation de la facture du séjour.",
          ],
          [
            "Comment se faire rembourser",
            "Photographiez la facture, choisissez l’aide concernée et envoyez la demande. Vous recevez une réponse sous cinq jours ouvrés.",
          ],
          [
            "Une question ?",
            "La permanence du CSE est ouverte le mardi et le jeudi, de 12 heures à 14 heures, au rez-de-chaussée.",
          ],
        ],
      },
    },
    {
      name: "Mutuelle, tableau des garanties.xlsx",
      daysAgo: 47,
      description: "Ce que la mutuelle rembourse en plus de la Sécurité sociale.",
      rows: [
        ["Soin", "Base", "Confort"],
        ["Consultation d’un généraliste", "100 %", "130 %"],
        ["Consultation d’un spécialiste", "130 %", "200 %"],
        ["Lunettes, tous les deux ans", "150 €", "320 €"],
        ["Couronne dentaire", "200 %", "350 %"],
        ["Chambre particulière, par jour", "45 €", "80 €"],
        ["Ostéopathe, quatre séances par an", "25 €", "45 €"],
      ],
    },
    {
      name: "Arrivée d’un enfant, les démarches.pdf",
      daysAgo: 133,
      description: "Congés, prime de naissance, mutuelle : qui prévenir et quand.",
      paper: {
        title: "Vous attendez un enfant",
        about: "Les démarches, dans l’ordre",
        sections: [
          [
            "Avant la naissance",
            "Prévenez les ressources humaines quand vous le souhaitez, et au plus tard un mois avant le congé. Les absences pour examens médicaux sont payées.",
          ],
          [
            "À la naissance",
            "Envoyez l’acte de naissance dans les deux mois : il ouvre droit à la prime de naissance du CSE et ajoute l’enfant à la mutuelle.",
          ],
          [
            "Le retour",
            "Un entretien permet de préparer la reprise, à temps plein ou partiel. Deux places de crèche sont réservées chaque année.",
          ],
        ],
      },
    },
  ],
  folders: [
    {
      name: "Formulaires",
      daysAgo: 860,
      documents: [
        {
          name: "Don de jours de repos.docx",
          daysAgo: 240,
          letter: [
            "Je soussigné(e) ..............................................., souhaite donner ........ jour(s) de repos à un collègue proche aidant ou parent d’un enfant malade.",
            "Les jours donnés sont pris sur : mes RTT / mon compte épargne-temps / ma cinquième semaine de congés.",
            "Ce don est anonyme et définitif.",
            "Date et signature :",
          ],
        },
        {
          name: "Autorisation parentale pour les séjours.docx",
          daysAgo: 175,
          description: "À remettre au CSE deux semaines avant le départ.",
          letter: [
            "Je soussigné(e) ..............................................., autorise mon enfant ..............................................., né(e) le ..................., à participer au séjour organisé par le CSE.",
            "Personne à prévenir en cas d’urgence : ...............................................",
            "Allergies ou traitements : ...............................................",
            "Date et signature :",
          ],
        },
      ],
    },
  ],
};
