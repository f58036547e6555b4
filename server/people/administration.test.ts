import { beforeEach, expect, test } from "vitest";
import { createApp } from "../app";
import { Backend } from "../backend";
import { post, visit } from "../testing";
import { operation } from "../testingOperations";

let backend: Backend;
let app: ReturnType<typeof createApp>;
let admin: Awaited<ReturnType<typeof visit>>;
beforeEach(async () => {
  backend = new Backend({ instant: true });
  app = createApp(backend);
  admin = await visit(app, "admin");
});

const companyId = "company-lumen";
const run = async (name: string, variables: object, by = admin) => {
  const { data, errors } = await by.ask(operation(name), variables);
  return Object({ ...data, code: errors?.[0]?.extensions.code });
};
const create = (email: string, rest: object = {}) =>
  run("CreateUser", {
    companyId,
    input: { user: { create: { firstName: "Zoé", lastName: "Zimmer", email } }, ...rest },
  });
const userOf = (email: string) => backend.userByEmail(email)!;
const mailsTo = (email: string) => backend.outbox.mails.filter(({ to }) => to === email);
const count = async (filter: object) =>
  (await run("UsersList", { companyId, filter, take: 0 })).usersPagination.totalCount;

test("somebody is created, invited, comes in by the mail's link and is no more to invite", async () => {
  const email = "zoe.zimmer@lumen.example";
  expect((await create(email, { contract: "", joinedAt: "2026-01-05" })).code).toBeUndefined();
  const { id } = userOf(email);
  const { invitationCreate } = await run("InvitationCreate", { input: { userId: id } });
  // The answer was lost, so the button is pressed again.
  const again = (await run("InvitationCreate", { input: { userId: id } })).invitationCreate;
  expect(again).toEqual(invitationCreate);
  const invitationId = invitationCreate.invitation.id;
  expect((await run("InvitationSend", { invitationId })).code).toBeUndefined();
  expect(userOf(email).status).toBe("INVITED");

  const path = mailsTo(email)[0]!.link!.path;
  const answer = await post(app, "/api/v1/authentication/register", {
    email,
    password: "Fresh-2027!",
    plenvoNewsletterAccepted: false,
    companyNewsletterAccepted: true,
    partnerNewsletterAccepted: false,
    termsAccepted: true,
    token: new URL(path, "http://x").searchParams.get("token"),
  });
  expect(answer.status).toBe(200);
  expect(backend.db.invitations.get(invitationId)?.status).toBe("CLAIMED");
  expect((await run("InvitationCreate", { input: { userId: id } })).code).toBe(
    "invitation/not-invitable",
  );
});

test.each([
  [
    "an address of the same company",
    "Employee@demo.example",
    "auth/email-already-exists-in-company",
  ],
  ["another company's address", "other-company@demo.example", "auth/email-already-exists"],
  ["no address", "zoe", "validation-error"],
])("nobody is created with %s", async (_what, email, code) => {
  const before = backend.db.users.all().length;
  expect((await create(email)).code).toBe(code);
  expect(backend.db.users.all()).toHaveLength(before);
});

test("a company's first invitations go to the new ones alone, its reminders to the others", async () => {
  const statuses = () =>
    backend.db.users.where(
      ({ companyId: of, status, membershipId }) =>
        of === companyId &&
        status === "CREATED" &&
        !backend.db.memberships.get(membershipId)?.deactivatedAt,
    );
  const waiting = statuses().map(({ email }) => email);
  expect(waiting.length).toBeGreaterThan(5);
  backend.outbox.mails.length = 0;
  await run("InvitationCreateCompany", { companyId });
  await run("InvitationSendCompany", { companyId, input: { onlyNew: true } });
  expect(backend.outbox.mails.map(({ to }) => to).toSorted()).toEqual(waiting.toSorted());
  expect(statuses()).toEqual([]);

  backend.outbox.mails.length = 0;
  await run("InvitationSendCompany", { companyId, input: {} });
  const reminded = backend.outbox.mails.map(({ to }) => to);
  expect(new Set(reminded).size).toBe(reminded.length);
  expect(reminded).toEqual(expect.arrayContaining([...waiting, "invited@demo.example"]));
});

