/** The ways to change many people at once, as addresses and requests name them. */
export const UserImportKind = {
  AUTOMATION: "automation",
  ADD: "add",
  DEACTIVATE: "deactivate",
  MAIL_EDIT: "emails-edit",
  UPDATE: "update",
  UPSERT: "upsert",
} as const;
export type UserImportKind = (typeof UserImportKind)[keyof typeof UserImportKind];

export const isAdding = (kind: UserImportKind): boolean => kind === "add" || kind === "upsert";
