import type { InputHeader } from "../../../core/imports/inputHeaders";
import { matchColumns } from "./matchColumns";

export interface MappedField {
  /** The key of a column; empty while none is chosen, null for a field without a line. */
  value: string | null;
  /** The place of the field's line. */
  order?: number;
}

/** The lines of the mapping step, by field. */
export type FieldLines = Readonly<Record<string, MappedField>>;

export interface MappingDraft {
  lines: FieldLines;
  /** By which field people are found, and the column that holds it. */
  idField?: string;
  idColumn?: string;
}

/** As a company keeps it and the upload sends it. */
export type ImportMapping = Record<
  string,
  { value: string | null; order?: number | null } | string
>;

export const toImportMapping = ({ lines, idField, idColumn }: MappingDraft): ImportMapping => ({
  ...lines,
  ...(idField && { idField }),
  ...(idColumn && { idColumn, uidField: { value: idColumn, order: null } }),
});

const hasLine = (field: MappedField | undefined) =>
  field !== undefined && field.value !== null && field.order !== undefined;

/** The fields that have a line, from top to bottom. */
export const fieldsWithLine = (lines: FieldLines): string[] =>
  Object.keys(lines)
    .filter((key) => hasLine(lines[key]))
    .toSorted((a, b) => (lines[a]?.order ?? 0) - (lines[b]?.order ?? 0));

export const fieldsWithoutLine = (lines: FieldLines, idField?: string): string[] =>
  Object.keys(lines).filter((key) => lines[key]?.value === null && key !== idField);

export const chooseColumn = (lines: FieldLines, key: string, value: string): FieldLines => ({
  ...lines,
  [key]: { ...lines[key], value },
});

export const removeLine = (lines: FieldLines, removed: string): FieldLines => {
  const place = lines[removed]?.order;
  if (place === undefined) return lines;
  return Object.fromEntries(
    Object.entries(lines).map(([key, field]) => {
      if (key === removed) return [key, { value: null }];
      const { order } = field;
      return [key, order !== undefined && order > place ? { ...field, order: order - 1 } : field];
    }),
  );
};

/** Another field takes over the line and its column. */
export const exchangeField = (lines: FieldLines, from: string, to: string): FieldLines =>
  from === to || !lines[from] ? lines : { ...lines, [to]: lines[from], [from]: { value: null } };

export const addLine = (lines: FieldLines, idField?: string): FieldLines => {
  const [next] = fieldsWithoutLine(lines, idField);
  if (next === undefined) return lines;
  const order = Object.keys(lines).filter((key) => lines[key]?.value !== null && key !== idField);
  return { ...lines, [next]: { value: "", order: order.length } };
};

interface Saved {
  value?: string | null;
  order?: number | null;
}

const savedFields = (saved: Record<string, unknown> | null | undefined): Record<string, Saved> =>
  Object.fromEntries(
    Object.entries(saved ?? {}).flatMap(([key, entry]) =>
      typeof entry === "object" && entry !== null && key !== "uidField" ? [[key, entry]] : [],
    ),
  );

interface FirstLines {
  baseFields: readonly { key: string; required: boolean; order?: number }[];
  customFields: readonly { key: string; label: string }[];
  /** The company's mapping of last time. */
  saved: Record<string, unknown> | null | undefined;
  inputHeaders: readonly InputHeader[];
}

const linesOfSaved = ({ baseFields, customFields, saved, inputHeaders }: FirstLines) => {
  const known = savedFields(saved);
  const toLine = ({ value, order }: Saved): MappedField => ({
    value: value ?? null,
    ...(typeof order === "number" && { order }),
  });
  const lines: Record<string, MappedField> = {};
  for (const { key, required, order } of baseFields) {
    const field = known[key];
    if (field && inputHeaders.some(({ value }) => value === field.value))
      lines[key] = toLine(field);
    else lines[key] = required ? { value: "", order: order ?? 0 } : { value: null };
  }
  for (const { key } of customFields) lines[key] = toLine(known[key] ?? {});
  return lines;
};

/** Our exports and templates: their columns are all meant, whatever smaller file came before them. */
const isOurs = (inputHeaders: readonly InputHeader[]) =>
  inputHeaders.some(({ value }) => value === "id" || value.endsWith("_obligatoire"));

/**
 * The lines to begin with: those of last time, as long as the file still has their columns, else what
 * the titles say. The company's own fields may be new since then: those without a line always get one.
 */
export const firstLines = (input: FirstLines): FieldLines => {
  const { baseFields, customFields, saved, inputHeaders } = input;
  const lines = linesOfSaved(input);
  const values = Object.values(savedFields(saved)).flatMap(({ value }) => value || []);
  const matches = matchColumns(inputHeaders, baseFields, customFields);
  const isKnownFile =
    values.length > 0 &&
    values.every((value) => inputHeaders.some((one) => one.value === value)) &&
    !(isOurs(inputHeaders) && baseFields.every(({ key }) => matches.has(key)));
  for (const [key, value] of matches) {
    const line = lines[key];
    const isOpen = hasLine(line) ? !line?.value : customFields.some((field) => field.key === key);
    // What was chosen for another field last time stays with it.
    const isTaken = Object.keys(lines).some((one) => one !== key && lines[one]?.value === value);
    if (isTaken || (isKnownFile && !isOpen)) continue;
    const order = line?.order ?? fieldsWithLine(lines).length;
    lines[key] = { value, order: isKnownFile ? order : 0 };
  }
  return lines;
};
