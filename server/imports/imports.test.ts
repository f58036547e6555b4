import { beforeEach, expect, test } from "vitest";
import { createApp } from "../app";
import { Backend } from "../backend";
import { demoCompanyId } from "../people/companies";
import { addMember } from "../people/newMember";
import { visit } from "../testing";
import type { ImportRecap } from "./recap";

let backend: Backend;
let app: ReturnType<typeof createApp>;
beforeEach(() => {
  backend = new Backend({ instant: true });
  app = createApp(backend);
});

type Visit = Awaited<ReturnType<typeof visit>>;

const titles = ["Prénom", "Nom", "E-mail", "Naissance", "Rue", "Télétravail"];
const columns = {
  firstName: "prenom",
  lastName: "nom",
  email: "e-mail",
  birthdate: "naissance",
  billingAddress_address1: "rue",
  teleworkDays: "teletravail",
};

interface Upload {
  kind?: string;
  rows: string[][];
  uidField?: string;
  uidColumn?: string;
  companyId?: string;
  name?: string;
}

const upload = async (
  { headers }: Visit,
  { kind = "add", rows, uidField = "email", uidColumn = "e-mail", ...rest }: Upload,
) => {
  const form = new FormData();
  const content = [titles, ...rows].map((row) => row.join(";")).join("\n");
  form.set("file", new File([content], rest.name ?? "people.csv"));
  const mapping = Object.entries(columns).map(([key, value]) => [key, { value, order: 0 }]);
  const fields = Object.fromEntries(
    mapping.filter(([key]) => kind === "add" || kind === "upsert" || key !== "email"),
  );
  form.set("mapping", JSON.stringify({ ...fields, uidField: { value: uidColumn, order: null } }));
  form.set("headers", "[]");
  form.set("uidField", uidField);
  return app.request(`/api/import/company/${rest.companyId ?? demoCompanyId}/users-${kind}`, {
    method: "POST",
    headers,
    body: form,
  });
};

const settled = async () => {
  await expect.poll(() => backend.db.imports.all().at(-1)?.status).not.toMatch(/PENDING|PROGRESS/);
  const record = backend.db.imports.all().at(-1)!;
  return { id: record.id, status: record.status, recap: record.recap as ImportRecap };
};

const validate = ({ ask }: Visit, id: string, word = true) =>
  ask(
    `mutation ($input: ImportValidationInput!) { importValidation(input: $input) { import { status } } }`,
    { input: { id, validate: word } },
  );

const reasonsOf = ({ error }: ImportRecap) =>
  error.map(({ rowIndex, reasons }) => [rowIndex, ...reasons.map(({ code }) => code)]);

test("good rows are added, each bad one is named with its reasons, and nobody else is touched", async () => {
  const admin = await visit(app, "admin");
  const before = backend.db.users.all().map((user) => ({ ...user }));
  const answer = await upload(admin, {
    rows: [
      ["Zoé", "=1+1", "zoe@new.example", "31/12/1990", "", "2"],
      ["", "Ng", "ng@new.example", "31/02/1990", "", "two"],
      ["Ada", "Bo", "zoe@new.example"],
      ["Ada", "Bo", "ada at new"],
      ["Bob", "Bo", "ada at new"],
      ["Ada", "Bo", "employee@demo.example"],
      ["Ada", "Bo", "other-company@demo.example"],
      ["Ada", "Bo", "street@new.example", "", "1 rue Haute"],
      ["Cy", "Li", "cy@new.example"],
    ],
  });
  expect(answer.status).toBe(202);
  const { status, recap } = await settled();
  expect(status).toBe("DONE");
  expect(recap.add.map(({ email }) => email)).toEqual(["zoe@new.example", "cy@new.example"]);
  expect(reasonsOf(recap)).toEqual([
    [2, "INVALID_DATE", "INVALID_INTEGER", "MISSING_FIRSTNAME_FIELD"],
    [3, "DUPLICATE_UID"],
    [4, "INVALID_EMAIL"],
    [5, "INVALID_EMAIL"],
    [6, "USER_ALREADY_EXISTS"],
    [7, "NOT_PART_OF_COMPANY"],
    [8, "INVALID_ADDRESS"],
  ]);

  const people = backend.db.users.all();
  expect(people.slice(0, before.length)).toEqual(before);
  expect(people).toHaveLength(before.length + 2);
  const zoe = people.at(-2)!;
  expect(zoe).toMatchObject({ lastName: "=1+1", birthdate: "1990-12-31", status: "CREATED" });
  expect(backend.db.memberships.get(zoe.membershipId)?.customFields).toEqual({ teleworkDays: 2 });
  expect(backend.outbox.mails[0]).toMatchObject({ to: "admin@demo.example" });

  // They hear of it once they are invited.
  const companyId = demoCompanyId;
  await admin.ask(
    `mutation ($companyId: ID!) { invitationCreateCompany(companyId: $companyId) { count } }`,
    { companyId },
  );
  await admin.ask(
    `mutation ($companyId: ID!) { invitationSendCompany(companyId: $companyId, input: { onlyNew: true }) { count } }`,
    { companyId },
  );
  const invitation = backend.outbox.mails.find(({ to }) => to === "zoe@new.example");
  expect(invitation?.link?.path).toContain("/auth/claim-invitation");
});

