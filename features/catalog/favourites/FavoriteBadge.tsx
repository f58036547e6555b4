import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { refreshList } from "../../../core/graphql/refreshList";
import { toggleFrom } from "../../../core/graphql/toggleFrom";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { rested } from "../../../core/timing/rested";
import { FavoriteToggle } from "../../../ui/controls/FavoriteToggle";
import { loadCampaignCardInformations } from "../campaign-cards/campaignCardInformation";
import type { FavoriteOrigin } from "./favouriteOrigins";
import { useFavoriteBadgeToggleCampaignMutation } from "./Favourites.generated";
import { markFavorite } from "./markFavorite";
import { useReportFavorite } from "./useReportFavorite";

interface FavoriteBadgeProps {
  isFavorite: boolean;
  campaignId: string;
  campaignName: string;
  pageTrackingValue: FavoriteOrigin;
  variant?: "inverse" | "ghost";
  /** Of the search answer that shows the campaign. */
  queryID?: string | undefined;
  onFavoriteStatusChange?: (() => void) | undefined;
  className?: string;
}

let presses = 0;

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
  const reportFavorite = useReportFavorite();
  const attempt = useAttempt();
  /** What the last press asks for, until that is stored: the heart shows it at once. */
  const asked = useRef<boolean>(undefined);
  const [shown, setShown] = useState<boolean>();
  const isShownOn = shown ?? isFavorite;
  const [toggle] = useFavoriteBadgeToggleCampaignMutation({
    variables: { campaignId },
    update: (cache, { data }) =>
      markFavorite(cache, campaignId, Boolean(data?.favoriteCampaignToggle)),
  });

  const store = async (): ReturnType<typeof toggle> => {
    const wanted = asked.current;
    const answer = await toggleFrom(!wanted, toggle, ({ data }) =>
      Boolean(data?.favoriteCampaignToggle),
    );
    // It was pressed again meanwhile.
    return asked.current === wanted ? answer : store();
  };

  const handleClick = async () => {
    presses += 1;
    const press = presses;
    const answer = await store().catch(() => undefined);
    asked.current = undefined;
    setShown(undefined);
    if (!answer) {
      toast.error(t("components.FavoriteBadge.error"));
      // It may have been done. What the card shows isn't read anew with the page.
      loadCampaignCardInformations(client, [campaignId]).catch(() => undefined);
      return;
    }
    refetchShown(client, [
      "CampaignDetails",
      "CatalogDiscoverCampaignCarousel",
      "CatalogCampaignCarousel",
      "SuggestionsCombobox",
      "SelectionCampaignsList",
      "CatalogCampaignInformations",
    ]);
    // Among the favourites the next card would come under the finger that takes it back.
    void rested().then(() => {
      if (press === presses) void refreshList(client, "favoritePagination");
    });
    onFavoriteStatusChange?.();
    reportFavorite({
      campaignId,
      campaignName,
      isAdded: Boolean(answer.data?.favoriteCampaignToggle),
      origin: pageTrackingValue,
      queryID,
    });
  };

  return (
    <FavoriteToggle
      active={isShownOn}
      variant={variant}
      label={`${t("components.FavoriteBadge.addToFavorites")} – ${campaignName}`}
      onClick={(event) => {
        // The card around it is a link.
        event.preventDefault();
        event.stopPropagation();
        // The second of a double click isn't meant to take the first back.
        if (event.detail > 1) return;
        const isIdle = asked.current === undefined;
        asked.current = !isShownOn;
        setShown(!isShownOn);
        if (isIdle) void attempt(handleClick);
      }}
      className={className}
    />
  );
};
