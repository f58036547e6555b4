/*
 * Tries the reading of an event's criteria on one employee from the demo data. The membership and
 * two children are first set to known values, and the clock stands still, so each expected result
 * follows from the dates here. The first table gives a filter and whether the employee meets it;
 * the second gives filters that must throw while being read, before any person is asked.
 */
import { expect, test } from "vitest";
import { Backend } from "../backend";
import { ApiError } from "../errors";
import { readQueryFilter } from "./queryFilter";

const { db } = new Backend();
/**
 * Exactly twelve months after the `joinedAt` set below, so "at least 12" and "at most 12" are both
 * met. Measured from the day before, only 11 months are complete.
 */
const now = () => new Date("2027-03-10T09:00:00Z");

const camille = db.users.find(({ email }) => email === "employee@demo.example");
if (!camille?.membershipId) throw new Error("no Camille");
db.memberships.update(camille.membershipId, {
  contract: "CDI",
  worksite: "Brest",
  joinedAt: "2026-03-10",
  customFields: { service: "Finance", teleworkDays: 0 },
});
/**
 * On the fixed day the two children are 2 and 14. They must be accepted, as the household leaves
 * out any other status.
 */
const children = db.beneficiaries.where(({ userId }) => userId === camille.id);
for (const [index, birthDate] of ["2025-01-01", "2013-01-01"].entries())
  db.beneficiaries.update(children[index]?.id ?? "", { birthDate, status: "ACCEPTED" });

const user = (condition: object) => ({ filterType: "user", ...condition });
const and = (...nodes: object[]) => ({ filterType: "operation", and: nodes });
const or = (...nodes: object[]) => ({ filterType: "operation", or: nodes });
const texts = (...wanted: string[]) => ({ type: "string", in: wanted });
/**
 * Seniority is measured up to the reference date, which is the fixed clock unless a case names
 * another.
 */
const months = (operator: string, value: number, referenceDate = "now") =>
  user({ seniority: { type: "interval", referenceDate, [operator]: { unit: "month", value } } });
const child = (condition: object) => ({
  filterType: "beneficiary",
  beneficiaryType: "CHILD",
  ...condition,
});
const aged = (operator: string, years: number) =>
  child({ age: { type: "age", referenceDate: "2027-03-10T09:00:00Z", [operator]: years } });
const keyed = (name: string, key: string, op: object) =>
  user({ [name]: { type: "json", path: [key], op } });

// The baby meets "up to 10" and the teenager "from 3", but neither meets both, hence false. The
// telework case shows that a stored 0 counts as a value, and the last one that an absent key
// counts as null.
test.each<[what: string, filter: object, isMet: boolean]>([
  ["no criterion", user({}), true],
  ["no criteria", and(), true],
  ["both", and(user({ contract: texts("CDI") }), user({ worksite: texts("Lyon") })), false],
  ["either", or(user({ contract: texts("CDD") }), user({ worksite: texts("Brest") })), true],
  ["a year here on the day", months("gte", 12), true],
  ["a year here before it", months("gte", 12, "2027-03-09T00:00:00Z"), false],
  ["up to a year here", months("lte", 12), true],
  ["children", child({ count: { type: "number", gt: 0 } }), true],
  ["no children", child({ count: { type: "number", eq: 0 } }), false],
  ["one child between a baby and a teenager", and(aged("gte", 3), aged("lte", 10)), false],
  ["a teenager", and(aged("gte", 12), aged("lte", 17)), true],
  ["a number of 0", keyed("metadata", "teleworkDays", { type: "number", gte: 0 }), true],
  [
    "a text of the company's",
    keyed("metadata", "service", { type: "string", in: ["Legal"] }),
    false,
  ],
  [
    "no paper",
    keyed("proofFilesMetadata", "salary_salaryBand", { type: "string", isNull: true }),
    true,
  ],
])("criteria of an event: %s", (_what, filter, isMet) => {
  expect(readQueryFilter({ db, now }, filter)(camille)).toBe(isMet);
});

test.each([
  ["two operators", user({ contract: { type: "string", eq: "CDI", neq: "CDD" } })],
  ["an unknown criterion", user({ password: texts("x") })],
  ["a part of a month", months("gte", 1.5)],
  ["no filter", { filterType: "everything" }],
])("criteria are refused when they are stored: %s", (_what, filter) => {
  expect(() => readQueryFilter({ db, now }, filter)).toThrow(ApiError);
});
