/*
 * Checks how cells become values, by sending a table of one header row and one person through the
 * real table and row readers. The cases cover postcodes that lost a zero, days in several
 * notations and phone numbers.
 */
import { expect, test } from "vitest";
import { toImportTable } from "../../core/imports/importTable";
import { importFieldsOf } from "./importFields";
import { rowReader } from "./readRow";

/** A person of a file in which each column is named by its field. */
const read = (values: Record<string, number | string>) => {
  const fields = Object.keys(values);
  const table = toImportTable([fields, Object.values(values)]);
  // Columns are addressed by the header in lower case, so billingAddress_zip is looked up as
  // billingaddress_zip.
  const columns = Object.fromEntries(fields.map((field) => [field, field.toLowerCase()]));
  const request = { columns, uid: { field: "email", column: "email" } };
  const company = { customFields: [] } as unknown as Parameters<typeof importFieldsOf>[0];
  return rowReader(table, request, importFieldsOf(company), new Date("2026-12-25"))(table.rows[0]!);
};

// Country names are read to codes before postcodes are mended. Only a French postcode of four
// digits gets a zero, so the Belgian 1000 stays.
test.each([
  ["France", 1000, "01000"],
  ["France", "69002", "69002"],
  ["Belgique", 1000, "1000"],
])("a number cell in %s with the postcode %s is %s", (country, zip, expected) => {
  const { values } = read({
    billingAddress_country: country,
    billingAddress_zip: zip,
    phone: "",
  });
  expect(values.billingAddress_zip).toBe(expected);
});

test.each(["31/12/1979", "31-12-1979 00:00", "1979-12-31 00:00:00", "1979-12-31T00:00:00Z"])(
  "%s is a day",
  (birthdate) => {
    expect(read({ birthdate, phone: "" }).values.birthdate).toBe("1979-12-31");
  },
);

test.each(["06 12 34 56 78", "+33 (0)6 12 34 56 78", "0033612345678", 612345678])(
  "%s is a number that rings",
  (phone) => {
    expect(read({ phone, birthdate: "" }).values.phone).toBe("+33612345678");
  },
);
