/*
 * Reads the grantees of one allowance from the first data as the table, the screens and the export
 * show them. Its id is looked up once, before the tests, and all of them use it.
 */
import { expect, test } from "vitest";
import { createApp } from "../app";
import { visit } from "../testing";
import { operation } from "../testingOperations";

const app = createApp({ instant: true });
const { ask, headers } = await visit(app, "admin");
const { data: found } = await ask(
  `{ company(companyId: "company-lumen") {
    subventionPagination(filter: { name: { search: "Chèque culture" } }) { edges { node { id } } } } }`,
);
const subventionId: string = Object(found).company.subventionPagination.edges[0].node.id;

/**
 * `Object` turns missing data into an empty object, so a failed query throws here when
 * `userPagination` is read.
 */
const grantees = async (variables: object) => {
  const { data } = await ask(operation("SubventionDetailGrantees"), { subventionId, ...variables });
  return Object(data).subvention.userPagination;
};

test("grantees are searched, sorted and counted by what they have used", async () => {
  // Skipping one row checks that the order also holds past the start of the list.
  const all = await grantees({ take: 2, skip: 1, sorter: { amountConsumed: "DESC" } });
  const [first, second] = all.edges;
  expect(first.amountConsumed).toBeGreaterThanOrEqual(second.amountConsumed);
  // Taking 0 rows still gives the total, and the two filters must split the grantees without
  // overlap or gap.
  const [unused, used] = await Promise.all(
    [false, true].map((hasConsumed) => grantees({ take: 0, filter: { hasConsumed } })),
  );
  expect(unused.totalCount + used.totalCount).toBe(all.totalCount);
  // One word is from the name and the other from the e-mail address, so the search must look
  // across fields.
  const camille = await grantees({ filter: { search: "rousseau employee@demo" } });
  expect(camille.edges[0].grantees).toMatchObject([{ target: { firstName: "Camille" } }]);
});

test.each([
  ["SubventionDetail", {}],
  ["SubventionDetailInfoCard", { filter: { hasConsumed: false } }],
  ["SubventionsList", { companyId: "company-lumen", take: 10 }],
])("%s answers every field that its screen selects", async (name, variables) => {
  const { data, errors } = await ask(operation(name), { subventionId, ...variables });
  expect(errors).toBeUndefined();
  expect(data).toBeTruthy();
});

test("the export holds everybody, as text, for the company's administrators alone", async () => {
  const path = `/api/v1/subvention/${subventionId}/export-grantees`;
  const file = await (await app.request(path, { headers })).text();
  const { totalCount } = await grantees({ take: 0 });
  // One line is the heading: 10 grantees make 11 lines.
  expect(file.trim().split("\r\n")).toHaveLength(totalCount + 1);
  // The apostrophe makes a spreadsheet show a leading equals sign as text instead of computing a
  // formula.
  expect(file).toContain("'=Somme");
  for (const [account, status] of [
    ["employee", 403],
    ["other-company", 404],
  ] as const) {
    const other = await visit(app, account);
    expect((await app.request(path, { headers: other.headers })).status).toBe(status);
  }
});
