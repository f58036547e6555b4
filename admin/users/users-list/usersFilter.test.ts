/*
 * Pins the rules of the pure filter helpers: when deactivated members are left out, what counts as
 * a restriction, what survives a reset, how conditions on custom fields replace each other, and
 * how an invalid filter is read. Each case passes plain objects through the helpers, without
 * rendering or requests.
 */
import { expect, test } from "vitest";
import {
  countFilters,
  defaultUsersFilter,
  excludeDeactivated,
  filterSearch,
  resetUsersFilter,
  withCustomField,
  withMembership,
  type MemberState,
} from "./usersFilter";

test.each<[include: MemberState[], exclude: MemberState[] | undefined]>([
  [["USER"], ["DEACTIVATED"]],
  [["USER", "DEACTIVATED"], undefined],
  [[], undefined],
])("asked for %j, the list leaves out %j", (include, exclude) => {
  // No exclude is given on the way in, so the one expected can come only from the helper. An empty
  // include means no state was asked for, and adds none.
  const filter = excludeDeactivated({ companyMembership: { state: { include } } });
  expect(filter.companyMembership?.state?.exclude).toEqual(exclude);
});

test("the count tells how many columns restrict the list", () => {
  expect(countFilters(defaultUsersFilter)).toBe(1);
  expect(countFilters({})).toBe(0);
  // The four are one worksite (an empty text still is an entry), the pending beneficiaries and two
  // custom fields. The empty contract list, a seniority of 0 and the company add nothing, and
  // nulls isn't looked at.
  expect(
    countFilters({
      companyMembership: {
        contract: { in: [] },
        worksite: { in: [""] },
        seniority: { gte: 0, nulls: "ONLY" },
        company: { id: { in: ["a"] } },
        customFields: [
          { key: "a", min: 1 },
          { key: "b", search: "x" },
        ],
      },
      beneficiaries: { SOME: { status: { in: ["PENDING"] } } },
    }),
  ).toBe(4);
});

test("a reset keeps the companies alone", () => {
  const company = { id: { in: ["a"] } };
  expect(resetUsersFilter(withMembership(defaultUsersFilter, { company }))).toEqual({
    companyMembership: { company },
  });
  // With no company chosen, even the default states go, which leaves an empty filter and not the
  // default one.
  expect(resetUsersFilter(defaultUsersFilter)).toEqual({});
});

test("the last condition on a field counts, and an empty one takes it away", () => {
  const ranged = withCustomField({}, { key: "salary", min: 2 });
  const searched = withCustomField(ranged, { key: "salary", search: "a" });
  expect(searched.companyMembership?.customFields).toEqual([{ key: "salary", search: "a" }]);
  // A min of 0 and an empty search are both falsy, so the entry counts as empty; the earlier one
  // is removed and nothing takes its place.
  const emptied = withCustomField(searched, { key: "salary", min: 0, search: "" });
  expect(emptied.companyMembership?.customFields).toEqual([]);
});

test("an address that was tampered with gives the usual list", () => {
  // ROOT is none of the known states, so parsing fails and the catch yields undefined instead of
  // throwing. The whole filter is given up, not just the bad part.
  expect(filterSearch.parse({ companyMembership: { state: { include: ["ROOT"] } } })).toBe(
    undefined,
  );
  expect(filterSearch.parse(defaultUsersFilter)).toEqual(defaultUsersFilter);
});
