// @vitest-environment node
import { expect, test } from "vitest";
import rootIndex from "../core/graphql/RootIndex.graphql?raw";
import { createApp } from "./app";
import { visit } from "./testing";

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
