/*
 * Checks which reasons a campaign gets, and in which order, for open, running, ended and coming
 * campaigns.
 */
import { expect, test } from "vitest";
import { hiddenReasons } from "./hiddenReasons";

const hour = 60 * 60 * 1000;
/**
 * A full hour on either side keeps the run time of the tests from mattering.
 */
const past = new Date(Date.now() - hour);
const soon = new Date(Date.now() + hour);

test.each([
  [{ status: "PUBLISHED", startsAt: null, endsAt: null }, []],
  [{ status: "PUBLISHED", startsAt: past, endsAt: soon }, []],
  [{ status: "DRAFT", startsAt: null, endsAt: past }, ["draft", "ended"]],
  [{ status: "UNPUBLISHED", startsAt: soon, endsAt: null }, ["unpublished", "notStarted"]],
] as const)("%o is hidden for %j", (campaign, reasons) => {
  expect(hiddenReasons(campaign)).toEqual(reasons);
});
