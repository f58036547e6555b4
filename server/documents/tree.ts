import type { Database } from "../database";
import type { CompanyDocumentRecord, CompanyFolderRecord } from "./records";

export const driveOf = (db: Database, companyId: string): CompanyFolderRecord | undefined =>
  db.companyFolders.find((folder) => folder.companyId === companyId && folder.parentId === null);

/** What stands in each folder, by its id. */
export const byFolder = <Row>(
  rows: Row[],
  folderOf: (row: Row) => string | null,
): Map<string | null, Row[]> => {
  const groups = new Map<string | null, Row[]>();
  for (const row of rows) {
    const group = groups.get(folderOf(row));
    if (group) group.push(row);
    else groups.set(folderOf(row), [row]);
  }
  return groups;
};

/** A folder and all those below it, parents before their children. */
export const withSubfolders = (
  db: Database,
  folder: CompanyFolderRecord,
): CompanyFolderRecord[] => {
  const children = byFolder(db.companyFolders.all(), ({ parentId }) => parentId);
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
