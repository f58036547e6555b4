/*
 * Gathers the tables of all domains in one flat object, which the backend uses as its database.
 * Each domain makes its own tables in a function; these functions are called here and their
 * results spread, so that a table is reached straight by its name, as in db.pointsOfContact. A
 * later key replaces an earlier one of the same name, so the names of tables must differ between
 * domains. The functions run anew at each call, and the one for contacts, for example, then makes
 * a new, empty collection.
 */
import { createAllowanceTables } from "./allowances/tables";
import { createArticlesTables } from "./articles/tables";
import { createCatalogTables } from "./catalog/tables";
import { createContactsTables } from "./contacts/tables";
import { createDocumentsTables } from "./documents/tables";
import { createEventsTables } from "./events/tables";
import { createFamilyTables } from "./family/tables";
import { createFilesTables } from "./files/tables";
import { createHighlightTables } from "./highlights/tables";
import { createImportsTables } from "./imports/tables";
import { createIntegrationsTables } from "./integrations/tables";
import { createLikeTables } from "./likes/tables";
import { createNewslettersTables } from "./newsletters/tables";
import { createNotificationsTables } from "./notifications/tables";
import { createPeopleTables } from "./people/tables";
import { createPublicationsTables } from "./publications/tables";
import { createQuestionsTables } from "./questions/tables";
import { createReimbursementsTables } from "./reimbursements/tables";
import { createReportsTables } from "./reports/tables";
import { createShoppingTables } from "./shopping/tables";
import { createTargetingTables } from "./targeting/tables";
import { createWalletTables } from "./wallet/tables";

/** Every table of the backend. */
export const createDatabase = () => ({
  ...createPeopleTables(),
  ...createCatalogTables(),
  ...createFilesTables(),
  ...createAllowanceTables(),
  ...createShoppingTables(),
  ...createWalletTables(),
  ...createFamilyTables(),
  ...createReimbursementsTables(),
  ...createTargetingTables(),
  ...createHighlightTables(),
  ...createLikeTables(),
  ...createEventsTables(),
  ...createArticlesTables(),
  ...createPublicationsTables(),
  ...createDocumentsTables(),
  ...createContactsTables(),
  ...createNewslettersTables(),
  ...createQuestionsTables(),
  ...createImportsTables(),
  ...createIntegrationsTables(),
  ...createReportsTables(),
  ...createNotificationsTables(),
});

/**
 * Taken from what the function returns, so that a table added by a domain is known wherever this
 * type is used, without being declared twice.
 */
export type Database = ReturnType<typeof createDatabase>;
