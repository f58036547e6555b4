/*
 * Checks that an event's audience survives the way from the editor's criteria to the stored filter
 * and back, and that the demo backend invites the same people from it. The clock is fixed before
 * the Backend is created, then one demo employee gets known values that the table of cases relies
 * on. Later tests cover filters the editor can't fully read, older stored shapes, and agreement
 * between the people counted in the form and those invited. The tests share one db and don't write
 * to it.
 */
import { afterAll, expect, test, vi } from "vitest";
import { Backend } from "../../../server/backend";
import { audienceOf, isActive } from "../../../server/events/invited";
import { readQueryFilter } from "../../../server/events/queryFilter";
import { demoCompanyId } from "../../../server/people/companies";
import { peopleMatching } from "../../../server/targeting/audience";
import { cohortToUsersFilter } from "../../targeting/audience/cohortToUsersFilter";
import type { CohortUserFilters, ProofFileValue } from "../../targeting/audience/cohortUserValue";
import { cohortFiltersToUserQueryFilter } from "./cohortFiltersToUserQueryFilter";
import { cohortToGatheringAccess } from "./cohortToGatheringAccess";
import { readAccessFilter } from "./readAccessFilter";
import { userQueryFilterToCohortFilters } from "./userQueryFilterToCohortFilters";

// Before the demo data is made, whose days follow the clock.
vi.useFakeTimers({ now: new Date("2027-03-10T09:00:00Z"), toFake: ["Date"] });
// Date alone is faked, so timers and promises run as usual.
afterAll(() => void vi.useRealTimers());
const now = () => new Date();

const { db } = new Backend();
const camille = db.users.find(({ email }) => email === "employee@demo.example");
if (!camille?.membershipId) throw new Error("no Camille");
// Joined nine months before the fixed day of 10 March 2027: inside 6 to 24 months, but outside "at
// least 12" and "at most 6". The 0 in teleworkDays shows that a zero is not taken for a missing
// value.
db.memberships.update(camille.membershipId, {
  contract: "CDI",
  worksite: "Brest",
  role: "MEMBER",
  joinedAt: "2026-06-10",
  customFields: { service: "Finance", teleworkDays: 0 },
});
// Whatever beneficiaries she has become children aged 8 on the fixed day, so 3 to 10 fits and 9 or
// more does not.
for (const { id } of db.beneficiaries.where(({ userId }) => userId === camille.id))
  db.beneficiaries.update(id, { relationship: "CHILD", birthDate: "2019-01-01" });

/**
 * One criterion on a single paper. The key stays the same for all three types, as the cases differ
 * in type and value.
 */
const paper = (type: "DATE" | "ENUM" | "NUMBER", value: ProofFileValue) => ({
  proofFiles: [{ key: "salary_salaryBand", type, value }],
});

