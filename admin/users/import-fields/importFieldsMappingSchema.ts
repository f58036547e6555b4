/*
 * Checks a whole mapping draft and files each problem under the key of the line that has to show
 * it. The draft is first turned into the mapping that would be sent, so the rules apply to what
 * really goes out.
 */
import * as z from "zod/mini";
import { toImportMapping, type MappingDraft } from "./importMapping";
import type { CompanyBaseField } from "./useCompanyBaseFields";
import { isAdding, type UserImportKind } from "./userImportKind";

export interface MappingTexts {
  /** Without a label for whatever is no required field. */
  required: (label?: string) => string;
  /**
   * Shown at both fields when two share a column.
   */
  alreadyUsed: string;
}

/** What must hold before a file is sent. The path of each issue is the field's key. */
export const importFieldsMappingSchema = (
  kind: UserImportKind,
  baseFields: readonly CompanyBaseField[],
  texts: MappingTexts,
): z.ZodMiniType<MappingDraft, MappingDraft> =>
  z.custom<MappingDraft>().check(({ value: draft, issues }) => {
    const report = (key: string, message: string) =>
      issues.push({ code: "custom", input: draft, path: [key], message });
    // The two parts of the identification are needed unless people are being added; each gets its
    // own message.
    if (!isAdding(kind))
      for (const key of ["idField", "idColumn"] as const)
        if (!draft[key]) report(key, texts.required());

    // Entries of the mapping that are not objects carry no column of their own and are passed
    // over.
    const entries = Object.entries(toImportMapping(draft)).flatMap(([key, field]) =>
      typeof field === "object" ? [{ key, ...field }] : [],
    );
    // Gives at most one message per field, since the tests form one chain. If two fields both have
    // the column "B", each finds the other and both are reported. The test for required base
    // fields skips the one chosen as id field.
    for (const { key, value, order } of entries) {
      const field = baseFields.find((one) => one.key === key);
      if (!value && field?.required && key !== draft.idField)
        report(key, texts.required(field.label));
      else if (!value && typeof order === "number") report(key, texts.required());
      else if (value && entries.some((other) => other.key !== key && other.value === value))
        report(key, texts.alreadyUsed);
    }
  });
