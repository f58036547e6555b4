/*
 * Puts the search box, the list of requests and the detail panel on one card. The search text and
 * the selected id live here: the text goes down to the list, and an id chosen in the list comes
 * back up and on to the detail. A separate count query decides first between the loader, the empty
 * state and the card.
 */
import { useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { Card } from "../../../ui/controls/Card";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { Drum2Image } from "../../../ui/pictures/pictures";
import { Translation } from "../../../ui/text/Translation";
import { SubventionSearch } from "../allowances-list/SubventionSearch";
import { CompanyReimbursementDetail } from "./CompanyReimbursementDetail";
import { useSubventionReimbursementsTotalCountQuery } from "./ReimbursementRequestsReviewPage.generated";
import { SubventionReimbursementsList } from "./SubventionReimbursementsList";
import { scrollBehavior } from "../../../ui/theme/motion";

/** What employees ask to have paid back: the requests, and the one that is being read. */
export const SubventionReimbursementsPage = () => {
  const { t } = useTranslation("translation");
  // Only a choice in the list changes this. A new search or filter leaves it alone, so the detail
  // can show a request that the list no longer holds.
  const [selectedId, setSelectedId] = useState<string>();
  const [search, setSearch] = useState("");
  const isWide = useMediaWidth("laptop");
  const panel = useRef<HTMLDivElement>(null);
  // The count is asked without the search text or statuses, so a search without hits never swaps
  // the card for the empty state. With no-cache the answer stays out of the cache, where the list
  // keeps its pages under the same field.
  const { data, loading } = useSubventionReimbursementsTotalCountQuery({
    fetchPolicy: "no-cache",
  });

  // Under the list, on a narrow screen, a chosen request would open out of sight.
  useEffect(() => {
    // The width is a dependency too, so narrowing the window with a request chosen also scrolls to
    // it. Pressing the chosen request again changes no state and doesn't scroll.
    if (selectedId && !isWide) panel.current?.scrollIntoView({ behavior: scrollBehavior() });
  }, [selectedId, isWide]);

  // A failed count has neither data nor loading, so it passes both checks and the card is shown,
  // with the list left to report its own errors.
  if (loading && !data) return <PageLoader />;
  if (data?.subventionReimbursementRequestPagination.totalCount === 0)
    return (
      <Card>
        <EmptyState
          imgSrc={Drum2Image}
          title={t("CompanySubventionsPage.emptySubventionReimbursements.title")}
          message={
            <Translation i18nKey="translation:CompanySubventionsPage.emptySubventionReimbursements.subtitle" />
          }
        />
      </Card>
    );
  return (
    <Card className="flex flex-col gap-5 p-0 md:p-0">
      <div className="px-4 pt-4 md:px-6 md:pt-6">
        <SubventionSearch
          onSearch={setSearch}
          placeholder={t("SubventionReimbursementsSearch.placeholder")}
        />
      </div>
      <div className="grid border-t border-neutral-lighter lg:grid-cols-2">
        <SubventionReimbursementsList
          search={search}
          selectedReimbursementId={selectedId}
          selectReimbursement={setSelectedId}
        />
        <div
          ref={panel}
          className="min-w-0 scroll-mt-20 max-lg:border-t lg:border-l lg:min-h-120 border-neutral-lighter"
        >
          <CompanyReimbursementDetail selectedReimbursementId={selectedId} />
        </div>
      </div>
    </Card>
  );
};