/** A filter as it is stored, so as text, is the same audience again: to read, and for the backend. */
test.each<[what: string, filters: CohortUserFilters, nodes: number, isCamilleInvited: boolean]>([
  ["no criterion", {}, 0, true],
  ["lists", { contract: ["CDI"], worksite: ["Brest", "Lyon"], role: ["MEMBER"] }, 3, true],
  ["another status", { status: ["INVITED"] }, 1, false],
  ["children", { children: { has: true, age: { gte: 3, lte: 10 } } }, 3, true],
  ["children who turn 9 later", { children: { has: true, age: { gte: 9 } } }, 2, false],
  ["no children", { children: { has: false } }, 1, false],
  ["a year here, but not yet", { seniority: { gte: 12 } }, 1, false],
  ["between half a year and two", { seniority: { gte: 6, lte: 24 } }, 2, true],
  ["up to half a year, which is over", { seniority: { lte: 6 } }, 1, false],
  [
    "the company's own fields, 0 included",
    {
      customFields: [
        { key: "teleworkDays", type: "INTEGER", value: { gte: 0, lte: 5 } },
        { key: "service", type: "STRING", value: ["Finance"] },
      ],
    },
    3,
    true,
  ],
  ["a paper's bounds", paper("NUMBER", { gte: 100, lte: 200 }), 2, false],
  ["a paper's bounds, or none", paper("NUMBER", { gte: 100, lte: 200, isNull: true }), 1, true],
  ["a paper's choice, or none", paper("ENUM", { in: ["A"], isNull: true }), 1, true],
  ["no paper", paper("ENUM", { isNull: true }), 1, true],
  ["a paper's date", paper("DATE", { endsAt: "2027-01-01T00:00:00.000Z" }), 1, false],
])("an event's audience by %s", (_what, filters, nodes, isCamilleInvited) => {
  // The trip through JSON turns dates into strings and drops undefined members, as storing does.
  const written = cohortFiltersToUserQueryFilter(filters);
  const stored: unknown = JSON.parse(JSON.stringify(written));
  // The number is that of conditions directly under "and". Children from 3 to 10 give three:
  // having one, the lower bound and the upper bound. A paper's bounds give two, but one once "or
  // none" is allowed, since the alternatives then have to stay together.
  expect(written.and).toHaveLength(nodes);
  // Reading starts from an empty customFields list, which therefore appears even if the case has
  // none. With no condition at all the result is an empty object.
  expect(userQueryFilterToCohortFilters(stored)).toEqual(
    nodes ? { customFields: [], ...filters } : {},
  );
  expect(readQueryFilter({ db, now }, stored)(camille)).toBe(isCamilleInvited);
});

test("criteria without effect are left out, and unreadable ones refused", () => {
  // No filters at all and filters without effect differ: the first gives a bare user node, the
  // second an operation with an empty list.
  expect(cohortFiltersToUserQueryFilter(undefined)).toEqual({ filterType: "user" });
  expect(
    cohortFiltersToUserQueryFilter({
      contract: [],
      jobTitle: ["Buyer"],
      seniority: { gte: 0 },
      children: { age: { gte: 0 } },
      proofFiles: [{ key: "k", type: "CURRENCY", value: { gte: 1 } }],
    }),
  ).toEqual({ filterType: "operation", and: [] });
  // A fraction of a month is neither rounded nor dropped.
  expect(() => cohortFiltersToUserQueryFilter({ seniority: { gte: 1.01 } })).toThrow();
});

test("what is unknown in a stored filter says nothing", () => {
  // This node carries two criteria, but reading stops at the first one that recognises it, so
  // contract is reported and worksite is not.
  const user = { filterType: "user", contract: { in: ["CDI"] }, worksite: { in: ["Lyon"] } };
  const odd = [null, "x", { filterType: "planet" }, { filterType: "user", metadata: 3 }];
  expect(userQueryFilterToCohortFilters({ or: [user, ...odd] })).toEqual({
    customFields: [],
    contract: ["CDI"],
  });
});

test("conditions that no criterion stands for are told and saved again", () => {
  const contract = { filterType: "user", contract: { type: "string", in: ["CDI"] } };
  // Three kinds the editor has no place for: a field without a criterion, an operator other than a
  // list, and alternatives. The contract inside the last one must not be read as a criterion,
  // since it holds only together with the role.
  const others = [
    { filterType: "user", department: { type: "string", in: ["R&D"] } },
    { filterType: "user", worksite: { type: "string", neq: "Lyon" } },
    {
      filterType: "operation",
      or: [contract, { filterType: "user", role: { type: "enum", eq: "ADMIN" } }],
    },
  ];
  // The known condition stands second on purpose, to show that known and unknown ones are told
  // apart wherever they are.
  const read = readAccessFilter({
    filterType: "operation",
    and: [others[0], contract, ...others.slice(1)],
  });
  expect(read.filters).toEqual({ customFields: [], contract: ["CDI"] });
  expect(read.unknown?.map(({ name }) => name)).toEqual([
    "department",
    "worksite",
    "contract, role",
  ]);
  // Saving puts the chosen criteria first and the kept conditions after them, unchanged and in
  // their old order. So department, contract, worksite becomes contract, department, worksite.
  expect(cohortToGatheringAccess({ mode: "FILTER", ...read }).allowedUsersQueryFilter).toEqual({
    filterType: "operation",
    and: [contract, ...others],
  });
});

