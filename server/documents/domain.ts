/*
 * Bundles the resolvers, owner lookups, download route and seeding for company folders and
 * documents into one value.
 */
import { ofCompany } from "../access/owner";
import type { Domain } from "../domain";
import { documentResolvers } from "./resolvers";
import { driveExport } from "./routes";
import { seedDrives } from "./seed/drives";

/**
 * Three argument names below point to a folder, parentId included, so they share this lookup.
 */
const folderOwner = ofCompany((db, id) => db.companyFolders.get(id));

/** The drive of company documents. */
export const documents: Domain = {
  resolvers: [documentResolvers],
  owners: {
    companyFolderId: folderOwner,
    folderId: folderOwner,
    parentId: folderOwner,
    companyDocumentId: ofCompany((db, id) => db.companyDocuments.get(id)),
  },
  routes: { "/company-drive": driveExport },
  seed: seedDrives,
};
