/*
 * Packs a folder of the drive and everything below it into a zip file in memory. A recursive walk
 * builds nested objects for fflate, where an object stands for a directory and a pair of bytes and
 * options for a file.
 */
import { zipSync, type Zippable } from "fflate";
import type { Database } from "../database";
import { entryName, unusedName } from "../files/archiveNames";
import type { Uploads } from "../files/uploads";
import { groupBy } from "../query/groupBy";
import type { CompanyDocumentRecord, CompanyFolderRecord } from "./records";

/** The document's name, which people change, with the ending of its file. */
const fileName = (db: Database, { name, fileId }: CompanyDocumentRecord): string => {
  // The last dot and what follows it: a document "Plan" of the file "a.pdf" becomes "Plan.pdf",
  // while "Plan.PDF" stays as it is.
  const ending = /\.[^.]+$/.exec(db.files.get(fileId)?.originalName ?? "")?.[0] ?? "";
  return name.toLowerCase().endsWith(ending.toLowerCase()) ? name : `${name}${ending}`;
};

/** A folder with all that is in it, as a zip file. */
export const archiveOf = (
  db: Database,
  uploads: Uploads,
  root: CompanyFolderRecord,
): Uint8Array<ArrayBuffer> => {
  // Grouped once, so that the walk need not go through all rows for each folder.
  const folders = groupBy(db.companyFolders.all(), ({ parentId }) => parentId);
  const documents = groupBy(db.companyDocuments.all(), ({ folderId }) => folderId);

  const contentOf = ({ id }: CompanyFolderRecord): Zippable => {
    // Shared by the subfolders and documents of one folder, because both become keys of the same
    // object, where a repeated name would overwrite the entry before it.
    const taken = new Set<string>();
    const content: Zippable = {};
    for (const folder of folders.get(id) ?? [])
      content[unusedName(taken, entryName(folder.name))] = contentOf(folder);
    for (const document of documents.get(id) ?? []) {
      // A document whose bytes aren't found is left out and takes up no name.
      const bytes = uploads.read(document.fileId);
      if (bytes)
        content[unusedName(taken, entryName(fileName(db, document)))] = [
          bytes,
          { mtime: document.updatedAt },
        ];
    }
    return content;
  };
  return zipSync(contentOf(root), { level: 1 });
};
