/*
 * Takes an uploaded spreadsheet of people, checks it and queues it as an import. The caller's
 * rights, the company and the kind come first, then the file, then its mapping. If all hold, the
 * file and a PENDING record are stored, the answer is 202, and runImport is handed over for later.
 * What goes wrong in the rows themselves is therefore not part of this answer; it ends up in the
 * record.
 */
import { randomUUID } from "node:crypto";
import { Hono } from "hono";
import { bodyLimit } from "hono/body-limit";
import type { ImportType } from "../../core/graphql/types.generated";
import { largestImport } from "../../core/imports/readRows";
import { reaches } from "../access/reach";
import type { Backend } from "../backend";
import { ApiError } from "../errors";
import { isContentOf } from "../files/contentType";
import { contextOf } from "../request";
import { refuse } from "../rest/errors";
import { readRequest } from "./readRequest";
import { runImport } from "./runImport";

/**
 * The last part of the path picks the import type, which steers the plan, and the type under which
 * the file is kept.
 */
const kinds: Partial<Record<string, [type: ImportType, fileType: string]>> = {
  "users-add": ["USERS_ADD", "IMPORT_USERS_ADD"],
  "users-upsert": ["USERS_UPSERT", "IMPORT_USERS_UPSERT"],
  "users-update": ["USERS_UPDATE", "IMPORT_USERS_UPDATE"],
  "users-deactivate": ["USERS_DEACTIVATE", "IMPORT_USERS_DEACTIVATE"],
};

const mimetypes: Partial<Record<string, string>> = {
  csv: "text/csv",
  xlsx: "application/vnd.openxmlformats-officedocument.spreadsheetml.sheet",
};

// Besides the file, the mapping and the titles with their samples.
const limit = bodyLimit({
  maxSize: largestImport + 1024 * 1024,
  // Answers in the same form as the refusals below.
  onError: (c) => refuse(c, 413, "file/payload-too-large"),
});

/** Takes files of people. They are accepted at once, and read afterwards. */
export const importUploads = (backend: Backend) =>
  new Hono().post("/company/:companyId/:kind", limit, async (c) => {
    const context = contextOf(backend, c);
    const { db, isAdmin, later, now, uploads, viewer } = context;
    if (!viewer) return refuse(c, 401, "auth/login-required", "Sign in first");
    if (!isAdmin) return refuse(c, 403, "company/role-admin-required");
    const company = db.companies.get(c.req.param("companyId"));
    // A company out of reach is answered like one that doesn't exist.
    if (!company || !reaches(context, company.id)) return refuse(c, 404, "company/not-found");
    if (company.features.blockUpdateCompany) return refuse(c, 403, "company/users-blocked");
    const kind = kinds[c.req.param("kind")];
    if (!kind) return refuse(c, 404, "import/not-found");
    const [type, fileType] = kind;

    // A body that can't be read as a form becomes null and ends in the same 400 as a missing file.
    const form = await c.req.formData().catch(() => null);
    const file = form?.get("file");
    if (!form || !(file instanceof File)) return refuse(c, 400, "validation-error", "No file");
    const bytes = new Uint8Array(await file.arrayBuffer());
    // The last extension counts, in any case: "staff.2026.XLSX" gives xlsx. The browser's own
    // content type is not consulted.
    const mimetype = mimetypes[file.name.split(".").at(-1)?.toLowerCase() ?? ""];
    // The extension alone is not enough: the file must have bytes, and they must fit its name.
    if (!mimetype || !bytes.length || !isContentOf(file.name, bytes))
      return refuse(c, 400, "validation-error", "This is no spreadsheet");

    try {
      // Read before anything is stored, so a refused mapping leaves neither a file nor a record
      // behind.
      const request = readRequest(
        company,
        type === "USERS_ADD" || type === "USERS_UPSERT",
        form.get("mapping"),
        form.get("uidField"),
      );
      const createdAt = now().toISOString();
      const owner = { companyId: company.id, userId: viewer.id };
      // The file is kept first, because the record needs its id to find it again when the import
      // runs.
      const { id: fileId } = uploads.keep(
        {
          id: randomUUID(),
          originalName: file.name,
          mimetype,
          type: fileType,
          createdAt,
          ...owner,
        },
        bytes,
      );
      const record = db.imports.insert({
        __typename: "Import",
        id: randomUUID(),
        ...owner,
        type,
        status: "PENDING",
        createdAt,
        recap: null,
        fileId,
        request,
      });
      later(2000, () => runImport(context, record));
      return c.body(null, 202);
    } catch (error) {
      // Only errors meant for the caller become a 400. Anything else is thrown on, so that a fault
      // of the server doesn't look like bad input.
      if (!(error instanceof ApiError)) throw error;
      return refuse(c, 400, error.code, error.message);
    }
  });
