import type { Context } from "hono";

/**
 * The JSON of a request; null for anything else. Forms of other sites can't send that type, so
 * nobody is signed in or acts through them.
 */
export const readJson = async (c: Context): Promise<unknown> =>
  c.req.header("content-type")?.startsWith("application/json")
    ? c.req.json().catch(() => null)
    : null;