test("who gets another address to sign in with is told, and nobody of the same one", async () => {
  const { id, membershipId } = userOf("employee@demo.example");
  const told = () =>
    backend.db.notifications.where(
      ({ userId, type }) => userId === id && type === "USER_EMAIL_CHANGED",
    ).length;
  const before = told();
  const change = (email: string) =>
    run("UpdateUser", {
      companyMembershipId: membershipId,
      input: { user: { update: { email } } },
    });
  await change("employee@demo.example");
  expect(told()).toBe(before);
  await change("camille@demo.example");
  expect(told()).toBe(before + 1);
});

test("changes to a member are all kept, or none is", async () => {
  const { membershipId } = userOf("employee@demo.example");
  const membership = () => ({ ...backend.db.memberships.get(membershipId)! });
  const update = (input: object, by = admin) =>
    run("UpdateUser", { companyMembershipId: membershipId, input }, by);
  const before = membership();

  const email = { user: { update: { email: "admin@demo.example" } } };
  expect((await update({ jobTitle: "Chef", ...email })).code).toBe(
    "auth/email-already-exists-in-company",
  );
  expect((await update({ metadata: { teleworkDays: "two" } })).code).toBe("validation-error");
  const other = await visit(app, "other-company");
  expect((await update({ jobTitle: "Chef" }, other)).code).toBe("company-membership/not-found");
  expect(membership()).toEqual(before);

  await update({ worksite: "", metadata: { teleworkDays: 2 }, deactivated: true });
  expect(membership()).toMatchObject({
    worksite: null,
    jobTitle: before.jobTitle,
    customFields: { service: before.customFields.service, teleworkDays: 2 },
    deactivatedAt: expect.any(String),
  });
});

test("people of a subsidiary have the fields of the companies above, too", async () => {
  const { db } = backend;
  db.companies.get(companyId)!.customFields.push({ key: "badge", label: "", type: "STRING" });
  const { id } = db.memberships.find(({ companyId: of }) => of === "company-lumen-energies")!;
  const update = (metadata: object) =>
    run("UpdateUser", { companyMembershipId: id, input: { metadata } });
  await update({ badge: "B-12" });
  expect(db.memberships.get(id)?.customFields).toMatchObject({ badge: "B-12" });
  expect((await update({ parking: "P-3" })).code).toBe("validation-error");
});

test.each([{ deactivated: true }, { role: "MEMBER" }])(
  "%o by oneself is refused",
  async (input) => {
    const companyMembershipId = userOf("admin@demo.example").membershipId;
    expect((await run("UpdateUser", { companyMembershipId, input })).code).toBe(
      "company-membership/is-viewer",
    );
  },
);

test("a company whose people are managed elsewhere takes no changes", async () => {
  backend.db.companies.get(companyId)!.features.blockCreateUpdateUser = true;
  expect((await create("zoe@lumen.example")).code).toBe("company/users-blocked");
  expect((await run("InvitationCreateCompany", { companyId })).code).toBe("company/users-blocked");
});

test("filters of which nothing is ticked any more leave everybody in", async () => {
  const everybody = await count({});
  const none = { state: { include: [] }, contract: { in: [] }, company: { id: { in: [] } } };
  expect(await count({ companyMembership: none })).toBe(everybody);

  await create("zoe@lumen.example", { contract: "" });
  expect(await count({ companyMembership: { contract: { in: [""] } } })).toBe(1);
  const pending = await count({ beneficiaries: { SOME: { status: { in: ["PENDING"] } } } });
  expect(pending).toBe(
    new Set(
      backend.db.beneficiaries
        .where(
          ({ status, companyId: of }) => status === "PENDING" && of !== "company-comptoir-boreal",
        )
        .map(({ userId }) => userId),
    ).size,
  );
});
