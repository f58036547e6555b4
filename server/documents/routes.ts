/*
 * Serves a folder as a zip download. The handler turns callers away in a fixed order, 401 without
 * a viewer, then 403 without admin rights, then 404, and only then builds the archive.
 */
import { Hono } from "hono";
import { reaches } from "../access/reach";
import type { Backend } from "../backend";
import { contextOf } from "../request";
import { refuse } from "../rest/errors";
import { archiveOf } from "./archive";

/** The download of a folder with all that is in it. */
export const driveExport = (backend: Backend) =>
  new Hono().get("/folder/:id/export", (c) => {
    const context = contextOf(backend, c);
    if (!context.viewer) return refuse(c, 401, "auth/login-required", "Sign in first");
    if (!context.isAdmin) return refuse(c, 403, "company/role-admin-required");
    const folder = context.db.companyFolders.get(c.req.param("id"));
    // A folder that does not exist and one the caller does not reach get the same 404 answer.
    if (!folder || !reaches(context, folder.companyId))
      return refuse(c, 404, "company-folder/not-found");
    return c.body(archiveOf(context.db, context.uploads, folder), 200, {
      "Content-Type": "application/zip",
      "Content-Disposition": `attachment; filename*=UTF-8''${encodeURIComponent(folder.name)}.zip`,
      "X-Content-Type-Options": "nosniff",
      "Cache-Control": "no-store",
    });
  });
