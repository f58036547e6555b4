/*
 * Checks which people a filter finds, using two colleagues set apart by the worksite "Brest". The
 * setup gives them opposite traits, so that most filters find one and not the other, and each case
 * names who should remain. Further tests cover the borders between companies and the refusal of
 * unknown fields. All share one backend, which is changed before the first test and only read by
 * the cases.
 */
import { beforeAll, expect, test } from "vitest";
import type { UsersArgsFilter } from "../../core/graphql/types.generated";
import { Backend } from "../backend";
import { demoCompanyId } from "../people/companies";
import type { MembershipRecord, UserRecord } from "../people/records";
import { isInAudience, peopleMatching } from "./audience";
import { keepAudience } from "./keepAudience";

const backend = new Backend();
/**
 * A fixed day, so that lengths of service and ages come out the same whenever the tests run.
 */
const now = () => new Date("2027-03-10T09:00:00Z");
const moment = { db: backend.db, now };
const { db } = backend;

/** Two colleagues apart from all others by their place of work. */
const move = (email: string, membership: Partial<MembershipRecord>): UserRecord => {
  // Finds people by the first part of their demo address and throws when one is absent, so a
  // change in the demo data shows here and not as an odd result later.
  const user = db.users.find((one) => one.email === `${email}@demo.example`);
  if (!user?.membershipId) throw new Error(`no ${email}`);
  db.memberships.update(user.membershipId, { worksite: "Brest", ...membership });
  return user;
};
/**
 * Adds the worksite to the filter and keeps its other membership conditions; a worksite in the
 * filter itself would replace "Brest". Names are sorted, so the order of the records doesn't
 * matter.
 */
const names = (filter: UsersArgsFilter) =>
  peopleMatching(moment, demoCompanyId, {
    ...filter,
    companyMembership: { worksite: { in: ["Brest"] }, ...filter.companyMembership },
  })
    .map(({ firstName }) => firstName)
    .toSorted()
    .join(" ");

beforeAll(() => {
  // From 10 September 2026 to the fixed day are 181 days: enough for the case of 180, too few for
  // that of 365.
  const camille = move("employee", {
    joinedAt: "2026-09-10",
    customFields: { service: "Finance", teleworkDays: 2 },
  });
  // The first data's children grow up with the calendar.
  for (const { id } of db.beneficiaries.where(({ userId }) => userId === camille.id))
    db.beneficiaries.update(id, { birthDate: "2013-01-01" });
  // Zero days is a value and not a gap: it has to fail the bounds from 1 to 3.
  const ines = move("suspended", { joinedAt: "2020-01-01", customFields: { teleworkDays: 0 } });
  const config = db.proofFileConfigs.find(
    ({ name, companyId }) => name === "taxInvoice" && companyId === demoCompanyId,
  );
  if (!config) throw new Error("no kind of paper");
  const paper = {
    __typename: "ProofFile" as const,
    companyId: demoCompanyId,
    configId: config.id,
    beneficiaryId: null,
    reviewerId: null,
    name: null,
    updatedAt: "2027-01-01T00:00:00Z",
    fileIds: [],
  };
  const quotient = (familyQuotient: number) => ({ metadata: { familyQuotient } });
  // Approved but replaced. If its 9000 were read in place of the new 12000, Camille would miss the
  // bound of 10000.
  db.proofFiles.insert({
    ...paper,
    ...quotient(9000),
    id: "old",
    userId: camille.id,
    status: "APPROVED",
    createdAt: "2025-01-01T00:00:00Z",
    replacedAt: "2026-01-01T00:00:00Z",
  });
  db.proofFiles.insert({
    ...paper,
    ...quotient(12000),
    id: "new",
    userId: camille.id,
    status: "APPROVED",
    createdAt: "2026-01-01T00:00:00Z",
    replacedAt: null,
  });
  // High enough, but only pending: Inès must count as not proven, and so be found by isNull and
  // not by the bound.
  db.proofFiles.insert({
    ...paper,
    ...quotient(12000),
    id: "waiting",
    userId: ines.id,
    status: "PENDING",
    createdAt: "2026-01-01T00:00:00Z",
    replacedAt: null,
  });
});

const child = {
  relationship: { is: "CHILD" as const },
  status: { is: "ACCEPTED" as const },
};
/**
 * The name of the kind of paper and the field of its metadata, joined by an underscore.
 */
const quotient = "taxInvoice_familyQuotient";

// An empty notIn shuts out nobody, while an id that is null fits nobody. The child was born in
// 2013, so a birth date from 2024 on finds no one.
test.each<[what: string, filter: UsersArgsFilter, who: string]>([
  ["everybody there", {}, "Camille Inès"],
  ["nobody", { id: { is: null } }, ""],
  ["all but nobody", { id: { notIn: [] } }, "Camille Inès"],
  ["who is still here", { companyMembership: { state: { exclude: ["DEACTIVATED"] } } }, "Camille"],
  ["half a year here at least", { companyMembership: { seniority: { gte: 180 } } }, "Camille Inès"],
  ["a year here at least", { companyMembership: { seniority: { gte: 365 } } }, "Inès"],
  [
    "a text of the company's own",
    { companyMembership: { customFields: [{ key: "service", in: ["Finance"] }] } },
    "Camille",
  ],
  [
    "a number of the company's own",
    { companyMembership: { customFields: [{ key: "teleworkDays", gte: 1, lte: 3 }] } },
    "Camille",
  ],
  ["with a child", { beneficiaries: { SOME: child } }, "Camille"],
  ["without a child", { beneficiaries: { NONE: child } }, "Inès"],
  [
    "with a child of that age",
    { beneficiaries: { SOME: { ...child, birthDate: { gte: new Date("2024-01-01") } } } },
    "",
  ],
  [
    "proven by the paper that counts",
    { companyMembership: { proofFiles: [{ key: quotient, gte: 10000 }] } },
    "Camille",
  ],
  [
    "not proven, or within bounds",
    {
      companyMembership: {
        AND: [
          {
            OR: [
              { proofFiles: [{ key: quotient, isNull: true }] },
              { proofFiles: [{ key: quotient, lte: 5000 }] },
            ],
          },
        ],
      },
    },
    "Inès",
  ],
])("an audience: %s", (_what, filter, who) => {
  expect(names(filter)).toBe(who);
});

test("an audience never leaves its company", () => {
  const stranger = db.users.find(({ email }) => email === "other-company@demo.example");
  if (!stranger) throw new Error("no stranger");
  expect(isInAudience(moment, stranger, demoCompanyId, undefined)).toBe(false);
  const below = db.users.find(({ companyId }) => companyId === "company-lumen-energies");
  // Someone in a company below belongs to the audience of the one above. With no audience given
  // there is no filter, so the company alone decides.
  expect(below && isInAudience(moment, below, demoCompanyId, undefined)).toBe(true);
});

test.each([
  { department: { in: ["R&D"] } },
  { companyMembership: { department: { in: ["R&D"] } } },
  { companyMembership: { AND: [{ OR: [{ department: { in: ["R&D"] } }] }] } },
  { beneficiaries: { NONE: { department: { in: ["R&D"] } } } },
])("a filter with a field that nobody reads is refused, and not kept: %o", (filter) => {
  const unknown = filter as UsersArgsFilter;
  // With a company that has no people, no user is ever put to the filter. The error must therefore
  // come while the test is being built, not from the first person it meets.
  expect(() => peopleMatching(moment, "nobody", unknown)).toThrow("department");
  expect(() =>
    keepAudience(db, demoCompanyId, { usersArgsFilter: unknown, selectionMode: "FILTER" }),
  ).toThrow("department");
});
