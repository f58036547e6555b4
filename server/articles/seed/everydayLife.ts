import { picture } from "./picture";
import type { ArticleDraft } from "./draft";

/** What happens at work and around it. */
export const everydayLife: ArticleDraft[] = [
  {
    id: "article-welcome-day",
    category: "Vie d’équipe",
    title: "Retour en images sur la journée d’accueil",
    daysAgo: 2.04,
    cover: ["balloon", "gift", "cup"],
    liked: 7,
    isPinned: true,
    contentHTML: `
      <p>Ils sont vingt-trois, ils viennent de Nantes, de Lille ou de l’immeuble d’en face, et ils ont rejoint l’atelier ce trimestre. Jeudi, toute la maison leur a ouvert ses portes.</p>
      <h2>Une matinée pour faire connaissance</h2>
      <p>Après le café et les présentations, place à la chasse aux indices : six étages, six équipes, et une énigme par service. Mention spéciale au groupe qui a convaincu la comptabilité de chanter.</p>
      ${picture(["cup", "plant", "laptop"], "Le café d’accueil, au rez-de-chaussée")}
      <h2>Ce qu’ils en retiennent</h2>
      <blockquote><p>« En une journée, j’ai mis un visage sur trente prénoms. Demain, je saurai à qui demander. »</p></blockquote>
      <p>La prochaine journée d’accueil aura lieu au printemps. Envie de <strong>parrainer un nouveau ou une nouvelle collègue</strong> ? Un quart d’heure par semaine suffit, et le premier café est pour nous.</p>`,
  },
  {
    id: "article-canteen",
    category: "Vie quotidienne",
    title: "Du nouveau au restaurant d’entreprise",
    daysAgo: 21.04,
    cover: ["cloche", "groceries", "cup"],
    liked: 6,
    contentHTML: `
      <p>Vous l’aviez demandé dans la boîte à questions, la commission restauration l’a négocié : le restaurant change de carte.</p>
      <h2>Ce qui arrive dans l’assiette</h2>
      <ul><li>Un plat végétarien chaud <strong>tous les jours</strong>, et non plus deux fois par semaine</li><li>Des fruits et légumes de saison, à moins de 80 km</li><li>Des portions au choix : petite faim ou grand appétit, au prix du poids</li></ul>
      <h2>Et à emporter</h2>
      <p>Les boîtes consignées remplacent les barquettes jetables. Deux euros de consigne, rendus avec la boîte. Le service est ouvert de <strong>11 h 45 à 14 h</strong>.</p>`,
    attachments: [
      {
        name: "Menus de la semaine.pdf",
        title: "Les menus de la semaine",
        about: "Restaurant du quai des Célestins",
        sections: [
          ["Lundi", "Velouté de potimarron, dahl de lentilles corail, poire au four."],
          ["Mardi", "Salade de betteraves, poulet rôti et gratin, fromage blanc."],
          ["Mercredi", "Soupe à l’oignon, lasagnes aux épinards, compote maison."],
          ["Jeudi", "Carottes râpées, cabillaud et riz pilaf, tarte aux pommes."],
          ["Vendredi", "Œuf mimosa, risotto aux champignons, salade d’oranges."],
        ],
      },
      {
        name: "Allergènes.pdf",
        title: "Les allergènes de nos plats",
        about: "À jour pour la nouvelle carte",
        sections: [
          [
            "Sur demande",
            "La cheffe prépare une assiette sans gluten ou sans lactose si vous la prévenez la veille avant 16 heures.",
          ],
        ],
      },
    ],
  },
  {
    category: "Vie quotidienne",
    title: "Venir à vélo : 80 places couvertes et un atelier le jeudi",
    daysAgo: 9.2,
    cover: ["bike", "padlock", "plant"],
    liked: 5,
    isPinned: true,
    contentHTML: `
      <p>Le parking à vélos a doublé. Il est couvert, fermé par badge et compte douze prises pour les batteries.</p>
      <h2>L’atelier, tous les jeudis midi</h2>
      <p>Frein qui couine, chaîne qui saute ? Maël et Aïcha vous montrent comment régler cela vous-même. Les outils sont sur place, <em>les mains sales aussi</em>.</p>
      <h2>Et le forfait mobilités</h2>
      <p>Il monte à <strong>500 € par an</strong>. La demande se fait en deux minutes depuis vos avantages.</p>`,
  },
  {
    category: "Vie quotidienne",
    title: "Télétravail : ce que change le nouvel accord",
    daysAgo: 34.3,
    cover: ["laptop", "plant", "lamp"],
    liked: 4,
    contentHTML: `
      <p>L’accord signé avec les élus entre en vigueur le mois prochain. L’essentiel en trois points.</p>
      <ol><li><strong>Jusqu’à trois jours par semaine</strong>, posés librement avec votre équipe</li><li>Une participation de 2,70 € par jour télétravaillé</li><li>Un écran et un siège prêtés à tous les volontaires</li></ol>
      <p>Rien ne change pour celles et ceux qui préfèrent venir : les bureaux restent ouverts à tous, tous les jours.</p>`,
    attachments: [
      {
        name: "Accord télétravail.pdf",
        title: "Accord sur le télétravail",
        about: "Signé par la direction et les élus",
        sections: [
          ["Qui", "Toute personne en poste depuis deux mois, quel que soit son contrat."],
          ["Combien", "Trois jours par semaine au plus, modulables sur le mois."],
          ["Matériel", "Écran, siège et casque sont prêtés sur simple demande."],
        ],
      },
    ],
  },
  {
    category: "Vie d’équipe",
    title: "Grenoble : la salle d’escalade vous attend le mardi",
    daysAgo: 5.3,
    cover: ["mountain", "sneaker", "bottle"],
    liked: 6,
    audience: { companyMembership: { worksite: { in: ["Grenoble"] } } },
    contentHTML: `
      <p>L’équipe de Grenoble a négocié deux couloirs, tous les mardis de 12 h à 13 h 30. Baudriers et chaussons sont prêtés, et personne ne vous demandera votre niveau.</p>
      <p>Rendez-vous à l’accueil à 11 h 50, on y va ensemble à pied.</p>`,
  },
  {
    category: "Vie d’équipe",
    title: "Le potager de la terrasse cherche des mains vertes",
    daysAgo: 47.1,
    cover: ["wateringcan", "plant", "groceries"],
    liked: 5,
    contentHTML: `
      <p>Douze bacs, trois ruches et beaucoup de tomates : la terrasse du cinquième nourrit déjà le restaurant une fois par mois.</p>
      <p>Il reste <strong>six places</strong> dans l’équipe du vendredi midi. Aucun savoir requis, un chapeau conseillé.</p>`,
  },
  {
    category: "Vie d’équipe",
    title: "Galette des rois : les photos et la couronne perdue",
    daysAgo: 340,
    cover: ["cup", "gift"],
    liked: 8,
    isArchived: true,
    contentHTML: `<p>Trois cents parts, onze fèves et une couronne qui manque toujours à l’appel. Si vous l’avez, elle est à rendre au deuxième étage.</p>`,
  },
];
