/*
 * Checks filtering, sorting and paging together through `listOf`, on four small rows. The tables
 * of cases each give a filter or a sorter and the ids expected back, joined into one string, so a
 * case checks both which rows pass and their order. The helper `fields` stands for values that a
 * resolver would compute, since the rows don't hold them.
 */
import { describe, expect, test } from "vitest";
import { listOf, type ListArgs } from "./list";

/**
 * The gaps are deliberate: `a` has no site, `c` has neither age nor moment, and `d` falls at 23:00
 * UTC on 31 January, which is already 1 February in Paris.
 */
const rows = [
  {
    id: "a",
    name: "Élodie Martin",
    age: 30,
    site: null,
    at: "2024-03-05T10:00:00.000Z",
    tags: ["x"],
  },
  {
    id: "b",
    name: "elodie Roux d'Or",
    age: 41,
    site: "Lyon",
    at: "2024-03-06T10:00:00.000Z",
    tags: [],
  },
  { id: "c", name: "Zoé Łukasz", age: null, site: "Paris", at: null, tags: ["x", "y"] },
  { id: "d", name: "Noé 10", age: 9, site: "Lyon", at: "2024-01-31T23:00:00.000Z", tags: ["y"] },
];

const fields = {
  // The null site of `a` is harmless here, because the search skips whatever is not a string.
  search: (row: (typeof rows)[number]) => [row.name, row.site],
  sites: (row: (typeof rows)[number]) => row.site,
  // Only `b` has a parent, which is `a`; the other rows give null, and a condition on a field of
  // that parent then sees null too.
  parent: (row: (typeof rows)[number]) =>
    rows.find(({ id }) => id === "a" && row.id === "b") ?? null,
  // Only `a` has children, `b` and `d`, both in Lyon. The others have an empty list, which passes
  // any NONE and fails any SOME.
  children: (row: (typeof rows)[number]) => (row.id === "a" ? [rows[1], rows[3]] : []),
  custom: ({ age, site }: (typeof rows)[number]) => ({ age, site }),
};

const ids = (args: ListArgs) =>
  listOf(rows, args, fields)
    .nodes.map(({ id }) => id)
    .join("");

describe("filters", () => {
  // The day cases rest on `d`: a lower bound of 2024-02-01 lets it in and an upper bound of
  // 2024-01-31 leaves it out, as its day in Paris is 1 February.
  test.each<[string, object, string]>([
    ["no condition", { id: null, site: {} }, "abcd"],
    ["is", { id: { is: "b" } }, "b"],
    ["is null", { site: { is: null } }, "a"],
    ["is not null", { site: { isNot: null } }, "bcd"],
    ["not in", { id: { notIn: ["a", "b"] } }, "cd"],
    ["search without accents and case, words in any order", { search: "LYON élo" }, "b"],
    ["search with the apostrophe of a phone's keyboard", { search: "d’Or" }, "b"],
    ["contains", { name: { contains: "ELODIE" } }, "ab"],
    ["moments", { at: { gte: "2024-03-05T10:00:00.000Z", lt: "2024-03-06T10:00:00.000Z" } }, "a"],
    [
      "days, from their first moment in Paris",
      { at: { gte: "2024-02-01", lte: "2024-03-05" } },
      "ad",
    ],
    ["days, until their last", { at: { lte: "2024-01-31" } }, ""],
    ["a range leaves rows without value out", { age: { gte: 9, lte: 40 } }, "ad"],
    ["or keeps them", { age: { gte: 40, nulls: "INCLUDED" } }, "bc"],
    ["or asks for them alone", { age: { nulls: "ONLY" } }, "c"],
    ["list of accepted values", { sites: ["Lyon"] }, "bd"],
    ["exclude", { tags: { exclude: { values: ["x"], mode: "ONE_OF" } } }, "bd"],
    ["record within a record", { parent: { name: { search: "martin" } } }, "b"],
    ["no record within", { parent: { id: { is: null } } }, "acd"],
    ["some and none of a list", { children: { SOME: { id: { is: "d" } } } }, "a"],
    ["none", { children: { NONE: { site: { is: "Lyon" } } } }, "bcd"],
    [
      "values by key, all of them",
      {
        custom: [
          { key: "age", gte: 10 },
          { key: "site", in: ["Lyon"] },
        ],
      },
      "b",
    ],
    [
      "either, within all",
      { site: { is: "Lyon" }, OR: [{ id: { is: "a" } }, { id: { is: "d" } }] },
      "d",
    ],
  ])("%s", (_name, filter, expected) => {
    expect(ids({ filter })).toBe(expected);
  });

  test("a condition that nothing can check fails instead of answering all rows", () => {
    // The name is neither in the rows nor in `fields`, so reading it throws; in the next case the
    // field exists but the operator `like` does not.
    expect(() => ids({ filter: { salary: { is: 1 } } })).toThrow(/salary/);
    expect(() => ids({ filter: { id: { like: "a" } } })).toThrow(/like/);
  });
});

// Nulls show in the age cases: `c` stays last whether the order is 9, 30, 41 or 41, 30, 9. In the
// last case Lyon comes first, where age puts `d` (9) before `b` (41).
test.each<[string, object, string]>([
  ["texts by language, accents aside", { name: "ASC" }, "abdc"],
  ["rows without value last, up", { age: "ASC" }, "dabc"],
  ["rows without value last, down", { age: "DESC" }, "badc"],
  ["a constant's name, with an order", { field: "AGE", order: "ASC" }, "dabc"],
  [
    "several in turn",
    [
      { field: "site", direction: "ASC" },
      { field: "age", direction: "ASC" },
    ],
    "dbca",
  ],
])("sorts: %s", (_name, sorter, expected) => {
  expect(ids({ sorter })).toBe(expected);
});

test("pages by offset and by number", () => {
  // Cursors are positions in the whole list, so the first row after a skip of 1 has cursor 1.
  expect(listOf(rows, { take: 2, skip: 1 })).toMatchObject({
    totalCount: 4,
    edges: [{ cursor: "1", node: { id: "b" } }, { node: { id: "c" } }],
    pageInfo: { hasNextPage: true, hasPreviousPage: true, page: null },
  });
  // Page 2 of 3 rows starts at offset 3, which leaves only `d`; 4 rows in pages of 3 make 2 pages.
  expect(listOf(rows, { page: 2, limit: 3 })).toMatchObject({
    nodes: [{ id: "d" }],
    pageInfo: { hasNextPage: false, page: 2, totalPages: 2 },
  });
  // A size of 0 is allowed and still counts the rows, while a negative offset is refused.
  expect(listOf(rows, { take: 0 })).toMatchObject({ totalCount: 4, nodes: [] });
  expect(() => listOf(rows, { skip: -1 })).toThrow(/skip/);
});
