import type { Context } from "hono";
import type { ContentfulStatusCode } from "hono/utils/http-status";
import type { Failure } from "../controls";
import { ConnectionLost } from "../errors";

interface Form {
  /** The status when none was asked for. */
  status: ContentfulStatusCode;
  body: (code: string, message: string) => object;
}

const rest: Form = { status: 500, body: (code, message) => ({ code, message }) };

/** Fails a call as it was asked for. */
export const answerFailure = (
  c: Context,
  failure: Failure,
  { status, body }: Form = rest,
): Response => {
  if (failure.network) throw new ConnectionLost();
  const wanted = (failure.status ?? status) as ContentfulStatusCode;
  return c.json(body(failure.code ?? "default", "Failed on request"), wanted);
};
