/*
 * Seeds a drive for each company. seedDrives puts together a tree of drafts by slug, fillDrive
 * walks it from the top, and fileOf makes the bytes of each document from whichever content its
 * draft has. Ages in days become dates counted back from one given moment. The companies and
 * memberships must be in the database before this runs, as they are read and not created here.
 */
import { strToU8 } from "fflate";
import { stableId } from "../../catalog/stableId";
import type { Database } from "../../database";
import type { Uploads } from "../../files/uploads";
import { setHighlight } from "../../highlights/highlights";
import type { CompanyRecord } from "../../people/records";
import { accountsOf } from "./accounts";
import { agreements } from "./agreements";
import type { DocumentDraft, FolderDraft } from "./draft";
import { drawPaper } from "./drawPaper";
import { everydayLife } from "./everydayLife";
import { guides } from "./guides";
import { minutesOf } from "./minutes";
import { sheetFile, wordFile } from "./officeFiles";

const day = 24 * 60 * 60 * 1000;
const office = "application/vnd.openxmlformats-officedocument";

const titleOf = (name: string) => name.replace(/\.[^.]+$/, "");

/**
 * The first content found decides: paper, then letter, then rows. Rows become CSV or a spreadsheet
 * by the ending of the name, and a draft with no content at all becomes a spreadsheet without
 * rows.
 */
const fileOf = ({ name, paper, letter, rows = [] }: DocumentDraft, from: string) => {
  if (paper) return { mimetype: "application/pdf", bytes: drawPaper({ ...paper, from }) };
  if (letter)
    return {
      mimetype: `${office}.wordprocessingml.document`,
      bytes: wordFile(titleOf(name), letter),
    };
  // Cells are joined by semicolons without quotes, so a cell must hold neither a semicolon nor a
  // line break.
  if (name.endsWith(".csv"))
    // The mark at the start tells spreadsheets that it is UTF-8.
    return {
      mimetype: "text/csv",
      bytes: strToU8(`\uFEFF${rows.map((row) => row.join(";")).join("\r\n")}\r\n`),
    };
  return { mimetype: `${office}.spreadsheetml.sheet`, bytes: sheetFile(titleOf(name), rows) };
};

/** Files drafts under a company's drive. */
const fillDrive = (
  db: Database,
  uploads: Uploads,
  now: Date,
  company: CompanyRecord,
  drive: FolderDraft,
) => {
  // May be undefined: a company without an admin still gets its folders, with authorId null.
  const author = db.memberships.find(
    ({ companyId, role }) => companyId === company.id && role === "ADMIN",
  );
  const companyId = company.id;
  const from = `${company.name} · Comité social et économique`;
  const ago = (days: number) => new Date(now.getTime() - days * day).toISOString();

  const file = (draft: DocumentDraft, folderId: string) => {
    // Built from folder id and name, so two documents in one folder need different names unless
    // one has its own id.
    const id = draft.id ?? stableId(`${folderId} ${draft.name}`);
    const at = ago(draft.daysAgo);
    const { mimetype, bytes } = fileOf(draft, from);
    const fileId = stableId(`file ${id}`);
    uploads.keep(
      {
        id: fileId,
        originalName: draft.name,
        mimetype,
        type: "DOCUMENT",
        createdAt: at,
        companyId,
      },
      new Uint8Array(bytes),
    );
    db.companyDocuments.insert({
      __typename: "CompanyDocument",
      id,
      companyId,
      folderId,
      fileId,
      name: draft.name,
      description: draft.description ?? null,
      createdAt: at,
      updatedAt: at,
    });
  };

  const add = (draft: FolderDraft, parentId: string | null) => {
    const id = stableId(`folder ${parentId ?? companyId} ${draft.name}`);
    const at = ago(draft.daysAgo);
    db.companyFolders.insert({
      __typename: "CompanyFolder",
      id,
      companyId,
      parentId,
      name: draft.name,
      description: null,
      authorId: parentId === null ? null : (author?.userId ?? null),
      createdAt: at,
      updatedAt: at,
    });
    // The folder goes in before its contents, so no record refers to a folder that is not there
    // yet.
    for (const folder of draft.folders ?? []) add(folder, id);
    for (const document of draft.documents ?? []) file(document, id);
  };
  add(drive, null);
};

/**
 * Used in two drives. It has no id, so each copy gets its own from the id of the folder it lies
 * in.
 */
const welcome: DocumentDraft = {
  name: "Livret d’accueil.pdf",
  daysAgo: 12,
  description: "Tout ce qu’il faut savoir la première semaine.",
  paper: {
    title: "Bienvenue !",
    about: "Votre première semaine",
    sections: [
      [
        "Le premier jour",
        "Votre badge et votre ordinateur vous attendent à l’accueil à 9 heures. Votre parrain ou marraine vous fait visiter les lieux et vous invite à déjeuner.",
      ],
      [
        "Vos avantages",
        "Ils sont ouverts dès votre arrivée : billetterie, chèque culture, aide aux vacances. Tout est dans l’application.",
      ],
      [
        "Le comité social et économique",
        "Dix élus vous représentent. Leurs noms et leurs permanences sont affichés près de la cafétéria.",
      ],
    ],
  },
};

/** Every company has a drive; the demo company's has been filled for three years. */
export const seedDrives = (db: Database, now: Date, uploads: Uploads): void => {
  for (const company of db.companies.all()) {
    // Older than any draft below it, the oldest being the minutes' folder at 1100 days, so no
    // content predates the drive.
    const drive: FolderDraft = { name: "Documents", daysAgo: 1200 };
    if (company.slug === "lumen") {
      drive.documents = [welcome];
      drive.folders = [minutesOf(now, 33), agreements, accountsOf(now), guides, everydayLife];
    } else if (company.slug === "comptoir-boreal") {
      drive.documents = [welcome];
      drive.folders = [minutesOf(now, 5)];
    }
    fillDrive(db, uploads, now, company, drive);
    // Found by name, so a new name in guides would drop the highlight without an error. It must
    // follow fillDrive, which inserts the document.
    const guide = db.companyDocuments.find(
      ({ companyId, name }) => companyId === company.id && name === "Guide de vos avantages.pdf",
    );
    if (guide) setHighlight(db, company.id, { targetId: guide.id, targetType: "COMPANY_DOCUMENT" });
  }
};
