import { computeFields, isComputedField } from "../../core/values/computedFields";
import { validationError } from "../errors";
import type { ProofFileConfigRecord } from "./records";

type Field = ProofFileConfigRecord["fields"][number];

const isText = (value: unknown) => typeof value === "string" && value.length <= 10_000;

const checks: Partial<Record<Field["type"], (value: unknown, field: Field) => boolean>> = {
  TEXT: isText,
  TEXT_AREA: isText,
  NUMBER: Number.isFinite,
  CURRENCY: Number.isFinite,
  DATE: (value) => typeof value === "string" && !Number.isNaN(Date.parse(value)),
  ENUM: (value, { values }) => (values ?? []).some((choice) => choice.value === value),
};

/**
 * The values of a paper as they are kept: only those of its kind, and the computed ones worked out
 * here, because audiences are chosen by them.
 */
export const readMetadata = (
  { fields }: ProofFileConfigRecord,
  given: Record<string, unknown>,
): Record<string, unknown> => {
  const kept: Record<string, unknown> = {};
  const broken: Record<string, string> = {};
  for (const field of fields) {
    const { name, type, required, values } = field;
    if (isComputedField(type)) continue;
    const isBlank = typeof given[name] === "string" && !given[name].trim();
    const value = isBlank ? null : given[name];
    // A choice among nothing is never shown.
    if (value == null) {
      if (required && !(type === "ENUM" && !values)) broken[name] = "required";
    } else if (checks[type]?.(value, field)) kept[name] = value;
    else broken[name] = "isValid";
  }
  if (Object.keys(broken).length) throw validationError(broken);
  for (const [name, value] of Object.entries(computeFields(fields, kept)))
    if (value !== undefined) kept[name] = value;
  return kept;
};
