/*
 * Shows the favourite campaigns as a grid that grows while it is scrolled, with its own states for
 * a failed load and for an empty list. Everything comes from useFavorites: the loaded campaigns,
 * the total on the server and the loading of further pages. The title and the content are both
 * derived from these values, so they change together.
 */
import { useTranslation } from "react-i18next";
import { CartButton } from "../../../frame/header/CartButton";
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { InfiniteGrid } from "../../../ui/lists/InfiniteGrid";
import { HeartImage2 } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { CatalogCampaignCardSkeleton } from "../campaign-cards/CatalogCampaignCardSkeleton";
import { LoadedCampaignCard } from "../campaign-cards/LoadedCampaignCard";
import { FavoriteOrigin } from "./favouriteOrigins";
import { favoritesPageSize, useFavorites } from "./useFavorites";

const NoFavorites = () => {
  const { t } = useTranslation("favorites");
  const texts = "components.FavoritesPage";
  return (
    <EmptyState
      className="my-auto py-12"
      imgSrc={HeartImage2}
      title={t(`${texts}.emptyTitle`)}
      message={t(`${texts}.emptyText`)}
      action={
        <ButtonLink to="/catalog" iconRight="ArrowRightOutline">
          {t(`${texts}.cta`)}
        </ButtonLink>
      }
    />
  );
};

export const FavoritesPage = () => {
  const { t } = useTranslation("favorites");
  const texts = "components.FavoritesPage";
  const favorites = useFavorites();
  const { campaigns, total, loading, hasFailed, more } = favorites;
  // The number is left out while it isn't known. On a first load total is 0 and loading is true,
  // so the plain header shows; once an answer with 0 is there, the title counts 0. A total of 45
  // stays in the title while more pages load.
  const isCounted = !hasFailed && (total > 0 || !loading);
  const title = isCounted ? t(`${texts}.title`, { count: total }) : t(`${texts}.header`);

  const content = () => {
    // This has to come before the check for an empty list: a failed first load also has a total of
    // 0 and would otherwise pass for having no favourites.
    if (hasFailed) return <QueryError onRetry={() => favorites.refetch()} />;
    if (!total && !loading) return <NoFavorites />;
    // The skeletons match what is still to come: with 45 in total and 40 shown, min(20, 5) gives
    // 5. Before the total is known a full page of 20 is drawn. A failure of a later page goes to
    // the footer and leaves the loaded cards in place.
    return (
      <InfiniteGrid
        aria-label={t(`${texts}.header`)}
        items={campaigns}
        renderItem={(campaign) => (
          <LoadedCampaignCard
            campaign={campaign}
            pageTrackingValue={FavoriteOrigin.favoritesPage}
          />
        )}
        onEndReached={more.onEndReached}
        loading={loading}
        loadingCount={
          total ? Math.min(favoritesPageSize, total - campaigns.length) : favoritesPageSize
        }
        renderItemSkeleton={() => <CatalogCampaignCardSkeleton />}
        footer={more.hasFailed && <QueryError size="small" onRetry={more.retry} />}
      />
    );
  };

  return (
    <>
      <title>{`${t(`${texts}.header`)} · Plenvo`}</title>
      <MobileAppHeader title={title} backToPrev links={<CartButton />} />
      <PageColumn>
        <Text type="heading-1" as="h1" className="max-md:hidden">
          {title}
        </Text>
        {content()}
      </PageColumn>
    </>
  );
};
