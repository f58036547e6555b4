/*
 * Runs the contact mutations on a new app as an administrator and reads the list back after
 * creating, moving and deleting. Every such read also checks that the positions have no gaps.
 */
import { expect, test } from "vitest";
import { createApp } from "../app";
import { visit } from "../testing";

test("contacts keep one order without gaps while they come, move and go", async () => {
  const { ask } = await visit(createApp(), "admin");
  // Gives what the first error tells, or undefined when there is none, so that success and refusal
  // are both plain comparisons.
  const run = async (field: string) => (await ask(`mutation { ${field} }`)).errors?.[0]?.extensions;
  const contacts = async () => {
    const { data } = await ask(
      "{ viewer { company { pointsOfContactPagination { nodes { id lastName position } } } } }",
    );
    const { company } = data!.viewer as {
      company: {
        pointsOfContactPagination: { nodes: { id: string; lastName: string; position: number }[] };
      };
    };
    const { nodes } = company.pointsOfContactPagination;
    // The keys of an array are its indexes, so three contacts must have the positions 0, 1, 2.
    expect(nodes.map(({ position }) => position)).toEqual([...nodes.keys()]);
    return nodes;
  };
  const person = `firstName: "Ana", lastName: "Zola", jobTitle: "Élue"`;
  const create = (email: string) =>
    run(`pointOfContactCreate(companyId: "company-lumen", input: { ${person}, email: "${email}" })
      { pointOfContact { id } }`);
  expect(await create("nobody")).toMatchObject({ code: "validation-error" });
  expect(await create("ana@lumen.example")).toBeUndefined();

  const before = await contacts();
  const added = before.at(-1);
  expect(added?.lastName).toBe("Zola");
  const move = (position: number) =>
    run(`pointOfContactSetPosition(pointOfContactId: "${added?.id}",
      input: { position: ${position} }) { pointOfContact { position } }`);
  expect(await move(0)).toBeUndefined();
  // The list read before already counts the new contact, so its length is one past the last place.
  expect(await move(before.length)).toMatchObject({ code: "validation-error" });
  const moved = await contacts();
  expect(moved.map(({ id }) => id)).toEqual([added, ...before.slice(0, -1)].map((one) => one?.id));

  // The second contact goes, so those behind it must move up for the next read to pass.
  await run(`pointOfContactDelete(pointOfContactId: "${moved[1]?.id}") { pointOfContact { id } }`);
  expect(await contacts()).toHaveLength(before.length - 1);
});
