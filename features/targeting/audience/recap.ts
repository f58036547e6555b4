import type { TFunction } from "i18next";
import type {
  CompanyCustomFieldType,
  CustomFieldFilter,
  ProofFileFilter,
  RangeFilter,
  UsersArgsFilter,
} from "../../../core/graphql/types.generated";
import type recapTexts from "../../../public/locales/en/translation.json";
import type { CohortCriteria } from "../editor/cohortCriteria";

/** The criteria of an audience in words; ages in years, seniority in days. */
export interface CriteriaWords extends Partial<
  Record<Exclude<CohortCriteria, "children" | "customFields" | "proofFiles" | "seniority">, string>
> {
  noChildren?: boolean;
  withChildren?: boolean;
  childrenGte?: Bound;
  childrenLte?: Bound;
  seniority?: RangeFilter | null | undefined;
}

/** How values are called that a filter holds by code or id. */
export interface RecapNames {
  /** Reads the texts of the criteria. */
  t: TFunction<"cohort", "criterias">;
  companies: (ids: readonly string[] | null | undefined) => string;
}

export interface CustomField {
  key: string;
  label: string;
  type: CompanyCustomFieldType;
}

export interface RecapContent {
  criteria: CriteriaWords;
  customFields: readonly CustomFieldFilter[];
  /** Those that the company keeps. */
  fields: readonly CustomField[];
  proofFiles: readonly ProofFileFilter[];
  proofFileName: (key: string) => string;
}

type Bound = number | null | undefined;

/** Says a range with the text of the bounds that it has; a lower one of 0 is none. */
export const rangeLine = (t: TFunction, name: string, gte: Bound, lte: Bound): string => {
  if (typeof lte === "number")
    return t(`${name}${gte ? "Between" : "Lte"}`, { gte, lte, count: lte });
  return gte ? t(`${name}Gte`, { gte, count: gte }) : "";
};

/** The recap of a criterion whose values stand in one line. */
export const listRecap = (
  name: keyof CriteriaWords & keyof typeof recapTexts.SubventionSummary.grantees,
  say: (query: UsersArgsFilter, names: RecapNames) => string | undefined,
) => ({
  words: (query: UsersArgsFilter, names: RecapNames): CriteriaWords => ({
    [name]: say(query, names) ?? "",
  }),
  lines: (t: TFunction, { criteria }: RecapContent) =>
    criteria[name] ? t(name, { [name]: criteria[name] }) : "",
});
