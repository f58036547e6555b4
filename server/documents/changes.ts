/*
 * Creates, changes and deletes the folders and documents of a company's drive. Folders form a tree
 * through their parent, which is null for the drive itself, and whatever is added takes its
 * company from the folder it goes into. Checks come before writes, so a refused change leaves the
 * tables as they were. Deleting goes beyond the row: a document's file is erased too, and the ids
 * that are gone are handed on so that their traces go as well.
 */
import { randomUUID } from "node:crypto";
import type {
  CompanyDocumentCreateInput,
  CompanyDocumentUpdateInput,
  CompanyFolderCreateInput,
  CompanyFolderUpdateInput,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { forgetTraces } from "../forgetTraces";
import type { CompanyDocumentRecord, CompanyFolderRecord } from "./records";
import { documentsBelow, withSubfolders } from "./tree";

/**
 * Exclusive: a size of 10,000,000 is refused, 9,999,999 passes.
 */
const largestDocument = 10_000_000;
/**
 * Inclusive: 200 characters pass, 201 don't.
 */
const longestDescription = 200;
const office = "application/vnd.openxmlformats-officedocument";
const documentTypes = [
  "application/pdf",
  "application/vnd.ms-excel",
  `${office}.spreadsheetml.sheet`,
  "application/msword",
  `${office}.wordprocessingml.document`,
  "text/csv",
];

/**
 * Returns the name, so that the check can stand inside the object being built and throw before
 * that object is stored.
 */
const named = (name: string): string => {
  if (!name) throw validationError({ name: "isNotEmpty" });
  return name;
};

export const folderById = ({ db }: Pick<Context, "db">, id: string): CompanyFolderRecord => {
  const folder = db.companyFolders.get(id);
  if (!folder) throw new ApiError("company-folder/not-found", "Unknown folder");
  return folder;
};

export const documentById = ({ db }: Pick<Context, "db">, id: string): CompanyDocumentRecord => {
  const document = db.companyDocuments.get(id);
  if (!document) throw new ApiError("company-document/not-found", "Unknown document");
  return document;
};

export const createFolder = (context: Context, input: CompanyFolderCreateInput) => {
  // The company comes from the parent and not from the input, so a folder can't belong to another
  // company than the one above it.
  const { id: parentId, companyId } = folderById(context, input.parentId);
  const at = context.now().toISOString();
  return context.db.companyFolders.insert({
    __typename: "CompanyFolder",
    id: randomUUID(),
    companyId,
    parentId,
    name: named(input.name),
    description: null,
    authorId: context.viewer?.id ?? null,
    createdAt: at,
    updatedAt: at,
  });
};

export const updateFolder = (context: Context, id: string, { name }: CompanyFolderUpdateInput) =>
  context.db.companyFolders.update(id, {
    name: named(name),
    updatedAt: context.now().toISOString(),
  });

const forgetDocument = ({ db, uploads }: Context, { id, fileId }: CompanyDocumentRecord) => {
  db.companyDocuments.remove(id);
  // Links to the file, kept by somebody, must end with the document.
  uploads.erase(fileId);
};

export const deleteFolder = (context: Context, id: string): CompanyFolderRecord => {
  const folder = folderById(context, id);
  if (folder.parentId === null)
    throw new ApiError("company-folder/is-drive", "The drive itself cannot be deleted");
  // Both lists are made while the tree is whole, since the rows that link it are removed next.
  const documents = documentsBelow(context.db, folder);
  const folders = withSubfolders(context.db, folder);
  for (const document of documents) forgetDocument(context, document);
  for (const below of folders) context.db.companyFolders.remove(below.id);
  forgetTraces(
    context.db,
    [...documents, ...folders].map((gone) => gone.id),
  );
  // The record outlives its row, so the answer can still tell its id and parent.
  return folder;
};

/** A file becomes one document, however often it is asked for. */
export const createDocument = (
  { db, now }: Context,
  { folderId, fileId, name }: CompanyDocumentCreateInput,
): CompanyDocumentRecord => {
  // The known document comes back unchanged, even when this request names another folder or
  // another name.
  const known = db.companyDocuments.find((document) => document.fileId === fileId);
  if (known) return known;
  const { companyId } = folderById({ db }, folderId);
  const file = db.files.get(fileId);
  // A deleted file, or one meant for something else, gets the same answer as an unknown id.
  if (!file || file.type !== "DOCUMENT" || file.deletedAt)
    throw new ApiError("file/not-found", "Unknown file");
  if (!documentTypes.includes(file.mimetype)) throw validationError({ fileId: "isFileType" });
  if (file.size >= largestDocument)
    throw new ApiError("file/payload-too-large", "The file is too large");
  // A group's administrator also fills the drives of the companies below.
  file.companyId = companyId;
  const at = now().toISOString();
  // An empty or absent name falls back to the one that the file was uploaded with.
  return db.companyDocuments.insert({
    __typename: "CompanyDocument",
    id: randomUUID(),
    companyId,
    folderId,
    fileId,
    name: name || file.originalName,
    description: null,
    createdAt: at,
    updatedAt: at,
  });
};

export const updateDocument = (
  { db, now }: Context,
  id: string,
  { name, description }: CompanyDocumentUpdateInput,
): CompanyDocumentRecord => {
  // Counts code points, so that an emoji made of two UTF-16 units counts once, where the length of
  // the string would count two.
  if (description && Array.from(description).length > longestDescription)
    throw validationError({ description: "max" });
  // Both fields are written each time, so an update without a description clears the one before.
  return db.companyDocuments.update(id, {
    name: named(name),
    description: description || null,
    updatedAt: now().toISOString(),
  });
};

export const deleteDocument = (context: Context, id: string): CompanyDocumentRecord => {
  // Read before the removal, as the file's id is needed to erase it and the record is the answer.
  const document = documentById(context, id);
  forgetDocument(context, document);
  forgetTraces(context.db, [id]);
  return document;
};
