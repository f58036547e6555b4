/*
 * Turns a file id into a JSON answer with its current address.
 */
import { Hono } from "hono";
import type { Backend } from "../backend";
import { contextOf } from "../request";
import { refuse } from "../rest/errors";
import { mayReadFile } from "../rest/storage";
import { fileUrl } from "./resolvers";

/** Where the files are that links from outside the application name. */
export const fileLinks = (backend: Backend) =>
  new Hono().get("/:id/resolve", (c) => {
    const context = contextOf(backend, c);
    const file = context.db.files.get(c.req.param("id"));
    // Missing, deleted and forbidden files get the same 404, so a caller can't learn that a file
    // exists.
    if (!file || file.deletedAt || !mayReadFile(context, file))
      return refuse(c, 404, "file/not-found");
    // Not cached, so that each request checks access anew.
    return c.json({ url: fileUrl(file, context.origin, true) }, 200, {
      "Cache-Control": "no-store",
    });
  });
