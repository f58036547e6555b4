/*
 * Checks the plain functions behind the recap, without rendering a component: the criteria lines,
 * the account states, the order of subsidiaries and the date check. The English texts are loaded
 * once before the tests, because the expected lines are compared with real translations. The date
 * check gets its own `now`, so the results don't depend on the time of the run.
 */
import i18next from "i18next";
import { beforeAll, expect, test } from "vitest";
import { addDays } from "../../../core/dates/dates";
import { registerFormatters } from "../../../core/i18n/formatters";
import texts from "../../../public/locales/en/translation.json";
import { accountStatesOf } from "./accountStatesOf";
import { criteriaLines } from "./criteriaLines";
import { isDateInvalid } from "./isDateInvalid";
import { subsidiaryNames } from "./subsidiaryNames";
import type { SummaryCohortCriteria } from "./useSummaryCohortCriteria";

beforeAll(async () => {
  // Awaited so that the texts are there before a test asks for a translator. Escaping is off, as
  // i18next would otherwise turn special characters in inserted values into HTML entities.
  await i18next.init({
    lng: "en",
    interpolation: { escapeValue: false },
    resources: { en: { translation: texts } },
  });
  registerFormatters();
});

/**
 * A base in which no criterion is set, so that a test names just those it is about.
 */
const none: SummaryCohortCriteria = {
  noChildren: false,
  withChildren: false,
  contract: "",
  jobTitle: "",
  role: "",
  status: "",
  subsidiary: "",
  worksite: "",
};

// The result also fixes the order: criteria with a single line come first, then custom fields and
// proof files with one line per entry. The field "gone" has no definition in `fields` and leaves
// no line. A lower bound of 0 is still printed, and 90 to 180 days read as 3 to 6 months.
test("criteria read as lines; what the company no longer keeps has none", () => {
  const lines = criteriaLines(
    i18next.getFixedT("en", "translation", "SubventionSummary.grantees"),
    {
      criteria: {
        ...none,
        withChildren: true,
        childrenGte: 7,
        childrenLte: 15,
        role: "Member",
        seniority: { gte: 90, lte: 180 },
      },
      customFields: [
        { key: "team", in: ["Blue", "Red"] },
        { key: "level", gte: 0, lte: 3 },
        { key: "gone", in: ["x"] },
      ],
      fields: [
        { key: "team", label: "Team", type: "STRING" },
        { key: "level", label: "Level", type: "INTEGER" },
      ],
      proofFiles: [
        { key: "tax", startsAt: new Date(2026, 0, 2), endsAt: new Date(2026, 1, 3) },
        { key: "tax", isNull: true },
      ],
      proofFileName: (key) => key,
    },
  );
  // Dates are matched by pattern, with a dot for whatever character separates day, month and year.
  expect(lines).toEqual([
    "Children: between 7 and 15 years",
    "Roles: Member",
    "Seniority: between 3 and 6 months",
    "Team: Blue, Red",
    'Level: min = "0" max = "3"',
    expect.stringMatching(/^Between \d\d.\d\d.2026 and \d\d.\d\d.2026$/),
    "tax: Not specified",
  ]);
});

test("accounts are those included, else all but the excluded", () => {
  const states = (state: object) => accountStatesOf({ companyMembership: { state } });
  // Included states keep the order of the query, and DEACTIVATED falls out because the recap
  // doesn't show it. With an exclusion, the order is that of the fixed list instead.
  expect(states({ include: ["INVITED", "DEACTIVATED", "USER"] })).toEqual(["INVITED", "USER"]);
  expect(states({ exclude: ["DEACTIVATED"] })).toEqual(["USER", "CREATED", "INVITED"]);
  expect(accountStatesOf({})).toEqual([]);
});

test("companies stand before those below them", () => {
  const leaf = (id: string) => ({ id, name: id.toUpperCase(), subsidiaries: [] });
  const tree = {
    ...leaf("a"),
    subsidiaries: [{ ...leaf("b"), subsidiaries: [leaf("c")] }, leaf("d")],
  };
  // The order asked for doesn't matter: the tree is read from the top, each branch to its end, so
  // C below B comes before D. B itself wasn't asked for and is left out.
  expect(subsidiaryNames(["d", "c", "a"], tree)).toBe("A, C, D");
  expect(subsidiaryNames([], tree)).toBe("");
});

test("dates that came too near hold back an allowance that waits, and no other", () => {
  // One moment serves both the dates and the check, which makes the limit exact: a start 6 days
  // ahead is just accepted, 5 is too near. An end on day 8 before a start on day 9 fails whatever
  // the distance, and READY isn't held back at all.
  const now = new Date();
  const after = (days: number) => addDays(now, days);
  const dates = (state: "CONFIRMED" | "READY", start: number, end: number) =>
    isDateInvalid({ state, startsAt: after(start), endsAt: after(end) }, now);
  expect(dates("CONFIRMED", 5, 30)).toBe(true);
  expect(dates("CONFIRMED", 6, 30)).toBe(false);
  expect(dates("CONFIRMED", 9, 8)).toBe(true);
  expect(dates("READY", 5, 30)).toBe(false);
});
