import { Suspense, useRef } from "react";
import { useTranslation } from "react-i18next";
import { patientLazy } from "../../../core/timing/patientLazy";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { InfiniteGrid } from "../../../ui/lists/InfiniteGrid";
import { useDelayed } from "../../../ui/lists/useDelayed";
import { CatalogCampaignCardSkeleton } from "../campaign-cards/CatalogCampaignCardSkeleton";
import { CatalogEmptyState } from "../catalogue-search-query/CatalogEmptyState";
import type { useCatalogResults } from "../catalogue-search-query/useCatalogResults";
import { CatalogMapFloatingButtonContainer } from "./CatalogMapFloatingButtonContainer";
import { CatalogResultCard } from "./CatalogResultCard";
import { CatalogShowMore } from "./CatalogShowMore";

const CatalogMap = patientLazy(() =>
  import("../catalogue-map/CatalogMap").then((module) => ({ default: module.CatalogMap })),
);

const catalogLoadingCount = 18;
/** An answer that comes sooner replaces the earlier results without a flicker. */
const loadingDelay = 400;

interface CatalogResultsViewProps {
  results: ReturnType<typeof useCatalogResults>;
  q: string | undefined;
  showMap: boolean;
}

export const CatalogResultsView = ({ results, q, showMap }: CatalogResultsViewProps) => {
  const { t } = useTranslation("catalog");
  const listRef = useRef<HTMLDivElement>(null);
  const targetRef = useRef<HTMLDivElement>(null);
  const { items, nbHits, queryID, isPending, isLoading, hasFailed, refreshCardInfo } = results;
  const isSlow = useDelayed(isPending, loadingDelay);

  if (hasFailed) return <QueryError onRetry={results.refresh} />;
  if (showMap)
    return (
      <div className="relative max-md:-mx-4 max-md:-mb-4">
        <Suspense fallback={<PageLoader />}>
          <CatalogMap
            items={items}
            loading={isLoading}
            hasNextPage={results.totalPages > 1}
            className="h-[calc(100dvh-12rem)] min-h-96 transition-opacity duration-300 md:h-[calc(100dvh-15rem)] md:rounded-xl starting:opacity-0"
          />
        </Suspense>
        <CatalogMapFloatingButtonContainer
          listRef={listRef}
          targetRef={targetRef}
          pending={isPending}
        />
      </div>
    );
  if (!items.length && !isLoading) return <CatalogEmptyState search={q} showResetFilters />;
  return (
    <div>
      <div ref={listRef} className="h-px" />
      <InfiniteGrid
        aria-label={t("views.Header.title")}
        items={isSlow ? [] : items}
        keyExtractor={({ objectID }) => objectID}
        renderItem={(hit, index) => (
          <CatalogResultCard
            hit={hit}
            position={index + 1}
            queryID={queryID}
            // The heart has changed already; this only confirms it.
            onFavoriteStatusChange={(id) => void refreshCardInfo(id).catch(() => {})}
          />
        )}
        loading={isLoading}
        loadingDelay={loadingDelay}
        loadingCount={catalogLoadingCount}
        renderItemSkeleton={() => <CatalogCampaignCardSkeleton />}
      />
      <CatalogMapFloatingButtonContainer
        listRef={listRef}
        targetRef={targetRef}
        pending={isPending}
      />
      <div ref={targetRef} className="min-h-px">
        {!isPending && items.length < nbHits && (
          <CatalogShowMore
            count={items.length}
            total={nbHits}
            hasNextPage={results.shouldShowNextLoad}
            loading={isLoading}
            onShowMore={() => void results.showMore()}
          />
        )}
      </div>
    </div>
  );
};
