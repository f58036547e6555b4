/*
 * Checks the way of an audience from the editor to the API's filter and back. The first table
 * fixes what cohortToUsersFilter writes; the later tests pass filters through usersFilterToCohort
 * and expect the same choice again, also when days have become texts, time has gone by, a field is
 * gone or no criterion stands for a condition. A criterion that is written differently must still
 * be read back here, or saving a stored audience would change it.
 */
import { expect, test, vi } from "vitest";
import { addDays, formatIsoDate } from "../../../core/dates/dates";
import type { UsersArgsFilter } from "../../../core/graphql/types.generated";
import { cohortToUsersFilter } from "./cohortToUsersFilter";
import type { CohortUserFilters, CohortUserValue } from "./cohortUserValue";
import { toCohortSelectionMode } from "./toCohortSelectionMode";
import { usersFilterToCohort } from "./usersFilterToCohort";

/**
 * Deactivated memberships are excluded in every expected filter of the first table.
 */
const state = { exclude: ["DEACTIVATED"] };
const year = new Date().getFullYear();
const child = { relationship: { is: "CHILD" }, status: { is: "ACCEPTED" } };
const quotient = "taxInvoice_familyQuotient";
/**
 * The kinds of paper that the company keeps. A criterion's key joins both names, so the second
 * field here is taxInvoice_band.
 */
const kinds = [
  {
    name: "taxInvoice",
    fields: [
      { name: "familyQuotient", type: "DIVIDE" as const },
      { name: "band", type: "ENUM" as const },
    ],
  },
];

test.each<[what: string, cohort: CohortUserValue | undefined, filter: object]>([
  ["no audience is everyone", undefined, { companyMembership: { state } }],
  [
    "everyone, whatever was chosen before",
    { mode: "ALL", userIds: ["a"], filters: { contract: ["CDI"] } },
    { companyMembership: { state } },
  ],
  ["nobody chosen", { mode: "SELECT" }, { id: { is: null }, companyMembership: { state } }],
  [
    "all but nobody",
    { mode: "SELECT", isExclusionMode: true, userIds: [] },
    { id: { notIn: [] }, companyMembership: { state } },
  ],
  [
    "one company, beneath the screen's own conditions",
    {
      mode: "SELECT",
      userIds: ["a"],
      companyId: "c",
      additionalFilters: { search: "x", companyMembership: { role: { is: "ADMIN" } } },
    },
    {
      id: { in: ["a"] },
      search: "x",
      companyMembership: { state, role: { is: "ADMIN" }, company: { id: { is: "c" } } },
    },
  ],
  [
    "criteria, with the screen's own statuses",
    {
      mode: "FILTER",
      filters: { contract: [] },
      additionalFilters: {
        status: { is: "ACTIVATED" },
        companyMembership: { role: { is: "ADMIN" } },
      },
    },
    { status: { in: ["ACTIVATED"] }, companyMembership: { state } },
  ],
  [
    "no child, whatever the ages",
    { mode: "FILTER", filters: { children: { has: false, age: { gte: 3 } } } },
    { beneficiaries: { NONE: child }, companyMembership: { state } },
  ],
  [
    "bounds of 0 are none",
    {
      mode: "FILTER",
      filters: { customFields: [{ key: "days", type: "INTEGER", value: { gte: 0, lte: 0 } }] },
    },
    { companyMembership: { state, customFields: [{ key: "days" }] } },
  ],
  [
    "a value or its absence",
    {
      mode: "FILTER",
      filters: { proofFiles: [{ key: quotient, type: "DIVIDE", value: { isNull: true, gte: 2 } }] },
    },
    {
      companyMembership: {
        state,
        AND: [
          {
            OR: [
              { proofFiles: [{ key: quotient, isNull: true }] },
              { proofFiles: [{ key: quotient, gte: 2 }] },
            ],
          },
        ],
      },
    },
  ],
])("writes %s", (_what, cohort, filter) => {
  // toEqual takes a member that is undefined as absent, so the cases needn't list what was left
  // unset.
  expect(cohortToUsersFilter(cohort)).toEqual(filter);
});

/** As the API gives it back: the days are texts. */
const stored = (filter: UsersArgsFilter): UsersArgsFilter =>
  JSON.parse(
    JSON.stringify(filter, function write(this: Record<string, unknown>, name, value: unknown) {
      // JSON.stringify calls toJSON before this function, so `value` is already a text for a Date.
      // The Date itself is only found on the holder, which is `this`, and that is why write can't
      // be an arrow function. Dates under gte and lte become plain days; others keep their full
      // moment.
      const raw = this[name];
      return raw instanceof Date && name.endsWith("te") ? formatIsoDate(raw) : value;
    }),
  );

// Each case is written, stored and read again, and must come back with the same values and types.
test.each<[what: string, filters: CohortUserFilters]>([
  ["what membership says", { contract: ["CDI"], worksite: ["Lyon"], role: ["ADMIN"] }],
  ["companies and statuses", { subsidiary: ["b"], status: ["INVITED"], jobTitle: ["Juriste"] }],
  ["whole months", { seniority: { gte: 6, lte: 12 } }],
  ["children's ages", { children: { has: true, age: { gte: 3, lte: 10 } } }],
  [
    "the company's own fields",
    {
      customFields: [
        { key: "days", type: "INTEGER", value: { gte: 1, lte: 3 } },
        { key: "team", type: "STRING", value: ["Nord"] },
      ],
    },
  ],
  [
    "papers",
    {
      proofFiles: [
        { key: quotient, type: "DIVIDE", value: { isNull: true, gte: 2 } },
        { key: "taxInvoice_band", type: "ENUM", value: { in: ["low"] } },
      ],
    },
  ],
])("reads back %s", (_what, filters) => {
  const filter = stored(cohortToUsersFilter({ mode: "FILTER", filters }));
  // The kinds are needed for the papers: a number alone doesn't tell DIVIDE from NUMBER, and
  // without kinds no paper is read at all.
  const read = usersFilterToCohort(filter, toCohortSelectionMode("FILTER"), kinds);
  expect(read).toMatchObject({ mode: "FILTER", filters });
});

