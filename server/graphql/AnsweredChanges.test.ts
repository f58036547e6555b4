/*
 * Checks through the GraphQL endpoint that a change sent again with the same idempotency key isn't
 * made twice. Each add creates a folder, so equal ids mean that the first answer was given again,
 * and different ids that the change ran anew.
 */
import { expect, test } from "vitest";
import { createApp } from "../app";
import { post, visit } from "../testing";

const mutation = `mutation Add($parentId: ID!, $name: String!) {
  companyFolderCreate(input: { parentId: $parentId, name: $name }) { companyFolder { id } }
}`;

const start = async () => {
  const app = createApp();
  const admin = await visit(app, "admin");
  const { data } = await admin.ask("{ viewer { company { drive { id } } } }");
  const parentId = String(Object(data).viewer.company.drive.id);
  // Gives the new folder's id or, if the change was refused, the error's code, so both can be
  // compared as plain values.
  const add = async (idempotencyKey: string, name = "Minutes", { headers } = admin) => {
    const body = {
      query: mutation,
      variables: { parentId, name },
      extensions: { idempotencyKey },
    };
    const answer = await (await post(app, "/api/graphql", body, headers)).json();
    return answer.data?.companyFolderCreate?.companyFolder.id ?? answer.errors[0].extensions.code;
  };
  return { app, add };
};

test("a change with a known key is done once, also while the first is still running", async () => {
  const { add } = await start();
  // Both are sent before either is awaited, so the second can arrive while the first is
  // unanswered.
  const [first, second] = await Promise.all([add("one"), add("one")]);
  expect(second).toBe(first);
  expect(await add("one")).toBe(first);
  expect(await add("two")).not.toBe(first);
});

test("a key is its person's own, a refusal is not kept, and a reset forgets", async () => {
  const { app, add } = await start();
  // The empty name is refused; the same key must then still work with a valid one.
  const refusal = await add("one", "");
  const first = await add("one");
  expect(first).not.toBe(refusal);
  expect(await add("one", "Minutes", await visit(app, "employee"))).not.toBe(first);
  await post(app, "/dev/control", { reset: true });
  expect(await add("one", "Minutes", await visit(app, "admin"))).not.toBe(first);
});
