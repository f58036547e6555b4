/*
 * Checks who belongs to a segment, first at the level of single criteria and then through the
 * GraphQL API. The table of criteria runs against one employee whose membership and household are
 * set to known values when the module loads, with a fixed clock. The later tests sign demo
 * accounts in to compare a preview with the segment created from the same input, and to check who
 * may list segments. The database prepared at the top is shared by all rows of the table, so
 * changing a value there can change several expected results.
 */
import { expect, test } from "vitest";
import { createApp } from "../../app";
import { Backend } from "../../backend";
import { demoCompanyId } from "../../people/companies";
import { visit } from "../../testing";
import { attributesOf } from "./attributes";
import { criteriaMatcher } from "./criteria";
import { criteriaTree } from "./criteriaTree";

const backend = new Backend();
const { db } = backend;
/**
 * The seniority row depends on this date: from the joining date, 2026-09-10, to 2027-03-10 is
 * exactly six months.
 */
const moment = { db, now: () => new Date("2027-03-10T09:00:00Z") };
const camille = db.users.find(({ email }) => email === "employee@demo.example");
if (!camille?.membershipId) throw new Error("no Camille");
// Gives every membership field that the table reads a known value. The null job title is there for
// the IS_NULL rows and for the CONTAINS row.
db.memberships.update(camille.membershipId, {
  worksite: "Brest Océan",
  jobTitle: null,
  joinedAt: "2026-09-10",
  customFields: { teleworkDays: 2 },
});
// Seeded family members would make the children and partner rows depend on the seed, so they go
// before the one child is added.
for (const { id } of db.beneficiaries.where(({ userId }) => userId === camille.id))
  db.beneficiaries.remove(id);
const household = {
  __typename: "Beneficiary" as const,
  companyId: demoCompanyId,
  userId: camille.id,
  firstName: "Zoé",
  lastName: "Rousseau",
  updatedAt: "2026-01-01T00:00:00Z",
  unionDate: null,
  status: "ACCEPTED" as const,
  rejectedType: null,
  rejectedReason: null,
  acceptedById: null,
  rejectedById: null,
  proofIds: [],
};
// Born before 2021-01-01, so the child counts in the plain children row but not in the one with
// that minBirthDate.
db.beneficiaries.insert({
  ...household,
  id: "child",
  relationship: "CHILD",
  birthDate: "2020-05-01",
});

const telework = { type: "number", field: "customFields.teleworkDays" };
/**
 * The custom fields set above have no such key. IS_NULL on it is expected to fail, unlike IS_NULL
 * on the job title, so a field that can't be found is not the same as an empty one.
 */
const gone = { field: "customFields.gone" };
const noTitle = { type: "null", field: "jobTitle", operator: "IS_NULL" };

// The rows fix the edge cases. EQUALS takes any of its values but compares the whole text, so
// "Brest" misses "Brest Océan", while ENDS_WITH ignores case and accents. BETWEEN includes both
// ends and doesn't swap reversed ones: 2 is within 1 and 2, but not within 10 and 1. An "and"
// without criteria matches nobody, so an empty tree can't take in the whole company.
test.each<[object, boolean]>([
  [{ type: "string", field: "worksite", operator: "EQUALS", value: ["Lyon", "Brest Océan"] }, true],
  [{ type: "string", field: "worksite", operator: "EQUALS", value: ["Brest"] }, false],
  [{ type: "string", field: "worksite", operator: "ENDS_WITH", value: ["ocean"] }, true],
  [noTitle, true],
  [{ type: "string", field: "jobTitle", operator: "CONTAINS", value: [""] }, false],
  [{ ...telework, operator: "BETWEEN", value: [1, 2] }, true],
  [{ ...telework, operator: "BETWEEN", value: [10, 1] }, false],
  [{ ...telework, operator: "LESS_THAN", value: [2] }, false],
  [{ type: "date", field: "joinedAt", operator: "AFTER_OR_EQUAL", value: ["2026-09-10"] }, true],
  [{ type: "date", field: "joinedAt", operator: "AFTER", value: ["2026-09-10"] }, false],
  [{ type: "duration", field: "seniority", operator: "EQUALS", value: [6] }, true],
  [{ type: "children", field: "children", operator: "GREATER_THAN_OR_EQUAL", value: [1] }, true],
  [
    {
      type: "children",
      field: "children",
      operator: "GREATER_THAN_OR_EQUAL",
      value: [1],
      minBirthDate: "2021-01-01",
    },
    false,
  ],
  [{ type: "partner", field: "partner", operator: "EQUALS", value: [0] }, true],
  [{ type: "and", criterias: [] }, false],
  [{ type: "null", operator: "IS_NULL", ...gone }, false],
  [{ type: "or", criterias: [{ type: "null", operator: "IS_NULL", ...gone }, noTitle] }, true],
  [{ type: "and", criterias: [{ type: "null", operator: "IS_NULL", ...gone }, noTitle] }, false],
])("%j is met: %s", (tree, expected) => {
  // The tree is parsed before it is matched, so a row whose shape the schema refuses fails here
  // too.
  const matches = criteriaMatcher(criteriaTree.parse(tree), attributesOf(moment, demoCompanyId));
  expect(matches(camille)).toBe(expected);
});

