/*
 * Takes requests for exports, checks them and leaves the work to a delayed task, so the answer
 * comes before the file exists. The checks run from who is asking, through the company and the
 * kind of export, to the dates. A record in runningExports marks the work under way and keeps the
 * same export from being started twice.
 */
import { Hono } from "hono";
import { reaches } from "../access/reach";
import type { Backend } from "../backend";
import { contextOf } from "../request";
import { refuse } from "../rest/errors";
import { exportKinds } from "./exportKinds";
import { mailExport } from "./mailExport";
import { readPeriod } from "./period";

/** Exports take a while: the request is accepted at once, and the file comes by mail. */
export const mailedExports = (backend: Backend) =>
  new Hono().get("/companies/:companyId/:kind", (c) => {
    const context = contextOf(backend, c);
    const { company: own, db, isAdmin, later, viewer } = context;
    if (!viewer) return refuse(c, 401, "auth/login-required", "Sign in first");
    if (!isAdmin || !own) return refuse(c, 403, "company/role-admin-required");
    const company = db.companies.get(c.req.param("companyId"));
    // A company that is out of reach gets the same answer as one that does not exist, so the reply
    // does not tell them apart.
    if (!company || !reaches(context, company.id)) return refuse(c, 404, "company/not-found");
    const name = c.req.param("kind");
    // Looks at own keys only, so that a name such as "constructor" does not find something
    // inherited.
    const kind = Object.hasOwn(exportKinds, name) ? exportKinds[name] : undefined;
    if (!kind) return refuse(c, 404, "export/not-found", `There is no export "${name}"`);

    const period = readPeriod(c.req.query());
    if (!period) return refuse(c, 400, "validation-error", "start and end are calendar days");

    // The viewer is not part of the key: while one administrator's export is running, a second one
    // who asks for the same gets a 409.
    const id = [company.id, name, ...Object.values(c.req.query())].join(" ");
    if (db.runningExports.get(id)) return refuse(c, 409, "export/already-exists");
    db.runningExports.insert({ __typename: "RunningExport", id });
    later(4000, async () => {
      try {
        // The mark goes even if the export fails; otherwise the same request would be refused from
        // then on.
        await mailExport(context, viewer, company, kind, period);
      } finally {
        db.runningExports.remove(id);
      }
    });
    return c.body(null, 202);
  });
