/*
 * Returns a function that reports a finished toggle in three places: the tracking, a success toast
 * and, for additions, the search insights. It is meant to be called once the backend has answered,
 * since isAdded picks the event, the wording and the origin that the toast's link will track.
 */
import { useTracking } from "../../../core/analytics/useTracking";
import { toast } from "../../../core/notices/toasts";
import { Translation } from "../../../ui/text/Translation";
import { useSearchInsights } from "../search-index/useSearchInsights";
import { FavoritesToastLink } from "./FavoritesToastLink";
import { FavoritesVisitOrigin, type FavoriteOrigin } from "./favouriteOrigins";

interface FavoriteChange {
  campaignId: string;
  campaignName: string;
  /** As the backend has it now. */
  isAdded: boolean;
  origin: FavoriteOrigin;
  queryID: string | undefined;
}

/** Tells the person, and the analytics, of a favourite that was added or removed. */
export const useReportFavorite = () => {
  const { track } = useTracking();
  const { convertedObjectIds } = useSearchInsights();
  return ({ campaignId, campaignName, isAdded, origin, queryID }: FavoriteChange) => {
    const campaign_name = campaignName;
    if (isAdded)
      track("u_catalog_favorites-campaign_added", { campaign_name, favorites_origin: origin });
    else
      track("u_catalog_favorites-campaign_removed", {
        campaign_name,
        remove_favorites_origin: origin,
      });
    // Picks the origin by what was done: after an addition the link in the toast reports
    // "add_toaster", after a removal "remove_toaster".
    const visitOrigin = FavoritesVisitOrigin[isAdded ? "addToaster" : "removeToaster"];
    toast.success(
      <Translation
        i18nKey={`core:components.FavoriteBadge.${isAdded ? "added" : "removed"}`}
        values={{ name: campaignName }}
        components={{ clickable: <FavoritesToastLink origin={visitOrigin} /> }}
      />,
    );
    // Removals aren't conversions. The event name tells additions that followed a search, which
    // have a queryID, from the others.
    if (isAdded)
      convertedObjectIds({
        eventName: `Campaign Added To Favorites${queryID ? " After Search" : ""}`,
        objectIDs: [campaignId],
        queryID,
      });
  };
};
