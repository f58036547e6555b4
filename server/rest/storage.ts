import { Hono } from "hono";
import { bodyLimit } from "hono/body-limit";
import { mayRead } from "../access/mayRead";
import { isSelfOrAdmin, isShown, reaches } from "../access/reach";
import type { Backend } from "../backend";
import type { Context } from "../context";
import { ApiError } from "../errors";
import { mayShowInline } from "../files/contentType";
import type { FileRecord } from "../files/records";
import { largestUpload } from "../files/uploads";
import { contextOf } from "../request";
import { refuse } from "./errors";

/** The form's own fields and boundaries, besides the file. */
const formOverhead = 16 * 1024;

/** What a company shows to all its people. Any other file is its person's and the administrators'. */
const shared = new Set(
  `ARTICLE_CATEGORY_COVER ARTICLE_COVER BRAND_COVER BRAND_LOGO CAMPAIGN_COVER
  CAMPAIGN_SELECTION_COVER CAMPAIGN_THUMBNAIL CATEGORY_BACKGROUND_IMAGE CATEGORY_ICON DOCUMENT
  GATHERING_COVER PICTURE_STOCK POINT_OF_CONTACT_PICTURE PUBLICATION_COVER SUBVENTION_SCHEMA_ICON
  USER_AVATAR`.split(/\s+/),
);

/** An attachment is for whoever may read what it comes with, for as long as it does. */
const isAttachedToReadable = (context: Context, { id }: FileRecord): boolean =>
  [context.db.articles, context.db.publications, context.db.gatherings].some((table) =>
    table.all().some((record) => record.attachmentIds.includes(id) && mayRead(context, record)),
  );

/** Lists of a company's people are for its administrators, and close to whoever is one no more. */
const isOfAdministration = ({ type }: FileRecord) => /^(EXPORT|IMPORT)_|_EXPORT$/.test(type);

export const mayReadFile = (context: Context, file: FileRecord): boolean => {
  if (file.type === "COMPANY_LOGO") return true;
  if (!context.viewer) return false;
  if (isOfAdministration(file)) return context.isAdmin && reaches(context, file.companyId);
  if (file.userId === context.viewer.id) return true;
  if (!shared.has(file.type))
    return (
      isSelfOrAdmin(context, file) ||
      (file.type.endsWith("_ATTACHMENT") &&
        !context.isSuspended &&
        isAttachedToReadable(context, file))
    );
  return !context.isSuspended && (file.companyId === null || isShown(context, file.companyId));
};

/** Pictures that the whole company sees may stay a while in the browser; nothing else outlives a sign-out. */
const cacheControl = ({ type, mimetype }: FileRecord) =>
  type === "COMPANY_LOGO" || (shared.has(type) && mimetype.startsWith("image/"))
    ? "private, max-age=3600"
    : "no-store";

const limit = bodyLimit({
  maxSize: largestUpload + formOverhead,
  onError: (c) => refuse(c, 413, "file/payload-too-large"),
});

export const storage = (backend: Backend) =>
  new Hono()
    .post("/", limit, async (c) => {
      const form = await c.req.formData().catch(() => null);
      if (!form) return refuse(c, 400, "validation-error", "This is no form");

      const upload = backend.uploads.claim(form.get("key"), form.get("token"));
      if (!upload)
        return refuse(c, 403, "file/upload-refused", "The upload is unknown or has been used");
      const file = form.get("file");
      if (!(file instanceof File) || [...form.keys()].join() !== "key,token,file")
        return refuse(
          c,
          400,
          "validation-error",
          "Every field in order, then the file, and nothing else",
        );
      try {
        backend.uploads.store(upload, new Uint8Array(await file.arrayBuffer()));
      } catch (error) {
        if (!(error instanceof ApiError)) throw error;
        return refuse(
          c,
          error.code === "file/payload-too-large" ? 413 : 400,
          error.code,
          error.message,
        );
      }
      return c.body(null, 204);
    })
    .get("/:id/:name", (c) => {
      const file = backend.db.files.get(c.req.param("id"));
      const bytes = file && backend.uploads.read(file.id);
      if (!bytes || !mayReadFile(contextOf(backend, c), file))
        return refuse(c, 404, "file/not-found");
      const isInline = mayShowInline(file.mimetype) && c.req.query("download") === undefined;
      return c.body(bytes, 200, {
        "Content-Type": file.mimetype,
        "Content-Disposition": `${isInline ? "inline" : "attachment"}; filename*=UTF-8''${encodeURIComponent(file.originalName)}`,
        "X-Content-Type-Options": "nosniff",
        // Not on what is shown: it would stop the browser's own PDF viewer.
        ...(!isInline && { "Content-Security-Policy": "default-src 'none'; sandbox" }),
        "Cache-Control": cacheControl(file),
      });
    });
