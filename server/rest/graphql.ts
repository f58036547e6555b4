/*
 * Receives GraphQL operations over HTTP and settles what comes before their execution. A failure
 * asked for through the controls wins over maintenance, and both answer before the caller's
 * context is built. What gets past them is executed for the viewer found in the request.
 */
import { Hono } from "hono";
import * as z from "zod/mini";
import { admitPerson } from "../allowances/newcomers";
import type { Backend } from "../backend";
import { answerGraphQL } from "../graphql/execute";
import { readJson } from "../readJson";
import { contextOf } from "../request";
import { answerFailure } from "./failure";

const graphQLRequest = z.object({
  query: z.string(),
  variables: z.nullish(z.record(z.string(), z.unknown())),
  operationName: z.nullish(z.string()),
  extensions: z.nullish(
    z.object({ idempotencyKey: z.optional(z.string().check(z.maxLength(100))) }),
  ),
});

const error = (code: string, message: string, data?: object) => ({
  data: null,
  errors: [{ message, extensions: { code, ...(data && { data }) } }],
});

/**
 * Finds the first named operation in the text: "query Viewer { viewer { id } }" gives "Viewer",
 * and an anonymous query gives an empty name.
 */
const nameOf = (query: string) => /\b(?:query|mutation)\s+(\w+)/.exec(query)?.[1] ?? "";

export const graphQL = (backend: Backend) =>
  new Hono().post("/", async (c) => {
    const request = graphQLRequest.safeParse(await readJson(c));
    if (!request.success)
      return c.json(error("graphql/refused-query", "This is no GraphQL request"), 400);

    const { controls } = backend;
    const failure = await controls.next(request.data.operationName ?? nameOf(request.data.query));
    // Failures use status 200 and the GraphQL error shape here, unless the failure brings its own
    // status.
    if (failure) return answerFailure(c, failure, { status: 200, body: error });
    if (controls.maintenance)
      return c.json(
        error("maintenance/in-progress", "Maintenance is in progress", controls.maintenance),
      );

    const context = contextOf(backend, c);
    admitPerson(context, context.viewer);
    const answer = () => answerGraphQL(request.data, context);
    const key = request.data.extensions?.idempotencyKey;
    // The viewer's id is part of the key, so two people who send the same key do not share an
    // answer. Without a key or a viewer, the operation runs each time.
    const { status, body } =
      key && context.viewer
        ? await backend.answeredChanges.once(`${context.viewer.id} ${key}`, answer)
        : await answer();
    return c.json(body, status);
  });