test("a global update waits for a word, keeps the administrator, and is applied once", async () => {
  const admin = await visit(app, "admin");
  const { db } = backend;
  const startedAt = new Date().toISOString();
  const person = (name: string) => db.users.find(({ email }) => email === `${name}@demo.example`)!;
  const membershipOf = (name: string) => db.memberships.get(person(name).membershipId)!;
  await upload(admin, {
    kind: "upsert",
    rows: [
      ["Camille", "Durand", "Employee@demo.example"],
      ["Inès", "Moreau", "suspended@demo.example"],
      ["New", "Comer", "comer@new.example"],
      ["Hugo", "Lefèvre", "misspelt"],
    ],
  });
  const { id, status, recap } = await settled();
  expect(status).toBe("TO_CHECK");
  expect(recap.update.map((row) => row.new)).toEqual([{ lastName: "Durand" }]);
  expect(recap.activate.map(({ email }) => email)).toEqual(["suspended@demo.example"]);
  expect(recap.deactivate.length).toBeGreaterThan(300);
  expect(person("employee").lastName).toBe("Rousseau");
  const ends = () =>
    db.notifications.where(
      ({ type, userId, createdAt }) =>
        type === "COMPANY_USERS_IMPORT" && userId === person("admin").id && createdAt >= startedAt,
    );
  expect(ends()).toEqual([]);

  // Somebody who has come since the file was read is in no list that the administrator saw.
  const newcomer = addMember({ db, now: () => new Date() }, demoCompanyId, {
    email: "late@new.example",
    firstName: "Late",
    lastName: "Comer",
  });

  expect((await validate(await visit(app, "other-company"), id)).errors).toBeDefined();
  const answers = await Promise.all([validate(admin, id), validate(admin, id)]);
  expect(answers.filter(({ errors }) => errors)).toHaveLength(1);
  expect(ends()).toHaveLength(1);
  expect(person("employee")).toMatchObject({ lastName: "Durand", email: "employee@demo.example" });
  expect(membershipOf("suspended").deactivatedAt).toBeNull();
  expect(membershipOf("admin").deactivatedAt).toBeNull();
  expect(membershipOf("new").deactivatedAt).toBeNull();
  expect(membershipOf("two-factor").deactivatedAt).not.toBeNull();
  expect(newcomer.deactivatedAt).toBeNull();
  expect(membershipOf("other-company").deactivatedAt).toBeNull();
  expect((await settled()).status).toBe("DONE");
});

test("people are found by their identifier to be changed or shut out, never oneself or others'", async () => {
  const admin = await visit(app, "admin");
  const emails = ["admin", "employee", "suspended", "other-company", "nobody"];
  const rows = emails.map((name) => ["", "", `${name}@demo.example`, "", "", "3"]);
  await upload(admin, { kind: "deactivate", rows });
  const { recap, id } = await settled();
  expect(recap.deactivate.map(({ email }) => email)).toEqual(["employee@demo.example"]);
  expect(reasonsOf(recap)).toEqual([
    [1, "CANNOT_SELF_DEACTIVATE"],
    [3, "USER_ALREADY_DEACTIVATED"],
    [4, "NOT_PART_OF_COMPANY"],
    [5, "USER_NOT_FOUND"],
  ]);
  await validate(admin, id, false);
  expect((await settled()).status).toBe("CANCELLED");
  const employee = backend.db.users.find(({ email }) => email === "employee@demo.example")!;
  const membership = backend.db.memberships.get(employee.membershipId)!;
  expect(membership.deactivatedAt).toBeNull();

  await upload(admin, {
    kind: "update",
    uidField: "id",
    rows: [["Cam", "", employee.id, "", "", "9"]],
  });
  await validate(admin, (await settled()).id);
  expect(employee).toMatchObject({ firstName: "Cam", lastName: "Rousseau" });
  expect(membership.customFields).toMatchObject({ teleworkDays: 9 });

  // Of two people with one number nobody knows who is meant.
  const { customFields } = backend.db.companies.get(demoCompanyId)!;
  customFields.push({ key: "matricule", label: "Matricule", type: "STRING" });
  for (const { customFields: values } of backend.db.memberships.where(
    ({ companyId }) => companyId === demoCompanyId,
  ))
    values.matricule = "M1";
  await upload(admin, {
    kind: "deactivate",
    uidField: "matricule",
    rows: [["", "", "M1"]],
  });
  expect(reasonsOf((await settled()).recap)).toEqual([[1, "DUPLICATE_UID"]]);
});

test("only a company's administrators import into it, and only spreadsheets", async () => {
  const rows = [["Ada", "Bo", "ada@new.example"]];
  const admin = await visit(app, "admin");
  const count = backend.db.imports.all().length;
  expect((await upload(await visit(app, "employee"), { rows })).status).toBe(403);
  expect((await upload(await visit(app, "other-company"), { rows })).status).toBe(404);
  expect((await upload(admin, { rows, name: "people.xlsx" })).status).toBe(400);
  expect((await upload(admin, { rows, name: "people.png" })).status).toBe(400);
  expect((await upload(admin, { rows, uidField: "phone" })).status).toBe(400);
  expect(backend.db.imports.all()).toHaveLength(count);
});

test("a new e-mail domain reaches the chosen people of the company alone", async () => {
  const admin = await visit(app, "admin");
  const ids = backend.db.users
    .where(({ email }) => ["new@demo.example", "other-company@demo.example"].includes(email))
    .map(({ id }) => id);
  const change = (mailExtension: string, chosen = ids) =>
    admin.ask(
      `mutation ($input: ImportEditMailInput!) { updateEmails(input: $input) { status } }`,
      {
        input: {
          companyId: demoCompanyId,
          mailExtension,
          usersArgsFilter: { id: { in: chosen } },
          selectionMode: "MANUAL",
        },
      },
    );
  expect((await change("New.example")).errors).toBeDefined();
  expect((await change("lumen.example", [])).errors).toBeDefined();
  expect((await change("lumen.example")).data?.updateEmails).toEqual({ status: "DONE" });
  const emails = ids.map((id) => backend.db.users.get(id)?.email);
  expect(emails).toEqual(["new@lumen.example", "other-company@demo.example"]);
});
