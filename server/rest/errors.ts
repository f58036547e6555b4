import type { Context } from "hono";
import type { ContentfulStatusCode } from "hono/utils/http-status";

/** How every REST path refuses: the code that the client reads, and a message for people. */
export const refuse = (
  c: Context,
  status: ContentfulStatusCode,
  code: string,
  message: string = code,
) => c.json({ code, message }, status);
