import type { TFunction } from "i18next";
import type {
  CompanyCustomFieldType,
  CustomFieldFilter,
  ProofFileFilter,
} from "../../../core/graphql/types.generated";
import type { SummaryCohortCriteria } from "./useSummaryCohortCriteria";

export interface CustomField {
  key: string;
  label: string;
  type: CompanyCustomFieldType;
}

type Bound = number | null | undefined;

/** Says a range with the text of the bounds that it has; 0 is none. */
const rangeLine = (t: TFunction, name: string, gte: Bound, lte: Bound): string => {
  if (gte && lte) return t(`${name}Between`, { gte, lte });
  if (gte) return t(`${name}Gte`, { gte });
  return lte ? t(`${name}Lte`, { lte }) : "";
};

const childrenLine = (t: TFunction, criteria: SummaryCohortCriteria): string => {
  if (criteria.noChildren) return t("noChildren");
  if (!criteria.withChildren) return "";
  return rangeLine(t, "children", criteria.childrenGte, criteria.childrenLte) || t("withChildren");
};

const monthsOf = (days: Bound) => (days ? days / 30 : undefined);

const customFieldLine = (
  t: TFunction,
  { key, in: values, gte, lte }: CustomFieldFilter,
  fields: readonly CustomField[],
): string => {
  const field = fields.find((one) => one.key === key);
  if (!field) return "";
  const { label: name } = field;
  if (field.type === "STRING")
    return values ? t("customIn", { name, values: values.join(", ") }) : "";
  if (typeof gte === "number")
    return typeof lte === "number"
      ? t("customBetween", { name, gte, lte })
      : t("customGte", { name, gte });
  return typeof lte === "number" ? t("customLte", { name, lte }) : "";
};

const proofFileLine = (t: TFunction, filter: ProofFileFilter, name: string): string => {
  const { in: values, gte, lte, startsAt, endsAt, isNull } = filter;
  if (values) return t("customIn", { name, values: values.join(", ") });
  if (gte != null && lte != null) return t("customBetween", { name, gte, lte });
  if (gte != null) return t("customGte", { name, gte });
  if (lte != null) return t("customLte", { name, lte });
  if (startsAt && endsAt) return t("dateRange", { startsAt, endsAt });
  if (startsAt) return t("startsAt", { startsAt });
  if (endsAt) return t("endsAt", { endsAt });
  return isNull == null ? "" : t("isNull", { name });
};

interface Criteria {
  criteria: SummaryCohortCriteria;
  customFields: readonly CustomFieldFilter[];
  /** Those that the company keeps. */
  fields: readonly CustomField[];
  proofFiles: readonly ProofFileFilter[];
  proofFileName: (key: string) => string;
}

/** The criteria of an audience, a line each, by the texts of the recap's grantees. */
export const criteriaLines = (
  t: TFunction,
  { criteria, customFields, fields, proofFiles, proofFileName }: Criteria,
): string[] => {
  const plain = (key: "contract" | "jobTitle" | "role" | "status" | "subsidiary" | "worksite") =>
    criteria[key] && t(key, { [key]: criteria[key] });
  return [
    childrenLine(t, criteria),
    plain("contract"),
    plain("jobTitle"),
    plain("role"),
    rangeLine(t, "seniority", monthsOf(criteria.seniority?.gte), monthsOf(criteria.seniority?.lte)),
    plain("status"),
    plain("subsidiary"),
    plain("worksite"),
    ...customFields.map((filter) => customFieldLine(t, filter, fields)),
    ...proofFiles.map((filter) => proofFileLine(t, filter, proofFileName(filter.key))),
  ].filter(Boolean);
};
