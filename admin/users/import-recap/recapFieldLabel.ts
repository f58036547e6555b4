import i18next from "i18next";

/** What people call a field. A company's own fields have no text here. */
export const recapFieldLabel = (key: string): string => {
  const text = `usersImport:components.UsersImportRecapUpdated.fields.${key}`;
  return i18next.exists(text) ? i18next.t(text) : key;
};
