import type { InputHeader } from "../../../core/imports/inputHeaders";
import { matchColumns } from "./matchColumns";

export interface MappedField {
  /** The key of a column; empty while none is chosen, null for a field without a line. */
  value: string | null;
  /** The place of the field's line; null when its line was taken out, and is not to come back. */
  order?: number | null;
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

const hasLine = (field: MappedField | undefined) =>
  field !== undefined && field.value !== null && typeof field.order === "number";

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
  if (typeof place !== "number") return lines;
  return Object.fromEntries(
    Object.entries(lines).map(([key, field]) => {
      if (key === removed) return [key, { value: null }];
      const { order } = field;
      return [key, order && order > place ? { ...field, order: order - 1 } : field];
    }),
  );
};

/** The lines to fill. The field that people are found by has none, until another one takes its place. */
export const linesToFill = ({ lines, idField }: MappingDraft): FieldLines =>
  idField ? removeLine(lines, idField) : lines;

export const toImportMapping = (draft: MappingDraft): ImportMapping => {
  const { idField, idColumn } = draft;
  return {
    ...linesToFill(draft),
    ...(idField && { idField }),
    ...(idColumn && { idColumn, uidField: { value: idColumn, order: null } }),
  };
};

/** Removes a line whose column isn't wanted: the next file doesn't bring it back. */
export const leaveOut = (lines: FieldLines, key: string): FieldLines => ({
  ...removeLine(lines, key),
  [key]: { value: null, ...(lines[key]?.value && { order: null }) },
});

/** Another field takes over the line and its column. */
export const exchangeField = (lines: FieldLines, from: string, to: string): FieldLines =>
  from === to || !lines[from] ? lines : { ...lines, [to]: lines[from], [from]: { value: null } };

export const addLine = (lines: FieldLines, idField?: string): FieldLines => {
  const [next] = fieldsWithoutLine(lines, idField);
  if (next === undefined) return lines;
  const order = Object.values(lines).filter(({ value }) => value !== null).length;
  return { ...lines, [next]: { value: "", order } };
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
  const lines: Record<string, MappedField> = {};
  const fields: FirstLines["baseFields"] = [
    ...baseFields,
    ...customFields.map(({ key }) => ({ key, required: false })),
  ];
  for (const { key, required, order: place = 0 } of fields) {
    const { value, order } = known[key] ?? {};
    if (value && inputHeaders.some((header) => header.value === value))
      lines[key] = { value, ...(typeof order === "number" && { order }) };
    else if (required) lines[key] = { value: "", order: place };
    else lines[key] = { value: null, ...(!value && order === null && { order }) };
  }
  return lines;
};

/**
 * The lines to begin with: those of last time, as long as the file still has their columns, else what
 * the titles say. Columns that are new get their lines too, but none that was taken out by hand.
 */
export const firstLines = (input: FirstLines): FieldLines => {
  const { baseFields, customFields, saved, inputHeaders } = input;
  const lines = linesOfSaved(input);
  const isKnownFile = Object.values(savedFields(saved)).every(
    ({ value }) => !value || inputHeaders.some((one) => one.value === value),
  );
  for (const [key, value] of matchColumns(inputHeaders, baseFields, customFields)) {
    const line = lines[key];
    // What was chosen for another field last time stays with it.
    const isTaken = Object.keys(lines).some((one) => one !== key && lines[one]?.value === value);
    if (isTaken || line?.order === null || (isKnownFile && line?.value)) continue;
    const order = line?.order ?? fieldsWithLine(lines).length;
    lines[key] = { value, order: isKnownFile ? order : 0 };
  }
  return lines;
};

/** The mapping to begin with. What was decided before one went back a step counts more than last time. */
export const firstDraft = (input: FirstLines, earlier: MappingDraft | undefined): MappingDraft => {
  if (!earlier) return { lines: firstLines(input) };
  const { idField, idColumn } = earlier;
  return {
    lines: firstLines({ ...input, saved: earlier.lines }),
    ...(idField && { idField }),
    ...(input.inputHeaders.some(({ value }) => value === idColumn) && { idColumn }),
  };
};
