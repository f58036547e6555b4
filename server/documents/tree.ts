import type { Database } from "../database";
import { groupBy } from "../query/groupBy";
import type { CompanyDocumentRecord, CompanyFolderRecord } from "./records";

export const driveOf = (db: Database, companyId: string): CompanyFolderRecord | undefined =>
  db.companyFolders.find((folder) => folder.companyId === companyId && folder.parentId === null);

/** A folder and all those below it, parents before their children. */
export const withSubfolders = (
  db: Database,
  folder: CompanyFolderRecord,
): CompanyFolderRecord[] => {
  const children = groupBy(db.companyFolders.all(), ({ parentId }) => parentId);
  const found = [folder];
  // Grows while it is read.
  for (const { id } of found) found.push(...(children.get(id) ?? []));
  return found;
};

/** The documents of a folder and of all those below it. */
export const documentsBelow = (
  db: Database,
  folder: CompanyFolderRecord,
): CompanyDocumentRecord[] => {
  const ids = new Set(withSubfolders(db, folder).map(({ id }) => id));
  return db.companyDocuments.where(({ folderId }) => ids.has(folderId));
};
