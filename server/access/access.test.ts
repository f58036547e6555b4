/*
 * Checks who may read or do what, by sending GraphQL queries as different accounts and comparing
 * the error codes that come back. Most tests go through visit, which gives an ask function for one
 * account; one calls resolveField directly, and one posts raw requests to control the cookie. The
 * expected answers follow the order of the access check: the rule of the field, then suspension,
 * then the ids in the arguments.
 */
import { GraphQLObjectType, type GraphQLResolveInfo } from "graphql";
import { expect, test } from "vitest";
import { createApp } from "../app";
import type { Context } from "../context";
import { resolveField } from "../graphql/resolveField";
import { visit } from "../testing";
import { operation } from "../testingOperations";

/**
 * One app serves the whole file, so whatever it keeps between requests is shared by the tests.
 */
const app = createApp();
/**
 * Reduces an answer to the code of its first error, or "ok" without errors; the data itself is not
 * looked at.
 */
const asked = async (account: string | null, query: string) => {
  const { ask } = await visit(app, account);
  const { errors } = await ask(query);
  return errors?.[0]?.extensions.code ?? "ok";
};

const company = (id: string, selection: string) =>
  `{ company(companyId: "${id}") { ${selection} } }`;
const own = "company-lumen";
const below = "company-lumen-energies";
const foreign = "company-comptoir-boreal";
const members = "membershipsPagination(take: 5) { edges { node { id contract user { email } } } }";
const userOf = (id: string, selection: string) => `{ user(userId: "${id}") { ${selection} } }`;

// The code tells which check refused. An employee asking for the own company's members passes the
// id check and fails the admin rule of that field; someone from another company fails on the id
// already and gets company/not-found, which does not reveal that the company exists. A colleague's
// notifications are refused even to an administrator, because their rule is "own".
test.each<[account: string | null, what: string, query: string, answer: string]>([
  [null, "a company", company(own, "id"), "auth/login-required"],
  [
    null,
    "an upload",
    `mutation { likeTarget(targetId: "1", targetType: ARTICLE) }`,
    "auth/login-required",
  ],
  ["employee", "the own company", company(own, "name"), "ok"],
  ["employee", "its members", company(own, members), "company/role-admin-required"],
  ["employee", "all people", "{ usersPagination { totalCount } }", "company/role-admin-required"],
  ["employee", "a sister company", company(below, "name"), "company/not-found"],
  ["employee", "another's e-mail address", userOf("user-2", "email"), "user/not-found"],
  ["employee", "own details", userOf("user-1", "email phone"), "ok"],
  [
    "employee",
    "an administrator's work",
    `{ import(importId: "1") { __typename } }`,
    "company/role-admin-required",
  ],
  ["admin", "the members", company(own, members), "ok"],
  ["admin", "the members of a company below", company(below, members), "ok"],
  [
    "admin",
    "a colleague's notifications",
    userOf("user-1", "notificationsPagination { totalCount }"),
    "company/role-admin-required",
  ],
  ["admin", "another company", company(foreign, "name"), "company/not-found"],
  ["admin", "a foreign person", userOf("user-6", "firstName"), "user/not-found"],
  ["other-company", "the demo company", company(own, members), "company/not-found"],
  ["suspended", "the company's people", userOf("user-4", "id"), "company/membership-required"],
  [
    "suspended",
    "the company's posts",
    "{ viewer { company { publicationsPagination { totalCount } } } }",
    "company/membership-required",
  ],
  [
    "suspended",
    "allowances",
    "{ viewer { subventionPagination { totalCount } } }",
    "company/membership-required",
  ],
  ["superadmin", "a company", company(own, "name"), "company/not-found"],
])("%s asks for %s", async (account, _what, query, answer) => {
  expect(await asked(account, query)).toBe(answer);
});

