import { expect, test } from "vitest";
import { createApp } from "../app";
import { Backend } from "../backend";
import { stableId } from "../catalog/stableId";
import { visit } from "../testing";
import { operation } from "../testingOperations";

const companyId = "company-lumen";
const start = async (account: string) => {
  const backend = new Backend({ instant: true });
  const { ask } = await visit(createApp(backend), account);
  const run = async (name: string, variables: object) => {
    const { data, errors } = await ask(operation(name), variables);
    return Object({ ...data, code: errors?.[0]?.extensions.code });
  };
  const update = async (companyUpdateData: object, companyIdData = companyId) =>
    run("CompanyInfoUpdate", { companyIdData, companyUpdateData });
  return { db: backend.db, run, update };
};

test("a company's look and name change for everybody", async () => {
  const { run, update } = await start("admin");
  const address = { address1: "1 rue Neuve", zip: "69003", city: "Lyon", country: "FR" };
  const input = { displayName: " Lumen ", email: "cse@lumen.example", address, color: "#0AF" };
  expect((await update({ ...input, logoId: null })).code).toBeUndefined();
  const { viewer } = await run("RootIndex", {});
  expect(viewer.company).toMatchObject({
    displayName: "Lumen",
    logoUrl: null,
    featureConfig: { identityCustomisation: { colorPrimary: "#0AF" } },
  });
  const { company } = await run("CompanyProfileInfo", { companyId });
  expect(company.address).toMatchObject({ address1: "1 rue Neuve", zip: "69003" });
});

test.each([
  ["a half colour", { color: "#12" }],
  ["a name that is too long", { displayName: "a".repeat(21) }],
  ["no e-mail address", { email: "" }],
  ["an address without a city", { address: { city: " " } }],
  ["somebody's portrait as its logo", { logoId: "" }],
])("%s changes nothing", async (_what, input) => {
  const { db, update } = await start("admin");
  const portrait = db.users.find(({ avatarId, companyId: of }) => !!avatarId && of === companyId);
  const wrong = "logoId" in input ? { logoId: portrait?.avatarId } : input;
  const before = structuredClone(db.companies.get(companyId));
  expect((await update({ displayName: "Nouveau", ...wrong })).code).toBe("validation-error");
  expect(db.companies.get(companyId)).toEqual(before);
});

test("neither employees nor other companies change it, nor anybody when the platform keeps it", async () => {
  const color = "#000000";
  expect((await (await start("employee")).update({ color })).code).toMatch(/admin-required/);
  expect((await (await start("other-company")).update({ color })).code).toMatch(/not-found/);
  const { db, update } = await start("admin");
  db.companies.get(companyId)!.features.blockUpdateCompany = true;
  expect((await update({ color })).code).toBe("company/update-blocked");
});

test("only the platform's staff see a campaign before its time", async () => {
  const variables = { campaignId: stableId("campaign draft") };
  const preview = async (account: string) =>
    (await (await start(account)).run("SuperAdminCampaignPreviewView", variables)).campaign;
  expect(await preview("admin")).toBeNull();
  const campaign = await preview("superadmin");
  expect(campaign.status).toBe("DRAFT");
  expect(campaign.offersPagination.nodes).not.toEqual([]);
});

test("administrators read their company's invoices, the latest first", async () => {
  const ask = async (account: string) =>
    (await start(account)).run("CompanySubventionInvoices", { companyId, skip: 0, take: 10 });
  const { company } = await ask("admin");
  const { totalCount, nodes } = company.subventionInvoicePagination;
  expect(totalCount).toBeGreaterThan(20);
  const periods = nodes.map(({ periodStart }: { periodStart: string }) => periodStart);
  expect(periods).toEqual(periods.toSorted().toReversed());
  expect(nodes[0].invoice.file.url).toContain(".pdf");
  expect((await ask("employee")).code).toMatch(/admin-required/);
});
