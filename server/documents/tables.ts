/*
 * Gives each caller its own new collections for the folders and documents of companies.
 */
import { Collection } from "../collection";
import type { CompanyDocumentRecord, CompanyFolderRecord } from "./records";

export const createDocumentsTables = () => ({
  companyFolders: new Collection<CompanyFolderRecord>(),
  companyDocuments: new Collection<CompanyDocumentRecord>(),
});
