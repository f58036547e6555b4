/*
 * Answers the GraphQL side of imports: the administrator's decision on one that waits, and the
 * fields of companies and imports that show past ones. A decision either cancels the record or
 * hands it to confirmImport, which reads the file again and applies it. The other resolvers look
 * up people and files by the ids an import holds.
 */
import type { ImportValidationInput } from "../../core/graphql/types.generated";
import { reaches } from "../access/reach";
import type { Context } from "../context";
import type { Database } from "../database";
import { ApiError, UnauthorizedError } from "../errors";
import { fileUrl } from "../files/resolvers";
import { checkPeopleOpen } from "../people/memberships";
import type { CompanyRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import type { Resolvers } from "../resolvers";
import { updateEmails } from "./changeDomain";
import type { ImportRecord } from "./records";
import { confirmImport } from "./runImport";

const importsOf = (db: Database, companyId: string) =>
  db.imports.where((record) => record.companyId === companyId);

const importValidation = async (
  _source: unknown,
  { input: { id, validate } }: { input: ImportValidationInput },
  context: Context,
) => {
  const { db, viewer } = context;
  if (!viewer) throw new UnauthorizedError();
  const record = db.imports.get(id);
  // An import out of the viewer's reach gets the same answer as one that doesn't exist.
  if (!record || !reaches(context, record.companyId)) throw new ApiError("import/not-found");
  // Only an import that waits can be decided. Cancelling and confirming both move it out of this
  // status, so a second decision ends here.
  if (record.status !== "TO_CHECK")
    throw new ApiError("import/already-decided", "It has been confirmed or cancelled already");
  // Cancelling changes no people, so it comes before the check that confirming has to pass.
  if (!validate) return { import: db.imports.update(id, { status: "CANCELLED" }) };
  checkPeopleOpen(context, record.companyId);
  return { import: await confirmImport(context, record, viewer.id) };
};

export const importResolvers: Resolvers = {
  Query: {
    import: (_source, { importId }: { importId: string }, { db }) => db.imports.get(importId),
  },
  Mutation: { importValidation, updateEmails },

  Company: {
    // Each administrator appears once, however many imports they asked for. Ids without a user are
    // dropped by the empty list.
    importsAdmins: ({ id }: CompanyRecord, _args, { db }) =>
      [...new Set(importsOf(db, id).map(({ userId }) => userId))].flatMap(
        (userId) => db.users.get(userId) ?? [],
      ),
    importsPagination: ({ id }: CompanyRecord, args: ListArgs, { db }) =>
      listOf(importsOf(db, id), args, {
        // The record holds only an id, so the name is put together here for the list.
        user: ({ userId }) => {
          const user = db.users.get(userId);
          return user && `${user.firstName} ${user.lastName}`;
        },
      }),
  },

  Import: {
    user: ({ userId }: ImportRecord, _args, { db }) => db.users.get(userId) ?? null,
    inputFileUrl: ({ fileId }: ImportRecord, _args, { db, origin }) => {
      const file = db.files.get(fileId);
      return file ? fileUrl(file, origin, true) : null;
    },
  },
};
