import type { ImportRow, ImportTable } from "../../core/imports/importTable";
import { toInputHeaders } from "../../core/imports/inputHeaders";
import type { ImportField } from "./importFields";
import type { Reason, Values } from "./recap";
import type { ImportRequest } from "./records";

export interface ReadRow {
  index: number;
  /** By what the person is to be found. */
  uid: string;
  /** Only what the file says: an empty cell leaves things as they are. */
  values: Values;
  reasons: Reason[];
}

/** A French postcode in a number cell has lost its leading zero: Ain's 01000 is 1000 there. */
const mendZips = (values: Values) => {
  for (const address of ["billingAddress", "shippingAddress"]) {
    const zip = values[`${address}_zip`];
    if (values[`${address}_country`] === "FR" && /^\d{4}$/.test(String(zip)))
      values[`${address}_zip`] = `0${zip}`;
  }
};

/** Reads the people of a file by its mapping. */
export const rowReader = (
  table: ImportTable,
  { columns, uid }: ImportRequest,
  fields: Map<string, ImportField>,
  now: Date,
) => {
  const keys = toInputHeaders(table).map(({ value }) => value);
  const textAt = ({ cells }: ImportRow, column: string) => {
    const cell = cells[keys.indexOf(column)];
    // Copied addresses bring invisible signs along.
    return String(cell ?? "").replaceAll(/^[\s\u200B\u2060]+|[\s\u200B\u2060]+$/g, "");
  };
  return (row: ImportRow): ReadRow => {
    const values: Values = {};
    const reasons: Reason[] = [];
    for (const [key, column] of Object.entries(columns)) {
      const field = fields.get(key);
      const text = textAt(row, column);
      if (!field || !text) continue;
      const value = field.read(text, now);
      if (value === undefined) reasons.push({ code: field.code, field: field.name });
      // What can't be taken is shown beside its reason.
      values[key] = value ?? text;
    }
    mendZips(values);
    return { index: row.index, uid: textAt(row, uid.column), values, reasons };
  };
};
