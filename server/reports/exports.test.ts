/*
 * Follows mailed exports from the request to the downloaded file: who may ask, what the files
 * contain and who may open them later. Most tests share one backend, so those that wait for a mail
 * there empty the outbox first. The test about repeated requests has a backend of its own, since
 * it needs an export that stays unfinished.
 */
import { strFromU8, unzipSync } from "fflate";
import { expect, test } from "vitest";
import { createApp } from "../app";
import { Backend } from "../backend";
import { visit } from "../testing";

const backend = new Backend({ instant: true });
const app = createApp(backend);
const ask = async (account: string, path: string) =>
  app.request(`/api/export/async/companies/${path}`, await visit(app, account));

// Someone of the wrong company gets 404 and not 403, the same as for a kind that doesn't exist;
// month 13 makes the period invalid.
test.each([
  ["employee", "company-lumen/users", 403],
  ["other-company", "company-lumen/users", 404],
  ["admin", "company-lumen/secrets", 404],
  ["admin", "company-lumen/transactions?start=2024-13-01", 400],
])("%s gets no export of %s", async (account, path, status) => {
  expect((await ask(account, path)).status).toBe(status);
});

// The second value is how some entry of the zip has to begin; an xlsx is a zip too. Looking for
// sheet4 shows that subventions has several sheets.
test.each([
  ["users", "xl/worksheets/sheet1.xml"],
  ["beneficiaries", "xl/worksheets/sheet1.xml"],
  ["beneficiaries-proofs", "Rousseau Camille - "],
  ["transactions", "xl/worksheets/sheet1.xml"],
  ["subventions?start=2000-01-01&end=2100-12-31", "xl/worksheets/sheet4.xml"],
  ["gestion?aggregate=true", "xl/worksheets/sheet1.xml"],
])("the export of %s comes by mail, for administrators alone", async (kind, entry) => {
  backend.outbox.mails.length = 0;
  expect((await ask("admin", `company-lumen/${kind}`)).status).toBe(202);
  // The 202 comes before the file is ready, so the mail is waited for.
  await expect.poll(() => backend.outbox.mails.length).toBe(1);
  const [mail] = backend.outbox.mails;
  expect(mail?.to).toBe("admin@demo.example");
  const file = await app.request(mail!.link!.path, await visit(app, "admin"));
  const entries = Object.keys(unzipSync(new Uint8Array(await file.arrayBuffer())));
  expect(entries.some((name) => name.startsWith(entry))).toBe(true);
  // The link alone isn't enough: the same path opened by an employee gives 404.
  expect((await app.request(mail!.link!.path, await visit(app, "employee"))).status).toBe(404);
});

test("lists of people close to an administrator who is one no more", async () => {
  backend.outbox.mails.length = 0;
  await ask("admin", "company-lumen/users");
  await expect.poll(() => backend.outbox.mails.length).toBe(1);
  const { path } = backend.outbox.mails[0]!.link!;
  const reader = await visit(app, "admin");
  const status = async () => (await app.request(path, reader)).status;
  expect(await status()).toBe(200);
  const id = backend.userByEmail("admin@demo.example")!.membershipId!;
  backend.db.memberships.update(id, { role: "MEMBER" });
  expect(await status()).toBe(404);
  // The role comes back in the same step, so the next 404 can only be due to the deactivation.
  backend.db.memberships.update(id, {
    role: "ADMIN",
    deactivatedAt: "2026-01-01T00:00:00Z",
  });
  expect(await status()).toBe(404);
  // Undone, because the ledger test below asks as the same administrator.
  backend.db.memberships.update(id, { deactivatedAt: null });
});

test("an export that is still being written is not written twice", async () => {
  const busy = new Backend({ instant: false });
  const server = createApp(busy);
  const options = await visit(server, "admin");
  const path = "/api/export/async/companies/company-lumen/users";
  expect((await server.request(path, options)).status).toBe(202);
  const second = await server.request(path, options);
  expect(await second.json()).toMatchObject({ code: "export/already-exists" });
  // Resetting forgets the export under way, so the same request is accepted again.
  busy.reset();
  expect((await server.request(path, await visit(server, "admin"))).status).toBe(202);
  busy.clock.stop();
});

test("the ledger tells where every cent of the company's deposits has gone", async () => {
  const company = "company-lumen";
  backend.outbox.mails.length = 0;
  await ask("admin", `${company}/gestion`);
  await expect.poll(() => backend.outbox.mails.length).toBe(1);
  const path = backend.outbox.mails[0]!.link!.path;
  const file = await app.request(path, await visit(app, "admin"));
  const sheet = unzipSync(new Uint8Array(await file.arrayBuffer()))["xl/worksheets/sheet1.xml"];
  // Takes plain numbers in column E; a cell with more attributes or with text is passed over.
  const amounts = [...strFromU8(sheet!).matchAll(/<c r="E\d+"><v>([\d.]+)<\/v>/g)];
  // Rounded for each cell, as 19.99 * 100 is just under 1999 in floating point.
  const spent = amounts.reduce((sum, [, euros]) => sum + Math.round(Number(euros) * 100), 0);

  const deposits = backend.db.payIns
    .where(({ companyId, status }) => companyId === company && status === "SUCCEEDED")
    .reduce((sum, { declaredDebitedFundsAmount }) => sum + declaredDebitedFundsAmount, 0);
  expect(deposits - spent).toBe(backend.db.companyBalances.get(company)?.amount);
});
