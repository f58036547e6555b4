/**
 * Holds the help texts and sample items for the playground. The two templates are plain strings
 * for reading: their `//` notes are not JSON, so the editor would refuse them if pasted whole. The
 * samples are real objects, built from one delivered item by changing the fields that lead to each
 * status.
 */
export const groupTemplate = `{
  "date": "2026-01-31", // jour de la commande, "YYYY-MM-DD"
  "invoiceIdentifier": "FA-2026-000001", // vide sans facture
  "orderId": "…", // la commande dont les articles sont chargés
  "items": [] // liste d'articles, voir la section 2
}`;

export const itemTemplate = `{
  "id": "…",
  "status": "DELIVERED_FULL", // statut de l'article (OrderStatus)
  "quantity": 1, // unités commandées
  "productArticlePagination": { "totalCount": 1 }, // cartes ou billets livrés
  "countProductArticlesArchived": 0, // dont archivés
  "countProductArticlesExpired": 0, // dont expirés
  "closestProductArticleExpiration": null // prochaine expiration, date ISO
}`;

/**
 * The starting point: 2 ordered, 2 delivered, none archived or expired, and no expiration date.
 */
const delivered = {
  id: "article-1",
  status: "DELIVERED_FULL",
  quantity: 2,
  productArticlePagination: { totalCount: 2 },
  countProductArticlesArchived: 0,
  countProductArticlesExpired: 0,
  closestProductArticleExpiration: null as string | null,
};

/**
 * Ten days are 864,000,000 ms, well within the 30 days of EXPIRE_SOON. The date is fixed when the
 * module loads.
 */
const inTenDays = new Date(Date.now() + 10 * 24 * 60 * 60 * 1000).toISOString();

/**
 * Some samples change `status` itself, others only a count or a date and stay DELIVERED_FULL: 2
 * archived of 2 delivered stands for ARCHIVED. The partial delivery has 1 of 2. Each `status` is
 * also a React key in the help, so it must be unique.
 */
export const simulatedStatuses = [
  {
    status: "PROCESSING",
    explanation: "Aucun article n’est encore livré, ou le statut est PROCESSING.",
    example: '"status": "PROCESSING"',
    item: { ...delivered, status: "PROCESSING", productArticlePagination: { totalCount: 0 } },
  },
  {
    status: "DELIVERED_PARTIAL",
    explanation: "Le nombre d’articles livrés est inférieur à la quantité commandée.",
    example: '"status": "DELIVERED_PARTIAL"',
    item: {
      ...delivered,
      status: "DELIVERED_PARTIAL",
      productArticlePagination: { totalCount: 1 },
    },
  },
  {
    status: "ARCHIVED",
    explanation: "Tous les articles livrés sont archivés.",
    example: '"countProductArticlesArchived": 2',
    item: { ...delivered, countProductArticlesArchived: 2 },
  },
  {
    status: "EXPIRE_SOON",
    explanation: "La prochaine expiration a lieu dans les 30 jours.",
    example: `"closestProductArticleExpiration": "${inTenDays}"`,
    item: { ...delivered, closestProductArticleExpiration: inTenDays },
  },
  {
    status: "EXPIRED",
    explanation: "Tous les articles livrés sont expirés.",
    example: '"countProductArticlesExpired": 2',
    item: { ...delivered, countProductArticlesExpired: 2 },
  },
  {
    status: "REFUNDED_FULL",
    explanation: "L’article est entièrement remboursé.",
    example: '"status": "REFUNDED_FULL"',
    item: { ...delivered, status: "REFUNDED_FULL" },
  },
  {
    status: "REFUNDED_PARTIAL",
    explanation: "L’article est remboursé en partie.",
    example: '"status": "REFUNDED_PARTIAL"',
    item: { ...delivered, status: "REFUNDED_PARTIAL" },
  },
];
