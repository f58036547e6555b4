import { expect, test } from "vitest";
import { hiddenReasons } from "./hiddenReasons";

const hour = 60 * 60 * 1000;
const past = new Date(Date.now() - hour);
const soon = new Date(Date.now() + hour);

test.each([
  [{ status: "PUBLISHED", startsAt: null, endsAt: null }, []],
  [{ status: "PUBLISHED", startsAt: past, endsAt: soon }, []],
  [
    { status: "DRAFT", startsAt: null, endsAt: past },
    ["La campagne est en brouillon", "La campagne est terminée"],
  ],
  [
    { status: "UNPUBLISHED", startsAt: soon, endsAt: null },
    ["La campagne est dépubliée", "La campagne n'a pas encore commencé"],
  ],
] as const)("%o is hidden for %j", (campaign, reasons) => {
  expect(hiddenReasons(campaign)).toEqual(reasons);
});
