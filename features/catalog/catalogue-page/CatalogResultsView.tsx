import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { ScreenOutlet } from "../../../shell/not-found/ScreenOutlet";
import { QueryError } from "../../../ui/feedback/QueryError";
import { InfiniteGrid } from "../../../ui/lists/InfiniteGrid";
import { useDelayed } from "../../../ui/lists/useDelayed";
import { CatalogCampaignCardSkeleton } from "../catalogue-search-query/CatalogCampaignCardSkeleton";
import { CatalogEmptyState } from "../catalogue-search-query/CatalogEmptyState";
import type { useCatalogResults } from "../catalogue-search-query/useCatalogResults";
import { CatalogMapFloatingButtonContainer } from "./CatalogMapFloatingButtonContainer";
import { CatalogResultCard } from "./CatalogResultCard";
import { CatalogShowMore } from "./CatalogShowMore";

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

  if (showMap) return <ScreenOutlet />;
  if (hasFailed) return <QueryError onRetry={results.retry} />;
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
