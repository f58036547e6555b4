// @vitest-environment happy-dom
import { gql } from "@apollo/client";
import { beforeEach, expect, test, vi } from "vitest";
import { createGraphqlClient } from "./client";

vi.mock("../links/loadPage", () => ({ loadPage: vi.fn() }));
vi.spyOn(console, "error").mockImplementation(() => {});

let page = 0;
// The list of lost changes lives in the onceLink module and outlasts each test. A path of its own
// for each test makes onceLink drop what an earlier one left there.
beforeEach(() => window.history.replaceState(null, "", `/page/${(page += 1)}`));

/**
 * "lost" and "gateway" bring no GraphQL errors, so the outcome is unknown and the change is
 * remembered. "refused" is an answer and settles it. "signed out" is an UnauthorizedError, which
 * settles nothing.
 */
type Outcome = "done" | "lost" | "gateway" | "refused" | "signed out";
const lostOnes: readonly Outcome[] = ["lost", "gateway"];

/** Sends changes one after the other and numbers their keys in the order in which they came up. */
const keysOf = async (...sent: [field: string, text: string, outcome: Outcome][]) => {
  const keys: string[] = [];
  for (const [field, text, outcome] of sent) {
    // A new client for each change does no harm: all of them share the one onceLink and its
    // memory.
    const client = createGraphqlClient(async (_url, init) => {
      const { extensions } = JSON.parse(String(init?.body));
      keys.push(extensions.idempotencyKey);
      if (outcome === "lost") throw new TypeError("Failed to fetch");
      if (outcome === "gateway") return new Response("Bad gateway", { status: 502 });
      const name = outcome === "signed out" ? "UnauthorizedError" : "Error";
      return Response.json(
        outcome === "done" ? { data: { [field]: true } } : { errors: [{ name, message: "no" }] },
      );
    });
    const mutation = gql(`mutation Change($text: String) { ${field}(text: $text) }`);
    const answer = client.mutate({ mutation, variables: { text } });
    await (outcome === "done" ? answer : answer.catch(() => {}));
  }
  // Each key is named by its place among the different ones: keys x, y, x give known x, y and the
  // text "010". The same digit therefore means the same key.
  const known = [...new Set(keys)];
  // A missing key would count as one more different value and could pass for a new key, so each
  // has to be there.
  expect(known.every(Boolean)).toBe(true);
  return keys.map((key) => known.indexOf(key)).join("");
};

test.each(lostOnes)(
  "the same content goes with the same key until it is answered (%s)",
  async (how) => {
    expect(
      await keysOf(
        ["articleAdd", "a", how],
        ["articleAdd", "a", how],
        ["articleAdd", "a", "done"],
        ["articleAdd", "a", "done"],
      ),
    ).toBe("0001");
  },
);

// Each text is traced through the lists in oneTimeChanges. For the password, "a" is lost with key
// 0, "b" is done with key 1 and, as the change ends itself, drops the lost one, so "a" comes back
// with key 2. When "b" is refused instead, it ends nothing and "a" still goes with key 0. A done
// newsletterEdit ends newsletterSendTest, but not newsletterSend, whose list is empty.
test.each<[string, Parameters<typeof keysOf>, string]>([
  [
    "other content",
    [
      ["articleAdd", "a", "lost"],
      ["articleAdd", "b", "done"],
    ],
    "01",
  ],
  [
    "a refusal",
    [
      ["articleAdd", "a", "refused"],
      ["articleAdd", "a", "done"],
    ],
    "01",
  ],
  [
    "an ended session",
    [
      ["articleAdd", "a", "lost"],
      ["articleAdd", "a", "signed out"],
      ["articleAdd", "a", "done"],
    ],
    "000",
  ],
  [
    "others of a batch",
    [
      ["articleAdd", "a", "lost"],
      ["articleAdd", "b", "done"],
      ["articleAdd", "a", "done"],
    ],
    "010",
  ],
  [
    "a save before sending",
    [
      ["newsletterSend", "a", "lost"],
      ["newsletterEdit", "b", "done"],
      ["newsletterSend", "a", "done"],
    ],
    "010",
  ],
  [
    "a value changed meanwhile",
    [
      ["authenticationPasswordUpdate", "a", "lost"],
      ["authenticationPasswordUpdate", "b", "done"],
      ["authenticationPasswordUpdate", "a", "done"],
    ],
    "012",
  ],
  [
    "a change that was refused meanwhile",
    [
      ["authenticationPasswordUpdate", "a", "lost"],
      ["authenticationPasswordUpdate", "b", "refused"],
      ["authenticationPasswordUpdate", "a", "done"],
    ],
    "010",
  ],
  [
    "a correction of what was to be sent as a test",
    [
      ["newsletterSendTest", "a", "lost"],
      ["newsletterEdit", "b", "done"],
      ["newsletterSendTest", "a", "done"],
    ],
    "012",
  ],
  [
    "the other decision",
    [
      ["proofFileApprove", "a", "lost"],
      ["proofFileReject", "a", "done"],
      ["proofFileApprove", "a", "done"],
      ["proofFileReject", "a", "lost"],
      ["proofFileApprove", "a", "done"],
      ["proofFileReject", "a", "done"],
    ],
    "012345",
  ],
  [
    "what was taken back",
    [
      ["cartItemCreate", "a", "lost"],
      ["cartItemDelete", "b", "done"],
      ["cartItemCreate", "a", "done"],
    ],
    "012",
  ],
])("after %s", async (_what, sent, keys) => {
  expect(await keysOf(...sent)).toBe(keys);
});

// None of the three has an entry in oneTimeChanges, so a lost one isn't remembered and each try
// gets its own key.
test.each(["companyUpdate", "favoriteCampaignToggle", "highlightDelete"])(
  "%s says how things are to be, each time",
  async (field) => {
    expect(await keysOf([field, "a", "lost"], [field, "a", "lost"], [field, "a", "done"])).toBe(
      "012",
    );
  },
);

test("on another page, and back from one, the same content is meant anew", async () => {
  const sent: string[] = [];
  const client = createGraphqlClient(async (_url, init) => {
    const { extensions } = JSON.parse(String(init?.body));
    // Queries get no key from onceLink, so the one below leaves no trace here.
    if (extensions.idempotencyKey) sent.push(extensions.idempotencyKey);
    throw new TypeError("Failed to fetch");
  });
  const add = () => client.mutate({ mutation: gql("mutation Add { articleAdd }") }).catch(() => {});
  const go = (path: string) => window.history.replaceState(null, "", path);

  go("/here");
  await add();
  await add();
  go("/there");
  await add();
  go("/here");
  // A query is enough to forget: onceLink drops what belongs to other paths before it looks at the
  // kind of operation. Without this request, the change lost on /there would still be known on the
  // way back.
  await client.query({ query: gql("query RootIndex { articles }") }).catch(() => {});
  go("/there");
  await add();
  expect(sent[1]).toBe(sent[0]);
  // Four changes were sent: two on /here with one key, then one for each visit to /there, which
  // makes three keys.
  expect(new Set(sent).size).toBe(3);
});
