import type { CompanyCustomFieldType } from "../../../core/graphql/types.generated";

/** A column that the users table can show besides its own. */
export interface UsersTableDisplayField {
  key: string;
  label: string;
  /** One of the company's own fields. */
  custom: boolean;
  type: CompanyCustomFieldType;
}

/** The columns shown, by key, each as it was when it was chosen. */
export type DisplayMap = Record<string, UsersTableDisplayField>;

const labels = "users.usersTable.columnHeaders";

export const builtInFields = [
  { key: "leftAt", labelKey: `${labels}.leftAt`, type: "INTEGER" },
  { key: "birthdate", labelKey: `${labels}.birthDate`, type: "INTEGER" },
  { key: "nationality", labelKey: `${labels}.nationality`, type: "STRING" },
  { key: "jobTitle", labelKey: `${labels}.jobTitle`, type: "STRING" },
] as const;

export type BuiltInFieldKey = (typeof builtInFields)[number]["key"];

/** The only fields that are switched on and off here; imports bring others. */
export const additionalFields = [
  { key: "familyQuotient", labelKey: `${labels}.familyQuotient`, type: "INTEGER" },
  { key: "matricule", labelKey: `${labels}.registrationNumber`, type: "STRING" },
  { key: "salary", labelKey: `${labels}.salaryBracket`, type: "STRING" },
] as const;

export const byLabel = <Field extends { label: string }>(fields: readonly Field[]): Field[] =>
  fields.toSorted((a, b) => a.label.localeCompare(b.label));

export const toggleField = (map: DisplayMap, field: UsersTableDisplayField): DisplayMap => {
  const { [field.key]: shown, ...others } = map;
  return shown ? others : { ...map, [field.key]: field };
};

/** Without the columns that are no more; the same object when there is none. */
export const pruneFields = (map: DisplayMap, known: readonly { key: string }[]): DisplayMap => {
  const entries = Object.entries(map);
  const kept = entries.filter(([key]) => known.some((field) => field.key === key));
  return kept.length === entries.length ? map : Object.fromEntries(kept);
};
