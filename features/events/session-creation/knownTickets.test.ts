/*
 * Pins down how repeated names are paired: of three written "Stalls" the first two get the ids 1
 * and 3 in stored order, and the third gets none.
 */
import { expect, test } from "vitest";
import { knownTickets } from "./knownTickets";

test("each stored ticket is found once, by its name", () => {
  const written = ["Stalls", "New", "Stalls", "Stalls"].map((name) => ({ name, targets: {} }));
  const stored = [
    { id: "1", name: "Stalls" },
    { id: "2", name: "Gone" },
    { id: "3", name: "Stalls" },
  ];
  expect(knownTickets(written, stored).map(({ id }) => id)).toEqual([
    "1",
    undefined,
    "3",
    undefined,
  ]);
});
