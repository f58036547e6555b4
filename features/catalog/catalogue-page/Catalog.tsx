import { PageColumn } from "../../../frame/layout/PageColumn";
import { useRouterState, useSearch } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { cn } from "../../../ui/cn";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { PullToRefresh } from "../../../ui/lists/PullToRefresh";
import { useDelayed } from "../../../ui/lists/useDelayed";
import { isEmptyCatalogSearch } from "../catalogue-filters/activeFilters";
import { CatalogTitle } from "../catalogue-filters/CatalogTitle";
import { useCatalogFilters } from "../catalogue-filters/useCatalogFilters";
import { useCatalogResults } from "../catalogue-search-query/useCatalogResults";
import { CatalogSearchBarMobile } from "../header-search/CatalogSearchBarMobile";
import { CatalogFilterDrawerButton, CatalogFilterRow } from "./CatalogFilterControls";
import { CatalogHeader } from "./CatalogHeader";
import { CatalogMapSwitch } from "./CatalogMapSwitch";
import { CatalogResultsView } from "./CatalogResultsView";

/** Every offer, narrowed down by what the address holds. */
export const Catalog = () => {
  const { t } = useTranslation(["catalog", "core"]);
  const search = useSearch({ from: "/_authenticated-layout/catalog/" });
  const { filters, refetch } = useCatalogFilters();
  const allowance = filters?.subventions.find(({ id }) => id === search.sub?.[0]);
  const results = useCatalogResults(search, {
    allowanceFilter: allowance?.facetAttributes,
    // Only an allowance has to be known first: else both requests run together.
    skip: !filters && Boolean(search.sub),
    entry: useRouterState({ select: ({ location }) => location.state.__TSR_key }),
  });
  const isNavigating = useRouterState({ select: ({ isLoading }) => isLoading });
  const isBusy = results.isLoading || isNavigating;
  const isSlow = useDelayed(results.isPending, 400);
  const isWide = useMediaWidth("laptop");
  const showMap = search.show_map ?? false;
  // A count stands with what was searched, not with what is asked since.
  const found = { ...results.search, show_map: showMap };
  useTrackOnMount("u_catalog_explore-page_visit");

  const refresh = () => Promise.all([refetch(), results.refresh()]);

  if (!filters) return <PageLoader />;
  return (
    <>
      <title>{`${t(`views.Header.${showMap ? "mapTitle" : "title"}`)} · Plenvo`}</title>
      <CatalogHeader search={found} count={results.nbHits} isBusy={isBusy} />
      <PullToRefresh onRefresh={refresh}>
        <ProgressBar
          className={cn(
            "fixed inset-x-0 top-15 z-20 transition-opacity duration-300 md:top-16 md:left-64",
            isBusy ? "delay-150" : "opacity-0",
          )}
        />
        <PageColumn className="gap-4">
          <div className="hidden items-center gap-4 md:flex">
            <CatalogTitle
              params={found}
              totalCount={results.nbHits}
              loading={isSlow || (results.isPending && !results.items.length)}
              showMap={showMap}
            />
            <CatalogMapSwitch className="max-lg:hidden xl:hidden" />
          </div>
          {isWide ? (
            <CatalogFilterRow search={search} filters={filters} />
          ) : (
            <div className="flex items-center gap-3">
              <CatalogSearchBarMobile
                placeholder={t("core:components.CatalogSearchBar.placeholder")}
                defaultValue={search.q ?? ""}
                className="min-w-0 flex-1 md:hidden"
              />
              <CatalogFilterDrawerButton search={search} filters={filters} />
              <CatalogMapSwitch className="max-md:hidden" />
            </div>
          )}
          <CatalogResultsView results={results} q={search.q} showMap={showMap} />
        </PageColumn>
      </PullToRefresh>
      <output className="sr-only">
        {isBusy || showMap || isEmptyCatalogSearch(found)
          ? null
          : t("views.Header.resultsCountSubtitle", { count: results.nbHits })}
      </output>
    </>
  );
};
