/*
 * Sums up an event's access in one line for administrators. The mode picks the main text; for
 * criteria, the stored filter is read back into cohort filters, whose names are translated and
 * listed in brackets. Labels of the company's own fields come from a query, so they are missing
 * until it has answered.
 */
import { useTranslation } from "react-i18next";
import { audienceCriteria } from "../../targeting/audience/audienceCriteria";
import type { CohortCriteria } from "../../targeting/editor/cohortCriteria";
import {
  useFormatGatheringAccessQuery,
  type FormatGatheringAccessGatheringFragment,
} from "./EventAccessFilter.generated";
import { userQueryFilterToCohortFilters } from "./userQueryFilterToCohortFilters";

/** The texts of what papers prove, by the keys of the values. */
const papers: Partial<Record<string, string>> = {
  age: "age",
  familyQuotient: "familyQuotient",
  position: "position",
  salaryRange: "salaryRange",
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

  // Returns a list so that flatMap drops whatever has no text.
  const labelOf = (text: string | null | undefined) => (text ? [t(`criterias.${text}`)] : []);

  const labelsOf = (filter: unknown) => {
    const filters = userQueryFilterToCohortFilters(filter);
    const { customFields, proofFiles } = filters;
    // Compared by key, so a chosen field that the company no longer lists gets no label.
    const isChosen = ({ key }: { key: string }) => customFields?.some((one) => one.key === key);
    // Keys come from the stored filter. Object.hasOwn keeps one such as "constructor" from finding
    // an inherited member. All papers are joined into a single label.
    const proven = (proofFiles ?? [])
      .flatMap(({ key }) => labelOf(Object.hasOwn(papers, key) ? papers[key] : undefined))
      .join(", ");
    // Built as company fields, criteria, papers, then reversed. A field followed by contract and
    // worksite thus reads worksite, contract, field, with papers ahead of them all.
    return [
      ...companyFields.filter(isChosen).map(({ label }) => label.toLowerCase()),
      ...(Object.keys(filters) as CohortCriteria[]).flatMap((name) =>
        labelOf(audienceCriteria[name].event?.text),
      ),
      ...(proven ? [proven] : []),
    ].toReversed();
  };

  const formatGatheringAccess = ({
    access,
  }: Pick<FormatGatheringAccessGatheringFragment, "access">): string => {
    // No access gives an empty string, not the text for everyone.
    if (!access) return "";
    if (access.mode === "ALLOW_ALL") return t("everyone");
    if (access.mode === "MANUAL_SELECTION") return t("manualSelection");
    const labels = labelsOf(access.allowedUsersQueryFilter);
    // The brackets are left out when no criterion has a name to show.
    return t("targetinByCriteria") + (labels.length ? ` (${labels.join(", ")})` : "");
  };
  return { formatGatheringAccess };
};
