/*
 * Turns the two form fields of an upload into the request an import works by, or throws a
 * validation error that names the field at fault. The mapping is parsed and checked for its shape,
 * then reduced to columns the company has fields for. Last comes the identifier, whose choice
 * depends on whether people may be added.
 */
import * as z from "zod/mini";
import { validationError } from "../errors";
import type { CompanyRecord } from "../people/records";
import { importFieldsOf } from "./importFields";
import type { ImportRequest } from "./records";

const entry = z.object({ value: z.nullish(z.string()), order: z.nullish(z.int()) });
const mappingInput = z.record(z.string(), z.union([entry, z.string()]));

const parse = (text: unknown): unknown => {
  try {
    return typeof text === "string" ? JSON.parse(text) : undefined;
  } catch {
    // Broken JSON becomes undefined, which the schema refuses, so it ends in the same error as a
    // wrong shape.
    return undefined;
  }
};

const required = ["email", "firstName", "lastName"];

/** The mapping of an upload: which column feeds which field, and which one names the person. */
export const readRequest = (
  company: CompanyRecord,
  isAdding: boolean,
  mappingText: unknown,
  uidField: unknown,
): ImportRequest => {
  const mapping = mappingInput.safeParse(parse(mappingText));
  if (!mapping.success) throw validationError({ mapping: "isMapping" });
  const fields = importFieldsOf(company);
  const columns: Record<string, string> = {};
  let idColumn: string | undefined;
  for (const [key, value] of Object.entries(mapping.data)) {
    // Entries that are plain strings name no column and are passed over.
    const column = typeof value === "string" ? undefined : value.value;
    if (!column) continue;
    if (key === "uidField") idColumn = column;
    else if (fields.has(key)) columns[key] = column;
  }

  const missing = isAdding ? required.filter((key) => !columns[key]) : [];
  if (missing.length)
    throw validationError(Object.fromEntries(missing.map((key) => [key, "isNotEmpty"])));
  // Newcomers have no id yet, so adding goes by email alone. Otherwise a custom field keyed
  // "Matricule" serves too, in whatever case.
  const isUid =
    uidField === "email" ||
    (!isAdding &&
      (uidField === "id" ||
        company.customFields.some(
          ({ key }) => key === uidField && key.trim().toLowerCase() === "matricule",
        )));
  const column = isAdding ? columns.email : idColumn;
  if (typeof uidField !== "string" || !isUid || !column)
    throw validationError({ uidField: "isNotEmpty" });
  return { columns, uid: { field: uidField, column } };
};
