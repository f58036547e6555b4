import type { PostDraft } from "./draft";

/** What the works council has posted these last weeks. */
export const lately: PostDraft[] = [
  {
    title: "Panneau d’affichage : proposez vos petites annonces",
    daysAgo: 0.9,
    isDraft: true,
    html: `<p>À relire avant publication : <strong>une annonce par personne</strong>, et on garde les vélos en tête de liste.</p>`,
  },
  {
    title: "Permanence du CSE : on se voit jeudi ?",
    daysAgo: 0.4,
    liked: 2,
    html: `<p>Nadia et Thomas vous attendent <strong>jeudi de 12 h à 14 h</strong>, salle Ampère, au rez-de-chaussée. Une question sur vos avantages, une facture qui coince, une idée de sortie ? Passez, même sans rendez-vous.</p><p>À Grenoble et à Paris, la permanence se tient en visio, à la même heure.</p>`,
  },
  {
    title: "Bravo à l’équipe logistique !",
    daysAgo: 1.3,
    liked: 8,
    cover: ["balloon", "cup", "gift"],
    html: `<p>Deux cents jours sans accident, et un inventaire bouclé en une seule journée : <strong>chapeau</strong> à toute l’équipe.</p><p>Le petit-déjeuner de demain est pour vous, à partir de 8 h 30. Les autres équipes ont le droit de venir applaudir (et de goûter les brioches).</p>`,
  },
  {
    title: "Ascenseur B en travaux jusqu’à vendredi",
    daysAgo: 3.2,
    liked: 1,
    audience: { companyMembership: { worksite: { in: ["Lyon Confluence", "Lyon Part-Dieu"] } } },
    html: `<p>L’ascenseur B s’offre une cure de jouvence. D’ici vendredi soir, prenez l’ascenseur A, côté cour. Besoin d’une place de parking plus proche ou d’un coup de main ? L’accueil s’en occupe.</p>`,
  },
  {
    id: "publication-run",
    title: "Qui court le relais inter-entreprises ?",
    daysAgo: 5.04,
    liked: 6,
    isPinned: true,
    cover: ["sneaker", "bottle", "watch"],
    html: `<p>Quatre coureurs, cinq kilomètres chacun, et un seul objectif : <strong>finir devant le service juridique d’en face</strong>.</p><ul><li>Entraînement libre le mardi à 12 h 15, départ devant l’accueil</li><li>Dossard et maillot offerts par le CSE</li><li>Tous niveaux, marcheurs compris</li></ul><p>Il reste trois places. Écrivez à Samir avant la fin du mois.</p>`,
    papers: [
      {
        name: "Parcours du relais.pdf",
        title: "Le relais inter-entreprises",
        about: "4 × 5 km, parc de Gerland",
        sections: [
          ["Le parcours", "Une boucle plate de 5 km, au départ de la grande pelouse."],
          ["Le passage de témoin", "Sous l’arche. Le coureur suivant attend dans le couloir bleu."],
          ["Sur place", "Vestiaires surveillés, douches et ravitaillement à l’arrivée."],
        ],
      },
    ],
  },
  {
    title: "Objets trouvés : à qui est la trottinette jaune ?",
    daysAgo: 7.3,
    liked: 4,
    html: `<p>Elle dort à l’accueil depuis deux semaines, avec <strong>trois parapluies, une gourde et un doudou lapin</strong>. Le lapin demande régulièrement des nouvelles de sa famille.</p>`,
  },
  {
    title: "Collecte de jouets : merci, vous avez rempli onze cartons",
    daysAgo: 10.7,
    liked: 9,
    cover: ["teddy", "blocks", "gift"],
    html: `<p>Onze cartons de jeux, de peluches et de livres sont partis ce matin vers l’association <em>Les Petits Bonheurs</em>. Merci à celles et ceux qui ont trié, réparé, emballé.</p><blockquote><p>« Grâce à vous, soixante-dix enfants auront un paquet à ouvrir. »</p></blockquote>`,
  },
  {
    title: "Vos congés de l’an prochain : pensez à les poser",
    daysAgo: 15.1,
    liked: 2,
    html: `<p>Les demandes pour les vacances scolaires se font <strong>avant la fin du mois</strong>. Vous hésitez entre deux semaines ? Posez la première, vous pourrez changer jusqu’au 15.</p>`,
  },
  {
    title: "Sondage express : le menu du repas de fin d’année",
    daysAgo: 19.6,
    liked: 5,
    cover: ["cloche", "wine", "cup"],
    html: `<p>Vous avez été 212 à voter, merci ! Ce sera donc <strong>buffet et musique</strong> plutôt que dîner assis. La chorale du quatrième étage répète déjà.</p>`,
  },
  {
    title: "Mot de passe : trois réflexes qui évitent bien des soucis",
    daysAgo: 24.4,
    liked: 3,
    html: `<ol><li>Une phrase longue vaut mieux qu’un mot compliqué</li><li>Un mot de passe par service, gardé dans le coffre-fort de l’entreprise</li><li>Un message pressant ? On respire, on appelle l’expéditeur</li></ol><p>Un doute sur un courriel ? Transférez-le à l’équipe informatique, elle préfère dix fausses alertes à une vraie.</p>`,
  },
];
