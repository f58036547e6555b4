/** Which screen exports an audience, as analytics name it. */
export const CohortExportFeature = {
  ARTICLES: "articles",
  NEWSLETTER: "mail",
  GATHERING: "gathering",
  SUBVENTIONS: "subventions",
  PUBLICATION: "feed",
  IMPORT_EDIT_MAIL: "import_edit_mail",
  IMPORT_UPDATE: "import_update",
} as const;
export type CohortExportFeature = (typeof CohortExportFeature)[keyof typeof CohortExportFeature];