test.each([
  ["RootIndex", {}],
  ["SuspendedHubRoute", {}],
  ["SuspendedAccountInfoRoute", {}],
  ["ProfileAvatar", {}],
  ["UserSettings", {}],
  ["OrdersPage", { take: 10, skip: 0 }],
  ["OrdersSearchPage", { take: 10, skip: 0 }],
  ["OrdersAppdragDisclaimer", {}],
] as const)("the pages of suspended people are answered: %s", async (name, variables) => {
  // Runs the application's own operations, so a page that starts to ask for a field closed to
  // suspended people fails here until the field is opened or the page stops asking.
  const { ask } = await visit(app, "suspended");
  const { data, errors } = await ask(operation(name), variables);
  expect(errors).toBeUndefined();
  expect(data).not.toBeNull();
});

test("a suspended person is told of no survey and no games", async () => {
  // Both fields are open to suspended people, so they must resolve to nothing rather than raise an
  // error.
  const { ask } = await visit(app, "suspended");
  const { data } = await ask(
    "{ viewer { company { activeSurvey { id } gamesPagination { totalCount } } } }",
  );
  expect(data?.viewer).toEqual({
    company: { activeSurvey: null, gamesPagination: { totalCount: 0 } },
  });
});

test("what no domain answers for is refused, never guessed", () => {
  // Only the viewer and the administrator flag are set: enough to pass the rules, so that the
  // refusal comes from the missing domain and not from missing rights.
  const context = { viewer: { id: "user-2" }, isAdmin: true } as unknown as Context;
  // Returns a function because toThrow has to make the call itself to catch the error.
  const ask = (type: string, field: string, args: object) => () =>
    resolveField({ id: "1" }, args, context, {
      parentType: new GraphQLObjectType({ name: type, fields: {} }),
      fieldName: field,
    } as GraphQLResolveInfo);
  expect(ask("Picture", "somethingNew", {})).toThrow("Picture.somethingNew is not implemented yet");
  expect(ask("Mutation", "somethingNew", { novelThingId: "1" })).toThrow(
    "no domain says whose novelThingId is",
  );
});

test("the error of a missing session has the name that leads to the sign-in page", async () => {
  const { ask } = await visit(app, null);
  // The name is checked here, not the code as in the table above.
  expect((await ask("{ catalog { id } }")).errors).toMatchObject([{ name: "UnauthorizedError" }]);
});

test("a made-up or ended session is nobody's", async () => {
  const query = JSON.stringify({ query: "{ viewer { id } }" });
  // Posts with exactly the given cookie, bypassing visit, so that one cookie can be tried before
  // and after the logout.
  const viewerWith = async (Cookie: string) => {
    const headers = { "Content-Type": "application/json", Cookie };
    return (await app.request("/api/graphql", { method: "POST", headers, body: query })).json();
  };
  const { ask, headers } = await visit(app, "employee");
  // Proves that the cookie works first; otherwise the null after the logout would prove nothing.
  expect(await viewerWith(headers.Cookie ?? "")).toEqual({ data: { viewer: { id: "user-1" } } });
  await ask("mutation { authenticationLogout }");
  expect(await viewerWith(headers.Cookie ?? "")).toEqual({ data: { viewer: null } });
  // Naming an existing person in the cookie must not be enough to become them.
  expect(await viewerWith("session=user-1")).toEqual({ data: { viewer: null } });
});

test("people are searched, sorted and paged", async () => {
  const { ask } = await visit(app, "admin");
  // Asked as an administrator, since usersPagination has the admin rule. The search gives two
  // words in lower case and still has to find the one person.
  const { data } = await ask(
    `query ($filter: UsersArgsFilter) {
      usersPagination(filter: $filter, sorter: { lastName: ASC }, take: 1) { totalCount nodes { lastName } }
    }`,
    {
      filter: {
        search: "benali nadia",
        companyMembership: { role: { is: "ADMIN" }, company: { id: { is: own } } },
      },
    },
  );
  expect(data?.usersPagination).toEqual({ totalCount: 1, nodes: [{ lastName: "Benali" }] });
});
