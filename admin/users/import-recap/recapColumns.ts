import type { RecapUser } from "./userImportRecap";

export const nameOf = ({ firstName, lastName }: RecapUser) =>
  [firstName, lastName].filter(Boolean).join(" ");

const lower = (text: string | null | undefined) => text?.toLowerCase() ?? "";

export const userTexts = (user: RecapUser) => [
  lower(user.firstName),
  lower(user.lastName),
  lower(user.email),
];
export const changeTexts = (user: RecapUser) => [
  lower(user.firstName) + lower(user.lastName),
  lower(user.email),
];

export const compareUsers = {
  name: (a: RecapUser, b: RecapUser) => nameOf(a).localeCompare(nameOf(b)),
  email: (a: RecapUser, b: RecapUser) => (a.email ?? "").localeCompare(b.email ?? ""),
  field: (a: RecapUser, b: RecapUser) => (a.field ?? "").localeCompare(b.field ?? ""),
  rowIndex: (a: RecapUser, b: RecapUser) => Number(a.rowIndex ?? -1) - Number(b.rowIndex ?? -1),
};

/** As the spreadsheet numbers its rows; a dash for whoever is in none. */
export const rowNumber = ({ rowIndex }: RecapUser) =>
  rowIndex === undefined || rowIndex === null ? "–" : Number(rowIndex) + 1;

/** Refused rows may lack an address, share one, or be wrong in several fields. */
export const userKey = ({ rowIndex, email, field }: RecapUser) => `${rowIndex} ${email} ${field}`;