const preview = `query ($id: ID!, $type: UserSegmentSelectionType!, $in: [ID!], $out: [ID!], $reasons: [UserSegmentPreviewReasonFilter!]) {
  company(companyId: $id) {
    userSegmentPreview(selectionType: $type, includedUserIds: $in, excludedUserIds: $out, reasons: $reasons, limit: 2) {
      totalCount includedCount excludedCount matchedCount edges { reason node { userId } }
    }
  }
}`;
const create = `mutation ($input: UserSegmentCreateInput!) {
  userSegmentCreate(input: $input) { userSegment { id lastComputedAt } }
}`;
const read = `query ($id: ID!, $segment: ID!) {
  company(companyId: $id) { userSegment(userSegmentId: $segment) { lastComputedAt records { totalCount edges { node { userId } } } } }
}`;

test("the people counted by the preview are those who then belong to the segment", async () => {
  // The ids sent below come from the database at the top of the module, so this relies on the app
  // knowing the same people under the same ids.
  const { ask } = await visit(createApp(), "admin");
  const id = demoCompanyId;
  // This person is named in the input but must not be counted, which is why two included ids give
  // a total of one.
  const left = db.users.find(({ email }) => email === "suspended@demo.example")?.id;

  const asked = { id, type: "MANUAL", in: [camille.id, left], out: [], reasons: ["INCLUDED"] };
  const { data } = await ask(preview, asked);
  expect(data).toMatchObject({
    company: {
      userSegmentPreview: {
        totalCount: 1,
        includedCount: 1,
        matchedCount: 0,
        edges: [{ reason: "INCLUDED", node: { userId: camille.id } }],
      },
    },
  });

  const input = {
    companyId: id,
    name: "Cinéma",
    selectionType: "MANUAL",
    includedUserIds: [camille.id, left],
    excludedUserIds: [],
    canAddUserAutomatically: true,
    canRemoveUserAutomatically: true,
  };
  const created = (await ask(create, { input })).data?.userSegmentCreate;
  const { userSegment } = created as { userSegment: { id: string; lastComputedAt: null } };
  // Creation answers before the members are computed; the read that follows must already find a
  // date and the records.
  expect(userSegment.lastComputedAt).toBeNull();
  expect((await ask(read, { id, segment: userSegment.id })).data).toMatchObject({
    company: {
      userSegment: {
        lastComputedAt: expect.any(String),
        records: { totalCount: 1, edges: [{ node: { userId: camille.id } }] },
      },
    },
  });

  // Differs from "Cinéma" in case, accent and outer spaces, and still has to count as the same
  // name.
  const again = await ask(create, { input: { ...input, name: " cinema " } });
  expect(again.errors?.[0]?.extensions.code).toBe("USER_SEGMENT_NAME_ALREADY_EXISTS");
});

test("segments are for administrators, each for those of its own company", async () => {
  const app = createApp();
  const list = "query ($id: ID!) { company(companyId: $id) { userSegments { totalCount } } }";
  // Works for the company but lacks the administrator role; the account after it belongs to
  // another company. Both must be refused.
  const employee = await visit(app, "employee");
  expect((await employee.ask(list, { id: demoCompanyId })).errors).toBeDefined();
  const stranger = await visit(app, "other-company");
  expect((await stranger.ask(list, { id: demoCompanyId })).errors).toBeDefined();
});
