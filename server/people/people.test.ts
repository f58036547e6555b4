import { beforeEach, expect, test } from "vitest";
import { createApp } from "../app";
import { Backend } from "../backend";
import { visit } from "../testing";
import { operation } from "../testingOperations";

let backend: Backend;
let app: ReturnType<typeof createApp>;
beforeEach(() => {
  backend = new Backend({ instant: true });
  app = createApp(backend);
});
const codeOf = ({ errors }: { errors?: { extensions: object }[] }) =>
  Object(errors?.[0]?.extensions).code;

test.each([
  ["a wrong password", "Wrong-2026!", "Fresh-2027!", "auth/invalid-password"],
  ["the same password", "Demo-2026!", "Demo-2026!", "auth/password-reused"],
  ["a weak password", "Demo-2026!", "alllower1", "validation-error"],
])("%s changes nothing", async (_what, password, newPassword, code) => {
  const { ask } = await visit(app, "employee");
  const input = { password, newPassword };
  expect(codeOf(await ask(operation("UpdatePassword"), { input }))).toBe(code);
  expect(codeOf(await (await visit(app, "employee")).ask("{ viewer { email } }"))).toBeUndefined();
});

test("a new password ends the sessions of other devices", async () => {
  const here = await visit(app, "employee");
  const elsewhere = await visit(app, "employee");
  const input = { password: "Demo-2026!", newPassword: "Fresh-2027!" };
  expect((await here.ask(operation("UpdatePassword"), { input })).errors).toBeUndefined();
  expect((await here.ask("{ viewer { id } }")).data).toMatchObject({ viewer: { id: "user-1" } });
  expect((await elsewhere.ask("{ viewer { id } }")).data).toEqual({ viewer: null });
});

test.each<[what: string, account: string, input: object, code?: string]>([
  ["one's own names", "employee", { firstName: " Cam ", lastName: "R", phone: "+33612345678" }],
  ["no phone and birth date", "employee", { phone: null, birthdate: null }],
  ["a suspended person's data", "suspended", { firstName: "Inès" }],
  ["a birth last year", "employee", { birthdate: "2025-12-01" }, "validation-error"],
  ["no name", "employee", { firstName: " " }, "validation-error"],
  ["a phone in words", "employee", { phone: "06 12" }, "validation-error"],
  ["the sign-in address", "employee", { email: "x@demo.example" }, "user/email-cannot-be-updated"],
])("%s can be saved, or is refused", async (_what, account, input, code) => {
  const { ask } = await visit(app, account);
  const userId = backend.userByEmail(`${account}@demo.example`)?.id;
  const answer = await ask(operation("PersonnalInformationsFormUpdate"), { userId, input });
  expect(codeOf(answer)).toBe(code);
});

test("a company can keep its people's data itself", async () => {
  const { ask } = await visit(app, "employee");
  backend.db.companies.get("company-lumen")!.features.blockCreateUpdateUser = true;
  const variables = { userId: "user-1", input: { firstName: "Cam" } };
  expect(codeOf(await ask(operation("PersonnalInformationsFormUpdate"), variables))).toBe(
    "company/role-admin-required",
  );
});
