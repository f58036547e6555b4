/*
 * Shows a button that puts one campaign among the favourites or takes it out, and carries the
 * outcome to everything else that depends on it. A press sends the mutation through toggleFrom
 * with the state the props give. Whether the answer's favoriteCampaignToggle holds anything then
 * decides both what markFavorite writes to the cache and what is reported. A failure ends in an
 * error toast, with no list refresh and no report.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { refreshList } from "../../../core/graphql/refreshList";
import { toggleFrom } from "../../../core/graphql/toggleFrom";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { Button } from "../../../ui/controls/Button";
import { FavoriteOrigin } from "./favouriteOrigins";
import {
  useCampaignFavoriteToggleCampaignMutation,
  type CampaignFavoriteFragment,
} from "./Favourites.generated";
import { markFavorite } from "./markFavorite";
import { useReportFavorite } from "./useReportFavorite";

interface CampaignFavoriteProps {
  campaign: CampaignFavoriteFragment;
  /** Of the search that led to the campaign. */
  queryID?: string | undefined;
  fluid?: boolean;
  size?: "small" | "medium";
  className?: string;
}

/** The button of a campaign's own page. */
export const CampaignFavorite = ({
  campaign: { id, name, isFavorite },
  queryID,
  fluid = false,
  size = "medium",
  className,
}: CampaignFavoriteProps) => {
  const { t } = useTranslation("core");
  const client = useApolloClient();
  const reportFavorite = useReportFavorite();
  const attempt = useAttempt();
  const [toggle, { loading }] = useCampaignFavoriteToggleCampaignMutation({
    variables: { campaignId: id },
    // A filled favoriteCampaignToggle counts as "is a favourite now", an empty one as "no longer".
    // After a removal this writes false, so the heart changes without waiting for the refetch
    // below.
    update: (cache, { data }) => markFavorite(cache, id, Boolean(data?.favoriteCampaignToggle)),
  });

  const handleClick = async () => {
    // The catch turns a rejection into undefined, so that the refetch below runs either way and a
    // missing answer is the sign of failure.
    const answer = await toggleFrom(isFavorite, toggle, ({ data }) =>
      Boolean(data?.favoriteCampaignToggle),
    ).catch(() => undefined);
    // After a failure too: it may have been done.
    refetchShown(client, ["CampaignDetails"]);
    if (!answer) {
      toast.error(t("components.FavoriteBadge.error"));
      return;
    }
    // Not awaited, so the toast and the tracking don't wait for the list to load.
    void refreshList(client, "favoritePagination");
    reportFavorite({
      campaignId: id,
      campaignName: name,
      isAdded: Boolean(answer.data?.favoriteCampaignToggle),
      origin: FavoriteOrigin.campaignPage,
      queryID,
    });
  };

  return (
    <Button
      variant={isFavorite ? "plain" : "stroke"}
      color={isFavorite ? "primary" : "neutral"}
      iconLeft={isFavorite ? "HeartSolid" : "HeartOutline"}
      loading={loading}
      fluid={fluid}
      size={size}
      onClick={() => void attempt(handleClick)}
      className={className}
    >
      {t(`components.FavoriteBadge.${isFavorite ? "addedToFavorites" : "addToFavorites"}`)}
    </Button>
  );
};
