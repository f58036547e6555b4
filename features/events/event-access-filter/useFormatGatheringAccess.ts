import { useTranslation } from "react-i18next";
import {
  useFormatGatheringAccessQuery,
  type FormatGatheringAccessGatheringFragment,
} from "./EventAccessFilter.generated";
import { userQueryFilterToCohortFilters } from "./userQueryFilterToCohortFilters";

/** The texts of criteria, by their names in an audience and the keys of papers' values. */
const criteria: Partial<Record<string, string>> = {
  age: "age",
  children: "children",
  contract: "contract",
  familyQuotient: "familyQuotient",
  position: "position",
  worksite: "location",
  role: "role",
  seniority: "seniority",
  salaryRange: "salaryRange",
  status: "status",
  taxInvoice_referenceTaxIncome: "taxInvoice_referenceTaxIncome",
  taxInvoice_sharesNumber: "taxInvoice_sharesNumber",
  taxInvoice_familyQuotient: "taxInvoice_familyQuotient",
  schoolCertificate_issueDate: "schoolCertificate_issueDate",
  salary_salaryBand: "salary_salaryBand",
};

/** Whom an event invites, in one line: the way of choosing and, for criteria, their names. */
export const useFormatGatheringAccess = () => {
  const { t } = useTranslation("gathering", { keyPrefix: "utils.formatGatheringAccess.access" });
  const { data } = useFormatGatheringAccessQuery();
  const companyFields = data?.viewer?.company?.customFields ?? [];

  const labelOf = (name: string) => {
    const text = Object.hasOwn(criteria, name) ? criteria[name] : undefined;
    return text ? [t(`criterias.${text}`)] : [];
  };

  const labelsOf = (filter: unknown) => {
    const { customFields, proofFiles, ...others } = userQueryFilterToCohortFilters(filter);
    const isChosen = ({ key }: { key: string }) => customFields?.some((one) => one.key === key);
    const papers = (proofFiles ?? []).flatMap(({ key }) => labelOf(key)).join(", ");
    return [
      ...companyFields.filter(isChosen).map(({ label }) => label.toLowerCase()),
      ...Object.keys(others).flatMap(labelOf),
      ...(papers ? [papers] : []),
    ].toReversed();
  };

  const formatGatheringAccess = ({
    access,
  }: Pick<FormatGatheringAccessGatheringFragment, "access">): string => {
    if (!access) return "";
    if (access.mode === "ALLOW_ALL") return t("everyone");
    if (access.mode === "MANUAL_SELECTION") return t("manualSelection");
    const labels = labelsOf(access.allowedUsersQueryFilter);
    return t("targetinByCriteria") + (labels.length ? ` (${labels.join(", ")})` : "");
  };
  return { formatGatheringAccess };
};
