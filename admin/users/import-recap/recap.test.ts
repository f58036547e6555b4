/*
 * Checks the plain functions behind the recap without drawing anything: flattening changes,
 * grouping refusals, numbering rows, naming sheets and writing values.
 */
import type { TFunction } from "i18next";
import { expect, test, vi } from "vitest";
import { sheetNames } from "./exportRecapWorkbook";
import { formatRecapValue } from "./formatRecapValue";
import { addedSheet, reasonSheets } from "./recapExports";
import { changesOf, countRows, groupByReason } from "./userImportRecap";

test("each changed field is a row, and its person counts once", () => {
  // The second person has no old values at all, and lastName has none in the first; both must give
  // an empty old value.
  const changes = changesOf({
    update: [{ id: "1", rowIndex: 4, old: { phone: "0" }, new: { phone: "1", lastName: "B" } }],
    updateMail: [{ id: "2", rowIndex: 5, new: { email: "a@b.fr" } }],
  });
  expect(
    changes.map(({ updatedKey, oldValue, newValue }) => [updatedKey, oldValue, newValue]),
  ).toEqual([
    ["phone", "0", "1"],
    ["lastName", "", "B"],
    ["email", "", "a@b.fr"],
  ]);
  // Three changes on rows 4 and 5 make two people.
  expect(countRows(changes)).toBe(2);
});

test("the refused stand under each of their reasons; the console hears of no person", () => {
  // Keeps the test output quiet and records what is logged.
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  const groups = groupByReason([
    {
      rowIndex: 1,
      reasons: [{ code: "INVALID_EMAIL" }, { code: "INVALID_PHONE", field: "phone" }],
    },
    { rowIndex: 2, reasons: [{ code: "INVALID_EMAIL" }] },
    { rowIndex: 3, email: "secret@x.fr", code: "UNKNOWN" },
  ]);
  // The third person has a code but no reasons, so no group holds them, not even one for UNKNOWN.
  expect(groups.map(({ reason, users }) => [reason, users.length])).toEqual([
    ["INVALID_EMAIL", 2],
    ["INVALID_PHONE", 1],
  ]);
  // Row 1 stands in both groups: three entries, two rows.
  expect(countRows(groups.flatMap(({ users }) => users))).toBe(2);
  expect(log).toHaveBeenCalledOnce();
  // The one message must not give away the address of the person left out.
  expect(String(log.mock.calls[0])).not.toContain("secret");
});

test("downloads number the rows as the spreadsheet does", () => {
  // Returns the key itself, so no translations need loading.
  const t = ((key: string) => key) as unknown as TFunction;
  const bad = { rowIndex: 9, email: "a@b.fr", reasons: [{ code: "INVALID_DATE" }] };
  // Index 9 is row 10 in the spreadsheet; toContain leaves open which column holds it.
  expect(reasonSheets(t, groupByReason([bad]))[0]?.rows[0]).toContain(10);
  // An index can come as text: "9" must be made a number before 1 is added, or it would give "91".
  expect(addedSheet(t, "", [{ rowIndex: "9" }]).rows[0]?.[0]).toBe(10);
});

test("names of sheets are short and differ; dates are written as people do", () => {
  // Its first 31 characters end exactly after "addresses", and the repeat keeps 27 of them before
  // " (2)".
  const long = "Invalid or incomplete addresses (missing country)";
  expect(sheetNames([long, long, "a/b"])).toEqual([
    "Invalid or incomplete addresses",
    "Invalid or incomplete addre (2)",
    "a b",
  ]);
  // The same text is a date under birthdate and stays untouched under phone: the key decides.
  expect(formatRecapValue("birthdate", "1990-12-31")).toBe("12/31/1990");
  expect(formatRecapValue("phone", "1990-12-31")).toBe("1990-12-31");
});
