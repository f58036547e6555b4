/*
 * Shows up to four campaign selections, with the company's own ahead of the global ones. Until
 * data arrives, the list holds undefined entries that `CampaignSelectionCard` draws as
 * placeholders.
 */
import { useTranslation } from "react-i18next";
import { QueryError } from "../../../ui/feedback/QueryError";
import { CampaignSelectionCard } from "./CampaignSelectionCard";
import { useDiscoverCampaignSelectionsQuery } from "./DiscoverPage.generated";
import "../../../ui/lists/horizontalList.css";
import { DiscoverSection } from "./DiscoverSection";

const maxSelections = 4;

export const DiscoverCampaignSelections = () => {
  const { t } = useTranslation();
  const { data, error, refetch } = useDiscoverCampaignSelectionsQuery();
  // The cut comes after joining, so global selections only fill what the company leaves free: 3 of
  // its own and 5 global ones give 3 and 1.
  const selections = data
    ? [...data.companySelections.edges, ...data.globalSelections.edges]
        .slice(0, maxSelections)
        .map(({ node }) => node)
    : Array.from({ length: maxSelections }, () => undefined);
  // Can only be true once data has come, so a failed first load still reaches the error below.
  if (!selections.length) return null;

  return (
    <DiscoverSection title={t("discover.sections.titles.selections")}>
      {error && !data ? (
        <QueryError size="small" onRetry={() => refetch()} />
      ) : (
        <ul className="horizontal-list flex gap-4 md:m-0 md:grid md:grid-cols-2 md:gap-6 md:overflow-visible md:p-0">
          {selections.map((selection, i) => (
            <li key={selection?.id ?? i} className="shrink-0 snap-start">
              <CampaignSelectionCard selection={selection} />
            </li>
          ))}
        </ul>
      )}
    </DiscoverSection>
  );
};
