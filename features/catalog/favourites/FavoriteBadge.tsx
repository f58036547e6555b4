import { useApolloClient } from "@apollo/client/react";
import type { MouseEvent } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { refreshList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import { FavoriteToggle } from "../../../ui/controls/FavoriteToggle";
import { Translation } from "../../../ui/text/Translation";
import { useSearchInsights } from "../search-index/useSearchInsights";
import { FavoritesVisitOrigin, type FavoriteOrigin } from "./favouriteOrigins";
import { useFavoriteBadgeToggleCampaignMutation } from "./Favourites.generated";
import { FavoritesToastLink } from "./FavoritesToastLink";

interface FavoriteBadgeProps {
  isFavorite: boolean;
  campaignId: string;
  campaignName: string;
  pageTrackingValue: FavoriteOrigin;
  variant?: "inverse" | "ghost";
  /** Of the search answer that shows the campaign. */
  queryID?: string | undefined;
  onFavoriteStatusChange?: () => void;
  className?: string;
}

/** The heart on campaign cards and search suggestions. */
export const FavoriteBadge = ({
  isFavorite,
  campaignId,
  campaignName,
  pageTrackingValue,
  variant = "inverse",
  queryID,
  onFavoriteStatusChange,
  className,
}: FavoriteBadgeProps) => {
  const { t } = useTranslation("core");
  const client = useApolloClient();
  const { track } = useTracking();
  const { convertedObjectIds } = useSearchInsights();
  const [toggle, { loading }] = useFavoriteBadgeToggleCampaignMutation({
    variables: { campaignId },
    // The answer to a removal is empty: the cards would stay marked until they are read anew.
    update: (cache, { data }) => {
      const mark = { isFavorite: () => Boolean(data?.favoriteCampaignToggle) };
      for (const entity of [
        { __typename: "Campaign", id: campaignId },
        { __typename: "CampaignCardInfos", campaignId },
      ])
        cache.modify({ id: cache.identify(entity) ?? "", fields: mark });
    },
  });

  const confirm = (added: boolean) => {
    if (added)
      track("u_catalog_favorites-campaign_added", {
        campaign_name: campaignName,
        favorites_origin: pageTrackingValue,
      });
    else
      track("u_catalog_favorites-campaign_removed", {
        campaign_name: campaignName,
        remove_favorites_origin: pageTrackingValue,
      });
    const origin = added ? FavoritesVisitOrigin.addToaster : FavoritesVisitOrigin.removeToaster;
    toast.success(
      <Translation
        i18nKey={`core:components.FavoriteBadge.${added ? "added" : "removed"}`}
        values={{ name: campaignName }}
        components={{ clickable: <FavoritesToastLink origin={origin} /> }}
      />,
    );
  };

  const handleClick = async (event: MouseEvent) => {
    // The card around it is a link.
    event.preventDefault();
    event.stopPropagation();
    if (loading) return;
    try {
      const { data } = await toggle();
      refetchShown(client, [
        "CampaignDetails",
        "CatalogDiscoverCampaignCarousel",
        "CatalogCampaignCarousel",
        "SuggestionsCombobox",
        "SelectionCampaignsList",
        "CatalogCampaignInformations",
      ]);
      void refreshList(client, "favoritePagination");
      onFavoriteStatusChange?.();
      confirm(Boolean(data?.favoriteCampaignToggle));
    } catch {
      toast.error(t("components.FavoriteBadge.error"));
      return;
    }
    if (!isFavorite)
      convertedObjectIds({
        eventName: `Campaign Added To Favorites${queryID ? " After Search" : ""}`,
        objectIDs: [campaignId],
        queryID,
      });
  };

  return (
    <FavoriteToggle
      // The heart answers at once, and takes it back if the request fails.
      active={loading ? !isFavorite : isFavorite}
      variant={variant}
      label={`${t("components.FavoriteBadge.addToFavorites")} – ${campaignName}`}
      onClick={(event) => void handleClick(event)}
      className={className}
    />
  );
};
