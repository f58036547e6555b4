/*
 * Shows the best deals in a sideways list of three rows that reads further pages as its end is
 * reached. The query starts from firstBestDeals; each edge goes through toBestDeal before a card
 * draws it. The network status decides both whether placeholders are shown and whether another
 * page may be asked for, so the two agree.
 */
import { NetworkStatus } from "@apollo/client";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { presentEdges } from "../../../core/graphql/presentItems";
import { QueryError } from "../../../ui/feedback/QueryError";
import { HorizontalList } from "../../../ui/lists/HorizontalList";
import { useGrowingList } from "../../../ui/lists/useGrowingList";
import { HomeBlockLink } from "../home-page/HomeBlockLink";
import { HomeViewBlock, type HomeBlockProps } from "../home-page/HomeViewBlock";
import { toBestDeal, type BestDeal } from "./bestDeal";
import { BestDealCard, BestDealCardSkeleton } from "./BestDealCard";
import { bestDealsPageSize, firstBestDeals } from "./firstBestDeals";
import { useHomeViewBestDealsQuery } from "./HomeCatalogueBlocks.generated";

/** The catalogue's best offers, three below each other. */
export const HomeViewBestDealsBlock = (props: HomeBlockProps) => {
  const { t } = useTranslation("home", { keyPrefix: "components.bestDeals" });
  const { track } = useTracking();
  // Without notifyOnNetworkStatusChange the block might not be drawn again when a further page
  // starts loading, and isLoading would miss it.
  const { data, networkStatus, error, refetch, fetchMore } = useHomeViewBestDealsQuery({
    variables: firstBestDeals,
    notifyOnNetworkStatusChange: true,
  });
  const list = data?.viewer?.company?.catalog?.bestDealPagination;
  // A refetch has a status of its own and does not count as loading here.
  const isLoading =
    networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.fetchMore;
  // Where no more can be had, the row ends with what is there.
  const more = useGrowingList({
    canLoad: !isLoading && Boolean(list?.pageInfo.hasNextPage),
    // Only the page is given, as fetchMore keeps the other variables of the query. With page 1 in
    // the list it asks for page 2, again with a limit of 12.
    loadMore: () => fetchMore({ variables: { page: (list?.pageInfo.page ?? 1) + 1 } }),
  });
  // The title sent is the one on the card, which is the brand's name if the campaign has none.
  const trackClick = ({ id, title }: BestDeal) =>
    track("u_catalog_catalog-campaign_click", {
      selection_name: "best_deals",
      campaign_name: title,
      campaign_id: id,
      campaign_click_origine: "homepage",
    });

  // The error takes the place of the list only while there is no data, so deals already read stay
  // visible if a later page fails.
  return (
    <HomeViewBlock
      {...props}
      title={t("title")}
      cta={
        <HomeBlockLink
          to="/discover"
          search={{}}
          onClick={() => track("u_homepage_see-discover-page_click")}
        >
          {t("cta")}
        </HomeBlockLink>
      }
    >
      {error && !data ? (
        <QueryError size="small" onRetry={() => refetch()} />
      ) : (
        <HorizontalList
          aria-label={t("title")}
          items={presentEdges(list).map(({ node }) => toBestDeal(node))}
          loading={isLoading}
          loadingCount={bestDealsPageSize}
          wrapperClassName="grid-rows-3 gap-x-4 gap-y-1"
          renderItemSkeleton={() => <BestDealCardSkeleton />}
          renderItem={(deal) => <BestDealCard deal={deal} onClick={() => trackClick(deal)} />}
          onEndReached={more.onEndReached}
        />
      )}
    </HomeViewBlock>
  );
};
