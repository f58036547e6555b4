import { zipSync, type Zippable } from "fflate";
import type { Database } from "../database";
import type { Uploads } from "../files/uploads";
import type { CompanyDocumentRecord, CompanyFolderRecord } from "./records";
import { byFolder } from "./tree";

/** A name that every system can unpack, and that stays in its folder. */
const entryName = (name: string): string =>
  name
    // eslint-disable-next-line no-control-regex -- they are what must go
    .replaceAll(/[\\/:*?"<>|\u0000-\u001F]/g, "_")
    .replace(/^[\s.]+|[\s.]+$/g, "")
    .slice(0, 150) || "_";

const splitName = (name: string) => /^(.+?)(\.[^.]*)?$/s.exec(name)?.slice(1) ?? [name];

/** "Report.pdf", then "Report (2).pdf": letters alone don't tell two entries apart everywhere. */
const unusedName = (taken: Set<string>, name: string): string => {
  const [start = "", end = ""] = splitName(name);
  let unused = name;
  for (let count = 2; taken.has(unused.toLowerCase()); count += 1)
    unused = `${start} (${count})${end}`;
  taken.add(unused.toLowerCase());
  return unused;
};

/** The document's name, which people change, with the ending of its file. */
const fileName = (db: Database, { name, fileId }: CompanyDocumentRecord): string => {
  const ending = /\.[^.]+$/.exec(db.files.get(fileId)?.originalName ?? "")?.[0] ?? "";
  return name.toLowerCase().endsWith(ending.toLowerCase()) ? name : `${name}${ending}`;
};

/** A folder with all that is in it, as a zip file. */
export const archiveOf = (
  db: Database,
  uploads: Uploads,
  root: CompanyFolderRecord,
): Uint8Array<ArrayBuffer> => {
  const folders = byFolder(db.companyFolders.all(), ({ parentId }) => parentId);
  const documents = byFolder(db.companyDocuments.all(), ({ folderId }) => folderId);

  const contentOf = ({ id }: CompanyFolderRecord): Zippable => {
    const taken = new Set<string>();
    const content: Zippable = {};
    for (const folder of folders.get(id) ?? [])
      content[unusedName(taken, entryName(folder.name))] = contentOf(folder);
    for (const document of documents.get(id) ?? []) {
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
