import { expect, test } from "vitest";
import rootIndex from "../core/graphql/RootIndex.graphql?raw";
import { createApp } from "./app";
import { post, visit } from "./testing";

const accounts = ["employee", "admin", "new", "suspended", "superadmin", "other-company"];

test.each(accounts)("%s@ gets everything the application starts with", async (account) => {
  const { ask } = await visit(createApp(), account);
  const { data, errors } = await ask(rootIndex);
  expect(errors).toBeUndefined();
  expect(data?.viewer).toMatchObject({ email: `${account}@demo.example` });
});

test("a visitor has no viewer, and no error that leads away from public pages", async () => {
  const { ask } = await visit(createApp(), null);
  const { data, errors } = await ask(rootIndex);
  expect(errors).toBeUndefined();
  expect(data).toEqual({
    viewer: null,
    viewerIntercomHash: null,
    viewerIsImpersonated: false,
    userAlgoliaSecuredKeyAPi: null,
    campaignIndexesName: null,
  });
});

test.each([
  ["an unknown field", "{ viewer { salary } }", {}],
  ["a broken text", "{ viewer {", {}],
  [
    "a day that does not exist",
    "query ($on: Date!) { usersPagination(filter: { beneficiaries: { SOME: { birthDate: { gte: $on } } } }) { totalCount } }",
    { on: "2024-02-30" },
  ],
])("a query with %s is refused with the reason", async (_what, query, variables) => {
  const answer = await post(createApp(), "/api/graphql", { query, variables });
  expect(answer.status).toBe(400);
  expect(await answer.json()).toMatchObject({
    errors: [{ message: expect.any(String), extensions: { code: "graphql/refused-query" } }],
  });
});
