/*
 * Answers the GraphQL queries, mutations and fields about company folders and documents. Queries
 * and mutations hand their arguments and the context to the functions in changes, and a document
 * mutation also returns the folder the document lies in. Field resolvers start from the record
 * resolved before them and read the database by its ids. Lists directly inside a folder pass
 * through contentOf, while the company-wide, whole-subtree and audit lists pass through listOf.
 */
import type {
  CompanyDocumentCreateInput,
  CompanyDocumentUpdateInput,
  CompanyFolderCreateInput,
  CompanyFolderUpdateInput,
} from "../../core/graphql/types.generated";
import { isShown } from "../access/reach";
import type { Context } from "../context";
import { listOf, type ListArgs } from "../query/list";
import { pageOf } from "../query/page";
import { sortRows } from "../query/sort";
import type { Resolvers } from "../resolvers";
import {
  createDocument,
  createFolder,
  deleteDocument,
  deleteFolder,
  documentById,
  folderById,
  updateDocument,
  updateFolder,
} from "./changes";
import type { CompanyDocumentRecord, CompanyFolderRecord } from "./records";
import { documentsBelow, driveOf } from "./tree";

interface FolderId {
  companyFolderId: string;
}
interface DocumentId {
  companyDocumentId: string;
}
interface Input<Fields> {
  input: Fields;
}

/**
 * The newest first unless asked otherwise. Without `take` it is the whole list: screens look up in
 * it on which page something stands.
 */
const contentOf = <Row extends { createdAt: string }>(rows: Row[], args: ListArgs) => {
  // Sorting comes before paging, as a page cut from unsorted rows would hold the wrong ones. A
  // given sorter replaces the default entirely.
  const sorted = sortRows(rows, args.sorter ?? { createdAt: "DESC" });
  const { length } = sorted;
  // A missing or null take becomes the row count, while skip still counts: 45 rows with skip 40
  // and no take leave the last 5.
  return args.take == null
    ? pageOf(sorted, { take: length, skip: args.skip }, length)
    : pageOf(sorted, args);
};

/**
 * The change has already run when this is called, so after an update the folder is looked up by
 * the folderId of the returned record, not by an id from the input.
 */
const documentAndFolder = (context: Context, document: CompanyDocumentRecord) => ({
  companyDocument: document,
  companyFolder: folderById(context, document.folderId),
});

/** The one event that is told of a folder: who made it. */
const creationOf = (context: Context, folder: CompanyFolderRecord) => {
  const author = context.db.users.get(folder.authorId);
  // A folder without a known author, such as the drive, an author without a company and one whose
  // company isShown refuses all give an empty trail, not an entry with a missing author.
  if (!author?.companyId || !isShown(context, author.companyId)) return [];
  // The entry is built on each call and not stored, so its id is derived from the folder's: folder
  // f1 gives f1-created each time.
  return [
    {
      __typename: "AuditTrail",
      id: `${folder.id}-created`,
      eventType: "COMPANY_FOLDER_CREATED",
      createdAt: folder.createdAt,
      author,
    },
  ];
};

export const documentResolvers: Resolvers = {
  Query: {
    companyFolder: (_source, { companyFolderId }: FolderId, context) =>
      folderById(context, companyFolderId),
    companyDocument: (_source, { companyDocumentId }: DocumentId, context) =>
      documentById(context, companyDocumentId),
  },

  Mutation: {
    companyFolderCreate: (_source, { input }: Input<CompanyFolderCreateInput>, context) => ({
      companyFolder: createFolder(context, input),
    }),
    companyFolderUpdate: (
      _source,
      { companyFolderId, input }: FolderId & Input<CompanyFolderUpdateInput>,
      context,
    ) => ({ companyFolder: updateFolder(context, companyFolderId, input) }),
    companyFolderDelete: (_source, { companyFolderId }: FolderId, context) => ({
      companyFolder: deleteFolder(context, companyFolderId),
    }),
    companyDocumentCreate: (_source, { input }: Input<CompanyDocumentCreateInput>, context) =>
      documentAndFolder(context, createDocument(context, input)),
    companyDocumentUpdate: (
      _source,
      { companyDocumentId, input }: DocumentId & Input<CompanyDocumentUpdateInput>,
      context,
    ) => documentAndFolder(context, updateDocument(context, companyDocumentId, input)),
    companyDocumentDelete: (_source, { companyDocumentId }: DocumentId, context) =>
      documentAndFolder(context, deleteDocument(context, companyDocumentId)),
  },

  Company: {
    drive: ({ id }: { id: string }, _args, { db }) => driveOf(db, id) ?? null,
    companyDocumentsPagination: ({ id }: { id: string }, args: ListArgs, { db }) =>
      listOf(
        db.companyDocuments.where(({ companyId }) => companyId === id),
        args,
      ),
  },

  CompanyFolder: {
    parent: ({ parentId }: CompanyFolderRecord, _args, { db }) =>
      db.companyFolders.get(parentId) ?? null,
    companyFoldersPagination: ({ id }: CompanyFolderRecord, args: ListArgs, { db }) =>
      contentOf(
        db.companyFolders.where(({ parentId }) => parentId === id),
        args,
      ),
    companyDocumentsPagination: ({ id }: CompanyFolderRecord, args: ListArgs, { db }) =>
      contentOf(
        db.companyDocuments.where(({ folderId }) => folderId === id),
        args,
      ),
    // This goes through listOf, so the defaults for order and take set in contentOf do not apply
    // here.
    allDocumentsPagination: (folder: CompanyFolderRecord, args: ListArgs, { db }) =>
      listOf(documentsBelow(db, folder), args),
    auditTrailPagination: (folder: CompanyFolderRecord, args: ListArgs, context) =>
      listOf(creationOf(context, folder), args),
  },

  CompanyDocument: {
    parent: ({ folderId }: CompanyDocumentRecord, _args, { db }) =>
      db.companyFolders.get(folderId) ?? null,
    file: ({ fileId }: CompanyDocumentRecord, _args, { db }) => db.files.get(fileId),
  },
};
