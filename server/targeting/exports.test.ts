/*
 * Asks for the export files over HTTP and reads them back as their recipient would. First come the
 * requests that must be refused, then the content of the CSV and the Excel file, then a query for
 * the values that occur in memberships. The content tests search for a demo person whose first
 * name looks like a formula.
 */
import readExcelFile from "read-excel-file/node";
import { beforeAll, expect, test } from "vitest";
import { createApp } from "../app";
import { demoCompanyId, otherCompanyId } from "../people/companies";
import { post, visit } from "../testing";

const app = createApp();
const counts = "/api/v1/cohort/users/export-with-beneficiaries-count";
const full = "/api/v1/cohort/users/export-filtered-full-users";
const everyone = { companyMembership: { state: { exclude: ["DEACTIVATED"] } } };
let admin: Record<string, string>;

beforeAll(async () => {
  admin = (await visit(app, "admin")).headers;
});

// Each case fails for one reason. Another company is answered as not found, not as forbidden.
test.each([
  ["a visitor", null, full, { filter: everyone, companyId: demoCompanyId }, 401],
  ["an employee", "employee", counts, { filter: everyone, beneficiaryType: ["USER"] }, 403],
  ["another company", "admin", full, { filter: everyone, companyId: otherCompanyId }, 404],
  [
    "a condition nobody knows",
    "admin",
    counts,
    { filter: { x: 1 }, beneficiaryType: ["USER"] },
    400,
  ],
  ["no filter", "admin", counts, { beneficiaryType: ["USER"] }, 400],
])("%s gets no file", async (_case, account, path, body, status) => {
  // An account of null visits without signing in.
  const { headers } = await visit(app, account);
  expect((await post(app, path, body, headers)).status).toBe(status);
});

test("the file names the people of the audience, and no cell runs", async () => {
  const filter = { ...everyone, search: "Somme" };
  const answer = await post(app, counts, { filter, beneficiaryType: ["USER", "CHILD"] }, admin);
  const [titles, ...rows] = (await answer.text()).split("\r\n");
  // USER adds no column of its own, only CHILD does. The mark at the start of the file is missing
  // here because text() drops it while decoding.
  expect(titles).toBe("Prénom;Nom;E-mail professionnel;Enfants");
  expect(rows).toHaveLength(1);
  // The apostrophe comes from csvCell, and the digit at the end is the number of children.
  expect(rows[0]).toMatch(/^'=Somme\(A1\);.*;\d$/);
});

test("the full file holds the company's own fields too, as text", async () => {
  const filter = { ...everyone, search: "Somme" };
  const answer = await post(app, full, { filter, companyId: demoCompanyId }, admin);
  const [sheet] = await readExcelFile(Buffer.from(await answer.arrayBuffer()));
  const [titles, person, ...others] = sheet!.data;
  expect(others).toEqual([]);
  expect(titles).toEqual(expect.arrayContaining(["Id", "Contrat", "Jours de télétravail"]));
  // No apostrophe in this file: the cell is stored as text, so the name can stand as it is.
  expect(person).toContain("=Somme(A1)");
});

test("an administrator reads which values occur; an employee doesn't", async () => {
  const query = `{ viewer { company { admin { membershipsMetadataContracts { value count } } } } }`;
  const told = await (await visit(app, "admin")).ask(query);
  // Contracts may come in any order and number, so only the presence of "CDI" with some count is
  // asked for.
  expect(told.data).toMatchObject({
    viewer: {
      company: {
        admin: {
          membershipsMetadataContracts: expect.arrayContaining([
            { value: "CDI", count: expect.any(Number) },
          ]),
        },
      },
    },
  });
  const refused = await (await visit(app, "employee")).ask(query);
  expect(refused.errors?.[0]?.extensions.code).toBe("company/role-admin-required");
});
