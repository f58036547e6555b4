import { expect, test } from "vitest";
import { createApp } from "../app";
import { visit } from "../testing";

type Visitor = Awaited<ReturnType<typeof visit>>;

const pins = async ({ ask }: Visitor) => {
  const { data } = await ask("{ highlightPagination { nodes { id } } }");
  const { highlightPagination } = data as { highlightPagination: { nodes: { id: string }[] } };
  return highlightPagination.nodes.map(({ id }) => id);
};
const move = ({ ask }: Visitor, id: string | undefined, position: number) =>
  ask(
    `mutation ($id: ID!, $position: Int!) {
      highlightPositionUpdate(highlightId: $id, input: { position: $position }) { highlight { id } }
    }`,
    { id, position },
  );

test("administrators put their company's pins in order, and nobody else does", async () => {
  const app = createApp();
  const [admin, employee, stranger] = await Promise.all(
    ["admin", "employee", "other-company"].map((account) => visit(app, account)),
  );
  if (!admin || !employee || !stranger) throw new Error("nobody there");
  const [first, second, third, ...rest] = await pins(admin);

  await move(admin, third, 0);
  expect(await pins(admin)).toEqual([third, first, second, ...rest]);
  await move(admin, third, 1 + rest.length + 1);
  expect(await pins(admin)).toEqual([first, second, ...rest, third]);
  for (const other of [employee, stranger]) {
    const { errors } = await move(other, third, 0);
    expect(errors).toHaveLength(1);
  }
  expect(await pins(admin)).toEqual([first, second, ...rest, third]);
});
