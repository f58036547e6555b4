import { useState } from "react";
import { useTranslation } from "react-i18next";
import { importFieldsMappingSchema } from "./importFieldsMappingSchema";
import type { MappingDraft } from "./importMapping";
import type { CompanyBaseField } from "./useCompanyBaseFields";
import type { UserImportKind } from "./userImportKind";

type Errors = Partial<Record<string, string>>;

/** The errors of the mapping by field: found on sending, and gone as soon as they are mended. */
export const useMappingErrors = (
  kind: UserImportKind,
  baseFields: readonly CompanyBaseField[],
  draft: MappingDraft,
) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.FieldsMappingStep.form" });
  const [reported, setReported] = useState<string[]>([]);
  const find = (): Errors => {
    const schema = importFieldsMappingSchema(kind, baseFields, {
      // Without a label two blanks would meet.
      required: (field = "") => t("required", { field }).replaceAll(/ {2,}/g, " "),
      alreadyUsed: t("alreadyUsed"),
    });
    const issues = schema.safeParse(draft).error?.issues ?? [];
    return Object.fromEntries(
      issues.toReversed().map(({ path, message }) => [String(path[0]), message]),
    );
  };
  const now = reported.length ? find() : {};
  return {
    errors: Object.fromEntries(reported.map((key) => [key, now[key]])) as Errors,
    /** Shows all errors; true when there is none. */
    check: (): boolean => {
      const keys = Object.keys(find());
      setReported(keys);
      return !keys.length;
    },
  };
};
