/*
 * Draws one row of campaign cards from data that its parent has queried. The parent passes the
 * edges, the total and the callbacks; the row decides what to show and when `onLoadMore` is due. A
 * failure replaces the row only while there are no edges, so cards that have arrived stay in place
 * when a later page fails.
 */
import type { ReactNode } from "react";
import { QueryError } from "../../../ui/feedback/QueryError";
import { HorizontalList } from "../../../ui/lists/HorizontalList";
import { useGrowingList } from "../../../ui/lists/useGrowingList";
import { DiscoverCampaignCard } from "./DiscoverCampaignCard";
import type { CatalogCampaignCardFragment } from "./DiscoverPage.generated";
import { DiscoverSection } from "./DiscoverSection";

/**
 * Two pages of 6 fill the 12 cards of `maxCards`, which is why loading stops after the second.
 */
export const pageSize = 6;
const maxCards = 12;

/**
 * `index` counts campaigns from 0: with something prepended, the first card is item 1 of the list
 * and is still reported as 0.
 */
export type OnCampaignClick = (edge: CatalogCampaignCardFragment, index: number) => void;

interface CampaignCarouselProps {
  className?: string | undefined;
  title: string;
  edges: readonly CatalogCampaignCardFragment[];
  totalCount: number;
  loading: boolean;
  hasFailed: boolean;
  onRetry: () => unknown;
  onLoadMore: (skip: number) => Promise<unknown>;
  onCampaignClick?: OnCampaignClick | undefined;
  /** Stands before the first card. */
  prepend?: ReactNode;
}

/** Holds the place of what comes before the cards. */
const start = { id: "start" } as const;

const cardWidth = "w-56 lg:w-[268px]";

/** A titled row of campaigns that loads a second page when its end comes near. */
export const CampaignCarousel = ({
  className,
  title,
  edges,
  totalCount,
  loading,
  hasFailed,
  onRetry,
  onLoadMore,
  onCampaignClick,
  prepend,
}: CampaignCarouselProps) => {
  const cards = edges.slice(0, maxCards);
  // Where no more can be had, the row ends with what is there.
  const more = useGrowingList({
    canLoad: !loading && !hasFailed && edges.length < maxCards && totalCount > edges.length,
    // The number of edges held is the next `skip`. With 6 of 9 loaded it asks from 6 on; once 9
    // are there, the total no longer exceeds them and loading ends.
    loadMore: () => onLoadMore(edges.length),
  });
  // An empty result hides the title as well, unless `prepend` gives the row something to show.
  if (!loading && !hasFailed && !edges.length && !prepend) return null;
  return (
    <DiscoverSection title={title} className={className}>
      {hasFailed && !edges.length ? (
        <QueryError size="small" onRetry={onRetry} />
      ) : (
        <HorizontalList
          aria-label={title}
          items={prepend ? [start, ...cards] : cards}
          keyExtractor={(item) => ("node" in item ? item.node.id : item.id)}
          loading={loading}
          loadingCount={pageSize}
          renderItemSkeleton={() => (
            <DiscoverCampaignCard.Skeleton variant="small" className={cardWidth} />
          )}
          renderItem={(item, index) =>
            "node" in item ? (
              <DiscoverCampaignCard
                fragment={item}
                variant="small"
                onClick={() => onCampaignClick?.(item, prepend ? index - 1 : index)}
                className={cardWidth}
              />
            ) : (
              prepend
            )
          }
          onEndReached={more.onEndReached}
        />
      )}
    </DiscoverSection>
  );
};
