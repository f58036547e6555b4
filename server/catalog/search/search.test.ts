/*
 * Tests the search endpoint from end to end, with the real client library talking to the app in
 * memory. A key is first obtained by signing in as an account, and then used for searches whose
 * hits are checked. The expectations name campaigns and places from the seeded data, so a change
 * to the seeds can break them.
 */
import { liteClient, type LiteClient } from "algoliasearch/lite";
import { beforeAll, expect, test } from "vitest";
import { createApp } from "../../app";
import { visit } from "../../testing";
import type { SearchParameters } from "./search";

interface Hit {
  objectID: string;
  name: string;
  types: string[];
  _geoloc?: { lat: number; lng: number }[];
  _highlightResult: { name: { value: string } };
}

const app = createApp({ instant: true });

/** The hosted service's own client, with the handler in the place of the network. */
const clientFor = (apiKey: string): LiteClient =>
  liteClient("local", apiKey, {
    hosts: [{ url: "localhost/api/search", protocol: "http", accept: "readWrite" }],
    requester: {
      // Hands the client's request to the app without opening a connection. The client wants the
      // body as text and parses it itself; it turns error statuses into rejections, which the
      // refusal tests rely on.
      send: async ({ url, method, headers, data }) => {
        const answer = await app.request(url, { method, headers, body: String(data) });
        return { status: answer.status, content: await answer.text(), isTimedOut: false };
      },
    },
  });

/**
 * The key and the catalog id both depend on the account's company, so tests compare companies by
 * signing in as different accounts.
 */
const keyOf = async (account: string) => {
  const { data } = await (
    await visit(app, account)
  ).ask("{ userAlgoliaSecuredKeyAPi catalog { id } }");
  return data as { userAlgoliaSecuredKeyAPi: string; catalog: { id: string } };
};

let client: LiteClient;
beforeAll(async () => {
  client = clientFor((await keyOf("employee")).userAlgoliaSecuredKeyAPi);
});

/**
 * The default for `by` is evaluated at each call, so it picks up the client that `beforeAll` has
 * set by then. One request is sent, hence the single result.
 */
const find = async (parameters: SearchParameters, indexName = "campaign_fr", by = client) => {
  const { results } = await by.searchForHits<Hit>([{ indexName, ...parameters }]);
  const [result] = results;
  if (!result) throw new Error("no result");
  return result;
};

// In turn: a missing accent, two swapped letters, an unfinished last word, capitals, and an
// apostrophe that separates words.
test.each([
  ["cinelune", "Cinélune – "],
  ["Cinélnue", "Cinélune – "],
  ["places ciném", "Places de cinéma"],
  ["FEERILAND", "Féeriland – "],
  ["d’azur", "Les Écrans d’Azur"],
])("%s finds %s first", async (query, name) => {
  const { hits } = await find({ query });
  expect(hits[0]?.name).toContain(name);
});

test("what nothing is named like finds nothing", async () => {
  expect(await find({ query: "xylophone quantique" })).toMatchObject({
    nbHits: 0,
    nbPages: 0,
    hits: [],
  });
});

test("each language has its index", async () => {
  const french = await find({ query: "carte cadeau mode" });
  const english = await find({ query: "fashion gift card" }, "campaign_en");
  expect(english.hits[0]?.objectID).toBe(french.hits[0]?.objectID);
  // The mark surrounds the word as written in the name, capital included, although the query was
  // in lower case.
  expect(english.hits[0]?._highlightResult.name.value).toContain("<em>Fashion</em>");
});

test("pages follow one another without gap or repetition", async () => {
  const all = await find({ hitsPerPage: 1000 });
  const ids: string[] = [];
  // Relies on the default page size of 20: with 45 hits, pages 0, 1 and 2 are fetched. The single
  // large request before serves as the reference for order and number.
  for (let page = 0; page < (all.nbHits ?? 0) / 20; page += 1)
    ids.push(...(await find({ page })).hits.map(({ objectID }) => objectID));
  expect(ids).toEqual(all.hits.map(({ objectID }) => objectID));
  expect(ids.length).toBe(all.nbHits);
});

test("facet filters join their members by AND and the choices in one by OR", async () => {
  const { hits } = await find({ facetFilters: [["types:TICKET", "types:URL"]], hitsPerPage: 1000 });
  expect(hits.length).toBeGreaterThan(50);
  expect(hits.every(({ types }) => types.includes("TICKET") || types.includes("URL"))).toBe(true);
  // Two members at the top level must both hold, so this finds fewer campaigns than the same two
  // as choices in one list.
  const both = await find({ facetFilters: ["types:TICKET", "types:URL"], hitsPerPage: 1000 });
  expect(both.nbHits).toBeLessThan(hits.length);
  // The same condition in the text syntax. The counts agree only as long as the NOT branch adds no
  // campaign that is not published.
  const text = await find({
    filters: "types:TICKET AND (types:URL OR NOT status:PUBLISHED)",
    hitsPerPage: 1000,
  });
  expect(text.nbHits).toBe(both.nbHits);
});

test.each<[string, SearchParameters]>([
  ["a radius", { aroundLatLng: "45.76, 4.85", aroundRadius: 20_000 }],
  ["a box", { insideBoundingBox: [[45.6, 4.6, 45.9, 5]] }],
  ["a polygon", { insidePolygon: [[45.6, 4.6, 45.9, 4.6, 45.9, 5, 45.6, 5]] }],
])("%s around Lyon holds only campaigns with a shop there", async (_area, parameters) => {
  const { hits } = await find({ ...parameters, hitsPerPage: 1000 });
  expect(hits.length).toBeGreaterThan(3);
  // The tolerance is wider than each of the three areas: 20 km is about 0.18 degrees of latitude,
  // against the 0.3 allowed here.
  const inLyon = ({ lat, lng }: { lat: number; lng: number }) =>
    Math.abs(lat - 45.76) < 0.3 && Math.abs(lng - 4.85) < 0.4;
  // One shop near Lyon is enough; a campaign may have others elsewhere.
  expect(hits.every(({ _geoloc }) => _geoloc?.some(inLyon))).toBe(true);
});

test("a company's own offers are found with its key alone", async () => {
  const { catalog } = await keyOf("employee");
  const internal = { facetFilters: [`internalForCatalogIds:${catalog.id}`] };
  // The first count shows that such offers exist, without which the zero for the other company
  // would prove nothing.
  expect((await find(internal)).nbHits).toBeGreaterThan(0);
  const other = clientFor((await keyOf("other-company")).userAlgoliaSecuredKeyAPi);
  expect((await find(internal, "campaign_fr", other)).nbHits).toBe(0);
  await expect(find({}, "campaign_fr", clientFor("forged"))).rejects.toThrow(
    "Invalid Application-ID",
  );
});

test("a filter that cannot be read is refused, not ignored", async () => {
  // After the open bracket the parser needs another token and finds none.
  await expect(find({ filters: "types:TICKET AND (" })).rejects.toThrow("ends too early");
});
