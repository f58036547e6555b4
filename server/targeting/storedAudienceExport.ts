/*
 * Sends the people of a stored audience as a CSV download with identity columns. Only a signed-in
 * administrator whose reach includes the audience's company gets it, and the people are looked up
 * at the time of the request.
 */
import { Hono } from "hono";
import { reaches } from "../access/reach";
import type { Backend } from "../backend";
import { contextOf } from "../request";
import { refuse } from "../rest/errors";
import { writeCsv } from "../spreadsheets/writeCsv";
import { peopleOf } from "./audience";
import { identityColumns } from "./exportColumns";
import { attachment } from "./exports";

/** The people of an audience that something was given, such as those who received a newsletter. */
export const storedAudienceExport = (backend: Backend) =>
  new Hono().get("/:cohortId", (c) => {
    const context = contextOf(backend, c);
    if (!context.viewer) return refuse(c, 401, "auth/login-required", "Sign in first");
    if (!context.isAdmin) return refuse(c, 403, "company/role-admin-required");
    const audience = context.db.audiences.get(c.req.param("cohortId"));
    // An audience out of reach gets the same answer as an unknown id, so the reply doesn't reveal
    // that it exists.
    if (!audience || !reaches(context, audience.companyId))
      return refuse(c, 404, "cohort/not-found");
    return attachment(
      c,
      writeCsv(identityColumns, peopleOf(context, audience)),
      "plenvo_cohort_user_export.csv",
      "text/csv; charset=utf-8",
    );
  });
