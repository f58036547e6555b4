/** A value of a person's field: what was read from a cell, or what stands in the records. */
export type FieldValue = string | number | null;
export type Values = Record<string, FieldValue>;

export interface Reason {
  code: string;
  field: string;
}

interface RecapRow {
  /** Where it stands in the file, from 0. */
  rowIndex?: number;
  email?: string;
  firstName?: string;
  lastName?: string;
}

interface ChangedRow extends RecapRow {
  id: string;
  old: Values;
  new: Values;
}

/** What an import does, or would do, person by person. */
export interface ImportRecap {
  add: (RecapRow & Partial<Values>)[];
  activate: RecapRow[];
  update: ChangedRow[];
  updateMail: ChangedRow[];
  /** With their ids where a global update doesn't name them: only those shown may be shut out. */
  deactivate: (RecapRow & { id?: string })[];
  error: (RecapRow & { reasons: Reason[] })[];
}

export const emptyRecap = (): ImportRecap => ({
  add: [],
  activate: [],
  update: [],
  updateMail: [],
  deactivate: [],
  error: [],
});
