/*
 * Builds the titles, headers and rows of the worksheets for an import's recap. Each sheet maps one
 * list of fields to both its headers and its cells, which keeps the columns in step. Rows of
 * people go through numbered first, which puts the shown row number in place of the stored
 * rowIndex. The sheets by reason reuse usersSheet and add one last column that repeats the
 * reason's text.
 */
import type { TFunction } from "i18next";
import type { Worksheet } from "./exportRecapWorkbook";
import { rowNumber } from "./recapColumns";
import { recapErrorLabel } from "./recapErrorLabel";
import type { ReasonGroup, RecapChange, RecapUser, UserImportRecap } from "./userImportRecap";

const prefix = "usersImport:views.UsersImportRecapView";

/** Each field with the name of its text. */
const addedFields = `rowIndex email firstName lastName birthdate nationality billingAddress_address1
  billingAddress_zip billingAddress_city billingAddress_country shippingAddress_address1
  shippingAddress_zip shippingAddress_city shippingAddress_country companyMembership_joinedAt
  companyMembership_leftAt companyMembership_worksite companyMembership_jobTitle
  companyMembership_contract`.split(/\s+/);
const userFields = ["email", "firstName", "lastName", "rowIndex"] as const;

/** With the row's number as the screen and the spreadsheet show it. */
const numbered = <User extends RecapUser>(user: User) => ({ ...user, rowIndex: rowNumber(user) });

/**
 * Both name fields are lowered for the key, so firstName is looked up as firstname; other fields
 * keep their spelling, as billingAddress_zip does.
 */
const headersOf = (t: TFunction, fields: readonly string[]) =>
  fields.map((field) =>
    t(`${prefix}.fields.${/^(first|last)Name$/.test(field) ? field.toLowerCase() : field}`),
  );

export const addedSheet = (
  t: TFunction,
  title: string,
  users: NonNullable<UserImportRecap["add"]>,
): Worksheet => ({
  title,
  headers: headersOf(t, addedFields),
  rows: users.map(numbered).map((user) => addedFields.map((field) => user[field])),
});

export const usersSheet = (t: TFunction, title: string, users: RecapUser[]): Worksheet => ({
  title,
  headers: headersOf(t, userFields),
  rows: users.map(numbered).map((user) => userFields.map((field) => user[field])),
});

/**
 * Has no row column, so the changes don't go through numbered; old and new values enter the cells
 * as they are.
 */
export const changesSheet = (t: TFunction, title: string, changes: RecapChange[]): Worksheet => {
  const fields = ["email", "firstName", "lastName", "updatedKey", "oldValue", "newValue"] as const;
  return {
    title,
    headers: headersOf(t, fields),
    rows: changes.map((change) => fields.map((field) => change[field])),
  };
};

/** One sheet for each reason. */
export const reasonSheets = (t: TFunction, groups: ReasonGroup[]): Worksheet[] =>
  groups.map(({ reason, users }) => {
    const title = recapErrorLabel(t, reason, groups.length);
    const { headers, rows } = usersSheet(t, title, users);
    return {
      title,
      headers: [...headers, t(`${prefix}.fields.error`)],
      rows: rows.map((row) => [...row, title]),
    };
  });
