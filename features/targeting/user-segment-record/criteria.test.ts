/*
 * Tests how segment criteria are split, joined, read, written, put into words and divided into
 * cards. Most cases are rows of tables, built from a few small leaves that share the field "f".
 * The tests in words use the real English texts and the global i18next instance, which has to be
 * set up before they run; the others need no translations.
 */
import i18next from "i18next";
import { beforeAll, describe, expect, test } from "vitest";
import "../../../core/dates/dates";
import { guardValue, literalValues } from "../../../core/i18n/literalValues";
import { registerFormatters } from "../../../core/i18n/formatters";
import texts from "../../../public/locales/en/userSegment.json";
import { children, partner } from "../criteria-value-editors/relativeCriteria";
import { dateRange, durationRange, numberRange } from "../criteria-value-editors/rangeCriteria";
import { splitSegmentCriteria } from "../segment-builder/splitSegmentCriteria";
import type { UserSegmentLeafCriteria, UserSegmentBaseCriteria } from "./userSegmentCriteria";
import { criteriaToText } from "./criteriaToText";
import { joinNullCriteria, splitNullCriteria } from "./nullableCriteria";
import type { UserSegmentCriteriaDefinitionFragment } from "./UserSegmentRecord.generated";

/**
 * The cast lets a test build leaves that the types do not know, such as the type "later" or the
 * operator "UNKNOWN" further down.
 */
const leaf = (type: string, operator: string, value: unknown[], more = {}) =>
  ({ type, field: "f", operator, value, ...more }) as UserSegmentLeafCriteria;
const isNull: UserSegmentLeafCriteria = { type: "null", field: "f", operator: "IS_NULL" };
const isNotNull: UserSegmentLeafCriteria = { type: "null", field: "f", operator: "IS_NOT_NULL" };
const [a, b] = [leaf("string", "EQUALS", ["a"]), leaf("string", "EQUALS", ["b"])];
const or = (...criterias: UserSegmentBaseCriteria[]): UserSegmentBaseCriteria => ({
  type: "or",
  criterias,
});

describe("what is missing, beside the value", () => {
  // Stands in for an editor that understands strings alone. For any other leaf it gives undefined,
  // which is how the date leaf below comes to be unreadable.
  const read = (node: UserSegmentLeafCriteria) =>
    node.type === "string" ? node.value[0] : undefined;
  const write = (text: string) => leaf("string", "EQUALS", [text]);

  // Each row names only what differs from the unset state. In or(isNull, a) the null leaf sets
  // includeNull and the other gives "a"; beside isNotNull the value is dropped, since whoever has
  // a value is meant already.
  test.each([
    ["nothing", undefined, {}],
    ["people without it too", or(isNull, a), { includeNull: true, innerValue: "a" }],
    ["anybody with it, whatever else is there", or(isNotNull, a), { excludeNull: true }],
    ["the first of two values", or(a, b), { innerValue: "a" }],
    ["an unreadable value", leaf("date", "AFTER", ["2020-01-01"]), {}],
  ])("is split: %s", (_name, node, state) => {
    const unset = { includeNull: false, excludeNull: false, innerValue: undefined };
    expect(splitNullCriteria(node, read)).toEqual({ ...unset, ...state });
  });

  // The way back is not a mirror: with excludeNull the value "a" is ignored and isNotNull alone
  // comes out. A single part stands by itself, and an "or" is made only for two.
  test.each([
    [{}, undefined],
    [{ includeNull: true }, isNull],
    [{ innerValue: "a" }, a],
    [{ includeNull: true, innerValue: "a" }, or(isNull, a)],
    [{ excludeNull: true, innerValue: "a" }, isNotNull],
  ])("is joined: %j", (state, node) => {
    const unset = { includeNull: false, excludeNull: false, innerValue: undefined };
    expect(joinNullCriteria({ ...unset, ...state }, write, "f")).toEqual(node);
  });
});

/**
 * Months count from 0, so this is 1 May, at midnight local time. The rows below expect
 * "2020-05-01", which a conversion through UTC would turn into 30 April in zones ahead of it.
 */
const day = new Date(2020, 4, 1);

