/*
 * Draws a campaign selection as a picture with its name on it, linking to the selection's own page
 * and tracking the visit by name. Without a selection it draws a skeleton of the same shape, so a
 * parent can use one component before and after its data arrives.
 */
import { Link } from "@tanstack/react-router";
import { useTracking } from "../../../core/analytics/useTracking";
import { ProgressivePicture } from "../../../ui/pictures/ProgressivePicture";
import { WordsOnPicture } from "../../../ui/pictures/WordsOnPicture";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import type { CampaignSelectionCardFragment } from "./DiscoverPage.generated";

/**
 * Shared by the link and its placeholder, so that the row does not jump when the data comes.
 */
const shape = "block size-72 overflow-hidden rounded-xl md:h-44 md:w-full lg:h-52";

interface CampaignSelectionCardProps {
  /** None draws a placeholder. */
  selection?: CampaignSelectionCardFragment | undefined;
}

export const CampaignSelectionCard = ({ selection }: CampaignSelectionCardProps) => {
  const { track } = useTracking();
  // Stays below the hook, which has to run in both cases to keep React's order of hooks.
  if (!selection) return <Skeleton className={shape} />;
  return (
    <Link
      to="/discover/$campaignSelectionId"
      params={{ campaignSelectionId: selection.id }}
      onClick={() => track("u_catalog_selection-page_visit", { selection_name: selection.name })}
      className={`${shape} group relative isolate bg-neutral-lighter`}
    >
      <ProgressivePicture
        picture={selection.cover}
        alt=""
        className="object-cover"
        wrapperClassName="transition-transform duration-500 ease-out group-hover:scale-104"
      />
      <WordsOnPicture className="heading-3 text-balance">{selection.name}</WordsOnPicture>
    </Link>
  );
};
