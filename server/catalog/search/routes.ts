/*
 * Serves the search protocol over HTTP: single queries, batches of queries, and usage events. A
 * middleware first requires a key that belongs to a company. Each body is then checked against a
 * schema, and `answer` builds that company's index in the requested language and runs `search` on
 * it. Filter errors thrown on the way become 400 answers in one shared handler.
 */
import { Hono, type Context } from "hono";
import * as z from "zod/mini";
import type { Backend } from "../../backend";
import { fileUrl } from "../../files/resolvers";
import { companyOfSearchKey } from "../../people/resolvers";
import { FilterError } from "./filters";
import { campaignIndex } from "./records";
import { search, type SearchParameters } from "./search";

const numbers = z.array(z.array(z.number()));

/**
 * Loose, so that keys not listed here survive the check; `facetFilters` reaches `search` that way,
 * unchecked in shape. Negative or fractional pages are refused.
 */
const searchParameters = z.looseObject({
  query: z.optional(z.string()),
  page: z.optional(z.int().check(z.nonnegative())),
  hitsPerPage: z.optional(z.int().check(z.nonnegative())),
  filters: z.optional(z.string()),
  facets: z.optional(z.array(z.string())),
  attributesToRetrieve: z.optional(z.array(z.string())),
  clickAnalytics: z.optional(z.boolean()),
  aroundLatLng: z.optional(z.string()),
  aroundRadius: z.optional(z.union([z.number(), z.literal("all")])),
  insideBoundingBox: z.optional(numbers),
  insidePolygon: z.optional(numbers),
});

const searchRequests = z.object({
  requests: z.array(z.extend(searchParameters, { indexName: z.string() })).check(z.maxLength(50)),
});

const insightsEvents = z.object({
  events: z.array(
    z.looseObject({
      eventType: z.enum(["click", "conversion", "view"]),
      eventName: z.string(),
      index: z.string(),
    }),
  ),
});

const refuse = (c: Context, status: 400 | 403 | 404 | 422, message: string) =>
  c.json({ message, status }, status);

/**
 * The client names its key in a header, or in the address to spare browsers a preliminary request;
 * its analytics write that name in capitals.
 */
const companyOf = ({ req }: Context): string | undefined =>
  companyOfSearchKey(
    req.header("x-algolia-api-key") ??
      req.query("x-algolia-api-key") ??
      req.query("X-Algolia-API-Key") ??
      "",
  );

/**
 * The index name does nothing but choose the language; names not listed here count as indexes that
 * do not exist.
 */
const languages: Partial<Record<string, "fr" | "en">> = { campaign_fr: "fr", campaign_en: "en" };

/** The hosted search index's own protocol, so that its client runs unchanged against `/api/search`. */
export const searchIndex = (backend: Backend) => {
  const answer = (c: Context, companyId: string, index: string, parameters: SearchParameters) => {
    const language = languages[index];
    if (!language) return undefined;
    const { db, clock } = backend;
    const { origin } = new URL(c.req.url);
    // Addresses are built on the origin of the current request. A picture without a record or a
    // file gives null.
    const urlOf = (pictureId: string) => {
      const file = db.files.get(db.pictures.get(pictureId)?.fileId);
      return file ? fileUrl(file, origin) : null;
    };
    // The onlooker is a company, not a person, so two users with keys of the same company get the
    // same hits. The index is rebuilt for each query, so changes in the database show at once.
    const onlooker = { db, company: { id: companyId }, now: clock.now };
    return search(campaignIndex(onlooker, language, urlOf), index, parameters);
  };

  // The key check must be registered before the routes, as Hono runs handlers in that order. It
  // also means that the empty-string fallbacks in the routes below only satisfy the type checker.
  return new Hono()
    .use(async (c, next) =>
      companyOf(c) ? next() : refuse(c, 403, "Invalid Application-ID or API key"),
    )
    .onError((error, c) => {
      if (error instanceof FilterError) return refuse(c, 400, error.message);
      throw error;
    })
    .post("/1/indexes/:index/queries", async (c) => {
      // A body that is not JSON becomes null, which the schema refuses, so it ends as a 400
      // instead of an unhandled error.
      const body = searchRequests.safeParse(await c.req.json().catch(() => null));
      if (!body.success) return refuse(c, 400, z.prettifyError(body.error));
      const results = body.data.requests.map(({ indexName, ...parameters }) =>
        answer(c, companyOf(c) ?? "", indexName, parameters),
      );
      // One unknown index refuses the whole batch, even if the other requests have results.
      return results.includes(undefined)
        ? refuse(c, 404, "Index does not exist")
        : c.json({ results });
    })
    .post("/1/indexes/:index/query", async (c) => {
      const body = searchParameters.safeParse(await c.req.json().catch(() => null));
      if (!body.success) return refuse(c, 400, z.prettifyError(body.error));
      const result = answer(c, companyOf(c) ?? "", c.req.param("index"), body.data);
      return result ? c.json(result) : refuse(c, 404, "Index does not exist");
    })
    .post("/1/events", async (c) => {
      // Events are only checked for their shape and acknowledged; nothing is stored.
      const body = insightsEvents.safeParse(await c.req.json().catch(() => null));
      return body.success
        ? c.json({ status: 200, message: "OK" })
        : refuse(c, 422, z.prettifyError(body.error));
    });
};