// A minimum of 0 counts as no lower end: 0 to 5 becomes "at most 5", and 0 alone becomes nothing.
// Ends in the wrong order, 10 and 5, are written as they are. Reading refuses a leaf of another
// type and the strict AFTER, as the ranges include their ends. These calls run while the tests are
// being collected, before any beforeAll.
test.each([
  [numberRange.write({ min: 0, max: 5 }, "f"), leaf("number", "LESS_THAN_OR_EQUAL", [5])],
  [numberRange.write({ min: 0 }, "f"), undefined],
  [numberRange.write({ min: 10, max: 5 }, "f"), leaf("number", "BETWEEN", [10, 5])],
  [durationRange.read(leaf("duration", "BETWEEN", [6, 12])), { min: 6, max: 12 }],
  [durationRange.read(leaf("number", "BETWEEN", [6, 12])), undefined],
  [dateRange.write({ min: day }, "f"), leaf("date", "AFTER_OR_EQUAL", ["2020-05-01"])],
  [dateRange.read(leaf("date", "BEFORE_OR_EQUAL", ["2020-05-01"])), { max: day }],
  [dateRange.read(leaf("date", "AFTER", ["2020-05-01"])), undefined],
  [
    children.write({ has: true, max: day }, "f"),
    leaf("children", "GREATER_THAN_OR_EQUAL", [1], { maxBirthDate: "2020-05-01" }),
  ],
  [children.write({}, "f"), undefined],
  [partner.write({ has: false }, "f"), leaf("partner", "EQUALS", [0])],
])("editors read and write: %j", (result, expected) => expect(result).toEqual(expected));

describe("in words", () => {
  // i18next calls the escape function only while escapeValue is true, so both are needed for
  // guardValue to run. Together with the post-processor it lets values that look like i18next
  // syntax come out as plain text.
  beforeAll(async () => {
    await i18next.use(literalValues).init({
      lng: "en",
      resources: { en: { userSegment: texts } },
      interpolation: { escapeValue: true, escape: guardValue },
      postProcess: [literalValues.name],
    });
    registerFormatters();
  });

  // Has one option, so the rows can show both cases: "a" becomes "Alpha", while "x" has no label
  // and stays as it is.
  const definition: UserSegmentCriteriaDefinitionFragment = {
    __typename: "CriteriaDefinitionEnum",
    id: "1",
    type: "ENUM",
    label: "Field",
    field: "f",
    options: [{ __typename: "CriteriaDefinitionOption", value: "a", label: "Alpha" }],
  };

  // The first entry is both the name of the test and the expected text. An unknown operator leaves
  // just the values, and an unknown type gives an empty text instead of an error.
  test.each<[string, UserSegmentBaseCriteria]>([
    ["Not specified or equals Alpha, x", or(isNull, leaf("string", "EQUALS", ["a", "x"]))],
    ["$t(x), {{y}}", leaf("string", "UNKNOWN", ["$t(x)", "{{y}}"])],
    ["contains $t(x)", leaf("string", "CONTAINS", ["$t(x)"])],
    ["equals 6, 12 months", leaf("duration", "EQUALS", [6, 12])],
    ["is between 1,000 and 2,000", leaf("number", "BETWEEN", [1000, 2000])],
    ["is after 05/01/2020", leaf("date", "AFTER", ["2020-05-01"])],
    ["no children", leaf("children", "EQUALS", [0])],
    [
      "1 child or more born before 05/01/2020",
      leaf("children", "GREATER_THAN_OR_EQUAL", [1], { maxBirthDate: "2020-05-01" }),
    ],
    [
      "with partner between 05/01/2020 and 05/02/2020",
      leaf("partner", "EQUALS", [1], { minUnionDate: "2020-05-01", maxUnionDate: "2020-05-02" }),
    ],
    ["", leaf("later", "EQUALS", [1])],
  ])("%s", (text, node) => {
    // Fetched inside the test, because the texts are there only after beforeAll has run.
    const t = i18next.getFixedT("en", "userSegment", "criterias");
    expect(criteriaToText(node, definition, t)).toBe(text);
  });

  // The whole "or" stays together as the value of its card, as both its leaves have the field "f".
  // The refusals are an "or" over "f" and "g", an empty "or", and a lone "g", for which the single
  // definition passed in does not fit.
  test("a tree becomes one card for each field, or is refused", () => {
    const other = { ...a, field: "g" };
    const split = (...criterias: UserSegmentBaseCriteria[]) =>
      splitSegmentCriteria({ type: "and", criterias }, [definition]);
    expect(split(or(isNull, a))).toEqual([{ field: "f", definition, value: or(isNull, a) }]);
    expect(() => split(or(a, other))).toThrow("Criteria with multiple fields");
    expect(() => split(or())).toThrow("Criteria with no fields");
    expect(() => split(other)).toThrow("Criteria with no definition");
  });
});
