/*
 * Checks which fields the holder schema finds wrong, case by case, against a fixed day.
 */
import { expect, test } from "vitest";
import { ticketHolderSchema } from "./ticketHolderSchema";

/**
 * Months count from zero, so this is 15 June 2026 at 14:00, and "2026-06-16" is one day too late.
 */
const today = new Date(2026, 5, 15, 14);
const ada = { firstName: " Ada ", lastName: "Lovelace", birthdate: "1990-12-10" };
const all = { firstName: true, lastName: true, birthdate: true };

test.each([
  ["complete", all, ada, []],
  ["blank name", all, { ...ada, firstName: "  " }, ["firstName"]],
  ["no day of birth", all, { ...ada, birthdate: "" }, ["birthdate"]],
  ["half-typed day", all, { ...ada, birthdate: "10/12" }, ["birthdate"]],
  ["born tomorrow", all, { ...ada, birthdate: "2026-06-16" }, ["birthdate"]],
  [
    "only what is asked for",
    { firstName: false, lastName: false, birthdate: true },
    { firstName: "", lastName: "", birthdate: "1990-12-10" },
    [],
  ],
])("%s", (_case, required, holder, wrong) => {
  // A valid holder leaves `error` undefined, which becomes an empty list; otherwise the first part
  // of each issue's path names the field.
  const { error } = ticketHolderSchema(required, "required", today).safeParse(holder);
  expect((error?.issues ?? []).map(({ path }) => path[0])).toEqual(wrong);
});