// Ages up to 5 reach back six years less a day. 2027-02-28 less six years is 2021-02-28, and the
// day after is 2021-03-01. From 2028-02-29 the same step meets a year without that day, lands on
// 2022-02-28 and gives 2022-03-01.
test.each([
  ["2027-02-28", "2021-03-01", "2027-02-28"],
  ["2028-02-29", "2022-03-01", "2028-02-29"],
])("children up to 5, chosen on %s: born from %s to %s", (today, from, to) => {
  // Only Date is replaced, so real timers go on running. Noon keeps the day clear of midnight.
  vi.useFakeTimers({ now: new Date(`${today}T12:00:00`), toFake: ["Date"] });
  try {
    const children = { has: true, age: { gte: 0, lte: 5 } };
    const filter = cohortToUsersFilter({ mode: "FILTER", filters: { children } });
    const { gte, lte } = filter.beneficiaries?.SOME?.birthDate ?? {};
    expect([gte, lte].map((day) => formatIsoDate(day))).toEqual([from, to]);
    // The ages stay those that were chosen, though the children grow.
    vi.setSystemTime(addDays(new Date(), 300));
    // After 300 days it is 25 December: six full years since the day before the first birth, less
    // one, are still 5, and less than one year since the last birth is still 0.
    expect(usersFilterToCohort(filter, "FILTER").filters?.children).toEqual(children);
  } finally {
    // Runs even when an expectation fails, or the tests after it would keep the false clock.
    vi.useRealTimers();
  }
});

test("ages that were stored by years of birth are read against the year that runs", () => {
  // The day before the first birth is 31 December ten years back, so the ages are counted to the
  // end of this year: 10 - 1 = 9 for the oldest and 2 for the youngest. The API gives texts where
  // the type wants dates, hence the cast.
  const birthDate = { gte: `${year - 9}-01-01`, lte: `${year - 2}-12-31` } as never;
  const filter = { beneficiaries: { SOME: { relationship: { is: "CHILD" as const }, birthDate } } };
  expect(usersFilterToCohort(filter, "FILTER").filters?.children).toEqual({
    has: true,
    age: { gte: 2, lte: 9 },
  });
});

// An empty notIn still means exclusion, while a filter without any id condition is read as a
// selection of nobody.
test.each<[filter: UsersArgsFilter, cohort: object]>([
  [{ id: { in: ["a", "b"] } }, { isExclusionMode: false, userIds: ["a", "b"] }],
  [{ id: { notIn: [] } }, { isExclusionMode: true, userIds: [] }],
  [{}, { isExclusionMode: false, userIds: [] }],
])("people chosen by hand: %o", (filter, cohort) => {
  expect(usersFilterToCohort(filter, "MANUAL")).toEqual({ mode: "SELECT", ...cohort });
});

test.each([{ gte: 1 }, { in: ["low"] }, { isNull: true }])(
  "a field that the company no longer keeps still limits the audience: %o",
  (condition) => {
    // No kind has this key, so the type is worked out from the condition: a list makes an ENUM, a
    // bound or a mere absence a NUMBER. Each must be written again just as it stood.
    const proofFiles = [{ key: "gone_field", ...condition }];
    const cohort = usersFilterToCohort({ companyMembership: { proofFiles } }, "FILTER", kinds);
    expect(cohortToUsersFilter(cohort).companyMembership?.proofFiles).toEqual(proofFiles);
  },
);

// Each case gives the name under which the condition is told, then the condition itself.
test.each<[what: string, name: string, condition: object]>([
  ["a field", "department", { companyMembership: { department: { in: ["R&D"] } } }],
  ["another operator", "contract", { companyMembership: { contract: { contains: "CD" } } }],
  [
    "other relatives",
    "beneficiaries",
    { beneficiaries: { SOME: { relationship: { is: "PARTNER" } } } },
  ],
  ["a search", "team", { companyMembership: { customFields: [{ key: "team", search: "N" }] } }],
  [
    "alternatives",
    "contract, role",
    { companyMembership: { OR: [{ contract: { in: ["CDI"] } }, { role: { in: ["ADMIN"] } }] } },
  ],
  [
    "papers in place of each other",
    "proofFiles",
    {
      companyMembership: {
        AND: [
          {
            OR: [
              { proofFiles: [{ key: "a_b", gte: 1 }] },
              { proofFiles: [{ key: "c_d", gte: 1 }] },
            ],
          },
        ],
      },
    },
  ],
])("what no criterion stands for is told and saved again: %s", (_what, name, condition) => {
  const cohort = usersFilterToCohort(condition, "FILTER", kinds);
  expect(cohort.unknown?.map((one) => one.name)).toEqual([name]);
  // Another criterion is changed in between, as an administrator would do, to show that saving
  // keeps the unknown condition beside the new one.
  const changed = { ...cohort, filters: { ...cohort.filters, worksite: ["Lyon"] } };
  const saved = cohortToUsersFilter(changed);
  // Only a part is compared, since the saved filter also holds the worksite and the excluded
  // state.
  expect(saved).toMatchObject(condition);
  expect(saved.companyMembership?.worksite).toEqual({ in: ["Lyon"] });
  // A second reading must find the same criteria and the same unknown condition, so that repeated
  // saving adds nothing.
  expect(usersFilterToCohort(stored(saved), "FILTER", kinds)).toEqual(changed);
});
