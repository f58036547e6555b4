import { expect, test } from "vitest";
import { createApp } from "../app";
import { post, visit } from "../testing";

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

test("an event shows while one can register, and takes no room once that is over", async () => {
  const app = createApp();
  let admin = await visit(app, "admin");
  const { data } = await admin.ask(`{
    highlightPagination(filter: { targetType: { in: [GATHERING] } }) {
      nodes { id target { ... on Gathering { id sessionsInfo { maxRegistrationEnd } } } }
    }
    articlesPagination(take: 30) { edges { node { id isHighlighted } } }
  }`);
  const { highlightPagination, articlesPagination } = data as {
    highlightPagination: {
      nodes: { id: string; target: { sessionsInfo: { maxRegistrationEnd: string } } }[];
    };
    articlesPagination: { edges: { node: { id: string; isHighlighted: boolean } }[] };
  };
  const [event] = highlightPagination.nodes;
  if (!event) throw new Error("no event is pinned");
  expect(await pins(await visit(app, "employee"))).toContain(event.id);

  const closing = Date.parse(event.target.sessionsInfo.maxRegistrationEnd);
  await post(app, "/dev/control", { now: new Date(closing + 1000).toISOString() });
  // Their sessions have ended meanwhile.
  admin = await visit(app, "admin");
  const employee = await visit(app, "employee");
  for (const who of [admin, employee]) expect(await pins(who)).not.toContain(event.id);

  const free = 12 - (await pins(admin)).length;
  const others = articlesPagination.edges.flatMap(({ node }) => (node.isHighlighted ? [] : node));
  expect(others.length).toBeGreaterThan(free);
  const oldest = await pins(admin);
  const pin = (id: string | undefined) =>
    admin.ask(
      `mutation ($id: ID!) {
        highlightCreate(input: { targetId: $id, targetType: ARTICLE }) { highlight { id } }
      }`,
      { id },
    );
  for (const { id } of others.slice(0, free)) await pin(id);
  expect(await pins(admin)).toEqual(expect.arrayContaining(oldest));
  await pin(others[free]?.id);
  const now = await pins(admin);
  expect(now).toHaveLength(12);
  expect(oldest.filter((id) => !now.includes(id))).toHaveLength(1);
});
