/*
 * Answers three POST routes with files to download: a CSV of household counts per person, a
 * workbook with the full details of people, and an empty workbook to fill in for an import. Every
 * route goes through one wrapper, which checks the viewer, the administrator role and the body in
 * that order before the route writes anything. A filter is checked twice, first as a plain record
 * and then against the GraphQL schema. Known errors thrown on the way become refusals with a
 * status; others are thrown on.
 */
import { coerceInputValue, type GraphQLInputType } from "graphql";
import { Hono, type Context as HonoContext } from "hono";
import * as z from "zod/mini";
import type { UsersArgsFilter } from "../../core/graphql/types.generated";
import { reaches } from "../access/reach";
import type { Backend } from "../backend";
import type { Context } from "../context";
import { ApiError } from "../errors";
import { schema } from "../graphql/schema";
import { templateColumns } from "../imports/template";
import { readJson } from "../readJson";
import { contextOf } from "../request";
import { refuse } from "../rest/errors";
import { writeCsv } from "../spreadsheets/writeCsv";
import { writeXlsx } from "../spreadsheets/writeXlsx";
import { peopleMatching } from "./audience";
import { fullColumns, householdColumns, identityColumns } from "./exportColumns";

/**
 * The order here is the order in which the count route asks for its household columns, whatever
 * order the request uses.
 */
const relationships = ["PARTNER", "CHILD"] as const;

/**
 * Only makes sure that the filter is an object; its conditions are checked later by readFilter.
 */
const filter = z.record(z.string(), z.unknown());
const countRequest = z.object({
  filter,
  beneficiaryType: z.array(z.enum(["USER", ...relationships])).check(z.minLength(1)),
});
const emptyRequest = z.object({
  companyId: z.string(),
  importType: z.enum(["users-add", "users-deactivate"]),
});
const fullRequest = z.object({
  filter,
  companyId: z.string(),
  importType: z.optional(z.string()),
});

/** Reads a filter as the API's own questions do: with an unknown condition it would find too many. */
const readFilter = (value: unknown): UsersArgsFilter =>
  coerceInputValue(
    value,
    schema.getType("UsersArgsFilter") as GraphQLInputType,
    (_path, _value, error) => {
      // Throwing at the first error ends the coercion, and the ApiError lets the wrapper answer
      // with 400 instead of throwing on.
      throw new ApiError("validation-error", error.message);
    },
  ) as UsersArgsFilter;

/**
 * The name goes between quotes as it is, so it must not contain quotes itself. Nothing may be
 * cached, because the files can hold personal data.
 */
export const attachment = (c: HonoContext, body: string | Buffer, name: string, type: string) =>
  c.body(typeof body === "string" ? body : new Uint8Array(body), 200, {
    "Content-Type": type,
    "Content-Disposition": `attachment; filename="${name}"`,
    "Cache-Control": "no-store",
  });

const spreadsheet = "application/vnd.openxmlformats-officedocument.spreadsheetml.sheet";

const companyOf = (context: Context, id: string) => {
  const company = context.db.companies.get(id);
  // An unknown company and one out of reach give the same error, so the answer does not tell which
  // ids exist.
  if (!company || !reaches(context, company.id)) throw new ApiError("company/not-found");
  return company;
};

/** The people of an audience as files, for the administrators of their company. */
export const audienceExports = (backend: Backend) => {
  const answer = <Request>(
    request: z.ZodMiniType<Request>,
    write: (context: Context, input: Request, c: HonoContext) => Response | Promise<Response>,
  ) => {
    // The body is read only after both checks of the viewer, so somebody who is refused learns
    // nothing about its validity.
    return async (c: HonoContext) => {
      const context = contextOf(backend, c);
      if (!context.viewer) return refuse(c, 401, "auth/login-required", "Sign in first");
      if (!context.isAdmin)
        return refuse(c, 403, "company/role-admin-required", "Only for administrators");
      const input = request.safeParse(await readJson(c));
      if (!input.success) return refuse(c, 400, "validation-error");
      try {
        // The await matters: without it a rejected promise would leave the function past the catch
        // below.
        return await write(context, input.data, c);
      } catch (error) {
        if (!(error instanceof ApiError)) throw error;
        // A company that is not found gives 404; any other ApiError, such as an invalid filter,
        // gives 400.
        return refuse(c, error.code === "company/not-found" ? 404 : 400, error.code, error.message);
      }
    };
  };

  return new Hono()
    .post(
      "/export-with-beneficiaries-count",
      answer(countRequest, (context, input, c) => {
        const { company, db } = context;
        const asked = readFilter(input.filter);
        // This route takes the company from the context, not from the body. Without one the list
        // of people is empty, though a wrong filter has already been refused.
        const people = company ? peopleMatching(context, company.id, asked) : [];
        // Drops USER and duplicates: ["CHILD", "USER", "CHILD", "PARTNER"] becomes ["PARTNER",
        // "CHILD"].
        const wanted = relationships.filter((one) => input.beneficiaryType.includes(one));
        const household = householdColumns(db, asked, wanted);
        // Without the employees themselves only those count who bring somebody along.
        const listed = input.beneficiaryType.includes("USER")
          ? people
          : people.filter((user) => household.some(({ value }) => value(user) !== 0));
        return attachment(
          c,
          writeCsv([...identityColumns, ...household], listed),
          "plenvo_cohort_user_export.csv",
          "text/csv; charset=utf-8",
        );
      }),
    )
    .post(
      "/export-filtered-full-users",
      answer(fullRequest, async (context, input, c) => {
        // Comes before the filter is read, so an unknown company gives 404 even when the filter is
        // wrong too.
        const company = companyOf(context, input.companyId);
        const people = peopleMatching(context, company.id, readFilter(input.filter));
        return attachment(
          c,
          await writeXlsx(fullColumns(context.db, company), people),
          "plenvo_cohort_user_export.xlsx",
          spreadsheet,
        );
      }),
    )
    .post(
      "/export-empty-users-file",
      answer(emptyRequest, async (context, { companyId, importType }, c) =>
        attachment(
          c,
          await writeXlsx(templateColumns(companyOf(context, companyId), importType), [null]),
          "plenvo_empty_users_model.xlsx",
          spreadsheet,
        ),
      ),
    );
};
