/*
 * Lists the criteria of an audience as short lines of text. The named criteria come from the query
 * through a hook, while the labels of custom fields are fetched from the company; `criteriaLines`
 * joins both into ready texts.
 */
import i18next from "i18next";
import { useTranslation } from "react-i18next";
import type { UsersArgsFilter } from "../../../core/graphql/types.generated";
import { criteriaLines } from "./criteriaLines";
import { useSubventionFunnelCustomFieldsQuery } from "./SummaryGranteesCriteria.generated";
import { SummaryListItem } from "./SummaryListItem";
import { useSummaryCohortCriteria } from "./useSummaryCohortCriteria";

const proofFileName = (key: string): string => {
  // The existence check matters because i18next gives back the key path for a text it lacks. The
  // file's own key is shown instead.
  const text = `cohort:criterias.proofFiles.${key}`;
  return i18next.exists(text) ? i18next.t(text) : key;
};

/** By what the people of an audience were chosen. */
export const SummaryGranteesCriteria = ({ query }: { query: UsersArgsFilter }) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionSummary.grantees" });
  const criteria = useSummaryCohortCriteria(query);
  const { data } = useSubventionFunnelCustomFieldsQuery();
  const { customFields, proofFiles } = query.companyMembership ?? {};
  // Until the fetch answers, the list of field definitions is empty; the lines are worked out
  // again once it arrives.
  const lines = criteriaLines(t, {
    criteria,
    customFields: customFields ?? [],
    fields: data?.viewer?.company?.customFields ?? [],
    proofFiles: proofFiles ?? [],
    proofFileName,
  });
  return (
    <ul className="flex list-disc flex-col gap-1 pl-5 text-caption text-neutral-dark">
      {lines.map((line) => (
        <SummaryListItem key={line} expandable={false} text={line} />
      ))}
    </ul>
  );
};
