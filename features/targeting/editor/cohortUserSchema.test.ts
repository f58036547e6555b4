/*
 * Runs cohortUserSchema over audiences in FILTER mode and compares its messages, keyed by path,
 * with those expected. An empty record of errors means that the filters must pass. A last test
 * checks that parsing leaves a valid audience unchanged.
 */
import i18next from "i18next";
import { beforeAll, expect, test } from "vitest";
import texts from "../../../public/locales/en/cohort.json";
import type { CohortUserFilters } from "../audience/cohortUserValue";
import type { CohortCriteriaOptions } from "./cohortCriteria";
import { cohortUserSchema } from "./cohortUserSchema";

// The schemas ask i18next for their texts when a check fails, so it has to be ready before the
// cases run.
beforeAll(() => i18next.init({ lng: "en", resources: { en: { cohort: texts } } }));

/**
 * Stands for the audience that may only widen. Against it ["CDI"] is refused because "CDD" is
 * gone, whereas an empty contract list passes.
 */
const earlier = { contract: { requiredItems: ["CDI", "CDD"] }, seniority: { gte: 6, lte: 12 } };
/**
 * Used on both sides of the rule: a gte of 0.5 is refused in the cases, a gte of 2 is accepted in
 * the last test.
 */
const quotient = { key: "taxInvoice_familyQuotient", type: "DIVIDE" as const };

type Case = [
  what: string,
  filters: CohortUserFilters,
  errors: Record<string, string>,
  options?: CohortCriteriaOptions,
];

test.each<Case>([
  ["a lower bound of 0", { seniority: { gte: 0 } }, { "seniority.gte": "Must be at least 1" }],
  [
    "bounds in the wrong order",
    { seniority: { gte: 5, lte: 3 } },
    { "seniority.lte": "Must be greater than min." },
  ],
  [
    "a narrower range than before",
    { seniority: { gte: 7, lte: 10 } },
    {
      "seniority.gte": "Must not raise the lower limit",
      "seniority.lte": "Must not lower the upper limit",
    },
    earlier,
  ],
  ["a wider range than before", { seniority: { gte: 3, lte: 24 } }, {}, earlier],
  [
    "a contract taken out",
    { contract: ["CDI"] },
    { contract: "Unable to remove a selected contract" },
    earlier,
  ],
  ["every contract", { contract: [] }, {}, earlier],
  [
    "children too old",
    { children: { has: true, age: { gte: 3, lte: 26 } } },
    { "children.age.lte": "Must not exceed 25 years" },
  ],
  ["babies", { children: { has: true, age: { gte: 0 } } }, {}],
  [
    "half a unit on a paper",
    { proofFiles: [{ ...quotient, value: { gte: 0.5 } }] },
    { "proofFiles.0.value": "Le champ 'value' n'est pas valide pour le type 'DIVIDE'." },
  ],
  ["a text on a paper, which has no card", { proofFiles: [{ key: "a", type: "TEXT" }] }, {}],
])("%s", (_what, filters, errors, options) => {
  // The first path member is "filters" and is cut off, so filters, proofFiles, 0, value becomes
  // "proofFiles.0.value". Of two issues on one path only the later message would remain.
  const { error } = cohortUserSchema(options).safeParse({ mode: "FILTER", filters });
  expect(
    Object.fromEntries(
      (error?.issues ?? []).map(({ path, message }) => [path.slice(1).join("."), message]),
    ),
  ).toEqual(errors);
});

// A zod object drops keys it does not declare, so this notices when a schema no longer lists a
// member such as name or isNull.
test("a valid audience comes out as it went in", () => {
  const audience = {
    mode: "FILTER",
    filters: { proofFiles: [{ ...quotient, name: "x", value: { isNull: true, gte: 2 } }] },
    additionalFilters: { status: { is: "ACTIVATED" } },
  };
  expect(cohortUserSchema().parse(audience)).toEqual(audience);
});