// Guards the match between writing and reading: a condition that came back in another shape than
// it was written would land in unknown.
test("all that the form writes is known to it", () => {
  const filters: CohortUserFilters = {
    contract: ["CDI"],
    children: { has: true, age: { gte: 3, lte: 10 } },
    seniority: { gte: 6, lte: 24 },
    customFields: [{ key: "teleworkDays", type: "INTEGER", value: { gte: 0, lte: 5 } }],
    ...paper("NUMBER", { gte: 100, lte: 200, isNull: true }),
  };
  const written = cohortFiltersToUserQueryFilter(filters);
  const read = readAccessFilter(JSON.parse(JSON.stringify(written)));
  expect(read).toEqual({ filters, unknown: [] });
});

test("events of former times, which counted calendar months at a day, are known too", () => {
  // Builds a seniority condition whose months are counted from the given reference, a day or
  // "now".
  const seniority = (referenceDate: string, operation: object) => ({
    filterType: "user",
    seniority: { type: "interval", referenceDate, ...operation },
  });
  // The lower bound is stored twice, from a day and from "now", inside a nested "and"; both
  // together have to read as one gte of 6.
  const [day, gte] = ["2026-06-01T00:00:00.000Z", { gte: { unit: "month", value: 6 } }];
  const stored = (lte: object) => ({
    filterType: "operation",
    and: [
      { filterType: "operation", and: [seniority(day, gte), seniority("now", gte)] },
      seniority(day, { lte }),
    ],
  });
  expect(readAccessFilter(stored({ unit: "month", value: 24 }))).toEqual({
    filters: { customFields: [], seniority: { gte: 6, lte: 24 } },
    unknown: [],
  });
  // Two years are as long as 24 months, yet the unit is not the one the form writes. That
  // condition is kept as unknown, while the pair for the lower bound stays known.
  expect(readAccessFilter(stored({ unit: "year", value: 2 })).unknown).toHaveLength(1);
});

/** As the API takes it: days without time. */
const sent = (filter: object) =>
  JSON.parse(
    JSON.stringify(filter, function write(this: Record<string, unknown>, name, value: unknown) {
      // JSON.stringify has already turned a Date into a string by the time it passes value, so the
      // original is taken from the holder. The Swedish locale writes year-month-day in local time.
      const raw = this[name];
      return raw instanceof Date ? raw.toLocaleDateString("sv-SE") : value;
    }),
  );

// The ages are tried as upper bound, lower bound and both at once, where an error of one day or
// one year at the edge would show.
test.each<CohortUserFilters>([
  ...[0, 6, 17].flatMap((age): CohortUserFilters[] => [
    { children: { has: true, age: { lte: age } } },
    { children: { has: true, age: { gte: age } } },
    { children: { has: true, age: { gte: age, lte: age } } },
  ]),
  { children: { has: false, age: { gte: 3 } } },
  ...[6, 60].flatMap((months): CohortUserFilters[] => [
    { seniority: { gte: months } },
    { seniority: { lte: months } },
  ]),
])("an event invites those whom its form has counted: %o", (filters) => {
  // The same cohort goes two ways: written as an event's access and read by audienceOf, and sent
  // as a user filter to peopleMatching.
  const cohort = { mode: "FILTER" as const, filters };
  const access = JSON.parse(JSON.stringify(cohortToGatheringAccess(cohort)));
  const isInvited = audienceOf({ db, now }, { hostId: demoCompanyId }, access);
  const counted = peopleMatching(
    { db, now },
    demoCompanyId,
    sent(cohortToUsersFilter({ ...cohort, companyId: demoCompanyId })),
  );
  // Two empty lists would agree without proving anything.
  expect(counted.length).toBeGreaterThan(0);
  // The event's side is narrowed to active users here before comparing. The order of the users has
  // to agree too.
  expect(db.users.where((user) => isActive({ db }, user) && isInvited(user))).toEqual(counted);
});
